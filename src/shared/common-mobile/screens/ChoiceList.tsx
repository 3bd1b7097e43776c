import type { ReactElement, ReactNode } from 'react'
import { Box, ListItem } from '@/design-system'

interface ChoiceListProps<Value> {
  label: string
  choices: { value: Value; title: ReactNode; decor?: ReactElement }[]
  chosen?: Value
  onChoose(value: Value): void
}

/** Rows of which one is ticked. */
export function ChoiceList<Value extends string>({
  label,
  choices,
  chosen,
  onChoose,
}: ChoiceListProps<Value>) {
  return (
    <Box role="radiogroup" aria-label={label}>
      {choices.map(({ value, title, decor }) => (
        <ListItem
          key={value}
          title={title}
          decorProps={decor && { type: 'custom', component: decor }}
          optionProps={value === chosen ? { type: 'icon', visual: 'Check', variant: 'primary' } : undefined}
          variant={value === chosen ? 'action' : 'default'}
          role="radio"
          aria-checked={value === chosen}
          hideCaret
          onPress={() => onChoose(value)}
        />
      ))}
    </Box>
  )
}

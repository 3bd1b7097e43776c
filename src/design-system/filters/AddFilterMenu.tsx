import { useState } from 'react'
import { Box } from '../box/Box'
import { ButtonNext } from '../buttons/ButtonNext'
import { Popover } from '../popover/Popover'
import { focusByArrowKey } from '../press/focusByArrowKey'
import { PressArea } from '../press/PressArea'
import { useT } from '../texts/useT'
import { TextNext } from '../typography/TextNext'
import type { Filter } from './FilterPill'

interface AddFilterMenuProps {
  addable: Filter[]
  hasPills: boolean
  onPick: (key: string) => void
}

export function AddFilterMenu({ addable, hasPills, onPick }: AddFilterMenuProps) {
  const t = useT()
  const [open, setOpen] = useState(false)
  const title = t(hasPills ? 'ondrel:Filters.addFilter' : 'ondrel:Filters.filterItems')
  return (
    <Popover open={open} onOpenChange={setOpen}>
      <Popover.Trigger asChild>
        <ButtonNext
          variant="secondary"
          size="xs"
          icon={hasPills ? 'Plus' : 'Filter'}
          disabled={!addable.length}
        >
          {title}
        </ButtonNext>
      </Popover.Trigger>
      <Popover.Content title={title}>
        <Box role="menu" aria-label={title} onKeyDown={(event) => focusByArrowKey(event, 'menuitem')}>
          {addable.map(({ key, label }) => (
            <PressArea
              key={key}
              role="menuitem"
              onPress={() => {
                setOpen(false)
                onPick(key)
              }}
              sx={{
                justifyContent: 'center',
                minHeight: 44,
                paddingHorizontal: '$px12',
                paddingVertical: '$px8',
                borderRadius: '$px12',
                outlineOffset: -2,
                hoverStyle: { backgroundColor: '$grey50' },
                focusStyle: { backgroundColor: '$grey50' },
              }}
            >
              <TextNext color="$grey800">{label}</TextNext>
            </PressArea>
          ))}
        </Box>
      </Popover.Content>
    </Popover>
  )
}

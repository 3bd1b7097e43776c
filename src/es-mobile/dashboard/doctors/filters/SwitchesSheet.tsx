/*
 * Shows a bottom sheet of switches whose changes stay in a pending copy of `applied` until the
 * footer button hands them to `onApply` and closes the sheet. Clearing, too, empties only that
 * copy. Closing the sheet another way drops the changes, because the copy is taken anew at the
 * next opening.
 */
import { BottomSheet, Button, HStack, ListItem } from '@/design-system'
import { useT } from '../../../typed'
import { usePendingChoice } from './usePendingChoice'

interface Props<Value> {
  visible: boolean
  onClose(): void
  title: string
  options: { value: Value; title?: string; subtitle?: string }[]
  applied: Value[]
  /** How many doctors a choice would keep. */
  countFor?(choice: Value[]): number
  onApply(choice: Value[]): void
}

/** Nothing reaches the filters before the button is pressed. */
export function SwitchesSheet<Value extends string>(props: Props<Value>) {
  const { visible, onClose, title, options, applied, countFor, onApply } = props
  const t = useT()
  const [choice, choose] = usePendingChoice(applied, visible)
  // A count of 0 is falsy, just like a missing `countFor`, so in both cases the button falls back
  // to the plain "apply" wording.
  const count = countFor?.(choice)

  function apply() {
    onApply(choice)
    onClose()
  }

  return (
    <BottomSheet.Modal
      {...{ visible, onClose, title }}
      closeButton="close"
      footer={
        <HStack gap="$px12">
          <Button size="md" variant="plain" onPress={() => choose([])}>
            {t('app:clear_filter')}
          </Button>
          <Button size="md" style={{ flex: 1 }} onPress={apply}>
            {count ? t('app:show_x_doctors', { count }) : t('app:apply_filter')}
          </Button>
        </HStack>
      }
    >
      {options.map(({ value, ...words }) => (
        <ListItem
          key={value}
          {...words}
          optionProps={{
            type: 'switch',
            value: choice.includes(value),
            // Switching on appends, so the choice keeps the order of pressing: from ['evening'],
            // switching on 'morning' gives ['evening', 'morning'].
            onChange: (isOn) => choose(isOn ? [...choice, value] : choice.filter((other) => other !== value)),
          }}
        />
      ))}
    </BottomSheet.Modal>
  )
}

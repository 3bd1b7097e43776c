/*
 * Shows a filter as a chip that opens a sheet of checkboxes. The parent owns the applied
 * selection, while the sheet edits a draft of it. Opening copies the selection into the draft, and
 * both footer buttons go through one function that reports the values and closes the sheet.
 */
import { useState } from 'react'
import { BottomSheet, Box, Button, Checkbox, Pill } from '@/design-system'
import { useT } from '../../typed'

interface Props {
  title: string
  options: readonly { label: string; value: string }[]
  selected?: readonly string[]
  onChange(selected: readonly string[]): void
}

/** A chip and its sheet. What is ticked there counts only once a button is pressed. */
export function FilterSheet({ title, options, selected = [], onChange }: Props) {
  const t = useT()
  const [isOpen, setIsOpen] = useState(false)
  // The initial value is read on the first render only, so later changes of the selection reach
  // the draft through open().
  const [ticked, setTicked] = useState(selected)
  // With options gone but a value still selected, the chip stays so that the value can be cleared.
  // The return stands after the hooks, which must run on every render.
  if (options.length === 0 && selected.length === 0) return null

  function open() {
    // Drops ticks left from a sheet that was closed without applying.
    setTicked(selected)
    setIsOpen(true)
  }

  function apply(values: readonly string[]) {
    onChange(values)
    setIsOpen(false)
  }

  // The clearing button counts both lists: with one value selected and none ticked the sum is 1,
  // so it can still be pressed.
  const buttons = (
    <Box sx={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: '$px12' }}>
      <Button variant="plain" disabled={ticked.length + selected.length === 0} onPress={() => apply([])}>
        {t('medicalChat:mobileClinicBooking.therapistList.cancel')}
      </Button>
      <Button onPress={() => apply(ticked)}>
        {t('medicalChat:mobileClinicBooking.therapistList.seeTheXPsy')}
      </Button>
    </Box>
  )
  return (
    <>
      <Pill
        label={selected.length > 0 ? `${title} (${selected.length})` : title}
        selected={selected.length > 0}
        onPress={open}
      />
      <BottomSheet.Modal
        visible={isOpen}
        navTitle={title}
        closeButton="close"
        footer={buttons}
        onClose={() => setIsOpen(false)}
      >
        <Box role="group" aria-label={title}>
          {options.map(({ label, value }) => (
            <Checkbox
              key={value}
              label={label}
              checked={ticked.includes(value)}
              style={{ paddingVertical: 12 }}
              onChange={(checked) =>
                setTicked(checked ? [...ticked, value] : ticked.filter((other) => other !== value))
              }
            />
          ))}
        </Box>
      </BottomSheet.Modal>
    </>
  )
}

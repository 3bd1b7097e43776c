import { useState } from 'react'
import { Platform } from 'react-native'
import { PressArea, Text } from '@/design-system'
import { useTextsIn } from '@/design-system/texts/useT'
import { formatDay } from '@/foundation/dates'
import type { Language } from '@/foundation/texts'
import { SystemWheels } from '@/platform/SystemWheels'

export interface DateSpinnerProps {
  label?: string
  mode: 'date' | 'time'
  date: Date
  minDate: Date
  maxDate: Date
  /** A time then moves in steps of so many minutes. */
  minuteInterval?: 5 | 15 | 30
  locale: Language
  /** What Android's field shows. */
  dateFormatter?(date: Date): string
  onChange(date: Date): void
}

/** iOS shows its wheels in place; on Android a field opens them in a dialog. */
export function DateSpinner({
  label,
  mode,
  date,
  minDate,
  maxDate,
  minuteInterval,
  locale,
  dateFormatter,
  onChange,
}: DateSpinnerProps) {
  const t = useTextsIn(locale)
  const [isOpen, setIsOpen] = useState(false)
  const wheels = {
    mode,
    date,
    locale,
    minimumDate: minDate,
    maximumDate: maxDate,
    minuteInterval,
    theme: 'light',
  } as const

  if (Platform.OS === 'ios')
    return (
      <SystemWheels {...wheels} aria-label={label} onDateChange={onChange} style={{ alignSelf: 'center' }} />
    )

  const text = dateFormatter?.(date) ?? formatDay(date, 'date', locale)
  return (
    <>
      <PressArea
        aria-label={label ? `${label}, ${text}` : text}
        onPress={() => setIsOpen(true)}
        sx={{ padding: '$px16', borderWidth: 1, borderColor: 'grey500', borderRadius: '$px16' }}
      >
        <Text textAlign="center">{text}</Text>
      </PressArea>
      <SystemWheels
        {...wheels}
        modal
        open={isOpen}
        title={label ?? null}
        confirmText={t('ondrel:DatePicker.CONFIRM')}
        cancelText={t('ondrel:BackButton.close')}
        onCancel={() => setIsOpen(false)}
        onConfirm={(chosen) => {
          setIsOpen(false)
          onChange(chosen)
        }}
      />
    </>
  )
}

import Wheels from 'react-native-date-picker'
import { utcToday } from '@/foundation/dates'
import type { Language } from '@/foundation/texts'

export interface DateWheelsProps {
  label: string
  locale: Language
  date?: Date
  minimumDate?: Date
  maximumDate?: Date
  /** Gets nothing for what is no date within the bounds, which only a keyboard can enter. */
  onChange: (date: Date | undefined) => void
  onSubmit: () => void
}

export function DateWheels({ label, locale, date, minimumDate, maximumDate, onChange }: DateWheelsProps) {
  return (
    <Wheels
      aria-label={label}
      mode="date"
      // The sheet is white whatever the phone's appearance.
      theme="light"
      date={date ?? utcToday()}
      onDateChange={onChange}
      style={{ alignSelf: 'center' }}
      {...{ locale, minimumDate, maximumDate }}
    />
  )
}

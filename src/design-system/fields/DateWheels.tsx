import { parseDate } from '@/foundation/dates'
import type { Language } from '@/foundation/texts'
import { useToday } from '@/foundation/today'
import { SystemWheels } from '@/platform/SystemWheels'
import { ownTouch } from './ownTouch'

export interface DateWheelsProps {
  label: string
  locale: Language
  date?: Date
  minimumDate?: Date
  maximumDate?: Date
  /** Gets nothing while the wheels turn, and for what is no date within the bounds, which only a keyboard can enter. */
  onChange: (date: Date | undefined) => void
  /** The wheels may go on turning. */
  onTouchEnd: () => void
  onSubmit: () => void
}

export function DateWheels({
  label,
  locale,
  date,
  minimumDate,
  maximumDate,
  onChange,
  onTouchEnd,
}: DateWheelsProps) {
  const today = useToday()
  return (
    <SystemWheels
      aria-label={label}
      mode="date"
      // The sheet is white whatever the phone's appearance.
      theme="light"
      date={date ?? parseDate(today)}
      onDateChange={onChange}
      // Android tells the day only half a second after the wheels have stopped, or have turned back from a day that doesn't
      // exist. Confirmed before, it would be the former one.
      onStateChange={(state) => state === 'spinning' && onChange(undefined)}
      style={{ alignSelf: 'center' }}
      // Not on a view around it: Android's would keep the touch from the wheels.
      {...ownTouch}
      {...{ locale, minimumDate, maximumDate, onTouchEnd }}
    />
  )
}

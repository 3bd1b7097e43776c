import { startOfDay } from 'date-fns/startOfDay'
import Wheels, { type DatePickerProps } from 'react-native-date-picker'

const atHour = (hour: number, day: Date) => new Date(new Date(day).setHours(hour, 0, 0, 0))

/**
 * Phones' JavaScript has today's summer time in every year before 1970, and the system the real one: a birthday's midnight may lie
 * in the day before for its wheels. So a day goes to them as its noon, with bounds that leave room on either side, and comes
 * back as its midnight.
 */
const dayProps = ({ date, minimumDate, maximumDate, onDateChange, onConfirm }: DatePickerProps) => ({
  date: atHour(12, date),
  minimumDate: minimumDate && atHour(6, minimumDate),
  maximumDate: maximumDate && atHour(18, maximumDate),
  onDateChange: onDateChange && ((moment: Date) => onDateChange(startOfDay(moment))),
  onConfirm: onConfirm && ((moment: Date) => onConfirm(startOfDay(moment))),
})

/** The system's wheels for a day or a time. */
export function SystemWheels(props: DatePickerProps & { mode: 'date' | 'time' }) {
  return <Wheels {...props} {...(props.mode === 'date' && dayProps(props))} />
}

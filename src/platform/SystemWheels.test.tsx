import { render, screen } from '@testing-library/react-native'
import Wheels from 'react-native-date-picker'
import { parseDate } from '@/foundation/dates'
import { SystemWheels } from './SystemWheels'

const HOUR = 60 * 60_000
const onDateChange = jest.fn()

/**
 * Plays wheels whose calendar is so many hours ahead of JavaScript's: they show the day on which a moment lies there, and keep
 * its hour when they are turned. Node knows each year's real summer time, unlike the JavaScript of phones.
 */
function wheels(hoursAhead: number) {
  const { props } = screen.UNSAFE_getByType(Wheels)
  const shown = (moment: Date) => new Date(moment.getTime() + hoursAhead * HOUR)
  const dayOf = (moment: Date) => shown(moment).toDateString()
  return {
    day: dayOf(props.date),
    bounds: [dayOf(props.minimumDate), dayOf(props.maximumDate)],
    turnTo(day: Date) {
      const turned = new Date(new Date(day).setHours(shown(props.date).getHours()))
      props.onDateChange(new Date(turned.getTime() - hoursAhead * HOUR))
    },
  }
}

test.each(['1965-07-14', '1969-04-01', '1969-12-31', '1990-07-14'])(
  '%s stays that day for wheels with another summer time, and on its way back',
  (text) => {
    const day = parseDate(text)
    for (const hoursAhead of [-1, 0, 1]) {
      const bounds = { minimumDate: day, maximumDate: day }
      render(<SystemWheels mode="date" date={day} {...bounds} onDateChange={onDateChange} />)
      const played = wheels(hoursAhead)
      expect([played.day, ...played.bounds]).toEqual(Array(3).fill(day.toDateString()))
      played.turnTo(day)
      expect(onDateChange).toHaveBeenLastCalledWith(day)
    }
  },
)

test('a time goes to the wheels and back as it is', () => {
  const time = new Date(2026, 5, 1, 0, 30)
  render(<SystemWheels mode="time" date={time} onDateChange={onDateChange} />)
  expect(screen.UNSAFE_getByType(Wheels).props).toMatchObject({ date: time, onDateChange })
})

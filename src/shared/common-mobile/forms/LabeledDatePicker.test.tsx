import { fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { addYears, parseDate, readToday } from '@/foundation/dates'
import { SystemWheels } from '@/platform/SystemWheels'
import { LabeledDatePicker } from './LabeledDatePicker'

const today = parseDate(readToday())

afterEach(() => jest.restoreAllMocks())

test.each([
  ['date', today],
  ['time', addYears(today, 1)],
] as const)('an empty %s field reports today, and has its bounds', (mode, maximumDate) => {
  const onChange = jest.fn()
  render(<LabeledDatePicker mode={mode} onChange={onChange} />)
  expect(onChange.mock.calls).toEqual([[today]])
  const minimumDate = parseDate('1910-01-01')
  expect(screen.UNSAFE_getByType(SystemWheels).props).toMatchObject({ mode, minimumDate, maximumDate })
})

test('on Android a field opens the dialog, and a day counts once it is confirmed', () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const onChange = jest.fn()
  render(<LabeledDatePicker label="Born" locale="en" date="1990-03-04" onChange={onChange} />)
  const dialog = () => screen.UNSAFE_getByType(SystemWheels)
  fireEvent.press(screen.getByRole('button', { name: /^Born, March\s4, 1990$/ }))
  expect(dialog().props.open).toBe(true)

  fireEvent(dialog(), 'confirm', parseDate('1991-03-04'))
  expect(onChange.mock.calls).toEqual([[parseDate('1991-03-04')]])
  expect(dialog().props.open).toBe(false)
})

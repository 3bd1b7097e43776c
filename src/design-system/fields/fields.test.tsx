import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { AccessibilityInfo, StyleSheet } from 'react-native'
import { DateInput } from './DateInput'
import { editDateText, errorMessageFromDate } from './dateText'
import { applyMask } from './mask'
import { TextArea } from './TextArea'
import { TextInput } from './TextInput'

const field = () => screen.getByLabelText('Field')
const type = (keys: string) =>
  [...keys].map((key) => {
    fireEvent.changeText(field(), field().props.value + key)
    return field().props.value
  })

test('an error replaces the help text and is announced once', () => {
  jest.useFakeTimers()
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear()
  const input = (error?: string) => <TextInput label="Field" helpText="Help" error={error} />
  render(input())
  screen.rerender(input('Wrong'))
  screen.rerender(input('Wrong'))
  expect(screen.getByRole('alert').props.id).toBe(field().props['aria-describedby'])
  expect(screen.queryByText('Help')).toBeNull()
  expect(announce.mock.calls).toEqual([['Wrong']])

  screen.rerender(input())
  expect(screen.queryByRole('alert')).toBeNull()
  expect(field().props.accessibilityHint).toBe('Help')
  act(() => jest.advanceTimersByTime(200))
  expect(screen.queryByText('Wrong', { includeHiddenElements: true })).toBeNull()
  jest.useRealTimers()
})

test.each([
  ['99.99.99-999.99', '12 34 56 789 01 23', '12.34.56-789.01', '12345678901'],
  ['999-9999999-99', '12a3', '123', '123'],
  ['9 99 99 9* 999', '290052A004', '2 90 05 2A 004', '290052A004'],
  ['**** **** **', ' FR76\u00a01234\n56', 'FR76 1234 56', 'FR76123456'],
  ['**-**', 'axb-cd', 'ax-bc', 'axbc'],
  ['ASA', '1m-5j', 'm5j', 'm5j'],
])('the mask %s takes %j', (mask, text, masked, unmasked) => {
  expect(applyMask(text, mask)).toEqual({ masked, unmasked })
})

test('a masked field shows its separators and reports none', () => {
  const onChange = jest.fn()
  render(<TextInput label="Field" mask="99.99" onChange={onChange} />)
  expect(type('12x34')).toEqual(['1', '12', '12', '12.3', '12.34'])
  expect(onChange).toHaveBeenLastCalledWith('1234')
})

test('a text area sets no height, with which an iPhone would tell of no longer text', () => {
  render(<TextArea label="Field" />)
  fireEvent(field(), 'contentSizeChange', { nativeEvent: { contentSize: { height: 76 } } })
  const { height, minHeight, maxHeight } = StyleSheet.flatten(field().props.style)
  expect([height, minHeight, maxHeight]).toEqual([undefined, 64, 180])
})

test.each([
  ['', '4', '04/'],
  ['12/', '12/3', '12/03/'],
  ['1', '1/', '01/'],
  ['12/1', '12/1/', '12/01/'],
  ['12/11/2024', '12/11/20245', '12/11/2024'],
  ['12/', '12', '12'],
  ['12/11/2024', '1/11/2024', '1/11/2024'],
  ['12/11/2024', '4', '04/'],
  ['', ' 1.2.2024 ', '01/02/2024'],
  ['12/11/2024', '2021-03-05', '05/03/2021'],
  ['12/11/2024', '05032021', '05/03/2021'],
])('the date %j edited to %j reads %j', (before, after, shown) => {
  expect(editDateText(before, after)).toBe(shown)
})

test.each([
  ['', undefined],
  ['29/02/2024', undefined],
  ['12/11', 'INCOMPLETE_DATE'],
  ['00/05/2020', 'INVALID_DAY'],
  ['12/13/2020', 'INVALID_MONTH'],
  ['29/02/2023', 'INVALID_DATE'],
  ['12/11/0020', 'INVALID_DATE'],
  ['12/11/202', 'INVALID_DATE'],
])('%j is judged %s', (text, problem) => {
  expect(errorMessageFromDate(text)).toBe(problem)
})

test('a date is reported only while it is whole and real', () => {
  const onChange = jest.fn()
  function Form() {
    const [day, setDay] = useState<string>()
    onChange(day)
    return <DateInput label="Field" locale="nl" value={day} onChange={setDay} />
  }
  render(<Form />)
  expect(type('12112024').slice(1, 4)).toEqual(['12/', '12/1', '12/11/'])
  expect(onChange).toHaveBeenLastCalledWith('2024-11-12')

  fireEvent.changeText(field(), '12/11/0020')
  expect(onChange).toHaveBeenLastCalledWith(undefined)
  expect(screen.getByRole('alert')).toHaveTextContent('De opgegeven datum is niet geldig!')

  fireEvent.changeText(field(), '12/11')
  fireEvent(field(), 'blur')
  expect(field().props.value).toBe('12/11')
  expect(screen.getByRole('alert')).toHaveTextContent('De opgegeven datum is niet volledig!')
})

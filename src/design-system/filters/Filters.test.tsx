import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Filters } from './Filters'

const filters = ['Care', 'Year', 'Person'].map((key) => ({
  key,
  label: key,
  filter: <Text>{key} controls</Text>,
}))
const clearAll = /Clear all|Tout effacer/

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a picked filter opens once the menu has closed', () => {
  render(<Filters filters={filters} />)
  fireEvent.press(screen.getByRole('button'))
  fireEvent.press(screen.getByRole('menuitem', { name: 'Year' }))
  expect(screen.queryByText('Year controls')).toBeNull()
  act(() => jest.advanceTimersByTime(500))
  expect(screen.getByText('Year controls')).toBeOnTheScreen()
})

test('clearing all takes two removable filters, and spares a fixed one', () => {
  const onRemove = jest.fn()
  const applied = [{ key: 'Care' }, { key: 'Year', onRemove }]
  render(<Filters filters={filters} appliedFilters={applied} />)
  expect(screen.queryByText(clearAll)).toBeNull()
  screen.rerender(<Filters filters={filters} appliedFilters={[...applied, { key: 'Person', onRemove }]} />)
  fireEvent.press(screen.getByText(clearAll))
  expect(onRemove.mock.calls).toEqual([['Year'], ['Person']])
})

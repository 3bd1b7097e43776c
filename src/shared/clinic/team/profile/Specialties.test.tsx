import { fireEvent, render, screen } from '@testing-library/react-native'
import { Specialties } from './Specialties'

jest.mock('../../typed', () => ({ useT: () => (key: string) => key }))

const specialties = ['1', '2', '3', '4', '5', '6', '7', '8']
const tags = () =>
  screen
    .getAllByText(/^(\d|\.{3})$/)
    .map(({ children }) => children[0])
    .join('')

test.each([
  [undefined, '123456', '12345678'],
  [7, '123456', '1234567...'],
  [4, '1234...', undefined],
])('with at most %s tags it shows %s, and after "See more" %s', (max, collapsed, expanded) => {
  render(<Specialties specialties={specialties} maxDisplayedSpecialties={max} />)
  expect(tags()).toBe(collapsed)
  const more = screen.queryByText(/seeMore/)
  if (more) fireEvent.press(more)
  expect(more ? tags() : undefined).toBe(expanded)
})

import { fireEvent, render, screen } from '@testing-library/react-native'
import { SelectNext } from './SelectNext'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const field = () => screen.getByRole('combobox', { includeHiddenElements: true })
const pick = (name: string) => fireEvent.press(screen.getByRole('option', { name }))

test('an empty text is a value like any other, and differs from a cleared choice', () => {
  const onChange = jest.fn()
  const options = [{ value: '', label: 'Base only' }, 'Plus', { value: 'top', label: 'Top', disabled: true }]
  render(<SelectNext label="Cover" placeholder="Choose" options={options} onChange={onChange} clearable />)
  expect(field()).toHaveTextContent('Choose')
  fireEvent.press(field())
  pick('Top')
  pick('Base only')
  expect(field()).toHaveTextContent('Base only')
  expect(field()).toBeCollapsed()
  fireEvent.press(screen.getByLabelText(/Clear the choice|Effacer le choix/, { includeHiddenElements: true }))
  expect(onChange.mock.calls).toEqual([[''], [null]])
})

test('with several choices the list stays open, a second press takes one off, and a tag opens nothing', () => {
  const onChange = jest.fn()
  render(<SelectNext options={['A', 'B']} defaultValue={['B']} onChange={onChange} multiple />)
  fireEvent.press(screen.getAllByText('B')[0]!)
  expect(field()).toBeCollapsed()
  fireEvent.press(field())
  pick('A')
  pick('B')
  expect(field()).toBeExpanded()
  expect(onChange.mock.calls).toEqual([[['B', 'A']], [['A']]])
})

test('a search ignores accents, and Enter takes its first match', () => {
  const onChange = jest.fn()
  render(<SelectNext options={['Ontario', 'Québec']} onChange={onChange} searchable />)
  fireEvent.press(field())
  fireEvent(screen.getByDisplayValue(''), 'change', { nativeEvent: { text: 'queb' } })
  expect(screen.getByRole('option')).toHaveTextContent('Québec')
  fireEvent(screen.getByDisplayValue('queb'), 'submitEditing')
  expect(onChange.mock.calls).toEqual([['Québec']])
})

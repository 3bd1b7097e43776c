import { fireEvent, render, screen } from '@testing-library/react-native'
import { CheckboxNext } from './CheckboxNext'
import { RadioNext } from './RadioNext'

test('a dash is half checked, and a press on it reports a tick', () => {
  const onChange = jest.fn()
  render(<CheckboxNext label="All" checked indeterminate onChange={onChange} />)
  expect(screen.getByRole('checkbox')).toBePartiallyChecked()
  fireEvent.press(screen.getByText('All'))
  expect(onChange.mock.calls).toEqual([[true]])
})

test('a group of checkboxes reports the values that are ticked', () => {
  const onChange = jest.fn()
  render(
    <CheckboxNext.Group defaultValue={['mail']} onChange={onChange}>
      <CheckboxNext label="Mail" value="mail" />
      <CheckboxNext label="Phone" value="phone" />
    </CheckboxNext.Group>,
  )
  fireEvent.press(screen.getByText('Phone'))
  fireEvent.press(screen.getByText('Mail'))
  expect(onChange.mock.calls).toEqual([[['mail', 'phone']], [['phone']]])
})

test('radios start with no choice and report only changes', () => {
  const onChange = jest.fn()
  render(
    <RadioNext.Group onChange={onChange}>
      <RadioNext label="Yes" value="yes" />
      <RadioNext label="No" value="no" />
    </RadioNext.Group>,
  )
  expect(screen.queryByRole('radio', { checked: true })).toBeNull()
  for (const label of ['Yes', 'Yes', 'No']) fireEvent.press(screen.getByText(label))
  expect(onChange.mock.calls).toEqual([['yes'], ['no']])
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('No')
})

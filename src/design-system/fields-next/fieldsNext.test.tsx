import { render, screen, userEvent } from '@testing-library/react-native'
import { SearchInputNext } from './SearchInputNext'
import { TextInputNext } from './TextInputNext'

test.each([
  { error: undefined, shown: 'Before tax', describedBy: 'pay-help' },
  { error: true, shown: 'Before tax', describedBy: 'pay-help' },
  { error: 'Too low', shown: 'Too low', describedBy: 'pay-error' },
])('with the error $error, “$shown” alone describes the field', ({ error, shown, describedBy }) => {
  render(<TextInputNext id="pay" label="Salary" helpText="Before tax" error={error} />)
  expect(screen.getByText(/Before tax|Too low/).props).toMatchObject({ id: describedBy, children: shown })
  expect(screen.getByDisplayValue('').props).toMatchObject({
    'aria-describedby': describedBy,
    accessibilityHint: shown,
  })
})

test('a field keeps its own text only while the caller gives none', async () => {
  const onChange = jest.fn()
  render(
    <>
      <TextInputNext defaultValue="4" onChange={onChange} />
      <TextInputNext value="fixed" />
    </>,
  )
  await userEvent.type(screen.getByDisplayValue('4'), '2')
  await userEvent.type(screen.getByDisplayValue('fixed'), '!')
  expect(onChange).toHaveBeenLastCalledWith('42', expect.anything())
  expect(screen.getAllByDisplayValue(/^(42|fixed)$/)).toHaveLength(2)
})

test('a search can be reset once it has a text', async () => {
  const onReset = jest.fn()
  render(<SearchInputNext placeholder="Town" value="" onReset={onReset} />)
  expect(screen.queryByRole('button')).toBeNull()
  screen.rerender(<SearchInputNext placeholder="Town" value="Lyon" onReset={onReset} />)
  await userEvent.press(screen.getByRole('button'))
  expect(onReset).toHaveBeenCalledTimes(1)
  expect(screen.getByLabelText('Town')).toHaveDisplayValue('Lyon')
})

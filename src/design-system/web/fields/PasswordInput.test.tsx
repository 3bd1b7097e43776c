/*
 * Types into a PasswordInput whose parent stores whatever is reported, and checks what is reported
 * and what stays visible.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { PasswordInput } from './PasswordInput'

const STRONG = 'tulip-Harbour-ox-91'
const onChange = jest.fn()
const field = () => screen.getByTestId('password')
/**
 * The component reads `target.value`, so the event has to carry the text there as well.
 */
const type = (value: string) =>
  fireEvent(field(), 'change', { nativeEvent: { text: value }, target: { value } })

function Form() {
  const [password, setPassword] = useState<string>()
  return (
    <PasswordInput
      testID="password"
      label="Password"
      strengthCheck
      value={password}
      onChange={(reported) => {
        // A weak password comes back to the field as undefined, and must not empty it.
        setPassword(reported)
        onChange(reported)
      }}
    />
  )
}

test('only a strong password is reported, also one typed before it could be judged; the text stays', async () => {
  render(<Form />)
  type(STRONG)
  expect(onChange).toHaveBeenLastCalledWith(undefined)
  // Nothing is typed again here: the report comes from the field itself, once the estimator has
  // loaded.
  await waitFor(() => expect(onChange).toHaveBeenLastCalledWith(STRONG), { timeout: 20000 })

  type('password1')
  expect(onChange).toHaveBeenLastCalledWith(undefined)
  expect(field()).toHaveDisplayValue('password1')
  expect(screen.getByText('Password - very weak')).toBeVisible()
})

import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { PasswordInput, type PasswordInputProps } from './PasswordInput'
import { useLazyPasswordUtils } from './passwordRules'

const STRONG = 'tulip-Harbour-ox-91'
const onChange = jest.fn()
const field = () => screen.getByTestId('password')

function Form(props: Partial<PasswordInputProps>) {
  const [value, setValue] = useState('')
  function change(text: string, isValid: boolean) {
    setValue(text)
    onChange(text, isValid)
  }
  return <PasswordInput testID="password" label="Password" value={value} onChange={change} {...props} />
}

// The first two tests need the estimator not to have been loaded yet.
test('signing in takes any password, suits password managers and loads no estimator', async () => {
  const onSubmitEditing = jest.fn()
  render(<Form autoComplete="current-password" onSubmitEditing={onSubmitEditing} />)
  fireEvent.changeText(field(), 'abc')
  fireEvent(field(), 'submitEditing')
  await act(() => new Promise((resolve) => setTimeout(resolve)))
  expect(onChange).toHaveBeenLastCalledWith('abc', true)
  expect(onSubmitEditing).toHaveBeenCalled()
  expect(screen.queryByRole('alert')).toBeNull()
  expect(field().props.textContentType).not.toBe('oneTimeCode')

  fireEvent.press(screen.getByRole('button', { name: 'Show' }))
  expect(field().props.secureTextEntry).toBe(false)
  screen.rerender(<Form disabled />)
  expect(field().props.secureTextEntry).toBe(true)

  const rules = renderHook(() => useLazyPasswordUtils(false)).result.current
  expect(rules.zxcvbn).toBeUndefined()
  const forced = { FORCE_WEAK_PASSWORD_CHANGE_ON_LOGIN: true }
  expect(rules.isForceWeakPasswordChange(forced, 'password1')).toBe(false)
  expect(rules.isForceWeakPasswordChange(forced, 'short')).toBe(true)
  expect(rules.isForceWeakPasswordChange({}, 'short')).toBe(false)
})

test('a password typed before the estimator came is judged again', async () => {
  render(<Form strengthCheck />)
  fireEvent.changeText(field(), STRONG)
  fireEvent(field(), 'blur')
  expect(onChange).toHaveBeenLastCalledWith(STRONG, false)
  await waitFor(() => expect(onChange).toHaveBeenLastCalledWith(STRONG, true), { timeout: 20000 })
  expect(screen.queryByRole('alert')).toBeNull()
})

test.each([
  ['x7#Qp!2z', 'Password - too short', '9 character minimum'],
  ['password1', 'Password - very weak', /^Your password is too weak$/],
])('%s is refused until the next key, and told what it lacks', async (password, label, lack) => {
  render(<Form strengthCheck />)
  fireEvent.changeText(field(), password)
  await screen.findByText(label)
  expect(onChange).toHaveBeenLastCalledWith(password, false)
  fireEvent(field(), 'submitEditing')
  expect(screen.getByRole('alert')).toHaveTextContent(lack)
  fireEvent.changeText(field(), 'a')
  expect(screen.queryByRole('alert')).toBeNull()
})

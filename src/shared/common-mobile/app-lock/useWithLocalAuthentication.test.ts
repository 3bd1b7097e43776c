/*
 * Checks when `useWithLocalAuthentication` lets a secret be shown. The phone's answers are mocked
 * at the library, and each test waits for `isReady` before it asks. The cases cover the phone's
 * lock itself, a screen that loses focus, and an absence in another app.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { authenticateAsync, getEnrolledLevelAsync } from 'expo-local-authentication'
import { createElement, type ReactNode } from 'react'
import { appState } from '@/platform/appState'
import { useWithLocalAuthentication } from './useWithLocalAuthentication'

const broken = () => Promise.reject(new Error('Broken'))

// The columns are the enrolled level, the prompt's answer, the number of prompts and the outcome.
// Level 0 succeeds without a prompt, so its broken answer is never reached. A failed probe doesn't
// count as level 0: the prompt still appears, and its refusal holds.
test.each([
  ['no lock at all', async () => 0, broken, 0, true],
  ['a code that is given', async () => 1, async () => ({ success: true }), 1, true],
  ['a probe that fails', broken, async () => ({ success: false }), 1, false],
  ['a prompt that throws', async () => 1, broken, 1, false],
])('a phone with %s', async (_, level, answer, prompts, isSuccess) => {
  ;(getEnrolledLevelAsync as jest.Mock).mockImplementation(level)
  ;(authenticateAsync as jest.Mock).mockReset().mockImplementation(answer)
  const { result } = await renderHook(useWithLocalAuthentication)
  await waitFor(() => expect(result.current.isReady).toBe(true))
  await act(() => result.current.authenticate({ promptMessage: 'Who?', cancelLabel: 'Cancel' }))
  expect(authenticateAsync).toHaveBeenCalledTimes(prompts)
  expect(result.current).toMatchObject({ isSuccess, isFailure: !isSuccess })
})

test.each([
  ['after a success', true],
  ['while the prompt is open', false],
])('a screen that is left %s shows its secret no more', async (_, isAnsweredBefore) => {
  let answer = () => {}
  jest.mocked(getEnrolledLevelAsync).mockResolvedValue(1)
  // The prompt stays open until the test calls `answer`, so the screen can be left before or after
  // it.
  jest
    .mocked(authenticateAsync)
    .mockReturnValue(new Promise((resolve) => (answer = () => resolve({ success: true }))))
  let isFocused = true
  const listeners = new Set<() => void>()
  const navigation = {
    isFocused: () => isFocused,
    // Listeners are kept whatever their event, and `setFocused` calls them all.
    addListener: (_name: string, listener: () => void) => listeners.add(listener) && (() => {}),
  } as unknown as NavigationProp<ParamListBase>
  const wrapper = (props: { children: ReactNode }) =>
    createElement(NavigationContext, { value: navigation, ...props })
  const setFocused = (value: boolean) =>
    act(() => {
      // Set before the listeners run, since they may ask `isFocused`.
      isFocused = value
      for (const listener of listeners) listener()
    })

  const { result } = await renderHook(useWithLocalAuthentication, { wrapper })
  await waitFor(() => expect(result.current.isReady).toBe(true))
  act(() => void result.current.authenticate({ promptMessage: 'Who?', cancelLabel: 'Cancel' }))
  if (isAnsweredBefore) await act(async () => answer())
  expect(result.current.isSuccess).toBe(isAnsweredBefore)
  setFocused(false)
  setFocused(true)
  // In the second case the success arrives only now, after the screen was left and entered again,
  // and must not reveal anything. In the first, the promise is already resolved and this changes
  // nothing.
  await act(async () => answer())
  expect(result.current).toMatchObject({ isSuccess: false, isFailure: true })
})

test('a secret stays for a moment in another app, and not for longer', async () => {
  // Spied on before the hook renders, so that `lastCall` holds the listener it registers.
  const onReturn = jest.spyOn(appState, 'onReturn')
  jest.mocked(getEnrolledLevelAsync).mockResolvedValue(0)
  const { result } = await renderHook(useWithLocalAuthentication)
  await waitFor(() => expect(result.current.isReady).toBe(true))
  await act(() => result.current.authenticate({ promptMessage: 'Who?', cancelLabel: 'Cancel' }))
  // Plays a return to the app without any real waiting: 30 becomes 30,000 ms and keeps the secret,
  // 90 becomes 90,000 ms and ends it. The limit itself may lie anywhere between.
  const returnAfter = (seconds: number) => act(() => onReturn.mock.lastCall?.[0](seconds * 1000))
  returnAfter(30)
  expect(result.current.isSuccess).toBe(true)
  returnAfter(90)
  expect(result.current.isFailure).toBe(true)
})

import { act, renderHook, waitFor } from '@testing-library/react-native'
import { authenticateAsync, getEnrolledLevelAsync } from 'expo-local-authentication'
import { useWithLocalAuthentication } from './useWithLocalAuthentication'

const broken = () => Promise.reject(new Error('Broken'))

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

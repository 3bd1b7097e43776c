/*
 * Checks which levels `useAdjustVolume` sets, and in which order, when the step is left at once.
 */
import { act, renderHook } from '@testing-library/react-native'
import { volume } from '@/platform/volume'
import { useAdjustVolume } from './useAdjustVolume'

test.each([
  ['stays', undefined, [0.75]],
  ['is put back', { restoreOnUnmount: true }, [0.75, 0.3]],
])('the volume %s when the step is left, however early', async (_what, options, levels) => {
  jest.spyOn(volume, 'read').mockResolvedValue(0.3)
  const set = jest.spyOn(volume, 'set').mockReset().mockResolvedValue()
  // Unmounts before `read` has settled, so restoring must wait for the first `set`.
  renderHook(() => useAdjustVolume(0.75, options)).unmount()
  await act(async () => {})
  expect(set.mock.calls.flat()).toEqual(levels)
})

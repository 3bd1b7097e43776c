/*
 * Checks that the cover is counted by holders: two holds, one release keeps it on, the second
 * turns it off.
 */
import { privacyCover } from '@/platform/privacyCover'
import { holdPrivacyCover } from './usePrivacyCover'

test('a secret’s sheet that closes leaves the lock its cover', () => {
  const setEnabled = jest.spyOn(privacyCover, 'setEnabled')
  const [releaseLock, releaseSheet] = [holdPrivacyCover(), holdPrivacyCover()]
  releaseSheet()
  expect(setEnabled).toHaveBeenLastCalledWith(true)
  releaseLock()
  expect(setEnabled).toHaveBeenLastCalledWith(false)
})

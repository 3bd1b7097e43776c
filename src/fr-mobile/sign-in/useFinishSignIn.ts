import { useAuthHelpers, useCurrentUserId } from '@/api-sdk/core'
import { useEncryptionPasswordHash } from '@/encryption/useEncryptionPasswordHash'
import { useClearMemberData } from '@/shared/common-mobile/session/useLogout'
import { useFrConfig } from '../config'
import type { PostOnboardingReason } from '../store/slices'
import { useRequestPostOnboarding } from '../store/useRequestPostOnboarding'

/** What must be done once the server has accepted a password and its tokens are stored, whichever form took it. */
export function useFinishSignIn(reason: PostOnboardingReason) {
  const { ENCRYPTION_PASSWORD_HASH_KEY } = useFrConfig()
  const { computeAndSavePasswordHash, isReady } = useEncryptionPasswordHash()
  const { requestPostOnboarding } = useRequestPostOnboarding()
  const authHelpers = useAuthHelpers()
  const clearMemberData = useClearMemberData()
  const formerMember = useCurrentUserId()

  async function finishSignIn(password: string) {
    if (formerMember && formerMember !== authHelpers.currentUserID()) clearMemberData()
    await computeAndSavePasswordHash(password, ENCRYPTION_PASSWORD_HASH_KEY)
    requestPostOnboarding(reason)
  }

  /** A form that makes an account waits until it `isReady`: what begins then can also be finished. */
  return { finishSignIn, isReady }
}

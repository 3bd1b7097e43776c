import { useAuthHelpers, useCurrentUserId } from '@/api-sdk/core'
import { useEncryptionPasswordHash } from '@/encryption/useEncryptionPasswordHash'
import { useClearMemberData } from '@/shared/common-mobile/session/useLogout'
import { LoginScreen } from '@/shared/common-mobile/sign-in/LoginScreen'
import { useFrConfig } from '../config'
import { useTypedDispatch } from '../store/hooks'
import { postOnboardingActions } from '../store/slices'
import type { FrScreen } from '../typed'
import { SAMPLE_EMAIL } from './sampleEmail'

export default function FrLoginScreen({ navigation }: FrScreen<'Login'>) {
  const dispatch = useTypedDispatch()
  const { ENCRYPTION_PASSWORD_HASH_KEY } = useFrConfig()
  const { computeAndSavePasswordHash } = useEncryptionPasswordHash()
  const authHelpers = useAuthHelpers()
  const clearMemberData = useClearMemberData()
  const formerMember = useCurrentUserId()

  async function finish({ password }: { password: string }) {
    if (formerMember && formerMember !== authHelpers.currentUserID()) clearMemberData()
    await computeAndSavePasswordHash(password, ENCRYPTION_PASSWORD_HASH_KEY)
    dispatch(postOnboardingActions.updatePostOnboardingReason('login'))
    if (formerMember) navigation.reset({ routes: [{ name: 'Dashboard' }] })
  }

  return <LoginScreen emailPlaceholder={SAMPLE_EMAIL} onPostLogin={finish} />
}

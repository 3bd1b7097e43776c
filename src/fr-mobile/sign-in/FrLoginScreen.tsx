import { useCurrentUserId } from '@/api-sdk/core'
import { LoginScreen } from '@/shared/common-mobile/sign-in/LoginScreen'
import type { FrScreen } from '../typed'
import { SAMPLE_EMAIL } from './sampleEmail'
import { useFinishSignIn } from './useFinishSignIn'

export default function FrLoginScreen({ navigation }: FrScreen<'Login'>) {
  const { finishSignIn } = useFinishSignIn('login')
  const formerMember = useCurrentUserId()

  async function finish({ password }: { password: string }) {
    await finishSignIn(password)
    if (formerMember) navigation.reset({ routes: [{ name: 'Dashboard' }] })
  }

  return <LoginScreen emailPlaceholder={SAMPLE_EMAIL} onPostLogin={finish} />
}

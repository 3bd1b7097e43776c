import { useSignupPersonOnboardingMutation } from '@/api-sdk/ca/onboarding'
import { useApi } from '@/api-sdk/common/useApi'
import { isApiError, useApiSdk } from '@/api-sdk/core'
import { OnboardingPassword } from '@/features/onboarding/OnboardingPassword'
import { useNavigateToPrivacyPolicy } from '@/shared/common-mobile/public-site/sitePages'
import { useStartSession } from '@/shared/common-mobile/session/useStartSession'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useT, type CaScreen } from '../typed'

export default function EmployeeSignupPassword({ route }: CaScreen<'EmployeeSignupPassword'>) {
  const t = useT()
  const { token, email, personOnboarding } = route.params
  const { rawApi } = useApiSdk()
  const { auth } = useApi()
  const startSession = useStartSession()
  const navigateToPrivacyPolicy = useNavigateToPrivacyPolicy()
  // The hashed password is as good as the clear one: the cache must not hold on to it.
  const signup = useSignupPersonOnboardingMutation({ gcTime: 0 })
  const { guard, isSending, failure } = useSendGuard()

  const createAccount = (password: string) =>
    guard(async () => {
      const prehashedPassword = rawApi.prehashPassword(password)
      const data = { token, personOnboardingId: personOnboarding.id, email, prehashedPassword }
      await startSession(() =>
        signup.mutateAsync({ data }).catch(async (refusal: unknown) => {
          if (!isApiError(refusal) || refusal.status !== 409) throw refusal
          // An earlier try may have made the account and lost its answer. The password then opens it.
          await auth.login({ email, password }).catch(() => {
            throw refusal
          })
        }),
      )
    })

  return (
    <OnboardingPassword
      progress={isSending}
      apiError={t.error(failure)}
      navigateToPrivacyPolicy={navigateToPrivacyPolicy}
      onSubmit={createAccount}
    />
  )
}

import { EMAIL_TAKEN_ERROR_CODE, useRawApi, type ApiError } from '@/api-sdk/core'
import { signUpEndpoints, type NewAccount, type SignUpPath } from '@/api-sdk/fr/invitations'
import { A } from '@/design-system'
import { OnboardingPassword as PasswordForm } from '@/features/onboarding/OnboardingPassword'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useNavigateToPrivacyPolicy } from '@/shared/common-mobile/public-site/sitePages'
import { useStartSession } from '@/shared/common-mobile/session/useStartSession'
import { getErrorMessage } from '../identity/apiErrors'
import { useFinishSignIn } from '../sign-in/useFinishSignIn'
import { useFrNavigation, useT } from '../typed'

interface Props<Path extends SignUpPath> {
  authUrl: Path
  accountData: NewAccount<Path>
  isExempt?: boolean
}

/** The last step of each sign-up: makes the account and signs in to it. */
export function OnboardingPassword<Path extends SignUpPath>({ authUrl, accountData, isExempt }: Props<Path>) {
  const api = useRawApi()
  const startSession = useStartSession()
  const { finishSignIn, isReady } = useFinishSignIn('onboarding')
  const navigateToPrivacyPolicy = useNavigateToPrivacyPolicy()
  const { guard, isSending, failure } = useSendGuard()
  const describe = useDescribeRefusal(accountData.email, authUrl)

  const createAccount = (password: string) =>
    guard(async () => {
      await startSession(
        () => signUpEndpoints(api).signUp(authUrl, password, accountData),
        () => finishSignIn(password),
      )
      return DONE
    })

  return (
    <PasswordForm
      isExempt={isExempt}
      isDisabled={!isReady}
      progress={isSending}
      apiError={failure ? describe(failure) : undefined}
      navigateToPrivacyPolicy={navigateToPrivacyPolicy}
      onSubmit={createAccount}
    />
  )
}

function useDescribeRefusal(email: string, path: SignUpPath) {
  const t = useT()
  const navigation = useFrNavigation()
  // An older account, such as that of a former job, can't take up a relative's invitation, nor show their cover.
  const known = path === '/beneficiary-signup' ? 'emailExistsOfRelative' : 'emailExists'

  return function describe(failure: unknown) {
    const { kivocode, error } = failure as Partial<ApiError>
    // Also after an answer that was lost: the account exists by then, and its password is known.
    if (kivocode === EMAIL_TAKEN_ERROR_CODE)
      return t.rich(`onboarding:onboardingPasswordScreen.error.${known}`, {
        loginLink: <A onPress={() => navigation.navigate('Login', { email })} />,
      })
    if (/^email address/i.test(String(error))) return t('commonMobile:asyncContactForm.emailInputInvalid')
    return getErrorMessage(failure, t)
  }
}

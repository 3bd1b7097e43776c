import { Alert } from '@/design-system'
import { LoginEnvChangedException } from './demoAccounts'
import { errorTextKey, needsSecondFactor } from './loginErrors'
import { useT } from './typed'

export function PasswordResetAlert() {
  const t = useT()
  return (
    <Alert
      isAnswer
      variant="positive"
      title={t('commonMobile:login.passwordResetAlertTitle')}
      description={t('commonMobile:login.passwordResetAlertDescription')}
    />
  )
}

/** Why the member isn't in yet, and what to do about it. */
export function LoginNotice({ failure }: { failure: unknown }) {
  const t = useT()
  if (failure instanceof LoginEnvChangedException) {
    return (
      <Alert
        isAnswer
        variant="informative"
        title={failure.message}
        description={t('commonMobile:login.envChanged')}
      />
    )
  }
  if (needsSecondFactor(failure)) {
    return (
      <Alert
        isAnswer
        variant="warning"
        title={t('commonMobile:login.confirmTitle')}
        description={t('commonMobile:login.confirmMessage')}
      />
    )
  }
  return <Alert variant="negative" description={t(errorTextKey(failure))} />
}

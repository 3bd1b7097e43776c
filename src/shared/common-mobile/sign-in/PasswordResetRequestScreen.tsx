import { useState } from 'react'
import { useApi } from '@/api-sdk/common/useApi'
import { Alert, Button } from '@/design-system'
import { isEmailValid } from '@/foundation/validation'
import { EmailInput } from './EmailInput'
import { errorTextKey } from './loginErrors'
import { SignInFrame } from './SignInFrame'
import { useT, type SignInScreen } from './typed'
import { useAttempt } from '@/foundation/useAttempt'

export default function PasswordResetRequestScreen({
  navigation,
  route,
}: SignInScreen<'PasswordResetRequest'>) {
  const t = useT()
  const { auth } = useApi()
  const { attempt, isRunning, failure } = useAttempt()
  const [typed, setTyped] = useState(route.params?.email ?? '')
  const [refused, setRefused] = useState<string>()
  const [sentTo, setSentTo] = useState<string>()
  const email = typed.trim()

  function submit() {
    if (!isEmailValid(email)) return setRefused(email)
    void attempt(async () => {
      await auth.requestPasswordReset(email)
      setSentTo(email)
    })
  }

  return (
    <SignInFrame title={t('commonMobile:passwordResetRequest.title')}>
      {sentTo ? (
        // The same words whether or not the address has an account.
        <Alert
          variant="positive"
          description={t('commonMobile:passwordResetRequest.sent', { email: sentTo })}
        />
      ) : (
        <EmailInput
          placeholder={route.params?.emailPlaceholder}
          value={typed}
          onChange={setTyped}
          error={refused === email && t('commonMobile:passwordResetRequest.invalidEmail')}
          enterKeyHint="send"
          onSubmitEditing={submit}
        />
      )}
      {failure ? <Alert variant="negative" description={t(errorTextKey(failure))} /> : null}
      <Button size="lg" progress={isRunning} onPress={sentTo ? () => navigation.popTo('Login') : submit}>
        {t(sentTo ? 'commonMobile:passwordResetRequest.back' : 'commonMobile:passwordResetRequest.submit')}
      </Button>
    </SignInFrame>
  )
}

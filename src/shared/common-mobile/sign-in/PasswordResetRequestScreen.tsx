import { useState } from 'react'
import { useApi } from '@/api-sdk/common/useApi'
import { Alert, Button } from '@/design-system'
import { isEmailValid } from '@/foundation/validation'
import { SendFailure } from '../forms/failures'
import { useForm } from '../forms/useForm'
import { EmailInput } from './EmailInput'
import { errorTextKey } from './loginErrors'
import { SignInFrame } from './SignInFrame'
import { useT, type SignInScreen } from './typed'

export default function PasswordResetRequestScreen({
  navigation,
  route,
}: SignInScreen<'PasswordResetRequest'>) {
  const t = useT()
  const { auth } = useApi()
  const [sentTo, setSentTo] = useState<string>()
  const form = useForm({
    initialValues: { email: route.params?.email ?? '' },
    rules: {
      email: (email) => !isEmailValid(email.trim()) && t('commonMobile:passwordResetRequest.invalidEmail'),
    },
    async onSubmit({ email }) {
      await auth.requestPasswordReset(email.trim())
      setSentTo(email.trim())
    },
  })

  function leave() {
    if (route.params?.returns) navigation.goBack()
    // Merged, since a link may have asked for a page that opens after the sign-in.
    else navigation.popTo('Login', undefined, { merge: true })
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
          {...form.text('email')}
          placeholder={route.params?.emailPlaceholder}
          enterKeyHint="send"
        />
      )}
      <SendFailure failure={form.failure}>{t(errorTextKey(form.failure))}</SendFailure>
      <Button size="lg" progress={form.isSending} onPress={sentTo ? leave : form.submit}>
        {t(sentTo ? 'commonMobile:passwordResetRequest.back' : 'commonMobile:passwordResetRequest.submit')}
      </Button>
    </SignInFrame>
  )
}

import { StackActions } from '@react-navigation/native'
import { useState } from 'react'
import { useApi } from '@/api-sdk/common/useApi'
import { isRefusal } from '@/api-sdk/core'
import { Button, PasswordInput, Text } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { SignInFrame } from '@/shared/common-mobile/sign-in/SignInFrame'
import { useT, type FrScreen } from '../typed'
import { SAMPLE_EMAIL } from './sampleEmail'

export default function PasswordResetScreen({ navigation, route }: FrScreen<'PasswordReset'>) {
  const { token } = route.params
  // Merged, since a link may have asked for a page that opens after the sign-in. An employer's invitation may wait for
  // the password of the account that it joins: the sign-in would leave it behind.
  function logIn(params?: { passwordReset: boolean }) {
    const isJoining = navigation.getState().routes.some(({ name }) => name === 'EmployeeKnownEmailPassword')
    const form = isJoining ? 'EmployeeKnownEmailPassword' : 'Login'
    navigation.dispatch(StackActions.popTo(form, params, { merge: true }))
  }
  // The page that has asked for the spent link may still be open, and would only say that one is on its way.
  function askAgain() {
    logIn()
    navigation.navigate('PasswordResetRequest', { emailPlaceholder: SAMPLE_EMAIL, returns: true })
  }
  return (
    // A newer link starts afresh, also where the former one has failed.
    <NewPasswordForm
      key={token}
      token={token}
      onDone={() => logIn({ passwordReset: true })}
      onLogIn={() => logIn()}
      onNewLink={askAgain}
    />
  )
}

interface Props {
  token: string
  onDone(): void
  onLogIn(): void
  onNewLink(): void
}

function NewPasswordForm({ token, onDone, onLogIn, onNewLink }: Props) {
  const t = useT()
  const { auth } = useApi()
  // The link works once, so after a lost answer a refusal may mean that the password is saved.
  const [mayBeSaved, setMayBeSaved] = useState(false)
  const form = useForm({
    initialValues: { password: '', isStrong: false },
    rules: { password: (_, { isStrong }) => !isStrong },
    async onSubmit({ password }) {
      try {
        await auth.resetPassword({ password, token })
      } catch (failure) {
        if (!isRefusal(failure)) setMayBeSaved(true)
        throw failure
      }
      onDone()
    },
  })

  if (isRefusal(form.failure)) {
    return (
      <SignInFrame title={t('auth:passwordResetScreen.title.error')} expression="sad">
        <Text role="alert" color="grey800">
          {t(`auth:passwordResetScreen.body.${mayBeSaved ? 'maybeSaved' : 'error'}`)}
        </Text>
        {mayBeSaved && (
          <Button size="lg" onPress={onLogIn}>
            {t('commonMobile:passwordResetRequest.back')}
          </Button>
        )}
        <Button size="lg" variant={mayBeSaved ? 'secondary' : 'primary'} onPress={onNewLink}>
          {t('auth:passwordResetScreen.cta')}
        </Button>
      </SignInFrame>
    )
  }
  return (
    <SignInFrame title={t('auth:passwordResetScreen.title.default')}>
      <PasswordInput
        {...form.text('password')}
        strengthCheck
        label={t('auth:passwordResetScreen.body.newPassword.label')}
        helpText={t('auth:passwordResetScreen.body.newPassword.helpText')}
        autoComplete="new-password"
        clearButtonMode="while-editing"
        onChange={(password, isStrong) => form.set({ password, isStrong })}
      />
      <SendFailure failure={form.failure}>{t('app:errorGeneric')}</SendFailure>
      <Button size="lg" disabled={!form.isValid} progress={form.isSending} onPress={form.submit}>
        {t('app:cta.ok')}
      </Button>
    </SignInFrame>
  )
}

import { useApi } from '@/api-sdk/common/useApi'
import { Button, PasswordInput, Text } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { SignInFrame } from '@/shared/common-mobile/sign-in/SignInFrame'
import { useT, type FrScreen } from '../typed'
import { SAMPLE_EMAIL } from './sampleEmail'

export default function PasswordResetScreen({ navigation, route }: FrScreen<'PasswordReset'>) {
  const { token } = route.params
  return (
    // A newer link starts afresh, also where the former one has failed.
    <NewPasswordForm
      key={token}
      token={token}
      onDone={() => navigation.popTo('Login', { passwordReset: true })}
      onNewLink={() => navigation.navigate('PasswordResetRequest', { emailPlaceholder: SAMPLE_EMAIL })}
    />
  )
}

function NewPasswordForm({ token, onDone, onNewLink }: { token: string; onDone(): void; onNewLink(): void }) {
  const t = useT()
  const { auth } = useApi()
  const form = useForm({
    initialValues: { password: '', isStrong: false },
    rules: { password: (_, { isStrong }) => !isStrong },
    onSubmit: ({ password }) => auth.resetPassword({ password, token }).then(onDone),
  })

  if (form.failure) {
    return (
      <SignInFrame title={t('auth:passwordResetScreen.title.error')} expression="sad">
        <Text role="alert" color="grey800">
          {t('auth:passwordResetScreen.body.error')}
        </Text>
        <Button size="lg" onPress={onNewLink}>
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
      <Button size="lg" disabled={!form.isValid} progress={form.isSending} onPress={form.submit}>
        {t('app:cta.ok')}
      </Button>
    </SignInFrame>
  )
}

import { useState } from 'react'
import { useApi } from '@/api-sdk/common/useApi'
import { Button, PasswordInput, Text } from '@/design-system'
import { SignInFrame } from '@/shared/common-mobile/sign-in/SignInFrame'
import { useAttempt } from '@/foundation/useAttempt'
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
  const { attempt, isRunning, failure } = useAttempt()
  const [{ password, isValid }, setTyped] = useState({ password: '', isValid: false })

  function submit() {
    if (isValid) void attempt(() => auth.resetPassword({ password, token }).then(onDone))
  }

  if (failure) {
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
        strengthCheck
        label={t('auth:passwordResetScreen.body.newPassword.label')}
        helpText={t('auth:passwordResetScreen.body.newPassword.helpText')}
        autoComplete="new-password"
        clearButtonMode="while-editing"
        enterKeyHint="next"
        value={password}
        onChange={(text, isStrong) => setTyped({ password: text, isValid: isStrong })}
        onSubmitEditing={submit}
      />
      <Button size="lg" disabled={!isValid} progress={isRunning} onPress={submit}>
        {t('app:cta.ok')}
      </Button>
    </SignInFrame>
  )
}

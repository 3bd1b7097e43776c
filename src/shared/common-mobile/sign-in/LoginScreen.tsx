import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Button, PasswordInput, VStack, type TextFieldHandle } from '@/design-system'
import { useIsLoggedIn } from '../session/LoginContext'
import { CountryRow } from './CountryRow'
import { EmailInput } from './EmailInput'
import { LoginNotice, PasswordResetAlert } from './LoginNotice'
import { SignInFrame } from './SignInFrame'
import { useT, type SignInScreen } from './typed'
import { useAttempt } from '@/foundation/useAttempt'
import { useSignIn, type SignInOptions } from './useSignIn'

interface Props extends Pick<SignInOptions, 'onPostLogin'> {
  /** A sample address of the country. */
  emailPlaceholder: string
  /** For a country whose `onPostLogin` isn't ready yet. */
  submitButtonDisabled?: boolean
}

/** The body of every country's route "Login". It reads that route's parameters itself. */
export function LoginScreen({ emailPlaceholder, submitButtonDisabled, onPostLogin }: Props) {
  const t = useT()
  const navigation = useNavigation<SignInScreen<'Login'>['navigation']>()
  const { params = {} } = useRoute<SignInScreen<'Login'>['route']>()
  const signIn = useSignIn({ onPostLogin, navigateTo: params.navigateTo })
  const { attempt, isRunning, failure } = useAttempt()
  // A session belongs to one country.
  const { isLoggedIn } = useIsLoggedIn()

  const [email, setEmail] = useState(params.email ?? '')
  const [password, setPassword] = useState(params.password ?? '')
  const [isTypingPassword, setIsTypingPassword] = useState(false)
  const passwordField = useRef<TextFieldHandle>(null)

  // The navigation's state is no place for a password.
  useEffect(() => {
    if (params.password) navigation.setParams({ password: undefined })
  }, [params.password, navigation])

  const canSubmit = email.trim() !== '' && password !== '' && !submitButtonDisabled
  function submit() {
    if (canSubmit) void attempt(() => signIn({ email: email.trim(), password }))
  }

  return (
    <SignInFrame
      title={t('commonMobile:login.title')}
      expression={isTypingPassword ? 'blink' : 'happy'}
      footer={!isLoggedIn && <CountryRow typed={{ email, password }} disabled={isRunning} />}
    >
      {params.passwordReset && <PasswordResetAlert />}
      <EmailInput
        placeholder={emailPlaceholder}
        value={email}
        onChange={setEmail}
        enterKeyHint="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <PasswordInput
        ref={passwordField}
        label={t('commonMobile:login.password')}
        autoComplete="current-password"
        value={password}
        onChange={setPassword}
        onFocus={() => setIsTypingPassword(true)}
        onBlur={() => setIsTypingPassword(false)}
        enterKeyHint="go"
        onSubmitEditing={submit}
      />
      {failure ? <LoginNotice failure={failure} /> : null}
      <VStack gap="$px8" sx={{ marginTop: '$px8' }}>
        <Button size="lg" disabled={!canSubmit} progress={isRunning} onPress={submit}>
          {t('commonMobile:login.submit')}
        </Button>
        <Button
          variant="plain"
          onPress={() => navigation.navigate('PasswordResetRequest', { email, emailPlaceholder })}
        >
          {t('commonMobile:login.forgotPassword')}
        </Button>
      </VStack>
    </SignInFrame>
  )
}

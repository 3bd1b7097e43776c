import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Button, PasswordInput, Text, VStack } from '@/design-system'
import { useCountryApp } from '../app/CountryApp'
import { nameByCountry } from '../country/countries'
import { useForm } from '../forms/useForm'
import { useHasUnsent } from '../papers/sending/useHasUnsent'
import { useIsLoggedIn } from '../session/LoginContext'
import { unsentPapers } from '../session/unsentPapers'
import { CountryRow } from './CountryRow'
import { EmailInput } from './EmailInput'
import { LoginNotice, PasswordResetAlert } from './LoginNotice'
import { SignInFrame } from './SignInFrame'
import { useT, type SignInScreen } from './typed'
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
  const { isLoggedIn } = useIsLoggedIn()
  const hasUnsent = useHasUnsent()
  const lostCountry = unsentPapers.lostIn(useCountryApp().country)

  const form = useForm({
    initialValues: { email: params.email ?? '', password: params.password ?? '' },
    // An empty field needs no message: somebody who leaves it is on the way to "Forgot your password?".
    rules: { email: (email) => !email.trim(), password: (password) => !password },
    disabled: submitButtonDisabled,
    onSubmit: ({ email, password }) => signIn({ email: email.trim(), password }),
  })
  const { email } = form.values
  const [isTypingPassword, setIsTypingPassword] = useState(false)
  /** What was said of a password that the member has given up since. */
  const [formerFailure, setFormerFailure] = useState<unknown>()

  /** Whoever comes back with a new password would else send the forgotten one again, behind its dots. */
  function askForNewPassword() {
    form.set({ password: '' })
    setFormerFailure(form.failure)
    navigation.navigate('PasswordResetRequest', { email, emailPlaceholder })
  }

  // The navigation's state is no place for a password.
  useEffect(() => {
    if (params.password) navigation.setParams({ password: undefined })
  }, [params.password, navigation])

  return (
    <SignInFrame
      title={t('commonMobile:login.title')}
      expression={isTypingPassword ? 'blink' : 'happy'}
      footer={<CountryRow typed={form.values} disabled={form.isSending} />}
    >
      {params.passwordReset && <PasswordResetAlert />}
      <EmailInput {...form.text('email')} placeholder={emailPlaceholder} />
      <PasswordInput
        {...form.text('password')}
        label={t('commonMobile:login.password')}
        autoComplete="current-password"
        onFocus={() => setIsTypingPassword(true)}
        onBlur={() => setIsTypingPassword(false)}
        enterKeyHint="go"
      />
      {form.failure && form.failure !== formerFailure ? <LoginNotice failure={form.failure} /> : null}
      {/* A link to a new password also opens this form to somebody who borrows a member's phone. */}
      {isLoggedIn && hasUnsent() && <Text weight="bold">{t('commonMobile:login.unsentOfOther')}</Text>}
      {lostCountry && (
        <Text weight="bold">
          {t('commonMobile:login.unsentAbroad', { country: nameByCountry[lostCountry] })}
        </Text>
      )}
      <VStack gap="$px8" sx={{ marginTop: '$px8' }}>
        <Button
          size="lg"
          disabled={!form.isValid || submitButtonDisabled}
          progress={form.isSending}
          onPress={form.submit}
        >
          {t('commonMobile:login.submit')}
        </Button>
        <Button variant="plain" onPress={askForNewPassword}>
          {t('commonMobile:login.forgotPassword')}
        </Button>
      </VStack>
    </SignInFrame>
  )
}

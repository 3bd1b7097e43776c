import { Button, PasswordInput, Screen } from '@/design-system'
import { DONE } from '@/foundation/useSendGuard'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { isInvalidCredentials } from '@/shared/common-mobile/sign-in/loginErrors'
import { LoginNotice } from '@/shared/common-mobile/sign-in/LoginNotice'
import { useContactUs } from '../dashboard/help/support-chat/useContactUs'
import { SAMPLE_EMAIL } from '../sign-in/sampleEmail'
import { useFrNavigation, useT } from '../typed'

interface Props {
  /** Tells support where a question comes from. */
  pageName: 'known_email_password' | 'known_ssn_password'
  /** A new password can only be asked for signed out. */
  isLoggedOut: boolean
  /** Of the account, when it is known. */
  email?: string
  submitButtonDisabled?: boolean
  /** Signs in to that account. What it throws is shown at the form. */
  onMigrateAndLogin(password: string): Promise<unknown>
  onSubmit?(): void
}

/** The member proves that an account which exists already is theirs. */
export function MigrationPasswordCheck(props: Props) {
  const { pageName, isLoggedOut, email, submitButtonDisabled, onMigrateAndLogin, onSubmit } = props
  const t = useT()
  const navigation = useFrNavigation()
  const contactUs = useContactUs()
  const form = useForm({
    initialValues: { password: '' },
    rules: { password: (password) => !password },
    refusals: {
      password: (failure) =>
        isInvalidCredentials(failure) && t('onboarding:migrationPasswordCheck.wrongPassword'),
    },
    disabled: submitButtonDisabled,
    async onSubmit({ password }) {
      await onMigrateAndLogin(password)
      onSubmit?.()
      return DONE
    },
  })

  function askForNewPassword() {
    // The forgotten one would wait there for the new one.
    form.set({ password: '' })
    navigation.navigate('PasswordResetRequest', { email, emailPlaceholder: SAMPLE_EMAIL, returns: true })
  }

  return (
    <StepPage
      emoji="🔑"
      title={t('onboarding:migrationPasswordCheck.title')}
      rightItem={
        <Screen.NavButton
          visual="RoundedHelp"
          onPress={() => contactUs({ page: pageName, preventDocumentUpload: true, isLoggedOut })}
        />
      }
      footer={
        <>
          <Button
            size="lg"
            disabled={!form.isValid || submitButtonDisabled}
            progress={form.isSending}
            onPress={form.submit}
          >
            {t('commonMobile:login.submit')}
          </Button>
          {isLoggedOut && (
            <Button variant="plain" onPress={askForNewPassword}>
              {t('commonMobile:login.forgotPassword')}
            </Button>
          )}
        </>
      }
    >
      <PasswordInput
        {...form.text('password')}
        label={t('commonMobile:login.password')}
        autoComplete="current-password"
        enterKeyHint="go"
      />
      {form.failure ? <LoginNotice failure={form.failure} /> : null}
    </StepPage>
  )
}

import { useState } from 'react'
import { useApi } from '@/api-sdk/common/useApi'
import { Alert, Button, Text } from '@/design-system'
import { isEmailValid } from '@/foundation/validation'
import type { ScreenProps } from '../app/feature'
import { nameByCountry } from '../country/countries'
import { useCountry } from '../country/CountryProvider'
import { SendFailure } from '../forms/failures'
import { useForm } from '../forms/useForm'
import { InlineLink } from '../screens/InlineLink'
import { CountryRow } from './CountryRow'
import { EmailInput } from './EmailInput'
import type { LoginRoute, SignInRoutes } from './feature'
import { errorTextKey } from './loginErrors'
import { SignInFrame } from './SignInFrame'
import { useT } from './typed'

/** Only some countries have the last one for whoever is signed out. */
type Routes = LoginRoute & SignInRoutes & { AsyncContactForm: undefined }

export default function PasswordResetRequestScreen({
  navigation,
  route,
}: ScreenProps<Routes, 'PasswordResetRequest'>) {
  const t = useT()
  const { auth } = useApi()
  const { country } = useCountry()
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

  // Each country knows its own accounts only, and a new phone may have opened the app in another.
  const countryRow = !route.params?.returns && (
    <CountryRow typed={{ email: form.values.email, password: '' }} disabled={form.isSending} />
  )
  return (
    <SignInFrame title={t('commonMobile:passwordResetRequest.title')} footer={countryRow}>
      {sentTo ? (
        // The same words whether or not the address has an account.
        <Alert
          isAnswer
          variant="positive"
          description={t('commonMobile:passwordResetRequest.sent', {
            email: sentTo,
            country: nameByCountry[country],
          })}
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
      {navigation.getState().routeNames.includes('AsyncContactForm') && (
        <Text size="size14" color="grey700">
          {t.rich('commonMobile:passwordResetRequest.lostMailbox', {
            contactLink: <InlineLink onPress={() => navigation.navigate('AsyncContactForm')} />,
          })}
        </Text>
      )}
    </SignInFrame>
  )
}

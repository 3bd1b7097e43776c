import { isValidPhoneNumber } from 'libphonenumber-js/max'
import { useKivoPayOnboardingPhoneNumberVerificationMutation } from '@/api-sdk/fr/payment-card/onboarding'
import { Button, Text } from '@/design-system'
import { device } from '@/platform/device'
import { PhoneNumberInput } from '@/shared/clinic/phone/PhoneNumberInput'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getErrorMessage } from '../../../../identity/apiErrors'
import { useT, type FrScreen } from '../../../../typed'
import { ErrorLine } from './ErrorLine'

export default function KivoPaymentCardOnboardingPhoneNumberVerification({
  navigation,
}: FrScreen<'KivoPaymentCardOnboardingPhoneNumberVerification'>) {
  const t = useT()
  const { mutateAsync: sendCode } = useKivoPayOnboardingPhoneNumberVerificationMutation()
  const form = useForm({
    initialValues: { phoneNumber: '' },
    rules: {
      phoneNumber: (number) =>
        !isValidPhoneNumber(number) &&
        t('app:kivoPaymentCardOnboarding.phoneNumberVerification.form.invalid'),
    },
    async onSubmit({ phoneNumber }) {
      const { requestId: otpRequestId } = await sendCode({ phoneNumber })
      navigation.navigate('KivoPaymentCardOnboardingPhoneNumberValidation', { phoneNumber, otpRequestId })
    },
  })

  return (
    <StepPage
      title={t('app:kivoPaymentCardOnboarding.phoneNumberVerification.title')}
      subtitle={t(
        `app:kivoPaymentCardOnboarding.phoneNumberVerification.subtitle.${device.os === 'ios' ? 'ios' : 'android'}`,
      )}
      footer={
        <>
          <Button disabled={!form.isValid} progress={form.isSending} onPress={form.submit}>
            {t('app:kivoPaymentCardOnboarding.phoneNumberVerification.form.cta')}
          </Button>
          <Text size="size14" color="grey700" textAlign="center">
            {t('app:kivoPaymentCardOnboarding.phoneNumberVerification.form.footer')}
          </Text>
        </>
      }
    >
      <PhoneNumberInput
        {...form.text('phoneNumber')}
        defaultCountry="FR"
        label={t('app:kivoPaymentCardOnboarding.phoneNumberVerification.form.phoneNumber')}
      />
      {!!form.failure && <ErrorLine>{getErrorMessage(form.failure, t)}</ErrorLine>}
    </StepPage>
  )
}

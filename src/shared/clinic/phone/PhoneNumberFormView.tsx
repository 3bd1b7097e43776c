import { isValidPhoneNumber, type CountryCode } from 'libphonenumber-js/max'
import type { ReactNode } from 'react'
import { useUpdateClinicUserMutation } from '@/api-sdk/clinic/clinicUser'
import { Button, Screen, Text, VStack } from '@/design-system'
import { DONE } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useClinicConfigurationContext } from '../ClinicConfiguration'
import { useT } from '../typed'
import { PhoneNumberInput } from './PhoneNumberInput'

interface Props {
  defaultCountry: CountryCode
  /** Says why the number is asked for, in place of the words about an appointment. */
  description?: ReactNode
  onUserPhoneSaved(): void
}

/** Stands below the bar of a `Screen.Container`. */
export function PhoneNumberFormView({ defaultCountry, description, onUserPhoneSaved }: Props) {
  const t = useT()
  const { navigateToPrivacyPolicy } = useClinicConfigurationContext()
  const { mutateAsync: save } = useUpdateClinicUserMutation()
  const form = useForm({
    initialValues: { phone: '' },
    rules: { phone: (phone) => !isValidPhoneNumber(phone) },
    async onSubmit(values) {
      await save(values)
      onUserPhoneSaved()
      return DONE
    },
  })
  const { value, ...field } = form.text('phone')

  return (
    <>
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={t('medicalChat:mobileClinicBooking.phone.title')} />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <Text color="grey700">
            {description ??
              t.rich('medicalChat:mobileClinicBooking.phone.description', {
                privacyLink: <InlineLink onPress={navigateToPrivacyPolicy} />,
              })}
          </Text>
          <PhoneNumberInput
            {...field}
            defaultCountry={defaultCountry}
            label={t('medicalChat:mobileClinicBooking.phone.number')}
            enterKeyHint="done"
            // The button is off until the number is right, so the field doesn't wait to be left to say why.
            error={value && !form.isValid ? t('medicalChat:mobileClinicBooking.phone.invalid') : undefined}
          />
        </VStack>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px12">
          <Button size="lg" disabled={!form.isValid} progress={form.isSending} onPress={form.submit}>
            {t('medicalChat:mobileClinicBooking.phone.save')}
          </Button>
          <SendFailure failure={form.failure}>{t('medicalChat:mobileClinicBooking.phone.error')}</SendFailure>
        </VStack>
      </Screen.FixedActionArea>
    </>
  )
}

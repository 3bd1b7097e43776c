import {
  useGenerateKivoPaySepaMandateSignatureMutation,
  useKivoPayTermsAndConditionsAcceptanceMutation,
} from '@/api-sdk/fr/payment-card/onboarding'
import { Button, Checkbox, Text, VStack } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useFrConfig } from '../../../../config'
import { getErrorMessage } from '../../../../identity/apiErrors'
import { useSepaDocumentToSignContext } from '../../../../signing/SepaDocumentToSign'
import { hasJustSigned, useHasSigned } from '../../../../signing/signed'
import { useOpen, useT, type FrScreen } from '../../../../typed'
import { CARD_PURPOSE, DAYS_TO_FINISH } from '../cardStep'
import { ErrorLine } from './ErrorLine'

export default function KivoPaymentCardOnboardingTermsOfService({
  navigation,
}: FrScreen<'KivoPaymentCardOnboardingTermsOfService'>) {
  const t = useT()
  const open = useOpen()
  const { HELLOSIGN_CLIENT_ID } = useFrConfig()
  const { setSepaDocumentToSignUrl } = useSepaDocumentToSignContext()
  const hasSigned = useHasSigned(CARD_PURPOSE)
  const acceptance = useKivoPayTermsAndConditionsAcceptanceMutation()
  const { mutateAsync: createMandate } = useGenerateKivoPaySepaMandateSignatureMutation()

  const form = useForm({
    initialValues: { isAccepted: false },
    rules: {
      isAccepted: (isAccepted) => !isAccepted && t('app:kivoPaymentCardOnboarding.termsOfService.required'),
    },
    async onSubmit() {
      // Back from the phone number leads here, and a mandate is signed once.
      if (hasJustSigned(CARD_PURPOSE))
        return navigation.navigate('KivoPaymentCardOnboardingPhoneNumberVerification')
      if (!acceptance.isSuccess) await acceptance.mutateAsync()
      const { signUrl } = await createMandate({ hellosignClient: HELLOSIGN_CLIENT_ID })
      if (!signUrl) throw new Error('The mandate has no signing address')
      setSepaDocumentToSignUrl(signUrl, { purpose: CARD_PURPOSE, daysToBeKnown: DAYS_TO_FINISH })
      navigation.navigate('KivoPaymentCardOnboardingSignature')
    },
  })
  const error = form.failure ? getErrorMessage(form.failure, t) : form.errorOf('isAccepted')

  return (
    <StepPage
      title={t('app:kivoPaymentCardOnboarding.termsOfService.title')}
      footer={
        <>
          <Button progress={form.isSending} onPress={form.submit}>
            {t(hasSigned ? 'app:cta.next' : 'app:kivoPaymentCardOnboarding.termsOfService.cta')}
          </Button>
          {!!error && <ErrorLine>{error}</ErrorLine>}
        </>
      }
    >
      <VStack gap="$px16">
        <Text>{t('app:kivoPaymentCardOnboarding.termsOfService.summary')}</Text>
        <InlineLink onPress={open('KivoPaymentCardOnboardingTermsAndConditions')}>
          {t('app:kivoPaymentCardOnboarding.termsOfService.read')}
        </InlineLink>
        <Checkbox
          {...form.checkbox('isAccepted')}
          label={t('app:kivoPaymentCardOnboarding.termsOfService.accept')}
        />
      </VStack>
    </StepPage>
  )
}

import { Button } from '@/design-system'
import { useConsentCaller } from '@/shared/clinic/consent/results'
import { usePreventionConsent } from '@/shared/clinic/consent/useConsents'
import { isNewborn } from '../../../../identity/family'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useT, type FrScreen } from '../../../../typed'
import { AddBeneficiaryWrapper } from '../AddBeneficiaryWrapper'
import {
  ProactiveCareConsentDescription,
  ProactiveCareConsentVisual,
  ProactiveCareConsentVisualType,
} from './proactiveCare'

const TEXTS = 'onboarding:addChildBeneficiaryProactiveCareConsentScreen'
const { Dentist, Pediatrician } = ProactiveCareConsentVisualType

export default function ProactiveCareConsentScreen({
  navigation,
}: FrScreen<'AddChildBeneficiaryProactiveCareConsent'>) {
  const t = useT()
  const child = useTmpBeneficiary()
  const goOn = () => navigation.navigate('AddBeneficiaryChildStartDate')
  const callerId = useConsentCaller(goOn)

  // A parent's consent is for the children too, so there is nothing left to refuse here.
  const isOn = usePreventionConsent().preventionConsent
  const footer = isOn ? (
    <Button onPress={goOn}>{t('onboarding:addBeneficiary.continue')}</Button>
  ) : (
    <>
      <Button
        onPress={() =>
          navigation.navigate('HealthServicesConsentModal', { services: ['prevention'], callerId })
        }
      >
        {t(`${TEXTS}.cta.yes`)}
      </Button>
      <Button variant="secondary" onPress={goOn}>
        {t(`${TEXTS}.cta.no`)}
      </Button>
    </>
  )
  return (
    <AddBeneficiaryWrapper emoji="⏰" title={t(`${TEXTS}.${isOn ? 'titleOn' : 'title'}`)} footer={footer}>
      <ProactiveCareConsentVisual
        visual={isNewborn({ birthDate: child.birthDate ?? null }) ? Pediatrician : Dentist}
      />
      <ProactiveCareConsentDescription beneficiaries={[child]} />
    </AddBeneficiaryWrapper>
  )
}

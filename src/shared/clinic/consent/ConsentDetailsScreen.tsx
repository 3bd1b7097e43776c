import { useState } from 'react'
import { BottomSheet, Button, List, Text } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT, type ClinicScreen } from '../typed'
import type { HealthService } from './ConsentRecord'
import { ConsentSwitch } from './ConsentSwitch'
import { reportTo } from './results'
import { useClinicConsent, usePreventionConsent, useRefusals, useStoreConsents } from './useConsents'
import { useNavigateToPrivacyPolicy } from './useNavigateToPrivacyPolicy'

/** It stays until the server has stored the choice, since its caller acts on the result. */
export default function ConsentDetailsScreen({ route }: ClinicScreen<'HealthServicesConsentModal'>) {
  const { showClinic = false, callerId } = route.params ?? {}
  const t = useT()
  const close = useCloseScreen()
  const openPrivacyPolicy = useNavigateToPrivacyPolicy()
  const store = useStoreConsents()
  const { preventionConsent } = usePreventionConsent()
  const { guard, isSending } = useSendGuard()
  const { clinicConsent } = useClinicConsent()
  const { refusals } = useRefusals()
  // One that was refused here may have been given on another phone since.
  const [choice, setChoice] = useState({
    prevention: preventionConsent || !refusals.prevention,
    clinic: clinicConsent || !refusals.clinic,
  })

  async function submit() {
    const { prevention, clinic } = choice
    if (!(await store({ prevention, clinic: showClinic ? clinic : undefined }))) return
    // A member who has closed the sheet in the meantime no longer expects anything to follow.
    if (close()) {
      reportTo(callerId, {
        hasGivenConsentForPrevention: prevention,
        hasGivenConsentForClinic: showClinic && clinic,
      })
    }
    return DONE
  }

  const row = (service: HealthService) => (
    <ConsentSwitch
      service={service}
      title={t(`consent:healthServicesConsentModal.body.${service}.enable`)}
      subtitle={t(`consent:healthServicesConsentModal.body.${service}.subtitle`)}
      value={choice[service]}
      onChange={(value) => !isSending && setChoice({ ...choice, [service]: value })}
    />
  )

  return (
    <BottomSheet.View
      title={t('consent:healthServicesConsentModal.title')}
      closeButton="close"
      footer={
        <Button size="lg" progress={isSending} onPress={() => guard(submit)}>
          {t('consent:healthServicesConsentModal.cta')}
        </Button>
      }
    >
      <Text color="grey800">{t('consent:healthServicesConsentModal.body.paragraph.first')}</Text>
      <List.Header title={t('consent:healthServicesConsentModal.body.header.first')} />
      <Text color="grey800">
        {t.rich('consent:healthServicesConsentModal.body.paragraph.second', {
          policyLink: <InlineLink onPress={openPrivacyPolicy} />,
        })}
      </Text>
      {row('prevention')}
      {preventionConsent && !choice.prevention && (
        <Text role="status" color="grey800">
          {t('consent:healthServicesConsentWithdrawModal.body.prevention.paragraph')}
        </Text>
      )}
      {showClinic && row('clinic')}
      {showClinic && !choice.clinic && (
        <Text role="status" color="grey800">
          {t('consent:healthServicesConsentModal.body.clinic.off')}
        </Text>
      )}
    </BottomSheet.View>
  )
}

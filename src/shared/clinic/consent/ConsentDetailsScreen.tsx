import { Fragment, useState } from 'react'
import { BottomSheet, Button, List, Text } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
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
  const { services, callerId } = route.params
  const t = useT()
  const close = useCloseScreen()
  const openPrivacyPolicy = useNavigateToPrivacyPolicy()
  const store = useStoreConsents()
  const { preventionConsent } = usePreventionConsent()
  const { guard, isSending } = useSendGuard()
  const { clinicConsent } = useClinicConsent()
  const { refusals } = useRefusals()
  // One that was refused here may have been given on another phone since.
  const propose = (service: HealthService, isGiven: boolean) =>
    isGiven || (services.includes(service) && !refusals[service])
  const [choice, setChoice] = useState({
    prevention: propose('prevention', preventionConsent),
    clinic: propose('clinic', clinicConsent),
  })

  async function submit() {
    const answers = Object.fromEntries(services.map((service) => [service, choice[service]]))
    if (!(await store(answers))) return
    // A member who has closed the sheet in the meantime no longer expects anything to follow.
    if (close()) {
      reportTo(callerId, {
        hasGivenConsentForPrevention: choice.prevention,
        hasGivenConsentForClinic: choice.clinic,
      })
    }
  }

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
      {services.map((service) => (
        <Fragment key={service}>
          <ConsentSwitch
            service={service}
            title={t(`consent:healthServicesConsentModal.body.${service}.enable`)}
            subtitle={t(`consent:healthServicesConsentModal.body.${service}.subtitle`)}
            value={choice[service]}
            onChange={(value) => !isSending && setChoice({ ...choice, [service]: value })}
          />
          {!choice[service] && (
            <Text role="status" color="grey800">
              {t(`consent:healthServicesConsentModal.body.${service}.off`)}
            </Text>
          )}
        </Fragment>
      ))}
    </BottomSheet.View>
  )
}

import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { List, Text } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import type { HealthService } from '@/shared/clinic/consent/ConsentRecord'
import { ConsentSwitch } from '@/shared/clinic/consent/ConsentSwitch'
import { useClinicConsent, usePreventionConsent } from '@/shared/clinic/consent/useConsents'
import { useNavigateToPrivacyPolicy } from '@/shared/clinic/consent/useNavigateToPrivacyPolicy'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useFrNavigation, useT } from '../../typed'

export function ConfidentialitySettings() {
  const t = useT()
  const openPrivacyPolicy = useNavigateToPrivacyPolicy()
  const { preventionConsent, updatePreventionConsent } = usePreventionConsent()
  const { clinicConsent, updateClinicConsent } = useClinicConsent()
  return (
    <>
      <Text color="grey800">
        {t.rich('app:userConfidentialityAndSecurityScreen.body.paragraph.first', {
          policyLink: <InlineLink onPress={openPrivacyPolicy} />,
        })}
      </Text>
      <List.Header title={t('app:userConfidentialityAndSecurityScreen.body.header.first')} />
      <Text color="grey800">{t('app:userConfidentialityAndSecurityScreen.body.paragraph.second')}</Text>
      <ConsentRow
        service="prevention"
        isGiven={preventionConsent}
        give={() => updatePreventionConsent({ accepted: true })}
      />
      <ConsentRow
        service="clinic"
        isGiven={clinicConsent}
        give={() => updateClinicConsent({ accepted: true })}
      />
    </>
  )
}

interface ConsentRowProps {
  service: HealthService
  isGiven: boolean
  give(): Promise<unknown>
}

/** One press gives the consent. Its withdrawal is confirmed in a sheet, under which the switch already shows off. */
function ConsentRow({ service, isGiven, give }: ConsentRowProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const { guard } = useSendGuard()
  const [isWithdrawing, setIsWithdrawing] = useState(false)
  useFocusEffect(useCallback(() => setIsWithdrawing(false), []))

  function withdraw() {
    setIsWithdrawing(true)
    navigation.navigate('HealthServicesConsentWithdrawModal', { service })
  }

  return (
    <ConsentSwitch
      service={service}
      title={t(`app:userConfidentialityAndSecurityScreen.body.${service}.enable`)}
      subtitle={t(`app:userConfidentialityAndSecurityScreen.body.${service}.subtitle`)}
      value={isGiven && !isWithdrawing}
      onChange={() => guard(isGiven ? withdraw : give)}
    />
  )
}

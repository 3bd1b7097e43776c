import { BottomSheet, Button, Text, VStack } from '@/design-system'
import { useStoredString } from '@/foundation/stored'
import { useSendGuard } from '@/foundation/useSendGuard'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../typed'
import { useClinicConsent } from './useConsents'
import { useNavigateToPrivacyPolicy } from './useNavigateToPrivacyPolicy'

/** Asks a member whose clinic consent is too old to give it again. It shows by itself, when its screen is in front. */
export function ClinicNewConsentValidationBottomSheet() {
  const t = useT()
  const { trackEvent } = useTracking()
  const openPrivacyPolicy = useNavigateToPrivacyPolicy()
  const { renewalDue, updateClinicConsent } = useClinicConsent()
  // A later renewal asks again.
  const [refused, setRefused] = useStoredString('USER_HAS_REFUSED_NEW_CLINIC_CONSENT')
  const { guard, isSending } = useSendGuard()

  const choose = (name: string, then: () => unknown) => () =>
    guard(() => {
      trackEvent({ name: 'button_clicked', properties: { name, content: 'new_consent' } })
      return then()
    })
  const accept = choose('has_accepted_clinic_consent_from_home', () =>
    updateClinicConsent({ accepted: true }),
  )
  const refuse = choose('has_refused_clinic_consent_from_home', () => setRefused(renewalDue))

  return (
    <BottomSheet.Modal
      visible={renewalDue !== undefined && renewalDue !== refused}
      title={t('consent:clinicConsentBottomSheet.title')}
      closeButton="close"
      onClose={refuse}
      footer={
        <Button size="lg" progress={isSending} onPress={accept}>
          {t('consent:clinicConsentBottomSheet.ok_by_me')}
        </Button>
      }
    >
      <VStack gap="$px12" sx={{ paddingBottom: '$px16' }}>
        <Text color="grey800">{t('consent:clinicConsentBottomSheet.desc_part_1')}</Text>
        <Text color="grey800">
          {t.rich('consent:clinicConsentBottomSheet.desc_part_2', {
            policyLink: <InlineLink onPress={openPrivacyPolicy} />,
          })}
        </Text>
      </VStack>
    </BottomSheet.Modal>
  )
}

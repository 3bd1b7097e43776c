import { toSnakeCase } from '@/api-sdk/core/caseConversion'
import { Text, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type BeScreen } from '../../../typed'
import { ConsentSheet } from './ConsentSheet'
import { usePolicyText } from './usePolicyText'

export default function WeValuePrivacyConsentNoticeModal({
  route,
}: BeScreen<'WeValuePrivacyConsentNoticeModal'>) {
  const { healthService, raisedBy } = route.params
  const t = useT()
  const close = useCloseScreen()
  const closeBoth = useCloseScreen(raisedBy)
  const { trackEvent } = useTracking()
  const policy = usePolicyText('size14')

  function finish(isAccepted: boolean) {
    if (isAccepted) close()
    else closeBoth()
    const name = isAccepted
      ? 'acknowledged_exchange_with_medical_team_notice'
      : 'activate_exchange_with_medical_team'
    const content = `${toSnakeCase(healthService)}_we_value_privacy_consent_notice`
    trackEvent({ name: 'button_viewed', properties: { name, content } })
  }

  return (
    <ConsentSheet
      title={t('app:consent.weValuePrivacyConsentNotice.title')}
      smallPrint={t('app:consent.shared.byActivatingMessage')}
      onAnswer={finish}
    >
      <VStack gap="$px12">
        <Text size="size14">
          {t.rich(`app:consent.weValuePrivacyConsentNotice.${healthService}Content`, {
            emphasis: <Text size="size14" weight="medium" />,
          })}
        </Text>
        <Text size="size14">{policy}</Text>
      </VStack>
    </ConsentSheet>
  )
}

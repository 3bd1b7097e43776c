import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { ListItem, Text } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type BeScreen } from '../../../typed'
import { ConsentSheet } from './ConsentSheet'
import { setHasSeenHealthConsentNotice } from './notices'
import { usePolicyText } from './usePolicyText'

const SERVICES = [
  { name: 'wellbeingSurveyItem', visual: 'Heart', variant: 'orange-to-purple' },
  { name: 'videoConsultationItem', visual: 'VideoCall', variant: 'pink-to-blue' },
  { name: 'medicalChatItem', visual: 'MedicalChat', variant: 'green-to-blue' },
] as const

export default function HealthConsentNoticeModal({ route }: BeScreen<'HealthConsentNoticeModal'>) {
  const t = useT()
  const close = useCloseScreen()
  const { trackEvent } = useTracking()
  const policy = usePolicyText('size12')
  const { data: plan } = useCapabilitiesQuery()
  // Nobody should consent for the sake of sessions that their plan doesn't hold.
  const lacksVideo = plan && !plan.videoConsultation && !plan.videoTherapy
  const services = SERVICES.filter(({ name }) => !(lacksVideo && name === 'videoConsultationItem'))

  function finish() {
    setHasSeenHealthConsentNotice(route.params.userId)
    close()
    const properties = { name: 'activate_exchange_with_medical_team', content: 'health_consent_notice' }
    trackEvent({ name: 'button_viewed', properties })
  }

  return (
    <ConsentSheet title={t('app:consent.healthConsentNotice.title')} smallPrint={policy} onAnswer={finish}>
      {services.map(({ name, ...icon }) => (
        <ListItem
          key={name}
          decorProps={{ type: 'icon', size: 'size40', ...icon }}
          title={t(`app:consent.healthConsentNotice.${name}.title`)}
          subtitle={t(`app:consent.healthConsentNotice.${name}.subtitle`)}
        />
      ))}
      <Text size="size16" color="grey800" sx={{ marginTop: '$px12' }}>
        {t('app:consent.shared.byActivatingMessage')}
      </Text>
    </ConsentSheet>
  )
}

import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { BaseText, Box, Card, HStack, Icon, PressArea, type IconName } from '@/design-system'
import { DoctorAvatarGroup } from '@/shared/clinic/team/DoctorAvatarGroup'
import { InViewport } from '@/shared/common-mobile/screens/InViewport'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useHealthServicesSecondExperiment } from '../../services/experiments'
import { useAwaitsCover } from '../../services/useAwaitsCover'
import { useTrackedCTA } from '../../services/useTrackedCTA'
import { useOpen, useT } from '../../typed'

export function HealthSpecialistsBanner() {
  const t = useT()
  const open = useOpen()
  const { trackEvent } = useTracking()
  const { cohort } = useHealthServicesSecondExperiment()
  const { data: capabilities } = useCapabilitiesQuery()
  const tracked = useTrackedCTA(cohort)
  if (useAwaitsCover()) return null

  const trackView = () =>
    trackEvent({ name: 'button_viewed', properties: { name: 'health_specialists_banner_cta', cohort } })

  return (
    <InViewport
      onChange={(visible) => visible && trackView()}
      style={{ marginHorizontal: 16, marginBottom: 12 }}
    >
      <Card>
        <HStack gap="$px12" sx={{ alignItems: 'center', marginBottom: '$px8' }}>
          <DoctorAvatarGroup />
          <Box sx={{ flex: 1 }}>
            <BaseText weight="medium">{t('app:homeScreen.healthSpecialistsBanner.title')}</BaseText>
            <BaseText size="size14" color="grey700">
              {t('app:homeScreen.healthSpecialistsBanner.subtitle')}
            </BaseText>
          </Box>
        </HStack>
        <HStack gap="$px8">
          <Tile
            icon="Bubble"
            label={t('app:homeScreen.healthSpecialistsBanner.chatButton')}
            onPress={tracked('health_specialists_banner_chat_cta', 1, open('TriageHealthTopics'))}
          />
          {capabilities?.videoConsultation && (
            <Tile
              icon="VideoOn"
              label={t('app:homeScreen.healthSpecialistsBanner.videoButton')}
              onPress={tracked(
                'health_specialists_banner_video_cta',
                1,
                open('HealthSpecialistsConsultSelection'),
              )}
            />
          )}
        </HStack>
      </Card>
    </InViewport>
  )
}

function Tile({ icon, label, onPress }: { icon: IconName; label: string; onPress?: () => void }) {
  return (
    <PressArea onPress={onPress} sx={{ flex: 1, gap: '$px4' }}>
      <Box sx={{ alignItems: 'center', padding: '$px8', borderRadius: 12, backgroundColor: 'action50' }}>
        <Icon visual={icon} color="action500" />
      </Box>
      <BaseText size="size14" weight="medium" align="center">
        {label}
      </BaseText>
    </PressArea>
  )
}

import { VStack } from '@/design-system'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useOpen, useT } from '../../../typed'
import { useUsersToBookFor } from '../booking/useUsersToBookFor'
import { HealthServices } from '../consent/feature'
import { useShowWeValuePrivacyConsentNotice } from '../consent/notices'
import { VideoChoice } from './VideoChoice'

export default function HealthSpecialistsConsultSelection() {
  const t = useT()
  const open = useOpen()
  const { isLoading, ...people } = useUsersToBookFor()
  useShowWeValuePrivacyConsentNotice(HealthServices.VideoConsultation)

  if (isLoading) return <LoadingScreenContainer />
  return (
    <ScreenContainer title={t('app:healthTab.consultSelection.title')}>
      <VStack gap="$px16">
        <VideoChoice sessionType="consultation" {...people} />
        <VideoChoice sessionType="therapy" />
        <EmergencySection onPress={open('EmergencyResources')} />
      </VStack>
    </ScreenContainer>
  )
}

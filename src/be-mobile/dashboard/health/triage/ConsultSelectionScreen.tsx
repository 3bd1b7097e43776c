/*
 * Offers the two kinds of video session without a topic having been chosen first, and the
 * emergency resources below them. The privacy notice for video consultations is requested as soon
 * as the screen opens.
 */
import { VStack } from '@/design-system'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useOpen, useT } from '../../../typed'
import { HealthServices } from '../consent/feature'
import { useShowWeValuePrivacyConsentNotice } from '../consent/notices'
import { VideoChoices } from './VideoChoices'

export default function HealthSpecialistsConsultSelection() {
  const t = useT()
  const open = useOpen()
  useShowWeValuePrivacyConsentNotice(HealthServices.VideoConsultation)

  return (
    <ScreenContainer title={t('app:healthTab.consultSelection.title')}>
      <VStack gap="$px16">
        <VideoChoices sessionTypes={['consultation', 'therapy']} />
        <EmergencySection onPress={open('EmergencyResources')} />
      </VStack>
    </ScreenContainer>
  )
}

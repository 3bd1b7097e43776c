/*
 * Shows the Belgian medical team as a carousel below the conversations. The query's result passes
 * through orderTeam before it gets here, so the order is settled outside this component. A press
 * on a professional is tracked first and then opens the profile.
 */
import { MedicalAdminCountry } from '@/api-sdk/clinic/enums'
import { useMedicalAdminsQuery } from '@/api-sdk/clinic/professionals'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { KivoBeApps } from '@/api-sdk/core'
import { Box } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { RemoteDoctorCarousel } from '@/shared/clinic/team/RemoteDoctorCarousel'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { SectionTitle } from '@/shared/common-mobile/screens/SectionTitle'
import { useRunningCohort } from '../../../services/experiments'
import { useBeNavigation, useT } from '../../../typed'
import { orderTeam } from './teamOrder'

export function HealthTeam() {
  const t = useT()
  const navigation = useBeNavigation()
  const { trackEvent } = useTracking()
  const cohort = useRunningCohort()
  const { data: team, isLoading } = useMedicalAdminsQuery(
    { app: KivoBeApps.BeMobile, locale: useLanguage(), country: MedicalAdminCountry.Belgium },
    { select: orderTeam<MedicalAdmin> },
  )

  function openProfile(medicalAdminId: string) {
    // Without a running cohort the spread adds nothing, so the event has no cohort property at all
    // instead of an undefined one.
    const properties = { name: 'see_health_professional', content: medicalAdminId, ...(cohort && { cohort }) }
    trackEvent({ name: 'button_clicked', properties })
    navigation.navigate('MedicalAdminProfile', { medicalAdminId })
  }

  // Two placeholder rows hold the place while the team loads.
  if (isLoading) {
    return (
      <Box sx={{ padding: '$px16' }}>
        <LoadingRows rows={2} picture={40} />
      </Box>
    )
  }
  // An empty team and a failed request, which leaves no data, both end here: the section
  // disappears together with its title.
  if (!team?.length) return null
  return (
    <Box sx={{ paddingBottom: '$px24' }}>
      <Box sx={{ padding: '$px16' }}>
        <SectionTitle>{t('medicalChat:conversation.medicalTeam')}</SectionTitle>
      </Box>
      <RemoteDoctorCarousel medicalAdmins={team} onMedicalAdminPress={openProfile} />
    </Box>
  )
}

import { showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../typed'
import { getHealthProfessionalTrackingDetails } from '../professionalRules'
import { useOpticalNetwork } from '../useOpticalNetwork'
import { mapToHealthProfessional, type HealthProfessionalSearchResult } from './searchResults'

export interface ResultPressConfiguration {
  screen: 'DoctorDetails' | 'EstimatorParcoursSoins'
}

/** The press on a result: it opens the professional, or the store of the optical network. */
export function useOpenSearchResult(
  resultType: 'card' | 'live_search_result_list_item',
  { screen }: ResultPressConfiguration = { screen: 'DoctorDetails' },
) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const { isPartOfOpticalNetwork } = useOpticalNetwork()

  return (result: HealthProfessionalSearchResult) => {
    const { healthProfessionalId, healthProfessionalPlaceOfPracticeId: placeOfPracticeId } = result
    trackEvent({
      name: 'kivo_map_result_clicked',
      properties: {
        ...getHealthProfessionalTrackingDetails(mapToHealthProfessional(result)),
        health_professional_id: healthProfessionalId,
        result_type: resultType,
        recommended: result.reviewRating !== null,
      },
    })
    if (healthProfessionalId && placeOfPracticeId) {
      const ids = { healthProfessionalId, placeOfPracticeId }
      if (screen === 'DoctorDetails') navigation.navigate(screen, ids)
      else navigation.navigate(screen, { ...ids, selectBeneficiaries: true })
    } else if (isPartOfOpticalNetwork(result.displayName)) {
      const { finess, displayName, street, city, postalCode, phone, email, emoji, geoloc } = result
      const store = { finess, displayName, street, city, postalCode, phone, email, emoji, geoloc }
      navigation.navigate('OpticalPartnerDetails', store)
    } else {
      // The hit itself stays out of the log: its position and distance tell where the member is.
      Logger.warn('Failed to navigate to the Kivo Map details screen', { objectId: result.objectId })
      showToast({ variant: 'negative', message: t('app:kivoMap.unavailable') })
    }
  }
}

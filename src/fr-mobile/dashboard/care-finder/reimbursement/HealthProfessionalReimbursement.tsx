/*
 * Shows how well a visit to this place is reimbursed and, where possible, offers to estimate its
 * cost. The level is worked out from the place and the member's cover, and its price and detail
 * are rendered as they come. The estimate button depends on the speciality and on the household,
 * which also decide the screen that a press opens.
 */
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useCareEstimatorQuery } from '@/api-sdk/fr/careEstimator'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { ListDivider, ListItem } from '@/design-system'
import { getNonEndedNorCancelledBeneficiaries } from '../../../identity/family'
import { useCoverageAhead } from '../../../policy/useMyCoverage'
import { useFrNavigation, useT } from '../../../typed'
import { getNextEstimatorScreen, isCareEstimationAllowed } from '../estimate/pathway'
import type { AtPlace } from '../WithPlaceOfPractice'
import { getPlaceOfPracticeLevelOfReimbursement } from './levelOfReimbursement'

export function HealthProfessionalReimbursement({ healthProfessional, place }: AtPlace) {
  const t = useT()
  const navigation = useFrNavigation()
  const level = getPlaceOfPracticeLevelOfReimbursement(place, useCoverageAhead().healthCoverage, t)
  const isEstimated = isCareEstimationAllowed(place.executantSpecialityId, useCareEstimatorQuery())
  const household = useBeneficiariesQuery(useCurrentUserId()).data
  // While the household isn't known, the next screen loads it and asks whom the visit is for.
  const covered = getNonEndedNorCancelledBeneficiaries(listedSoFar(household))
  // A household still unknown keeps the button. One that is known but has nobody with an active
  // cover hides it, as there would be no one to estimate for.
  const canEstimate = isEstimated && (!household || covered.length > 0)

  function estimate() {
    const ids = { healthProfessionalId: healthProfessional.id, placeOfPracticeId: place.id }
    const next = getNextEstimatorScreen(place.executantSpecialityId, covered)
    // Both branches make the same call. Testing the name lets TypeScript pair each screen with its
    // own params.
    if (next.name === 'Estimation') navigation.navigate(next.name, { ...ids, ...next.params })
    else navigation.navigate(next.name, { ...ids, ...next.params })
  }
  return (
    <>
      <ListDivider title={t('app:healthProfessionalReimbursement.title')} />
      {level?.priceLevel}
      {level?.detailCopy}
      {canEstimate && (
        <ListItem
          size="md"
          variant="action"
          title={t('app:healthProfessionalReimbursement.estimate')}
          onPress={estimate}
        />
      )}
    </>
  )
}

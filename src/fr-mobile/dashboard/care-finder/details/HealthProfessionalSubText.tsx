import type { HealthCoverage } from '@/api-sdk/fr/insurance/healthCoverage'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { Text } from '@/design-system'
import { formatDistance } from '@/foundation/money'
import { useT } from '../../../typed'
import type { HealthProfessionalSearchResult } from '../map/searchResults'
import { getHealthProfessionalLevelOfReimbursement } from '../reimbursement/levelOfReimbursement'
import { summarizeReviewTraits } from './reviewTraits'

interface Props {
  healthProfessional: HealthProfessional
  healthCoverage?: HealthCoverage
  healthProfessionalSearchResult: HealthProfessionalSearchResult
}

/** Under a result's name: the price level and the distance, then what members say. */
export function HealthProfessionalSubText({
  healthProfessional,
  healthCoverage,
  healthProfessionalSearchResult: result,
}: Props) {
  const t = useT()
  const priceLevel = getHealthProfessionalLevelOfReimbursement(
    healthProfessional,
    healthCoverage,
    t,
  )?.priceLevel
  const distance = formatDistance(result.distance)
  const traits = summarizeReviewTraits(result, t)
  return (
    <>
      <Text color="grey700" numberOfLines={1}>
        {priceLevel}
        {priceLevel && distance ? ' • ' : ''}
        {distance}
      </Text>
      {traits ? (
        <Text size="size14" color="grey600" numberOfLines={1}>
          {traits}
        </Text>
      ) : null}
    </>
  )
}

import { ALTERNATIVE_MEDICINE_COVERAGE_PART } from '@/api-sdk/fr/enums/guarantees'
import type { RemainingUsage } from '@/api-sdk/fr/insurance/remainingUsage'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'

export const getRemainingUsageUniqueKey = ({ shortCode, side }: Pick<RemainingUsage, 'shortCode' | 'side'>) =>
  `${shortCode}_${side ?? ''}`

/** The counts that a guarantee draws on. All alternative medicine shares one. */
export const usageCodesOf = ({ shortCode, subGuarantees, coverageTablePart }: HealthGuaranteeV2) => [
  shortCode,
  ...subGuarantees.map((sub) => sub.shortCode),
  ...(coverageTablePart === ALTERNATIVE_MEDICINE_COVERAGE_PART ? ['ALTERNATIVE_MEDICINE'] : []),
]

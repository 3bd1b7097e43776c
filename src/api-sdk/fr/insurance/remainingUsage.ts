import { query, url, type Id } from '../../core/endpoints'
import { orElse, type FieldShapes } from '../../core/shape'
import type { LimitWindow } from '../enums/guarantees'
import { QueryKeyTag } from '../keys'

/** What is left of a capped guarantee. The figures arrive worded. */
export interface RemainingUsage {
  shortCode: string
  side: string | null
  /** Empty for one that only its guarantee shows. */
  title: string
  subtitle: string | null
  emoji: string
  value?: string | null
  subvalue: string | null
  coverageValue?: string | null
  resetWording: string | null
  isLimitReached: boolean
  forfait: string | null
  limitWindow?: LimitWindow | null
}

const remainingUsageShape: FieldShapes<RemainingUsage> = {
  shortCode: 'string',
  'side?': 'string',
  title: orElse('string', ''),
  'subtitle?': 'string',
  emoji: orElse('string', ''),
  'value?': 'string',
  'subvalue?': 'string',
  'coverageValue?': 'string',
  'resetWording?': 'string',
  isLimitReached: 'boolean',
  'forfait?': 'string',
  'limitWindow?': 'string',
}

export const useRemainingUsageQuery = query((insuranceProfileId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { insuranceProfileId }, 'remainingUsages'],
  get: url<RemainingUsage[]>`/insurance_profiles/${insuranceProfileId}/remaining_usages`,
  shape: [remainingUsageShape],
  rule: 'fixed',
  mayBeWithdrawn: true,
}))

/** One result for each profile, in their order. */
export const useRemainingUsageQueries = useRemainingUsageQuery.many

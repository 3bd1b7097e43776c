/** "ANI" is portability: the cover that goes on after a job has ended. */
export const POLICY_STATUS = {
  noPolicy: 'no_policy',
  willStart: 'will_start',
  active: 'active',
  activeWithAni: 'active_with_ani',
  ended: 'ended',
} as const
export type PolicyStatus = (typeof POLICY_STATUS)[keyof typeof POLICY_STATUS]

export const EXEMPTION_STATUS = {
  noExemption: 'no_exemption',
  ended: 'ended',
} as const
export type ExemptionStatus = (typeof EXEMPTION_STATUS)[keyof typeof EXEMPTION_STATUS]

export const ExemptionType = {
  AcsOrCmu: 'acs_or_cmu',
  AlreadyCoveredIndiv: 'already_covered_indiv',
  AlreadyCoveredOtherEmployer: 'already_covered_other_employer',
  AlreadyCoveredPartner: 'already_covered_partner',
  AlreadyCoveredRegimeLocal: 'already_covered_regime_local',
  AlreadyCoveredStateAgent: 'already_covered_state_agent',
  CddAlreadyCovered: 'cdd_already_covered',
  Madelin: 'madelin',
} as const
export type ExemptionType = (typeof ExemptionType)[keyof typeof ExemptionType]

/** Who is billed for an option or a beneficiary. */
export const BilledEntity = {
  Employee: 'employee',
  Company: 'company',
} as const
export type BilledEntity = (typeof BilledEntity)[keyof typeof BilledEntity]

export const CachesStatusFreshness = {
  Stale: 'stale',
  Waiting: 'waiting',
  Building: 'building',
  Fresh: 'fresh',
} as const
export type CachesStatusFreshness = (typeof CachesStatusFreshness)[keyof typeof CachesStatusFreshness]

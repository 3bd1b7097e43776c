import type { EyewearUserEligibility } from '@/api-sdk/fr/eyewear'

const PROBLEMS = [
  'medical_condition',
  'forfait_already_used',
  'teletransmission_inactive',
  'enrollment_pending',
]

/** Above all frames only what holds for any of them. */
export const shouldDisplayEligibilityBanner = (eligibility: EyewearUserEligibility | null | undefined) =>
  eligibility?.canSubmitOrder === false && PROBLEMS.includes(eligibility.problem ?? '')

import type { Enrollment } from '@/api-sdk/fr/beneficiary/enrollments'
import { hasStarted } from '@/foundation/dates'

/** The other covers that oblige a person to leave, in the order in which they are offered. */
export const MANDATORILY_COVERED_DEPENDENT_TERMINATION_REASONS = [
  'has_other_insurer_with_mandatory_coverage',
  'has_madelin_coverage',
  'has_special_local_regime',
  'has_civil_cervants_coverage',
] as const

export type MandatorilyCoveredDependentTerminationReason =
  (typeof MANDATORILY_COVERED_DEPENDENT_TERMINATION_REASONS)[number]

export const mandatoryReasonOf = (reason: string | null | undefined) =>
  MANDATORILY_COVERED_DEPENDENT_TERMINATION_REASONS.find((one) => one === reason)

/**
 * The last day of cover. A commitment runs to its end, unless the person must be covered elsewhere. Nobody stays
 * longer than they would without the removal.
 */
export function removalDateOf(
  {
    startDate,
    endDate,
    commitmentEndDate,
  }: Pick<Enrollment, 'startDate' | 'commitmentEndDate'> & Partial<Pick<Enrollment, 'endDate'>>,
  reason: MandatorilyCoveredDependentTerminationReason | undefined,
  today: string,
) {
  const bounds = [startDate, reason ? null : commitmentEndDate]
  const earliest = bounds.reduce<string>((latest, day) => (day && day > latest ? day : latest), today)
  return endDate && endDate < earliest ? endDate : earliest
}

/** Nobody "stays" covered whose cover has yet to start. */
export const plannedRemovalKey = ({ startDate }: Pick<Enrollment, 'startDate'>, today: string) =>
  `app:beneficiaryProfileScreen.body.removal.${hasStarted(startDate, today) ? 'planned' : 'plannedToCome'}` as const

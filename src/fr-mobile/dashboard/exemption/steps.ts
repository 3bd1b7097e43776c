import type { Id } from '@/api-sdk/core'
import { insuredUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import type { ExemptionToConfirm } from '@/api-sdk/fr/records/company'
import type { UserState } from '@/api-sdk/fr/records/user'

export const hasInsuredState = (states: Pick<UserState, 'type'>[]) =>
  states.some(({ type }) => insuredUserStates.includes(type))

type Cover = Pick<UserState, 'type' | 'endDate' | 'employeeTerminationDate'>

/** A former job's cover may go on by portability, which doesn't last into the next job. */
const lastDayOf = ({ endDate, employeeTerminationDate }: Cover) => employeeTerminationDate ?? endDate

/** Whoever is covered by us sends no proof: we write it ourselves. A cover that ends before the exemption proves nothing. */
export function afterSignature(
  { requiresJustification, startDate }: Pick<ExemptionToConfirm, 'requiresJustification' | 'startDate'>,
  activeStates: Cover[],
) {
  const lasting = activeStates.filter((cover) => {
    const lastDay = lastDayOf(cover)
    return !lastDay || !startDate || lastDay >= startDate
  })
  if (hasInsuredState(lasting)) return 'InsuredAndExemptedEmployeeExemptionFinished'
  return requiresJustification ? 'EmployeeExemptionJustification' : 'EmployeeExemptionFinished'
}

/** Names the signature for this exemption. */
export const signatureOf = (exemptionId: Id | undefined) => `exemption-${exemptionId}`

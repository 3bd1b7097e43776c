import { insuredUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import type { ExemptionToConfirm } from '@/api-sdk/fr/records/company'
import type { UserState } from '@/api-sdk/fr/records/user'

export const hasInsuredState = (states: Pick<UserState, 'type'>[]) =>
  states.some(({ type }) => insuredUserStates.includes(type))

/** Whoever is covered by us sends no proof: we write it ourselves. */
export function afterSignature(
  { requiresJustification }: Pick<ExemptionToConfirm, 'requiresJustification'>,
  activeStates: Pick<UserState, 'type'>[],
) {
  if (hasInsuredState(activeStates)) return 'InsuredAndExemptedEmployeeExemptionFinished'
  return requiresJustification ? 'EmployeeExemptionJustification' : 'EmployeeExemptionFinished'
}

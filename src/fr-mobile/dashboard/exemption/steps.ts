import { isSameId } from '@/api-sdk/core'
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

/** Nobody signs twice: whoever left after the signature goes on behind it. `states` lack what isn't signed yet. */
export function getFirstStep(
  exemption: Pick<ExemptionToConfirm, 'id' | 'requiresJustification'>,
  states: Pick<UserState, 'exemptionId'>[],
  activeStates: Pick<UserState, 'type'>[],
) {
  const isSigned = states.some(({ exemptionId }) => isSameId(exemptionId, exemption.id))
  return isSigned ? afterSignature(exemption, activeStates) : 'EmployeeExemptionSign'
}

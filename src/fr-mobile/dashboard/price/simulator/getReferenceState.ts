import { indexUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import type { UserState } from '@/api-sdk/fr/records/user'

/** The cover whose price is simulated: the member's own, or one to come, before a job's. Null for who has none. */
export function getReferenceState(states: UserState[]) {
  const { byStatus, byStatusAndType } = indexUserStates(states)
  const { individual, pending_individual: pending, employee } = byStatusAndType.active
  const coming = byStatus.future.find(({ type }) => type !== 'beneficiary')
  return individual[0] ?? pending[0] ?? coming ?? employee[0] ?? null
}

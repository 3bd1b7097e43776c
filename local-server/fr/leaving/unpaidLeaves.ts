import { answer } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'

/** An employee's leave without salary. The company pays nothing for its time. */
export interface UnpaidLeave {
  id: number
  /** The member's user id. */
  owner: number
  employmentId: number
  startDate: string
  /** By which the employee pays. Its policy is set once the leave is attached to it. */
  contract: { id: number; isSigned: boolean; policyId: number | null } | null
}

/** Prices ask it too: `world.state(frUnpaidLeaves).isCovered(policyId)`. */
export function frUnpaidLeaves() {
  const all: UnpaidLeave[] = []
  return {
    all,
    /** Whether this policy goes on at the member's own expense. */
    isCovered: (policyId: number) => all.some(({ contract }) => contract?.policyId === policyId),
  }
}

export const frUnpaidLeaveRoutes: Area = (world) => {
  const members = world.state(frMembers)
  const leaves = world.state(frUnpaidLeaves)

  world.api.get('/policies/:policyId/unpaid_leave_settings', (c) => {
    const { id } = members.myPolicy(c)
    const leave = leaves.all.find(({ owner }) => owner === members.me(c).user.id)
    return answer({ isCovered: leaves.isCovered(id), employmentId: leave?.employmentId ?? null })
  })
}

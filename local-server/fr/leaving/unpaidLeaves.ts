import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, day, found, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { frMandateContracts } from '../billing/mandates'
import type { Member } from '../member'
import { frMembers } from '../members'
import { frNewPolicies, jobToJoin } from '../onboarding/newPolicies'
import { basePrice, coveredAmong, toPriced } from '../pricing/prices'

/** By which the employee pays. */
interface LeaveContract {
  id: number
  isSigned: boolean
  /** Set once the leave is attached to the policy. */
  policyId: number | null
  /** The signature service tells the insurer a little later than the member. */
  readsUntilSigned?: number
}

/** An employee's leave without salary. The company pays nothing for its time. It is of whoever has the job. */
export interface UnpaidLeave {
  id: number
  employmentId: number
  startDate: string
  contract: LeaveContract | null
}

/** The app reads it once as it begins to wait, then asks twice again. */
const READS_UNTIL_SIGNED = 3

/** Prices ask it too: `world.state(frUnpaidLeaves).isCovered(policyId)`. */
export function frUnpaidLeaves() {
  const all: UnpaidLeave[] = [
    { id: 955, employmentId: 950, startDate: day(-5), contract: null },
    { id: 962, employmentId: 957, startDate: day(), contract: null },
  ]
  return {
    all,
    of: ({ states }: Pick<Member, 'states'>) =>
      all.find((leave) => states.some(({ employmentId }) => employmentId === leave.employmentId)),
    /** Whether this policy goes on at the member's own expense, on that day or once the leave has begun. */
    isCovered: (policyId: number, onDate?: string) =>
      all.some(
        ({ contract, startDate }) =>
          contract?.policyId === policyId && (onDate === undefined || startDate <= onDate),
      ),
  }
}

const creation = z.strictObject({ unpaid_leave_id: z.coerce.number() })

/** `GET /local/fr/unpaid-leaves` lists them. */
export const frUnpaidLeaveRoutes: Area = (world) => {
  const members = world.state(frMembers)
  const leaves = world.state(frUnpaidLeaves)
  const newPolicies = world.state(frNewPolicies)
  let lastContractId = 1900

  function myLeave(c: Context, field: 'id' | 'employmentId', asked: unknown) {
    const leave = leaves.of(members.me(c))
    return leave && String(leave[field]) === String(asked) ? leave : forbidden()
  }

  world.state(frMandateContracts).policy_unpaid_leave_contract_id = (member, id) => {
    const contract = leaves.of(member)?.contract
    if (contract?.id !== id) return undefined
    return () => void (contract.readsUntilSigned ??= READS_UNTIL_SIGNED)
  }

  world.api
    .get('/policies/:policyId/unpaid_leave_settings', (c) => {
      const { id } = members.myPolicy(c)
      // Somebody who is about to join the company may still be covered by a relative.
      const leave = leaves.of({ states: members.me(c).states.filter(({ policyId }) => policyId === id) })
      return answer({ isCovered: leaves.isCovered(id), employmentId: leave?.employmentId ?? null })
    })
    .get('/employments/:employmentId/unpaid_leave_settings', (c) => {
      const { id: unpaidLeaveId, contract } = myLeave(c, 'employmentId', c.req.param('employmentId'))
      if (!contract) return answer({ unpaidLeaveId, unpaidLeaveContract: null })
      if (contract.readsUntilSigned && --contract.readsUntilSigned === 0) contract.isSigned = true
      const { id, isSigned, policyId } = contract
      return answer({ unpaidLeaveId, unpaidLeaveContract: { id, isSigned, policyId } })
    })
    .get('/users/:userId/simulate_unpaid_leave_contract_costs', (c) => {
      const me = members.self(c)
      const { startDate } = found(leaves.of(me))
      const { contract } = found(members.coverOf(me))
      const family = coveredAmong(members.household(me)).map(toPriced)
      const prices = family.map((person) => basePrice(contract, person, family).total)
      return answer({ startDate, monthlyCostInCents: prices.reduce((sum, price) => sum + price, 0) })
    })
    .post('/policy_unpaid_leave_contracts', async (c) => {
      members.me(c)
      const leave = myLeave(c, 'id', (await body(c, creation)).unpaid_leave_id)
      if (leave.contract) refuse(400, 400, 'The leave has a contract')
      leave.contract = { id: ++lastContractId, isSigned: false, policyId: null }
      return answer({ id: leave.contract.id })
    })
    .post('/unpaid_leaves/:id/affiliate_to_health_coverage', (c) => {
      const me = members.me(c)
      const { contract } = myLeave(c, 'id', c.req.param('id'))
      if (!contract?.isSigned) return refuse(400, 400, 'The mandate is not signed')
      if (contract.policyId) refuse(400, 400, 'The leave is attached to a policy')
      // Whoever joins the company while on leave has no policy there yet.
      const policy = jobToJoin(me) ? newPolicies.open(me) : me.profile?.currentPolicy
      newPolicies.complete(me)
      contract.policyId = found(policy).id
      return answer({ policyId: contract.policyId })
    })

  world.local.get('/fr/unpaid-leaves', (c) => c.json(leaves.all))
}

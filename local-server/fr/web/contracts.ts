import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, checked, day, found, sentId } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import { forbidden, type Area } from '../../world'
import { anyFields } from '../company/administrators'
import { frUnpaidLeaves } from '../leaving/unpaidLeaves'
import { period } from '../member'
import { frMembers } from '../members'
import { frAskedRelations } from './askedRelations'

const date = z.iso.date()

const formerContract = z.strictObject({
  user_id: sentId,
  contract_type: z.literal('health'),
  renewal_date: date,
  start_date: date,
  insurance_company_id: sentId,
  insurance_company_name: z.string(),
  contract_reference: z.string(),
})
const calendarTerms = z.object({ evin_contract_start_date: date })

/**
 * The contracts that a member has alone: theirs with us, and the one with a former insurer. A company's are reached by
 * the same paths, and so are passed on.
 */
export const frMemberContracts: Area = (world) => {
  const members = world.state(frMembers)
  const former = new Map<number, z.infer<typeof formerContract> & { id: number }>()
  let lastId = 1750

  world.state(frAskedRelations).add({ legacy_health_contract: (userId) => former.get(userId) })

  /** Nobody has a second one, so a creation whose answer was lost may be sent again. */
  function beginOn(c: Context, startDate: string) {
    const { contract } = found(members.coverOf(members.me(c)))
    if (contract.contracteeType !== 'individual') forbidden()
    return answer(Object.assign(contract, period(startDate, contract.endDate)))
  }
  function myFormer(c: Context) {
    const mine = former.get(members.me(c).user.id)
    return String(mine?.id) === c.req.param('contractId') ? mine : undefined
  }
  const isForCompany = async (c: Context) => 'company_id' in (await body(c, anyFields))
  async function formerTerms(c: Context) {
    const terms = await body(c, formerContract)
    return terms.user_id === members.me(c).user.id ? terms : forbidden()
  }

  world.api
    .post('/contracts', async (c, next) => {
      if (await isForCompany(c)) return next()
      const terms = await body(c, z.strictObject({ user_id: sentId, start_date: date }))
      return terms.user_id === members.me(c).user.id ? beginOn(c, terms.start_date) : forbidden()
    })
    .patch('/contracts/:contractId{\\d+}', async (c, next) => {
      const own = members.coverOf(members.me(c))?.contract
      if (own?.contracteeType !== 'individual' || String(own.id) !== c.req.param('contractId')) return next()
      return beginOn(c, (await body(c, z.strictObject({ start_date: date }))).start_date)
    })
    .post('/legacy_contracts', async (c, next) => {
      if (await isForCompany(c)) return next()
      const terms = await formerTerms(c)
      const contract = { id: former.get(terms.user_id)?.id ?? ++lastId, ...terms }
      former.set(terms.user_id, contract)
      return answer(contract)
    })
    .patch('/legacy_contracts/:contractId', async (c, next) => {
      const mine = myFormer(c)
      return mine ? answer(Object.assign(mine, await formerTerms(c))) : next()
    })
    .delete('/legacy_contracts/:contractId', async (c, next) => {
      const mine = myFormer(c)
      if (!mine) return next()
      former.delete(mine.user_id)
      return answer({ id: mine.id })
    })
    .get('/users/:userId/individual-evin-price-calendar', async (c) => {
      members.self(c)
      const { evin_contract_start_date: first } = checked(c.req.query(), calendarTerms)
      return answer([{ startDate: first, monthlyPriceInCents: 7900 }])
    })

  plainRoutes(world.api, (c) => members.myContract(c), {
    'GET /contracts/:contractId/current-or-next-individual-price-table': { startDate: day() },
    'GET /contracts/:contractId/evin-price-caps-from-contract': {},
  })
  plainRoutes(world.api, (c) => members.self(c), {
    'GET /users/:userId/employee-evin-offer': {},
    'POST /users/:userId/activate-individual-evin-flow': z.undefined(),
    'PATCH /users/:userId/member_cancel_pending_individual': z.undefined(),
  })

  const leaves = world.state(frUnpaidLeaves)
  const myLeaveContract = (c: Context) => {
    if (String(leaves.of(members.me(c))?.contract?.id) !== c.req.param('contractId')) forbidden()
  }
  plainRoutes(world.api, myLeaveContract, {
    'PATCH /policy_unpaid_leave_contracts/:contractId': anyFields,
  })
}

/*
 * Lets the holder of an individual contract end it. The route first checks who asks, the contract
 * and its age, then hands the new dates to setDates and adds the reason to a list held in memory.
 * The local switch uses the same setDates to give a contract a recent start and no end, so both
 * paths change the dates in the same places.
 */
import { z } from 'zod'
import { answer, body, day, dayOfMonth, found, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { period, type Member } from '../member'
import { frMembers } from '../members'

/** A member can't give the two reasons that are the insurer's own. */
const ending = z.strictObject({
  contract_termination_type: z.enum([
    'individual_covered_by_company',
    'individual_covered_by_partner',
    'kivo_too_expensive',
    'unable_to_pay_anymore',
    'wants_better_coverage',
    'individual_ended_activity',
    'individual_left_country',
    'disappointed_by_service',
    'other',
  ]),
  contract_termination_details: z.string().max(2000).nullable(),
})

/**
 * A member who pays alone ends the contract, once it has run for a year.
 * `POST /local/fr/members/160/switches/new-contract` makes it younger, and `GET /local/fr/endings` lists the endings.
 */
export const frTermination: Area = (world) => {
  const members = world.state(frMembers)
  const endings: (z.infer<typeof ending> & { contractId: number })[] = []

  // The period is kept on the contract, on the policy and on the household's states under that
  // policy, so all must change together. Both records are looked up before the first one is
  // written: if either is missing, nothing is left half changed.
  function setDates(member: Member, startDate: string, endDate: string | null) {
    const dates = period(startDate, endDate)
    const policy = found(member.profile?.currentPolicy)
    for (const record of [found(members.coverOf(member)).contract, policy]) Object.assign(record, dates)
    for (const { states } of members.household(member))
      for (const state of states.filter(({ policyId }) => policyId === policy.id)) Object.assign(state, dates)
  }

  world.api.post('/contracts/:contractId/terminate_individual', async (c) => {
    const member = members.me(c)
    const contract = members.myContract(c)
    const isHolder = member.profile?.lastEnrollmentType === 'primary'
    if (contract.contracteeType !== 'individual' || !isHolder) forbidden()
    const sent = await body(c, ending)
    if (contract.endDate) refuse(400, 400, 'CONTRACT_ALREADY_ENDED')
    // Dates are compared as text, which works because the year comes first. A start exactly on the
    // limit passes, and only a later one is refused.
    if (contract.startDate > dayOfMonth(-12, new Date().getDate())) refuse(400, 400, 'CONTRACT_TOO_RECENT')
    setDates(member, contract.startDate, dayOfMonth(2, 0))
    endings.push({ contractId: contract.id, ...sent })
    return answer(contract)
  })

  world.local
    .get('/fr/endings', (c) => c.json(endings))
    .post('/fr/members/:userId/switches/new-contract', (c) => {
      setDates(found(members.byId(c.req.param('userId'))), day(-200), null)
      return c.json({})
    })
}

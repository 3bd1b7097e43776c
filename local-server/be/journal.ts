import { z } from 'zod'
import type { CareEvent } from '../../src/api-sdk/be/records/careEvent'
import { answer, checked, found, refuse, sentId } from '../http'
import { forbidden, type Area } from '../world'
import { beFamilies } from './families'
import type { Care, Insured } from './records'

const careEventKey = z.strictObject({ policy_id: sentId, care_event_id: sentId })

function readKey(json = '') {
  let key: unknown
  try {
    key = JSON.parse(json)
  } catch {
    refuse(400, 400, 'care_event_key: not JSON')
  }
  return checked(key, careEventKey)
}

const toCareEvent = (care: Care): CareEvent => ({
  key: { policyId: care.policyId, careEventId: care.id },
  careType: care.careType,
  startDate: care.startDate,
  status: care.status,
  amountCoveredByKivoInCents: care.totalAmountCoveredByKivoInCents,
  insuranceProfileId: care.insuranceProfileId,
})

/** Why a member got too much, as the insurer words it in each language. */
const CORRECTIONS = new Map([
  ['nl', 'Het ziekenfonds heeft meer betaald dan eerst was gemeld.'],
  ['fr', 'La mutualité a payé plus que ce qu’elle avait d’abord annoncé.'],
  ['en', 'The health fund paid more than it had first reported.'],
])

const toBalance = ({ user, balance }: Insured, locale = 'nl') => ({
  userId: user.id,
  userFirstName: user.firstName,
  ...balance,
  lastOverpaymentEvent: balance.lastOverpaymentEvent && {
    ...balance.lastOverpaymentEvent,
    comment: CORRECTIONS.get(locale.slice(0, 2)) ?? null,
  },
})

/** The sources of the care journal, each as far as the member may see it. */
export const beJournal: Area = (world) => {
  const families = world.state(beFamilies)
  const { cares, declarations, documents, illnesses, requests, allMine, mine } = families

  world.api
    .get('/journal/care_events', (c) => answer(allMine(c, cares).map(toCareEvent)))
    .get('/journal/care_event_details', (c) => {
      families.me(c)
      const key = readKey(c.req.query('care_event_key'))
      const { id: _, policyId, ...details } = mine(c, cares, key.care_event_id)
      return answer(found(policyId === key.policy_id ? details : null))
    })
    .get('/user_documents/:id/care_events', (c) => {
      const { id } = mine(c, documents)
      const isFromIt = ({ careActsSources }: Care) => careActsSources.some(({ sourceId }) => sourceId === id)
      return answer(allMine(c, cares).filter(isFromIt).map(toCareEvent))
    })
    .get('/journal/hospitalization_declarations', (c) =>
      answer(
        allMine(c, declarations).map(({ id, status, plannedAt, insuranceProfileId }) => ({
          id,
          status,
          plannedAt,
          insuranceProfileId,
        })),
      ),
    )
    .get('/severe_illnesses', (c) =>
      answer(
        allMine(c, illnesses).map(({ id, startDate, insuranceProfileId }) => ({
          id,
          startDate,
          insuranceProfileId,
        })),
      ),
    )
    // Only the policy holder answers for the debts of the others.
    .get('/overpayments/balance', (c) => {
      const member = families.me(c)
      const others = member.type === 'primary' ? families.seenBy(member).filter((one) => one !== member) : []
      const locale = c.req.header('X-APP-LOCALE')
      return answer({
        ...toBalance(member, locale),
        dependents: others.map((other) => toBalance(other, locale)),
      })
    })

  // A request belongs to the member who sent it.
  world.api
    .get('/users/:userId/reimbursement_request', (c) => {
      const { user } = families.self(c)
      const status = c.req.query('status')
      return answer(requests.filter((one) => one.userId === user.id && (!status || one.status === status)))
    })
    .post('/users/:userId/reimbursement_request/:id/archive', (c) => {
      const { user } = families.self(c)
      const request = found(requests.find(({ id }) => String(id) === c.req.param('id')))
      if (request.userId !== user.id) forbidden()
      request.isArchived = true
      return answer({})
    })
}

import type { Context } from 'hono'
import { z } from 'zod'
import type { CareEventPublic, Reimbursement } from '../../../src/api-sdk/fr/records/careEvent'
import { answer, body, found } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { frClaims } from './claims'
import { manyCareEvents } from './sampleCareEvents'

const paymentAnswer = z.strictObject({ care_act_ids: z.array(z.int()).min(1) })
const many = z.strictObject({ count: z.int().min(1).max(10_000), userId: z.int().default(101) })

/** Worked out from the claims, so that both always tell the same. */
function transfersOf(events: CareEventPublic[]) {
  const transfers = new Map<number, Reimbursement>()
  for (const { id: careEventId, label, reimbursementIds, reimbursementDetails } of events) {
    const details = reimbursementDetails ?? []
    const recovery = details.find(({ isInduRecovery }) => isInduRecovery)
    for (const [index, id] of reimbursementIds.entries()) {
      const payment = details[index]?.payment
      const transfer = transfers.get(id) ?? {
        id,
        amount: 0,
        succeededAt: payment?.receivedAt ?? null,
        induRecoveryCareEventId: recovery?.induRecoveryCareEventId ?? null,
        careEvents: [],
      }
      transfers.set(id, transfer)
      transfer.careEvents.push({ id: careEventId, label })
      transfer.amount += payment?.amount ?? 0
    }
  }
  return [...transfers.values()]
}

export const frCareEvents: Area = (world) => {
  const members = world.state(frMembers)
  const claims = world.state(frClaims)

  const myTransfers = (c: Context) => transfersOf(claims.of(claims.profilesSeenBy(members.self(c))))

  const answerAboutPayment = (isPaid: boolean) => async (c: Context) => {
    world.member(c)
    const ids = (await body(c, paymentAnswer)).care_act_ids
    for (const event of ids.map((id) => claims.mineWithAct(c, id))) {
      event.publicStatus = 'unknown_status'
      for (const act of event.careActs.filter((one) => ids.some((id) => id === one.id))) {
        Object.assign(act, { missingInfoArray: [], hasIndicationOfNonPayment: !isPaid })
      }
    }
    return answer({})
  }

  world.api
    .get('/insurance_profiles/:insuranceProfileId/care_events_public', (c) => {
      const asked = members.familyProfile(c)
      claims.mustSee(c, asked.profile.id)
      return answer(claims.of(asked === members.me(c) ? claims.profilesSeenBy(asked) : [asked.profile.id]))
    })
    .get('/care_events/:careEventId/care_event_public', (c) => answer(claims.mine(c)))
    .post('/care_events/:careEventId/archived', async (c) => {
      const event = claims.mine(c)
      await body(c, z.strictObject({}))
      event.isArchived = true
      return answer({})
    })
    .post('/care_acts/add_manual_proof_of_payment', answerAboutPayment(true))
    .post('/care_acts/add_indication_of_non_payment', answerAboutPayment(false))
    .get('/users/:userId/reimbursements', (c) => answer(myTransfers(c)))
    .get('/users/:userId/decomptes_months', (c) =>
      answer([...new Set(myTransfers(c).flatMap(({ succeededAt }) => succeededAt?.slice(0, 7) ?? []))]),
    )

  world.local.post('/many-care-events', async (c) => {
    const { count, userId } = await body(c, many)
    const profileIds = claims.profilesSeenBy(found(members.byId(userId)))
    found(profileIds[0])
    claims.all.push(...manyCareEvents(count, 100_000 + claims.all.length, profileIds))
    return c.json({})
  })
}

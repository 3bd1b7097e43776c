import { z } from 'zod'
import type { PecStatusType } from '../../../src/api-sdk/fr/insurance/pecRequests'
import type { Policy } from '../../../src/api-sdk/fr/records/policy'
import { answer, body, day, found } from '../../http'
import type { Area, World } from '../../world'
import { frDocuments } from '../documents/documents'
import { hospitalAgreement } from '../documents/frenchPapers'
import { frMembers } from '../members'

const request = z
  .strictObject({
    policy_id: z.int(),
    user_id: z.int(),
    establishment: z.string().trim().min(1),
    establishment_fax: z.string().nullish(),
    care_type: z.string().min(1),
    care_mt: z.string().nullish(),
    care_date: z.iso.date(),
    care_end_date: z.iso.date().nullish(),
  })
  .refine(
    (stay) => (stay.care_end_date ?? stay.care_date) >= stay.care_date,
    'The stay ends before it begins',
  )

/** Where each request stands. The requests themselves are on their policy. */
function frHospitalRequests(world: World) {
  const statuses = new Map<number, { policy: Policy; status: PecStatusType }>()

  function add(
    policy: Policy,
    stay: Omit<NonNullable<Policy['pecRequests']>[number], 'id'>,
    status: PecStatusType,
  ) {
    const id = 1701 + statuses.size
    policy.pecRequests = [{ id, ...stay }, ...(policy.pecRequests ?? [])]
    statuses.set(id, { policy, status })
    return id
  }

  const margaux = found(world.state(frMembers).byId(143)?.profile)
  const stay = { establishment: 'Clinique des Deux Rives', careDate: day(12), careEndDate: day(14) }
  const agreement = hospitalAgreement(stay.establishment, 'Margaux Delorme', 12, 14)
  const publicUri = world
    .state(frDocuments)
    .addFile('prise-en-charge', agreement, margaux.id)
    .uri('prise-en-charge')
  add(
    found(margaux.currentPolicy),
    { ...stay, publicUri, createdAt: `${day(-4)}T14:10:00` },
    'pec_acknowledged',
  )
  return { statuses, add }
}

export const frHospital: Area = (world) => {
  const members = world.state(frMembers)
  const { statuses, add } = world.state(frHospitalRequests)

  world.api
    .get('/pec_requests/:id/status', (c) => {
      world.member(c)
      const { policy, status } = found(statuses.get(Number(c.req.param('id'))))
      members.myPolicy(c, policy.id)
      return answer({ status })
    })
    .post('/pec_requests/create_intercom_ticket', async (c) => {
      world.member(c)
      const { policy_id, user_id, establishment, care_date, care_end_date = null } = await body(c, request)
      members.familyUser(c, user_id)
      const stay = {
        establishment,
        careDate: care_date,
        careEndDate: care_end_date,
        createdAt: new Date().toISOString(),
      }
      return answer({ id: add(members.myPolicy(c, policy_id), stay, 'pec_pending') })
    })
}

import { z } from 'zod'
import { answer, body, day, found, refuse } from '../http'
import { prehashed } from '../common/signIn'
import { forbidden, type Area } from '../world'
import { stillOnboarding } from './members'

const email = z.string().regex(/^[^\s@]+@[^\s@]+\.[^\s@]+$/)
const filled = z.string().regex(/\S/)

const update = z
  .strictObject({
    first_name: filled,
    last_name: filled,
    birthdate: z.iso.date(),
    street: filled,
    city: filled,
    province: filled,
    postal_code: filled,
    viewed_terms_at: z.iso.datetime(),
  })
  .partial()

const signup = z.strictObject({
  token: z.string(),
  person_onboarding_id: z.number(),
  email,
  prehashed_password: prehashed,
})

const newRecord = (id: number, invitationEmail: string, answers: z.infer<typeof update> = {}) => ({
  person_onboarding_id: id,
  invitation_email: invitationEmail,
  first_name: null,
  last_name: null,
  birthdate: null,
  street: null,
  city: null,
  province: null,
  postal_code: null,
  ...answers,
})

export const caOnboarding: Area = (world) => {
  const { api } = world
  const emile = { id: 602, firstName: 'Émile', lastName: 'Gagnon', email: 'emile.gagnon@example.test' }
  /** By token. One that is used has nobody left to invite. */
  const invitations = new Map<string, { id: number; createdAt: string; invited?: typeof emile }>([
    ['ca-invite-1', { id: 7101, createdAt: day(-3), invited: emile }],
    ['ca-invite-used', { id: 7100, createdAt: day(-400) }],
  ])
  const noah = { first_name: 'Noah', last_name: 'Singh', birthdate: '1991-08-17' }
  /** By member. */
  const records = new Map([[603, newRecord(7103, 'noah.singh@boreal.example.test', noah)]])

  function unused(token = '') {
    const { invited, ...invitation } = found(invitations.get(token))
    if (!invited) return refuse(409, 409, 'ONBOARDING_USER_WITH_EMAIL_IS_ALREADY_LINKED_TO_THE_ONBOARDING')
    return { invitation, invited }
  }

  function refuseIfTaken(address: string) {
    if (world.accountOf(address)) refuse(409, 409, 'ONBOARDING_USER_HAS_ACCOUNT_ERROR_CODE')
  }

  api.get('/onboarding/person_onboarding', (c) => answer(unused(c.req.query('token')).invitation))

  api.post('/onboarding/person_onboarding/check_email', async (c) => {
    const sent = await body(c, z.strictObject({ token: z.string(), email }))
    unused(sent.token)
    refuseIfTaken(sent.email)
    return c.json({})
  })

  api.post('/onboarding/person_onboarding/signup', async (c) => {
    const sent = await body(c, signup)
    const { invitation, invited } = unused(sent.token)
    if (sent.person_onboarding_id !== invitation.id) forbidden()
    refuseIfTaken(sent.email)

    const account = {
      ...invited,
      country: 'ca' as const,
      email: sent.email.toLowerCase(),
      prehashedPassword: sent.prehashed_password,
    }
    world.accounts.push(account)
    world.state(stillOnboarding).add(account.id)
    records.set(account.id, newRecord(invitation.id, invited.email))
    invitations.set(sent.token, invitation)
    return world.signIn(c, account)
  })

  api.get('/onboarding/member_onboarding', (c) => c.json(found(records.get(world.member(c).id))))

  api.patch('/onboarding/member_onboarding/:id', async (c) => {
    const account = world.member(c)
    const record = found(records.get(account.id))
    if (String(record.person_onboarding_id) !== c.req.param('id')) forbidden()
    const sent = await body(c, update)

    Object.assign(record, sent)
    account.firstName = sent.first_name ?? account.firstName
    account.lastName = sent.last_name ?? account.lastName
    if (sent.viewed_terms_at) world.state(stillOnboarding).delete(account.id)
    return c.json(record)
  })
}

import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, checked, found, sentId } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import { forbidden, type Area } from '../../world'
import { anyFields } from '../company/administrators'
import { frMembers } from '../members'

const INVITATION = { id: 1701, token: 'a+b&c' }

const earlierJob = z.strictObject({ invitation_employment_id: sentId })
const friend = z.strictObject({
  email: z.email(),
  referring_user_token: z.string().nullish(),
  referring_partner: z.string().nullish(),
})

/** Ways into a cover from a web page: by a new job, a retirement or a friend's link. */
export const frJoining: Area = (world) => {
  const members = world.state(frMembers)
  const signUps = new Map<string, { id: number; owner: number; isSignatureAsked: boolean }>()
  const friends = new Map<string, number>()

  function mySignUp(c: Context) {
    const signUp = found(signUps.get(c.req.param('signUpId') ?? ''))
    return signUp.owner === members.me(c).user.id ? signUp : forbidden()
  }

  world.api
    .get('/retiree_invitations', (c) => {
      const { token } = checked(c.req.query(), z.strictObject({ token: z.string() }))
      return answer(found(token === INVITATION.token ? INVITATION : null))
    })
    .post('/retiree_invitations/:invitationId{\\d+}/retiree_sign_up', (c) => {
      const owner = members.me(c).user.id
      if (c.req.param('invitationId') !== String(INVITATION.id)) forbidden()
      const known = [...signUps.values()].find((one) => one.owner === owner)
      const signUp = known ?? { id: 1711 + signUps.size, owner, isSignatureAsked: false }
      signUps.set(String(signUp.id), signUp)
      return answer(signUp)
    })
    .get('/retiree_sign_ups/:signUpId', (c) => answer(mySignUp(c)))
    .patch('/retiree_sign_ups/:signUpId', async (c) => {
      const { id: _id, owner: _owner, ...fields } = await body(c, anyFields)
      return answer(Object.assign(mySignUp(c), fields))
    })
    .post('/retiree_sign_ups/:signUpId/proposal_builder_approval_request', (c) =>
      answer(Object.assign(mySignUp(c), { isSignatureAsked: true })),
    )
    .post('/referrals/pending_referral_if_doesnt_exist', async (c) => {
      const { email } = await body(c, friend)
      if (!friends.has(email)) friends.set(email, 1721 + friends.size)
      return answer({ id: friends.get(email) })
    })

  const visitor = () => undefined
  plainRoutes(world.api, visitor, {
    'GET /referrals/from_referral_token/:token': {},
    'GET /referrals/referral_conditions': {},
  })

  const myJob = (c: Context) =>
    members.me(c).states.find(({ employmentId }) => String(employmentId) === c.req.param('employmentId')) ??
    forbidden()
  plainRoutes(world.api, myJob, {
    'GET /employments/:employmentId{\\d+}': {},
    'GET /employments/:employmentId/contract': {},
    'GET /employments/:employmentId/employment_detail_errors': [],
    'PATCH /employments/:employmentId/terms_viewed': z.undefined(),
    'POST /employments/:employmentId/pause_onboarding': z.strictObject({
      unpause: z.literal(true).nullable(),
    }),
    'POST /employments/:employmentId/request_admin_to_end_employment': earlierJob,
  })
  plainRoutes(world.api, (c) => members.myPolicy(c), {
    'POST /policies/:policyId/request_admin_to_end_coverage': earlierJob,
  })
  plainRoutes(world.api, (c) => members.me(c), { 'POST /referrals/suggested-referral': anyFields })
}

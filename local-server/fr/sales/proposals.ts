/*
 * Plays the sign-up of a company or an individual and the steps of the proposal that follows.
 * `begin` adds a proposal to a list shared by all members, and the later routes find it through
 * `own` or `proposalOf` and change its state in place. The contracting routes at the end only have
 * their input described.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, day, found, sentId } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { anyFields } from '../company/administrators'

interface Proposal {
  id: number
  ownerId: number
  state: 'started' | 'waiting_for_approval' | 'cancelled'
}

/** Somebody signs up on their own, then goes through a proposal until it is signed. */
export const frProposals: Area = (world) => {
  const { api } = world
  const proposals: Proposal[] = []
  // Oldest first, so `at(-1)` below is the newest one, cancelled or not.
  const own = (c: Context) => proposals.filter(({ ownerId }) => ownerId === world.member(c).id)
  // Searches the caller's own proposals only, so somebody else's id counts as not found.
  const proposalOf = (c: Context) => found(own(c).find(({ id }) => String(id) === c.req.param('proposalId')))

  function begin(c: Context) {
    // Ids stay unique because proposals are never taken off the list: cancelling only changes the
    // state.
    const proposal: Proposal = { id: 61 + proposals.length, ownerId: world.member(c).id, state: 'started' }
    proposals.push(proposal)
    return proposal
  }

  api
    .post('/self-serve-subscription/onboarding/company-signup', async (c) => {
      // `id` comes after the body's fields, so one that was sent can't replace it. It is worked
      // out before `begin` adds the proposal: a first sign-up gets company 8100 and proposal 61.
      const company = { ...(await body(c, anyFields)), id: 8100 + proposals.length }
      return answer({ company, proposal: begin(c) })
    })
    .post('/self-serve-subscription/onboarding/individual-signup', async (c) => {
      // Read before `begin`, so that a refused body leaves no proposal behind.
      await body(c, anyFields)
      return answer({ proposal: begin(c) })
    })
    .get('/self-serve-subscription/onboarding/:kind{proposal|individual_proposal}', (c) =>
      answer(found(own(c).at(-1))),
    )
    .get('/self-serve-subscription/onboarding/ongoing_subscriptions', (c) =>
      answer(own(c).filter(({ state }) => state !== 'cancelled')),
    )
    .get('/self-serve-subscription/onboarding/proposal/:proposalId', (c) => answer(proposalOf(c)))
    .post('/self-serve-subscription/onboarding/proposal/:proposalId/prepare_signature_v2', async (c) => {
      await body(c, anyFields)
      // Changes the stored object itself, so later reads see the new state.
      return answer(Object.assign(proposalOf(c), { state: 'waiting_for_approval' }))
    })
    .post('/self-serve-subscription/onboarding/proposal/:proposalId/set-inactive', (c) =>
      answer(Object.assign(proposalOf(c), { state: 'cancelled' })),
    )
    .get('/self-serve-subscription/onboarding/company-contract-dates', () =>
      answer({
        healthMinStartDate: day(1),
        healthMaxStartDate: day(365),
        healthMinStartDateWhenLegacyContract: day(60),
        prevoyanceMinStartDateWhenLegacyContract: day(90),
        prevoyanceMaxStartDate: null,
      }),
    )

  // The same three checks serve two routes: as they are for forwarding, and under `signer_` names
  // for signing again.
  const signer = { first_name: z.string(), last_name: z.string(), email: z.email() }
  const ids = z.array(sentId)
  plainRoutes(api, (c) => world.member(c), {
    'POST /contracting/activity_logs/:approvalRequestId/:action': z.undefined(),
    'GET /contracting/approval_request/:approvalRequestId/finalized_proposal': {},
    'GET /contracting/approval_request/:approvalRequestId/hellosign_url': {},
    'POST /contracting/approval_request/:approvalRequestId/forward': z.strictObject(signer),
    'POST /contracting/subscription/re_sign_auto_approved_contract': z.strictObject({
      prevoyance_contract_ids: ids,
      health_contract_version_ids: ids,
      signer_first_name: signer.first_name,
      signer_last_name: signer.last_name,
      signer_email: signer.email,
    }),
  })
}

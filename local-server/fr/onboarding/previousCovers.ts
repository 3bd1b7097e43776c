/*
 * Deals with new employees whose earlier cover overlaps the new job. The API route checks and
 * records a request for help. The local switches rewrite a member's former job, and where needed
 * the current policy, to bring about a single case before the onboarding is tried. They change the
 * shared records directly and have no counterpart that undoes them.
 */
import { z } from 'zod'
import { answer, body, day, found, jsonText, refuse } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import { forbidden, type Area } from '../../world'
import { OTHER_INSURER } from '../documents/frenchPapers'
import { period, type Member } from '../member'
import { frMembers } from '../members'

/**
 * The context arrives as JSON text inside the JSON body, so it is parsed first and then checked
 * like the rest.
 */
const overlap = z.strictObject({
  context: jsonText.pipe(
    z.strictObject({ page: z.string(), user_id: z.int(), user_role: z.literal('member') }),
  ),
  oldest_employment_id: z.int(),
  newest_employment_id: z.int(),
})

/**
 * The first state that isn't an invitation. A member who has nothing but invitations can't be
 * switched.
 */
const formerJob = ({ states }: Member) => found(states.find(({ type }) => type !== 'invited'))

/**
 * New employees who are still covered elsewhere. `GET /local/fr/overlaps` lists those who have asked for help.
 * Single cases are switches: `POST /local/fr/members/132/switches/<name>`, with the names below.
 */
export const frPreviousCovers: Area = (world) => {
  const { api, local } = world
  const members = world.state(frMembers)
  const overlaps: { userId: number; employments: number[] }[] = []

  api.post('/users/:userId/ask_help_with_coverage', async (c) => {
    const { user, states } = members.self(c)
    const sent = await body(c, overlap)
    const employments = [sent.oldest_employment_id, sent.newest_employment_id]
    // Both employments must appear among the sender's own states.
    const isOwn = employments.every((id) => states.some(({ employmentId }) => employmentId === id))
    // The user id inside the context must agree with the one in the path.
    if (sent.context.user_id !== user.id || !isOwn) forbidden()
    if (employments[0] === employments[1]) refuse(400, 400, 'The employments are the same')
    overlaps.push({ userId: user.id, employments })
    return answer({})
  })

  plainRoutes(api, (c) => members.me(c), {
    'GET /insurance_companies': [{ id: 71, name: OTHER_INSURER, legacyContractsCount: 1 }],
    'GET /insurance_managers': [],
    'GET /insurer/:name': {},
  })

  local
    .get('/fr/overlaps', (c) => c.json(overlaps))
    .post('/fr/members/:userId/switches/exempted-before', (c) => {
      const member = found(members.byId(c.req.param('userId')))
      // Without a policy id the state no longer counts as an older cover, so a new policy can take
      // over at once.
      Object.assign(formerJob(member), { type: 'exempted', ...period('2022-01-01'), policyId: undefined })
      found(member.profile).currentPolicy = null
      return c.json({})
    })
    .post('/fr/members/:userId/switches/left-in-time', (c) => {
      const job = formerJob(found(members.byId(c.req.param('userId'))))
      // The start is kept and the job ends at day(-1), before today.
      Object.assign(job, period(job.startDate, day(-1)), { employeeTerminationDate: day(-1) })
      return c.json({})
    })
    // The cover of today, a partner's or the member's own, is by the company that the member is to join.
    .post('/fr/members/:userId/switches/same-company', (c) => {
      const { states, profile, employer } = found(members.byId(c.req.param('userId')))
      const { company, contract } = found(employer)
      const { displayName: companyDisplayName } = company
      // The policy and the states each carry a company name of their own, so both are rewritten.
      Object.assign(found(profile?.currentPolicy), { contractId: contract.id, companyDisplayName })
      for (const state of states) Object.assign(state, { companyDisplayName })
      return c.json({})
    })
    .post('/fr/members/:userId/switches/leaves-soon', (c) => {
      const member = found(members.byId(c.req.param('userId')))
      const job = formerJob(member)
      Object.assign(job, period(job.startDate, day(3)), { employeeTerminationDate: day(3) })
      // The policy holds its own dates and must end on the same day as the job, or the two would
      // disagree.
      Object.assign(found(member.profile?.currentPolicy), period(job.startDate, day(3)))
      return c.json({})
    })
}

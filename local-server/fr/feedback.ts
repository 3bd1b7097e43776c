/*
 * Collects two kinds of opinion in memory: ratings of a feature, to which a comment can be added
 * later, and surveys with scores. A survey starts as sent, may become viewed, and ends as
 * dismissed or answered. Members act on their own entries through the API, while the local routes
 * list everything and start surveys.
 */
import { z } from 'zod'
import { NPS_SEGMENT_TYPES } from '../../src/api-sdk/fr/enums/members'
import type { NpsRequest } from '../../src/api-sdk/fr/profile/satisfaction'
import { answer, body, found, randomToken } from '../http'
import { forbidden, type Area } from '../world'
import { frMembers } from './members'

/**
 * The user id may arrive as text, as "103" is coerced to 103. It is compared with the signed-in
 * user afterwards.
 */
const rating = z.strictObject({
  user_id: z.coerce.number(),
  rated_feature: z.string().min(1),
  rating: z.literal([0, 1]),
  parameters: z.record(z.string(), z.json()),
  platform: z.literal('mobile'),
})
const comment = z.strictObject({ comment: z.string().min(1) })

/**
 * Either score will do, but a comment alone won't. The test is against undefined because 0 is a
 * valid NPS score.
 */
const scores = z
  .strictObject({
    comment: z.string().optional(),
    nps_score: z.int().min(0).max(10).optional(),
    satisfaction_score: z.int().min(1).max(5).optional(),
  })
  .refine(
    (given) => given.nps_score !== undefined || given.satisfaction_score !== undefined,
    'A score is missing',
  )
const view = z.strictObject({ token: z.string(), platform: z.literal('mobile') })

interface Survey extends NpsRequest {
  userId: number
  state: 'sent' | 'viewed' | 'dismissed' | 'answered'
  answers?: z.infer<typeof scores>
}

/**
 * What members answer to "was this clear?", which `GET /local/feedback` lists, and how likely they are to recommend
 * Kivo. The switch "survey" asks a member, and `GET /local/fr/surveys` tells what became of it.
 */
export const frFeedback: Area = (world) => {
  const members = world.state(frMembers)
  const all: (z.infer<typeof rating> & { id: number; comment: string | null })[] = []
  const surveys: Survey[] = []
  // A viewed survey is still open. Both callers of `ask` look here first, so a member has at most
  // one open survey.
  const openFor = (userId: number) =>
    surveys.find((one) => one.userId === userId && ['sent', 'viewed'].includes(one.state))

  world.api
    .post('/user_feedback', async (c) => {
      const { user } = members.me(c)
      const feedback = { id: all.length + 1, ...(await body(c, rating)), comment: null }
      if (feedback.user_id !== user.id) forbidden()
      all.push(feedback)
      return c.json(feedback)
    })
    .patch('/user_feedback/:id', async (c) => {
      const { user } = members.me(c)
      const feedback = found(all.find(({ id }) => id === Number(c.req.param('id'))))
      if (feedback.user_id !== user.id) forbidden()
      // The strict schema lets nothing but `comment` through, so this can't overwrite the rating,
      // its id or its owner.
      Object.assign(feedback, await body(c, comment))
      return answer({})
    })
    .get('/users/:userId/active_net_promoter_score_request', (c) => {
      const open = openFor(members.self(c).user.id)
      return answer(open ? { id: open.id, segment: open.segment, token: open.token } : null)
    })
    .post('/net_promoter_score_request/:id/viewed', async (c) => {
      const { token } = await body(c, view)
      const open = found(openFor(members.me(c).user.id))
      // Both the id and the token must match the member's open survey. The id is turned into text
      // because path parameters are strings.
      if (String(open.id) !== c.req.param('id') || open.token !== token) forbidden()
      open.state = 'viewed'
      return answer({})
    })
    .delete('/users/:userId/net_promoter_score_request', (c) => {
      // The survey stays in the list with its new state, so the local route can still show it.
      found(openFor(members.self(c).user.id)).state = 'dismissed'
      return answer({})
    })
    .post('/users/:userId/satisfaction_score', async (c) => {
      const { id } = members.self(c).user
      // The scores are checked before a survey is looked up or made, so a refused body leaves no
      // survey behind.
      const answers = await body(c, scores)
      // Staff can open the form without a request.
      const answered = openFor(id) ?? ask(id)
      Object.assign(answered, { state: 'answered', answers })
      return answer({})
    })

  function ask(userId: number) {
    // Surveys are never removed, so the length gives the next free id: 1 for the first, 2 for the
    // second.
    const survey: Survey = {
      id: surveys.length + 1,
      segment: NPS_SEGMENT_TYPES.beneficiaries,
      token: randomToken(),
      userId,
      state: 'sent',
    }
    surveys.push(survey)
    return survey
  }

  world.local
    .get('/feedback', (c) => c.json(all))
    .get('/fr/surveys', (c) => c.json(surveys))
    .post('/fr/members/:userId/switches/survey', (c) => {
      const { id } = found(members.byId(c.req.param('userId'))).user
      // Asking twice returns the survey that is still open. Once it is dismissed or answered, a
      // new one is made.
      return c.json(openFor(id) ?? ask(id))
    })
}

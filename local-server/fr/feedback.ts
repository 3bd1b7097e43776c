import { z } from 'zod'
import { answer, body, found } from '../http'
import { forbidden, type Area } from '../world'
import { frMembers } from './members'

const rating = z.strictObject({
  user_id: z.coerce.number(),
  rated_feature: z.string().min(1),
  rating: z.literal([0, 1]),
  parameters: z.record(z.string(), z.json()),
  platform: z.literal('mobile'),
})
const comment = z.strictObject({ comment: z.string().min(1) })

/** What members answer to "was this clear?". `GET /local/feedback` lists it. */
export const frFeedback: Area = (world) => {
  const members = world.state(frMembers)
  const all: (z.infer<typeof rating> & { id: number; comment: string | null })[] = []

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
      Object.assign(feedback, await body(c, comment))
      return answer({})
    })

  world.local.get('/feedback', (c) => c.json(all))
}

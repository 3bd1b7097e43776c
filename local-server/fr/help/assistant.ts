import { streamSSE } from 'hono/streaming'
import { z } from 'zod'
import { supportDesk } from '../../common/support'
import { body, checked, form, found, jsonText, randomToken, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { answerTo } from './answers'

const CAMILLE = 101

const text = z.string().trim().min(1)
const MAX_FILES = 5

const questionForm = z.strictObject({
  message: text,
  entry_point: text,
  context: jsonText.pipe(z.record(z.string(), z.string().nullable())).optional(),
  ai_assistant_contact_id: text.optional(),
})

const feedback = z.strictObject({
  has_member_seen_any_automated_answer: z.boolean().optional(),
  is_member_satisfied: z.boolean().optional(),
  unsatisfied_member_message: text.optional(),
})

interface AssistantContact extends z.infer<typeof feedback> {
  id: string
  userId: number
  questions: (z.infer<typeof questionForm> & { files: string[] })[]
}

const pace = z.strictObject({ milliseconds: z.number().optional(), stopsHalfway: z.boolean().optional() })

const namesContact = (context: unknown, id: string) =>
  (context as { automated_answer_context?: { ai_assistant_contact_id?: string } } | undefined)
    ?.automated_answer_context?.ai_assistant_contact_id === id

/**
 * The assistant that answers questions about the insurance. `GET /local/fr/assistant` lists
 * its contacts. `POST /local/fr/assistant/pace` sets `{ milliseconds, stopsHalfway }`: the time between two pieces,
 * and whether an answer waits in its middle for as long as that holds.
 */
export const frAssistant: Area = (world) => {
  const { received } = world.state(supportDesk)
  const contacts: AssistantContact[] = []
  const rhythm = { milliseconds: 150, stopsHalfway: false }

  function contactOf(userId: number, id: string) {
    const contact = found(contacts.find((one) => one.id === id))
    return contact.userId === userId ? contact : forbidden()
  }
  const recordOf = ({ id }: AssistantContact) => ({
    is_intercom_conversation_created: received.some(({ context }) => namesContact(context, id)),
  })

  world.api
    .get('/automated_answer/is_user_eligible', (c) => {
      checked(c.req.query(), z.strictObject({ entry_point: text }))
      const isEligible = world.member(c).id === CAMILLE
      return c.json({
        is_eligible: isEligible,
        followup_channels: isEligible ? ['email', 'chat', 'callback'] : [],
      })
    })
    .get('/automated_answer/:id', (c) => c.json(recordOf(contactOf(world.member(c).id, c.req.param('id')))))
    .patch('/automated_answer/:id', async (c) => {
      const contact = contactOf(world.member(c).id, c.req.param('id'))
      Object.assign(contact, await body(c, feedback))
      return c.json(recordOf(contact))
    })
    .post('/automated_answer/generate_answer', async (c) => {
      const { id: userId } = world.member(c)
      if (userId !== CAMILLE) forbidden()
      const { fields, files } = await form(c, questionForm)
      if (files.length > MAX_FILES) refuse(400, 400, 'Too many files')
      if (fields.message.includes('panne')) refuse(500, 500, 'INTERNAL')

      const contact = fields.ai_assistant_contact_id
        ? contactOf(userId, fields.ai_assistant_contact_id)
        : { id: randomToken(), userId, questions: [] }
      if (!contacts.includes(contact)) contacts.push(contact)
      contact.questions.push({ ...fields, files: files.map(([field]) => field) })

      const { payloads, ending } = answerTo(fields.message)
      const answer = streamSSE(c, async (stream) => {
        for (const [index, payload] of payloads.entries()) {
          while (index === Math.ceil(payloads.length / 2) && rhythm.stopsHalfway && !stream.aborted)
            await stream.sleep(20)
          await stream.sleep(rhythm.milliseconds)
          await stream.writeSSE({ data: JSON.stringify({ ...payload, ai_assistant_contact_id: contact.id }) })
        }
        if (ending === 'done') await stream.writeSSE({ data: '[DONE]' })
        if (ending === 'silent') await new Promise<void>((resolve) => stream.onAbort(resolve))
      })
      // The development server would otherwise hold the pieces back, to compress them.
      answer.headers.set('Cache-Control', 'no-transform')
      return answer
    })

  world.local
    .get('/fr/assistant', (c) => c.json(contacts))
    .post('/fr/assistant/pace', async (c) => c.json(Object.assign(rhythm, await body(c, pace))))
}

import { z } from 'zod'
import { body, refuse } from '../http'
import type { Area } from '../world'

const text = z.string().min(1)

const message = z.strictObject({ id: z.uuid(), content: text, role: z.enum(['assistant', 'user']) })
type Message = z.infer<typeof message>

const BECKS_COLUMNS = 2

const question = z.strictObject({
  exercise_id: z.literal(BECKS_COLUMNS),
  debug_prompt: text.nullable(),
  member_context: z.strictObject({
    first_name: text,
    sex: z.enum(['F', 'M']).nullable(),
    age: z.int().min(0).nullable(),
    dependents: z.tuple([]),
  }),
  messages: z.array(message).min(2),
})

/** What the assistant says to the member's first, second and third message. */
const replies = {
  fr: [
    'Merci de me le confier.\nQuelle pensée vous est venue à ce moment-là ?',
    'Je comprends. Que diriez-vous à un ami qui aurait la même pensée ?',
    'Merci. Vous venez de prendre du recul, et cela se travaille.',
  ],
  en: [
    'Thank you for telling me.\nWhat thought came to you at that moment?',
    'I understand. What would you say to a friend who had the same thought?',
    'Thank you. You’ve just taken a step back, and that gets easier with practice.',
  ],
}
const categories = { fr: ['Ce qui pèse', 'Un autre regard'], en: ['What weighs on you', 'Another view'] }

interface Exchange {
  messages: Message[]
  reply: string
}

/** All that was said before stands there again. Only a reply that was lost on its way is missing, as a whole. */
function goesOn({ messages: earlier, reply }: Exchange, messages: Message[]) {
  const heard = messages.slice(earlier.length).filter(({ role }) => role === 'assistant')
  const isSame = (one: Message, index: number) =>
    one.id === messages[index]?.id && one.content === messages[index].content
  const said = heard.map(({ content }) => content).join('\n')
  return earlier.every(isSame) && (!heard.length || said === reply)
}

/**
 * The service that guides written exercises. Its token is "local". It ends each exercise after the third message,
 * with a report. `POST /local/faults` for "/outside/exercise-assistant/*" makes it fail or wait.
 */
export const exerciseAssistant: Area = (world) => {
  /** By the id of their first message. */
  const exchanges = new Map<string, Exchange>()

  world.outside.post('/exercise-assistant/mental_health_program/response', async (c) => {
    if (c.req.header('Authorization') !== 'Bearer local') refuse(401, 401, 'UNAUTHORIZED')
    const { messages } = await body(c, question)
    const [opening] = messages as [Message]
    const own = messages.flatMap(({ role, content }) => (role === 'user' ? content : []))
    const greeting = messages.slice(
      0,
      messages.findIndex(({ role }) => role === 'user'),
    )
    const before = exchanges.get(opening.id) ?? { messages: greeting, reply: '' }
    if (new Set(messages.map(({ id }) => id)).size < messages.length)
      refuse(400, 400, 'A message comes twice')
    if (opening.role !== 'assistant' || messages.at(-1)?.role !== 'user') refuse(400, 400, 'Not a turn')
    if (!goesOn(before, messages)) refuse(400, 400, 'A message is missing')
    world.outsideCalls.push({ service: 'exercise-assistant', kind: 'response', body: messages })

    const language = opening.content.startsWith('Hello') ? 'en' : 'fr'
    const turn = Math.min(own.length, replies[language].length)
    const reply = replies[language][turn - 1]!
    exchanges.set(opening.id, { messages, reply })
    if (turn < replies[language].length) return c.json({ content: reply })
    const report = categories[language].map((category, index) => ({
      category,
      summary: own[index * (own.length - 1)],
    }))
    return c.json({ content: `${reply}\n---\n${JSON.stringify(report)}` })
  })
}

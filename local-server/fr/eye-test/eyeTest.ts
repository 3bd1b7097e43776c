import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, checked, found, refuse } from '../../http'
import { eyeTestPage } from '../../pages/eyeTestPage'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { letterPicture, LETTERS } from './letterPictures'
import { secondsOf } from './recording'

const count = z.coerce.number().int().min(1).max(9)
const attempt = {
  eye: z.enum(['left', 'right']),
  attempt_number: count,
  size: z.coerce.number().int().min(1).max(3),
  test_correlation_id: z.uuidv4(),
}
const { eye, attempt_number, ...sizeAndTest } = attempt

// What each upload says beside its recording, in this order.
const readyFields = z.strictObject({})
const eFields = z.strictObject({ ...attempt, e_direction: z.enum(['up', 'down', 'left', 'right']) })
const letterFields = z.strictObject({
  eye,
  attempt_number,
  size_attempt_number: count.optional(),
  ...sizeAndTest,
  letter_optotypes: z.string().regex(new RegExp(`^[${LETTERS.join('')}]{5}$`)),
})

export interface Upload {
  kind: 'ready' | 'e' | 'letters'
  seconds: number
  fields: Record<string, unknown>
  passed: boolean
}

const answers = z.strictObject({ answers: z.array(z.boolean()).min(1) })

/** Six rows for each size, three for either eye. None comes twice. */
const sizes = [1, 2, 3].map((size) => ({
  size,
  rows: Array.from({ length: 6 }, (_, index) => {
    const start = 6 * size + index
    // A step that shares no factor with ten letters meets none of them again.
    const step = [1, 3, 7, 9][start % 4]!
    return Array.from({ length: 5 }, (_letter, place) => LETTERS[(start + place * step) % 10]).join('')
  }),
}))

/**
 * Can't hear, and finds every answer right. `POST /local/fr/eye-test/answers` takes `{ answers: [true, false] }` for the
 * next ones; the last of them goes on. `GET /local/fr/eye-test/uploads` lists what arrived.
 */
export const frEyeTest: Area = (world) => {
  const members = world.state(frMembers)
  const arrived: Upload[] = []
  let coming = [true]

  async function judge<Shape extends z.ZodRawShape>(
    c: Context,
    kind: Upload['kind'],
    expected: z.ZodObject<Shape>,
  ) {
    members.me(c)
    const parts = await c.req.formData().catch(() => refuse(400, 400, 'Not a form'))
    const [first, ...rest] = [...(parts as unknown as Iterable<[string, string | File]>)]
    if (first?.[0] !== 'file' || typeof first[1] === 'string')
      return refuse(400, 400, 'The recording comes first')
    const fields = checked(Object.fromEntries(rest), expected)
    const names = rest.map(([name]) => name)
    const order = Object.keys(expected.shape).filter((name) => names.includes(name))
    if (order.join() !== names.join()) refuse(400, 400, `In this order: ${order.join()}`)

    const seconds = await secondsOf(first[1])
    const passed = coming[0]!
    if (coming.length > 1) coming = coming.slice(1)
    arrived.push({ kind, seconds, fields, passed })
    return { passed, fields }
  }

  world.api
    .post('/eyecare/visual-acuity/confirm-distance', async (c) => {
      const { passed } = await judge(c, 'ready', readyFields)
      return answer({ passed })
    })
    .post('/eyecare/v2/visual-acuity/validate', async (c) => {
      const { passed } = await judge(c, 'e', eFields)
      return answer({ passed })
    })
    .post('/eyecare/visual-acuity/validate', async (c) => {
      const { passed, fields } = await judge(c, 'letters', letterFields)
      const letters = fields.letter_optotypes
      return answer({
        passed,
        transcriptNormalized: passed ? letters : letters.slice(0, 3),
        transcriptConfidence: passed ? 0.94 : 0.41,
      })
    })
    .get('/eyecare/visual-acuity/test', (c) => {
      members.me(c)
      return answer({ sizes })
    })
    .get('/eyecare/acuity_tutorial_video/:id', (c) => {
      members.me(c)
      if (c.req.param('id') !== 'heel_to_toe') found(null)
      return answer({ url: new URL('/outside/media/heel_to_toe.mp4', c.req.url).href })
    })

  world.outside.get('/assets/fr-web/eyecare/acuity/letters/:name{[A-Z][0-9]\\.png}', (c) => {
    const [letter = '', size = ''] = c.req.param('name')
    return c.body(found(letterPicture(letter, size)), 200, {
      'Content-Type': 'image/png',
      'Access-Control-Allow-Origin': '*',
    })
  })

  world.local
    .get('/fr/eye-test', (c) => c.html(eyeTestPage(arrived, coming)))
    .get('/fr/eye-test/uploads', (c) => c.json(arrived))
    .post('/fr/eye-test/answers', async (c) => {
      coming = (await body(c, answers)).answers
      return c.json({})
    })
}

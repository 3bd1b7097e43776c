import { z } from 'zod'
import { sampleSteps } from '../../src/platform/sampleSteps'
import { body } from '../http'
import { phonePage } from '../pages/phonePage'
import type { Area } from '../world'

const walked = z.strictObject({ steps: z.int().positive() })

const ofDay = (at: number) => new Date(at).setHours(0, 0, 0, 0)

/** The steps that somebody adds to the phone which the browser plays. */
export function phoneSteps() {
  const added: { id: string; at: number; steps: number }[] = []
  return {
    added,
    add: (steps: number) => added.push({ id: crypto.randomUUID(), at: Date.now(), steps }),
    /** Since Monday, as the phone itself counts them. */
    ofWeek() {
      const daysSinceMonday = (new Date().getDay() + 6) % 7
      const monday = new Date().setHours(-24 * daysSinceMonday, 0, 0, 0)
      const usual = Array.from({ length: daysSinceMonday + 1 }, (_, daysAgo) => sampleSteps(daysAgo))
      const extra = added.filter(({ at }) => ofDay(at) >= ofDay(monday)).map(({ steps }) => steps)
      return [...usual, ...extra].reduce((sum, steps) => sum + steps, 0)
    },
  }
}

/** `POST /local/phone/steps` walks `{ steps }`. The open app learns of them within two seconds. */
export const phone: Area = (world) => {
  const counter = world.state(phoneSteps)
  world.local
    .get('/phone', (c) => c.html(phonePage()))
    .post('/phone/steps', async (c) => {
      counter.add((await body(c, walked)).steps)
      return c.json({})
    })
    .get('/phone/steps', (c) => c.json(counter.added.map(({ id, steps }) => ({ id, steps }))))
}

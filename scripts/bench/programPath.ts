import { PASSWORD, people } from '../../local-server/people'
import { percentile, scrollFrames, type Benchmark } from '../lib/slowBrowser'

const PLACES = 20

const programPath: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  // No sample programme is that long, so its days come twice.
  await page.route(
    (url) => url.pathname.includes('/outside/'),
    async (route) => {
      if (!route.request().postData()?.includes('"getHealthProgram"')) return route.fallback()
      const response = await route.fetch()
      const answer = await response.json()
      const { tasks, postExerciseFlow } = answer.data.healthProgram
      const missing = PLACES - tasks.length - postExerciseFlow.events.length
      tasks.push(
        ...tasks.slice(0, missing).map((task: { id: string }) => ({ ...task, id: `${task.id}-again` })),
      )
      return route.fulfill({ response, json: answer })
    },
  )
  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://space?space=back-pain' })
  await app.submitSignIn(people.find(({ id }) => id === 160)!.email, PASSWORD)
  await page.getByRole('button', { name: 'Voir le programme' }).click()
  const places = page.getByRole('listitem').filter({ visible: true })
  await places.nth(PLACES - 1).waitFor()
  // What else a member's start brings isn't the path's work.
  await page.waitForTimeout(8000)
  await places.first().scrollIntoViewIfNeeded()
  // Slow enough for more than a hundred frames on so short a page.
  const frames = await scrollFrames(places.first(), 5)
  return [
    { name: 'Path of 20 places: scrolling frame, p99', value: percentile(frames, 99), unit: 'ms', goal: 50 },
  ]
}
export default programPath

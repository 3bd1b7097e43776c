import { PASSWORD, people } from '../../local-server/people'
import { percentile, watchFrames, type Benchmark } from '../lib/slowBrowser'

const exercises: Benchmark = async (newApp) => {
  const framesOf = async (link: string, title: string) => {
    const app = await newApp()
    await app.open({ country: 'fr', language: 'fr', link: `kivomobile://${link}` })
    await app.submitSignIn(people.find(({ id }) => id === 101)!.email, PASSWORD)
    await app.page.getByRole('heading', { name: title }).waitFor()
    await app.page.getByRole('button', { name: 'Mettre en pause' }).waitFor()
    // What else a member's start brings isn't the animation's work.
    await app.page.waitForTimeout(8000)
    return percentile(await watchFrames(app.page, 10), 99)
  }
  const circle = await framesOf('breathing-exercise?id=b-1', 'Respiration carrée')
  const rings = await framesOf('meditation-exercise?id=m-1', 'Lâcher prise')
  return [
    { name: 'Breathing circle: frame, p99', value: circle, unit: 'ms', goal: 50 },
    { name: 'Meditation rings: frame, p99', value: rings, unit: 'ms', goal: 50 },
  ]
}
export default exercises

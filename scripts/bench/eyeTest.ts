import { textsOf } from '../../e2e/harness/texts'
import { walkAway } from '../../e2e/harness/eyeTest'
import { PASSWORD, people } from '../../local-server/people'
import type { Benchmark } from '../lib/slowBrowser'

const fr = textsOf('fr', 'fr')
/** For how long the loader shows while nobody waits for the server. */
const LOADER_MS = 750
/** The third answer of a size decides it, and waits for the server. */
const waitsForNobody = (index: number) => index % 3 !== 2

const eyeTest: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  const press = (key: string) => page.getByRole('button', { name: fr(key) }).click()
  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://eyecare/acuity' })
  await app.submitSignIn(people.find(({ id }) => id === 101)!.email, PASSWORD)
  await press('eyecare:introduction.start')
  await press('eyecare:setupGlasses.continue')
  await walkAway(page)

  const letter = page.getByRole('img', { name: fr('eyecare:testFlow.letterE'), exact: true })
  await letter.waitFor({ timeout: 60_000 })
  // From the loader's first frame to that of the next E, for eight answers of the left eye.
  const waits = await page.evaluate(async (name) => {
    const found: number[] = []
    let loaderSince: number | undefined
    while (found.length < 8) {
      const now = await new Promise<number>(requestAnimationFrame)
      const isLetter = document.querySelector(`[aria-label="${name}"]`) !== null
      if (isLetter && loaderSince) found.push(now - loaderSince)
      loaderSince = isLetter ? undefined : (loaderSince ?? now)
    }
    return found
  }, fr('eyecare:testFlow.letterE'))
  return [
    {
      name: 'Eye test: next E after its loader, at most',
      value: Math.max(...waits.filter((_, index) => waitsForNobody(index))) - LOADER_MS,
      unit: 'ms',
      goal: 100,
    },
  ]
}
export default eyeTest

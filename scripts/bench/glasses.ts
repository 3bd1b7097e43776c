import { PASSWORD, people } from '../../local-server/people'
import { pageNodes, percentile, scrollFrames, type Benchmark } from '../lib/slowBrowser'

const glasses: Benchmark = async (newApp) => {
  /** Opens the store with so many more frames, and scrolls it to its end. */
  async function scroll(count: number) {
    const app = await newApp()
    const { page } = app
    if (count)
      await page.request.post('/local/fr/glasses/many-frames', { data: { count }, failOnStatusCode: true })
    await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://shop?tab=glasses' })
    await app.submitSignIn(people.find(({ id }) => id === 102)!.email, PASSWORD)
    const first = page.getByText('Océan').first()
    await first.waitFor()
    // What follows a sign-in isn't the store's work.
    await page.waitForTimeout(3000)
    const frames = await scrollFrames(first)
    return { frames, nodes: await pageNodes(page) }
  }

  const few = await scroll(0)
  const many = await scroll(500)
  return [
    { name: '500 glasses: scrolling frame, p99', value: percentile(many.frames, 99), unit: 'ms', goal: 50 },
    { name: '500 glasses: longest scrolling frame', value: Math.max(...many.frames), unit: 'ms' },
    {
      name: '500 glasses: nodes beyond those of 20',
      value: many.nodes - few.nodes,
      unit: 'nodes',
      goal: 100,
    },
  ]
}
export default glasses

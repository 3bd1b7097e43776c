import { PASSWORD, people } from '../../local-server/people'
import { pageNodes, percentile, scrollFrames, type Benchmark } from '../lib/slowBrowser'

const MEMBER = people.find(({ id }) => id === 140)!

const notifications: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await page.request.post(`/local/fr/members/${MEMBER.id}/many-notifications`, {
    data: { count: 500 },
    failOnStatusCode: true,
  })
  await app.open({ country: 'fr', link: 'kivomobile://notifications' })
  await app.submitSignIn(MEMBER.email, PASSWORD)
  const firstRow = page.getByText(/^(News|Nouvelle) 1$/)
  await firstRow.waitFor()
  // The cache is saved a moment later, which isn't the scroll's work.
  await page.waitForTimeout(3000)

  const nodesBefore = await pageNodes(page)
  const frames = await scrollFrames(firstRow)
  await page.getByText(/^(News|Nouvelle) 500$/).waitFor()
  const name = '500 notifications'
  return [
    { name: `${name}: scrolling frame, p99`, value: percentile(frames, 99), unit: 'ms', goal: 50 },
    { name: `${name}: page nodes, before`, value: nodesBefore, unit: 'nodes' },
    {
      name: `${name}: page nodes, after`,
      value: await pageNodes(page),
      unit: 'nodes',
      goal: nodesBefore + 40,
    },
  ]
}
export default notifications

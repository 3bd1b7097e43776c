import { PASSWORD, people } from '../../local-server/people'
import { pageNodes, percentile, scrollFrames, type Benchmark } from '../lib/slowBrowser'

const MEMBER = people.find(({ id }) => id === 101)!

const league: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await page.request.post(`/local/fr/members/${MEMBER.id}/switches/walk-league-of-thousands`, {
    failOnStatusCode: true,
  })
  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://walk/leaderboard' })
  await app.submitSignIn(MEMBER.email, PASSWORD)
  // The league opens in its middle, at the member's own row.
  const ownRow = page.getByRole('button', { name: /Camille Moreau/ })
  await ownRow.waitFor()
  // The cache is saved a moment later, which isn't the scroll's work.
  await page.waitForTimeout(3000)

  const nodesBefore = await pageNodes(page)
  const frames = await scrollFrames(ownRow)
  await page.getByText('Collègue 5000').waitFor()
  const name = 'League of 5,000'
  return [
    { name: `${name}: scrolling frame, p99`, value: percentile(frames, 99), unit: 'ms', goal: 50 },
    { name: `${name}: page nodes, before`, value: nodesBefore, unit: 'nodes' },
    {
      name: `${name}: page nodes, after`,
      value: await pageNodes(page),
      unit: 'nodes',
      // Three rows wait to be used again.
      goal: nodesBefore + 60,
    },
  ]
}
export default league

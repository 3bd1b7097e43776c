import { PASSWORD, people } from '../../local-server/people'
import { pageNodes, percentile, scrollFrames, type Benchmark } from '../lib/slowBrowser'

const MEMBER = people.find(({ id }) => id === 2101)!

const careJournal: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await page.request.post(`/local/be/members/${MEMBER.id}/many-care-events`, {
    data: { count: 1000 },
    failOnStatusCode: true,
  })
  await app.openSignIn('be')
  await app.submitSignIn(MEMBER.email, PASSWORD)
  const firstRow = page.getByRole('heading', { name: 'Now', exact: true })
  await firstRow.waitFor()
  await page.waitForFunction(() =>
    [...document.querySelectorAll('main *')].some((box) => box.scrollHeight > 50_000),
  )
  // The cache is saved a moment later, which isn't the scroll's work.
  await page.waitForTimeout(3000)

  const frames = await scrollFrames(firstRow)
  const name = 'Belgian journal of 1,000 rows'
  return [
    { name: `${name}: scrolling frame, p99`, value: percentile(frames, 99), unit: 'ms', goal: 50 },
    { name: `${name}: page nodes`, value: await pageNodes(page), unit: 'nodes', goal: 400 },
  ]
}
export default careJournal

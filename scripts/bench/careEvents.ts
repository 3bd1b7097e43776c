import type { Page } from '@playwright/test'
import { PASSWORD, people } from '../../local-server/people'
import { pageNodes, percentile, scrollFrames, type Benchmark } from '../lib/slowBrowser'

const MEMBER = people.find(({ id }) => id === 101)!

async function heapInMegabytes(page: Page) {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('HeapProfiler.collectGarbage')
  return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6
}

/** The heap is set against that of the same tab with the member's own few claims. */
const careEvents: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await app.openSignIn('fr')
  await app.submitSignIn(MEMBER.email, PASSWORD)
  const firstRow = page.getByRole('heading', { name: 'In progress' })
  await firstRow.waitFor()
  const heapBefore = await heapInMegabytes(page)

  await page.request.post('/local/many-care-events', { data: { count: 1000 }, failOnStatusCode: true })
  await page.getByRole('button', { name: 'Refresh' }).press('Enter')
  await page.waitForFunction(() =>
    [...document.querySelectorAll('main *')].some((box) => box.scrollHeight > 50_000),
  )
  // The cache is saved a moment later, which isn't the scroll's work.
  await page.waitForTimeout(3000)

  const frames = await scrollFrames(firstRow)
  const name = '1,000 care events'
  return [
    { name: `${name}: scrolling frame, p99`, value: percentile(frames, 99), unit: 'ms', goal: 50 },
    { name: `${name}: page nodes`, value: await pageNodes(page), unit: 'nodes', goal: 400 },
    { name: `${name}: more heap`, value: (await heapInMegabytes(page)) - heapBefore, unit: 'MB', goal: 10 },
  ]
}
export default careEvents

import { pageNodes, percentile, scrollFrames, type Benchmark } from '../lib/slowBrowser'

const scroll: Benchmark = async (newApp) => {
  const app = await newApp()
  await app.open({ showcase: 'longList' })
  const frames = await scrollFrames(app.page.getByText('Claim 1', { exact: true }))
  await app.page.getByText('Claim 1000').waitFor()
  return [
    { name: '1,000 rows: scrolling frame, p99', value: percentile(frames, 99), unit: 'ms', goal: 50 },
    { name: '1,000 rows: page nodes', value: await pageNodes(app.page), unit: 'nodes', goal: 400 },
  ]
}
export default scroll

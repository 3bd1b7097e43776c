import type { Page } from '@playwright/test'
import { pickPhoto } from '../../e2e/harness/papers'
import { PASSWORD, people } from '../../local-server/people'
import type { Benchmark } from '../lib/slowBrowser'

const MEMBER = people.find(({ id }) => id === 101)!
const PHOTOS = 10

/** Lines of text on grained paper, 3000 by 4000: a plain picture would shrink to nothing. */
async function photo(page: Page) {
  const dataUrl = await page.evaluate(() => {
    const grain = new OffscreenCanvas(250, 250)
    const dots = new ImageData(250, 250)
    dots.data.set(dots.data.map((_, index) => (index % 4 === 3 ? 255 : 215 + Math.random() * 30)))
    grain.getContext('2d')!.putImageData(dots, 0, 0)
    const canvas = Object.assign(document.createElement('canvas'), { width: 3000, height: 4000 })
    const pen = canvas.getContext('2d')!
    pen.fillStyle = pen.createPattern(grain, 'repeat')!
    pen.fillRect(0, 0, 3000, 4000)
    Object.assign(pen, { fillStyle: '#222', font: '60px serif' })
    for (let y = 200; y < 3900; y += 90) pen.fillText(`${y} Consultation, 30,00 € `.repeat(4), 150, y)
    return canvas.toDataURL('image/jpeg', 0.9)
  })
  return {
    name: 'page.jpg',
    mimeType: 'image/jpeg',
    buffer: Buffer.from(dataUrl.replace(/.*,/, ''), 'base64'),
  }
}

/** Presses, then gives the length of each frame until the bar has gone, and what the bar showed. */
const watchJoining = (page: Page) =>
  page.getByRole('button', { name: 'Confirm this document' }).evaluate(async (button: HTMLElement) => {
    const frames: number[] = []
    const shown = new Set<string | null>()
    let last = performance.now()
    button.click()
    for (;;) {
      await new Promise(requestAnimationFrame)
      frames.push(-last + (last = performance.now()))
      const bar = document.querySelector('[role=progressbar][aria-label^=Joining]')
      if (bar) shown.add(bar.getAttribute('aria-valuenow'))
      else if (shown.size || frames.length > 600) return { frames, steps: shown.size }
    }
  })

const joinPhotos: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  await app.openSignIn('fr')
  await app.submitSignIn(MEMBER.email, PASSWORD)
  await page.getByRole('button', { name: /Send\s+an invoice/ }).click()
  const file = await photo(page)
  for (let count = 0; count < PHOTOS; count++) {
    if (count) await page.getByRole('button', { name: /several pages|Add a page/ }).click()
    await pickPhoto(page, file)
  }
  await page.getByRole('button', { name: `Page ${PHOTOS} of ${PHOTOS}` }).waitFor()

  const devTools = await page.context().newCDPSession(page)
  // Files lie in buffers, beside the heap of objects.
  async function heap() {
    const { usedSize, backingStorageSize } = await devTools.send('Runtime.getHeapUsage')
    return (usedSize + backingStorageSize) / 1e6
  }
  await devTools.send('HeapProfiler.collectGarbage')
  const before = await heap()
  const samples: Promise<number>[] = []
  const sampling = setInterval(() => samples.push(heap()), 100)
  const { frames, steps } = await watchJoining(page).finally(() => clearInterval(sampling))
  if (!steps) throw new Error('The screen showed no progress')

  const name = 'Joining 10 photos of 12 MP'
  return [
    { name: `${name}: time`, value: frames.reduce((sum, frame) => sum + frame) / 1000, unit: 's' },
    {
      name: `${name}: more heap, peak`,
      value: Math.max(...(await Promise.all(samples))) - before,
      unit: 'MB',
    },
    { name: `${name}: longest frame`, value: Math.max(...frames), unit: 'ms', goal: 300 },
    { name: `${name}: steps shown`, value: steps, unit: 'steps' },
  ]
}
export default joinPhotos

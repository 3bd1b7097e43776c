import { expect, test } from '../harness'
import { DESK, PHONE } from '../harness/App'

const TITLES = ['What’s covered', 'What isn’t covered']
const COVERED = ['Visits', 'Tests', 'Hospital stays', 'Emergencies', 'Teleconsultation']
const NOT_COVERED = ['Physiotherapy and nutrition', 'Reimbursement outside the network']

test('a bar draws no part for nothing, but its legend names it', async ({ app, page }) => {
  await app.open({ showcase: 'charts' })
  const bar = page.getByTestId('distribution-bar').first()
  await expect(bar.locator(':scope > *')).toHaveCount(2)
  await expect(page.getByRole('list').first().getByRole('listitem')).toHaveText([
    'Left to pay€1',
    'Reimbursed€99',
    'Waiting for an invoice0',
  ])
})

test('a box comes and goes with the window’s width', async ({ app, page }) => {
  await app.open({ showcase: 'frame' })
  for (const [width, shown, hidden] of [
    [768, 'From 768 up', 'Up to 767'],
    [767, 'Up to 767', 'From 768 up'],
  ] as const) {
    await page.setViewportSize({ width, height: 900 })
    await expect(page.getByText(shown)).toBeVisible()
    await expect(page.getByText(hidden)).toBeHidden()
  }
})

test.describe('on a wide window', () => {
  test.use({ viewport: DESK })

  test('one button for each of a product’s cards shows it', async ({ app, page }) => {
    await app.open({ showcase: 'coverage' })
    const product = page.getByRole('heading', { name: 'What Kivo Tirvela covers' }).locator('../..')
    await expect(product.getByRole('button')).toHaveText([...COVERED, ...NOT_COVERED])

    const sixth = product.getByRole('button').nth(5)
    await sixth.press('Enter')
    await expect(sixth).toHaveAttribute('aria-pressed', 'true')
    await expect(product.getByRole('heading', { level: 4 })).toHaveText('Physiotherapy and nutrition')
    await expect(product.getByText('Your cover doesn’t include this')).toBeVisible()
  })
})

test.describe('on a narrow window', () => {
  test.use({ viewport: PHONE })

  test('a product’s cards are two strips that scroll sideways, also by keyboard', async ({ app, page }) => {
    await app.open({ showcase: 'coverage' })
    for (const [index, cards] of [COVERED, NOT_COVERED].entries()) {
      const strip = page.getByRole('group', { name: TITLES[index], exact: true }).first()
      await expect(strip.getByRole('heading', { level: 4 })).toHaveText(cards)
      const last = strip.getByRole('heading', { name: cards.at(-1) })
      await expect(last).not.toBeInViewport()
      await strip.press('ArrowRight')
      await expect.poll(() => strip.evaluate((element) => element.scrollLeft)).toBeGreaterThan(0)
      await last.scrollIntoViewIfNeeded()
      await expect(last).toBeInViewport()
    }
    // The page itself stays in place.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(PHONE.width)
  })
})

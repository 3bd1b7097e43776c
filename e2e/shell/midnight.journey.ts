import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { expect, member, test, textsOf } from '../harness'

/** A minute before the first day of the covers that begin later. */
const EVE = new Date(`${day(19)}T23:59`)

const [es, nl] = [textsOf('es', 'es'), textsOf('be', 'nl')]
const promises = (page: Page, words: RegExp) => page.getByText(words).filter({ visible: true })

for (const [country, id, language, tabs, words] of [
  [
    'Spain',
    6107,
    'es',
    ['app:tabIconLabelCoverage', 'app:tabIconLabelReimbursement'].map((key) => es(key)),
    [es('app:coverage.banner.start')],
  ],
  [
    'Belgium',
    2102,
    'nl',
    ['app:tabProfile', 'app:tabIconLabelHome'].map((key) => nl(key)),
    [nl('app:coverage.banner.start'), nl('app:coverage.note.later')],
  ],
] as const) {
  test(`${country}: at midnight a cover begins on every tab, without a touch`, async ({ app, page }) => {
    const promise = promises(page, new RegExp(words.join('|')))
    const tab = (name: string) => page.getByRole('tab', { name })
    await page.request.post('/local/be/members/2101/switches/later-cover', { failOnStatusCode: true })
    await page.clock.install({ time: EVE })
    await app.openAs(member(id), { language })
    for (const name of tabs) {
      await tab(name).click()
      await expect(promise.first()).toBeVisible()
    }
    await page.clock.fastForward(61_000)
    await expect(promise).toHaveCount(0)
    for (const name of tabs) {
      await tab(name).click()
      await expect(tab(name)).toHaveAttribute('aria-selected', 'true')
      await expect(promise).toHaveCount(0)
    }
  })
}

/*
 * Opens each enabled country's sign-in and limits its total download.
 */
import { enabledCountries } from '../src/root/countryApps'
import { expect, isOnDevServer, test } from './harness'
import { downloadedKilobytes } from './harness/weight'

test.skip(isOnDevServer, 'Only the production build has its true weight.')

for (const country of enabledCountries)
  test(`the sign-in of ${country} weighs at most 600 kB`, async ({ app, page }) => {
    await app.openSignIn(country)
    // Whatever still loads after the first paint has to be in the sum.
    await page.waitForLoadState('networkidle')
    expect(await downloadedKilobytes(page)).toBeLessThanOrEqual(600)
  })

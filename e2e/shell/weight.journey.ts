/*
 * Measures what the browser downloads to show each enabled country's sign-in, and looks in the
 * scripts themselves for other countries' apps.
 */
import { enabledCountries } from '../../src/root/countryApps'
import { expect, test } from '../harness'
import { downloadedKilobytes, fetchedScripts } from '../harness/weight'

/** How a `CountryApp` begins, once minified. */
const COUNTRY_APP = /country:['"`](\w\w)['"`],appId:/g

for (const country of enabledCountries)
  test(`the sign-in of ${country} weighs at most 350 kB, with no other country’s code`, async ({
    app,
    page,
  }) => {
    // Called before the sign-in opens, so the scripts of the first load count too.
    const scripts = fetchedScripts(page)
    await app.openSignIn(country)
    await page.waitForLoadState('networkidle')
    expect(await downloadedKilobytes(page)).toBeLessThanOrEqual(350)
    const code = (await Promise.all(scripts)).join()
    // One match is required: a second country fails, and so does finding none.
    expect([...code.matchAll(COUNTRY_APP)].map(([, name]) => name)).toEqual([country])
  })

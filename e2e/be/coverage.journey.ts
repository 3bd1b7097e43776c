import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { watchOutgoingLinks } from '../harness/outgoingLinks'

const lotte = member(2101)
const nl = textsOf('be', 'nl')
const at = (path: string) => ({ language: 'nl', link: `zadizizavedi://${path}` })

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last()
const category = (page: Page, name: 'hospitalization' | 'optics') =>
  button(page, nl(`app:coverage.category.${name}.subtitle`))
const retry = (page: Page) => button(page, nl('app:cta.retry'))
const written = (offset: number) =>
  new Date(day(offset)).toLocaleDateString('nl-BE', { dateStyle: 'long', timeZone: 'UTC' })

async function switchOn(page: Page, ...names: string[]) {
  for (const name of names)
    await page.request.post(`/local/be/members/2101/switches/${name}`, { failOnStatusCode: true })
}

test('a keyword finds the psychiatrist, with the example and the limit', async ({ app, page }) => {
  await app.openAs(lotte, { language: 'nl' })
  await page.getByRole('tab', { name: nl('userProfile:profile.tab.title') }).click()
  await button(page, nl('app:coverage.search.subtitle')).click()
  await expect(category(page, 'optics')).toBeVisible()
  await app.expectAccessible()

  await page.getByRole('searchbox').fill('zzz')
  await expect(shown(page, nl('app:coverage.search.empty'))).toBeVisible()
  await page.getByRole('searchbox').fill('psychiatrische')
  await expect(category(page, 'optics')).toHaveCount(0)
  await button(page, 'Psychiater').click()

  await expect(shown(page, /^Kivo€\s32(,00)?$/)).toBeVisible()
  await expect(shown(page, /^Jij€\s8(,00)?$/)).toBeVisible()
  await expect(button(page, /€\s20(,00)?\D+€\s1\.500/)).toBeVisible()
  await app.expectAccessible()
  await tab(page, 'Noor').click()
  await expect(shown(page, nl('app:coverage.limits.none', { firstName: 'Noor' }))).toBeVisible()

  await goBack(page)
  await tab(page, 'Karim').click()
  await expect(page.getByRole('searchbox')).toHaveValue('psychiatrische')
  await button(page, 'Psychiater').click()
  await expect(shown(page, nl('app:coverage.limits.none', { firstName: 'Karim' }))).toBeVisible()
})

test('the link to the room costs names the contribution once, and Back leads to the search', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, at('coverage/roomCosts'))
  for (let opening = 0; opening < 3; opening++) {
    await expect(shown(page, /persoonlijke bijdrage van €\s125/)).toHaveCount(1)
    await goBack(page)
    await expect(category(page, 'hospitalization')).toBeVisible()
    await follow(page, 'zadizizavedi://coverage/roomCosts')
  }
})

test('care abroad lists each card number, and a cover that fails can be asked again', async ({
  app,
  page,
}) => {
  const opened = await watchOutgoingLinks(page)
  await app.fault({ path: '/users/2103/health_coverage', status: 500 })
  await app.openAs(lotte, at('coverage/hospitalizationAbroad'))
  await button(page, nl('app:coverage.itemBlock.abroad.title')).click()
  await expect(shown(page, nl('app:coverage.loadFailed'))).toBeVisible()
  await page.request.delete('/local/faults')
  await retry(page).click()
  const cards = ['Lotte: 412 087 365', 'Karim: 412 087 366', 'Noor: 412 087 367', 'Elias: 412 087 368']
  await expect(shown(page, /: 412 087/)).toHaveText(cards)

  await page.getByRole('link', { name: 'reisbijstand' }).click()
  await expect(heading(page, nl('app:travelAssistance.title'))).toBeVisible()
  await expect(shown(page, /: 412 087/)).toHaveText(cards)
  await app.expectAccessible()
  await button(page, '+32 2 000 00 00').click()
  await button(page, nl('app:travelAssistance.email.title')).click()
  await expect.poll(() => opened).toEqual(['tel:+3220000000', 'mailto:claims@assistance.example.test'])
})

test('during a waiting period the hospital category says until when, and offers no declaration', async ({
  app,
  page,
}) => {
  const declare = button(page, nl('app:coverage.hospitalization.cta.title'))
  await app.openAs(lotte, at('coverage'))
  await category(page, 'hospitalization').click()
  await expect(declare).toBeVisible()

  await switchOn(page, 'waiting-period')
  await goBack(page)
  await tab(page, 'Noor').click()
  await category(page, 'hospitalization').click()
  await expect(
    shown(page, `wachttijd tot ${written(30)}. Opnames van vóór die dag betalen we niet terug`),
  ).toBeVisible()
  await expect(button(page, 'Kamerkosten')).toBeVisible()
  await expect(declare).toHaveCount(0)
})

test('the search says when a cover fails to load, and why a cover starts later', async ({ app, page }) => {
  await switchOn(page, 'baby-covered-later', 'affiliation-delay')
  await app.fault({ path: '/users/2106/health_coverage', status: 500 })
  await app.openAs(lotte, at('coverage'))
  await tab(page, 'Lina').click()
  await expect(shown(page, nl('app:coverage.loadFailed'))).toBeVisible()
  await page.request.delete('/local/faults')
  await retry(page).click()
  await expect(category(page, 'optics')).toBeVisible()

  await expect(shown(page, `Lina is gedekt vanaf ${written(20)}`)).toBeVisible()
  await button(page, nl('app:profile.affiliationDelay.alert.learnMoreCta')).click()
  await expect(page.getByRole('dialog')).toContainText(
    nl('app:profile.affiliationDelay.modal.paragraph.first', {
      threshold: '3 maanden',
      duration: '6 maanden',
    }),
  )
})

test('the banner of a cover that starts later opens its help', async ({ app, page }) => {
  await switchOn(page, 'later-cover')
  await app.openAs(lotte, { language: 'nl' })
  await button(page, `Je dekking begint op ${written(20)}`).click()
  await expect(shown(page, `Je bent gedekt vanaf ${written(20)}`)).toBeVisible()
  await expect(button(page, nl('app:contactUs.questionAboutYourCoverage'))).toBeVisible()
})

test('an item of a plan option shows no rate or limit of the present cover', async ({ app, page }) => {
  await app.openAs(lotte, { language: 'nl' })
  await tab(page, nl('app:tabProfile')).click()
  await button(page, nl('app:profile.upgradeFamily.title')).click()
  await button(page, nl('app:profile.upgradeFamily.prices')).click()
  await page.getByRole('searchbox').fill('beugel')
  await button(page, /beugel|orthodontie/i).click()
  await expect(button(page, nl('app:contactUs.questionAboutYourCoverage'))).toBeVisible()
  await expect(heading(page, nl('app:coverage.reimbursementExplanation.title'))).toBeHidden()
  await expect(heading(page, nl('app:coverage.limits.title'))).toBeHidden()
})

test('an item opens no claim for somebody whose cover starts later', async ({ app, page }) => {
  await switchOn(page, 'baby-covered-later')
  await app.openAs(lotte, at('coverage'))
  await tab(page, 'Lina').click()
  await page.getByRole('searchbox').fill('ernstige ziekte')
  await button(page, 'Ernstige ziekte', { exact: true }).click()
  await button(page, nl('app:homeScreen.getReimbursed.subtitle')).click()
  await expect(shown(page, /^Gedekt vanaf/)).toBeVisible()
})

import type { Page } from '@playwright/test'
import type { ReceivedMessage } from '../../local-server/common/support'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { signOut } from '../harness/session'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const CONTENT = '/outside/contentful/spaces/*'
const OTHER_QUESTION = 'app:helpSectionListContent.other.title'

const control = (page: Page, path: string, data: object) =>
  page.request.post(`/local/${path}`, { data, failOnStatusCode: true })
const useOlderHelpCenter = (page: Page, id: number) =>
  control(page, `fr/members/${id}/flags`, { name: 'help_center_v2_mobile', enabled: false })
const row = (page: Page, name: string | RegExp) => button(page, name, { exact: true })
const openHelp = (page: Page, t = fr) => row(page, t('app:title.help')).click()

/** Sends the form that is open, closes it, and gives what support has learnt beside the message. */
async function contextSent(page: Page) {
  await page.getByRole('textbox', { name: fr('commonMobile:asyncContactForm.message') }).fill('Pourquoi ?')
  await row(page, fr('commonMobile:asyncContactForm.send')).click()
  await expect(heading(page, fr('commonMobile:asyncContactForm.sent.title'))).toBeVisible()
  await row(page, fr('commonMobile:asyncContactForm.close')).click()
  const received: ReceivedMessage[] = await (await page.request.get('/local/support')).json()
  return received.at(-1)?.context
}

test('Camille finds all articles of a section, and returns to one that is open', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'fr' })
  await openHelp(page)
  await expect(row(page, 'Ma prévoyance')).toBeVisible()
  await expect(row(page, 'Ma portabilité')).toBeHidden()
  await row(page, 'Un soin à venir').click()
  await expect(heading(page, 'Mes lunettes')).toBeVisible()
  await app.expectAccessible()
  await expect(row(page, 'Trouver la bonne taille de monture')).toBeHidden()
  await row(page, fr('helpCenter:helpList.seeMore')).click()
  await row(page, 'Trouver la bonne taille de monture').click()
  await expect(heading(page, 'Ce qu’ils disent')).toBeVisible()
  await goBack(page)

  await row(page, 'Quels verres pour mes lunettes\u00a0?').click()
  await row(page, 'Quels traitements choisir pour mes verres\u00a0?').click()
  await row(page, 'Quels verres pour mes lunettes\u00a0?').click()
  await expect(heading(page, 'Deux types de verres')).toBeVisible()
  await goBack(page)
  await expect(heading(page, 'Mes lunettes', { level: 1 })).toBeVisible()
})

test('a member in portability has its section', async ({ app, page }) => {
  await app.openAs(member(158), { language: 'en' })
  await openHelp(page, en)
  await row(page, 'My portability').click()
  await expect(row(page, 'Which documents keep my cover going after I leave?')).toBeVisible()
})

test('in the older help center Camille asks about a claim, a document and a section', async ({
  app,
  page,
}) => {
  await useOlderHelpCenter(page, 101)
  await control(page, 'support/status', { sync_status: 'async_only' })
  await app.openAs(member(101), { language: 'fr' })
  await openHelp(page)
  await row(page, 'Un soin passé').click()
  await expect(row(page, fr('app:pastCareSection.title'))).toBeVisible()
  await row(page, 'Je ne comprends pas un remboursement').click()
  await expect(heading(page, fr('app:careEventsSection.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, /^Lunettes.*Camille.*280,00/).click()
  expect(await contextSent(page)).toEqual({
    user_id: 101,
    page: 'pick_care_event_for_help',
    care_event_id: expect.any(Number),
  })
  await goBack(page)

  await row(page, 'J’ai un problème avec un document').click()
  await app.expectAccessible()
  await button(page, /^Facture n°\s6/).click()
  expect(await contextSent(page)).toMatchObject({
    page: 'pick_document_for_help',
    document_id: expect.any(Number),
  })
  await goBack(page)

  await row(page, 'Mon reste à charge').click()
  await row(page, 'Soins non couverts').click()
  await button(page, fr(OTHER_QUESTION)).click()
  expect(await contextSent(page)).toMatchObject({
    page: 'help_section_contact',
    help_center_slugs: ['help-center', 'un-soin-passe', 'out_of_pocket', 'not_covered'],
  })
  await row(page, 'Quels soins ne sont pas couverts\u00a0?').click()
  await button(page, fr('app:cta.contactUs')).click()
  expect(await contextSent(page)).toMatchObject({
    help_center_slugs: [
      'help-center',
      'un-soin-passe',
      'out_of_pocket',
      'not_covered',
      'quels-soins-ne-sont-pas-couverts',
    ],
  })
})

test('a section that fails or is gone says so', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  await app.fault({ path: CONTENT, status: 500, times: 1 })
  await openHelp(page, en)
  await expect(heading(page, en('helpCenter:pendingHelpPage.failed.title'))).toBeVisible()
  await row(page, en('app:cta.retry')).click()
  await expect(row(page, 'My account')).toBeVisible()

  await app.fault({ path: CONTENT, body: { items: [] } })
  await row(page, 'My account').click()
  await expect(heading(page, en('helpCenter:pendingHelpPage.missing.title'))).toBeVisible()
})

test('Thomas reads when his cover starts, and Bruno how his can go on', async ({ app, page }) => {
  await app.openAs(member(142), { language: 'fr' })
  const day = await shown(page, fr('app:policyBanner.title.startDate')).textContent()
  await button(page, fr('app:policyBanner.title.startDate')).click()
  await expect(heading(page, fr('app:coverageNotStartedHelpScreen.title'))).toBeVisible()
  await expect(shown(page, day?.match(/\d.*/)?.[0] ?? 'no day')).toBeVisible()
  await app.expectAccessible()
  await page.getByRole('link', { name: 'votre profil' }).click()
  await expect(heading(page, fr('app:userProfileTabScreen.title'))).toBeVisible()
  await signOut(page, fr)

  await app.openAs(member(154), { language: 'fr' })
  await button(page, fr('app:policyBanner.title.endDate')).click()
  await expect(shown(page, fr('app:coverageEndedHelpScreen.unproven.title'))).toBeVisible()
  await app.expectAccessible()
  await page.getByRole('link', { name: 'vos justificatifs' }).click()
  await expect(heading(page, fr('app:aniDashboardScreen.title'))).toBeVisible()
})

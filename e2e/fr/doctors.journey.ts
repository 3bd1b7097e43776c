import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { follow } from '../harness/arrivals'
import { healthTab } from '../harness/clinic'
import { typeQuickly } from '../harness/keyboard'
import { watchOutgoingLinks } from '../harness/outgoingLinks'

const t = textsOf('fr', 'fr')
const camille = member(101)
const SEARCH = '/outside/algolia/*'
const MY_DOCTORS = 'kivomobile://health/doctors'
const ADD = t('app:doctorDetailsHeaderActions.cta.add')
const REMOVE = t('app:doctorDetailsHeaderActions.cta.remove')
const QUESTION = 'app:estimatorParcoursSoinsScreen'

const openDoctor = (app: Journey, id: number) =>
  app.openAs(camille, { language: 'fr', link: `kivomobile://health/doctor?doctor_id=${id}` })
/** By the keyboard: cards that arrive above the button would move it away from under a pointer. */
const openDoctorSearch = (page: Page) => button(page, t('app:healthTab.findDoctor.title')).press('Enter')
const row = (page: Page, name: string) => button(page, new RegExp(`^${name}`))
const retry = (page: Page) => button(page, t('app:cta.retry'))

function watchSearches(page: Page) {
  const queries: string[] = []
  page.on('request', (request) => {
    if (request.url().includes('/outside/algolia/')) queries.push(request.postDataJSON().requests[0].query)
  })
  return queries
}

test('a doctor is found by name, with her hours, the claims and the ways to reach her', async ({
  app,
  page,
}) => {
  const opened = await watchOutgoingLinks(page)
  const searches = watchSearches(page)
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, t).click()
  await openDoctorSearch(page)
  await expect(heading(page, t('app:myDoctorsNavigation.header.suggestions'))).toBeVisible()
  await expect(shown(page, 'Pharmacie des Tilleuls')).toHaveCount(0)
  await app.expectAccessible()

  await typeQuickly(page.getByRole('searchbox'), 'dumont')
  await expect(heading(page, t('app:healthProfessionalSearchResultList.title'))).toBeVisible()
  expect(searches).toEqual(['dumont'])
  await button(page, /^Claire Dumont.*69007/).click()

  await expect(
    page.getByRole('img', { name: /^Lundi de 08:30 à 12:00.*Lundi de 14:00 à 18:30/ }),
  ).toBeVisible()
  await expect(shown(page, 'Ponctuelle (9)')).toBeVisible()
  await expect(shown(page, /^Bien remboursé/)).toBeVisible()
  await app.expectAccessible()
  for (const name of [
    '04 65 71 00 01',
    '24 avenue Jean-Jaurès',
    'cabinet@example.test',
    'Google',
    t('app:doctorDetailsFooterAction.bookOnline'),
  ])
    await button(page, name).click()
  await expect
    .poll(() => opened)
    .toEqual([
      'tel:+33465710001',
      expect.stringMatching(/45\.7512(,|%2C)4\.8432/),
      'mailto:cabinet@example.test',
      'https://www.google.com/search?q=Claire%20Dumont%20Lyon',
      'https://booking.example.test/dumont',
    ])

  await button(page, /^Soin du.*Pour Camille/).click()
  await page.getByRole('link', { name: 'Claire Dumont' }).click()
  await expect(heading(page, 'Claire Dumont', { level: 1 })).toBeVisible()
})

test('a favourite shows in my doctors and outlasts a reload; one that wasn’t saved says so', async ({
  app,
  page,
}) => {
  const opened = await watchOutgoingLinks(page)
  await app.fault({ path: '/health_professionals/6002/address_book_entries', status: 400, times: 1 })
  await app.openAs(camille, { language: 'fr', link: MY_DOCTORS })
  await row(page, 'Paul Lefèvre').click()
  await button(page, 'Clinique du Parc').click()
  await expect.poll(() => opened).toEqual([expect.stringContaining('Clinique%20du%20Parc')])
  await expect(shown(page, '04 65 71 00 03')).toHaveCount(1)

  await button(page, ADD, { exact: true }).click()
  await expect(shown(page, t('app:healthProfessional.favoriteNotSaved'))).toBeVisible()
  const saved = page.waitForResponse((answer) => answer.url().endsWith('/address_book_entries'))
  await button(page, ADD, { exact: true }).click()
  await saved
  await goBack(page)
  await expect(button(page, `${REMOVE}, Paul Lefèvre`)).toBeVisible()

  await app.open({ link: MY_DOCTORS })
  await expect(button(page, `${REMOVE}, Paul Lefèvre`)).toBeVisible()
  await button(page, 'Appeler, Paul Lefèvre').click()
  await button(page, '04 65 71 00 03').click()
  await expect.poll(() => opened.at(-1)).toBe('tel:+33465710003')
})

test('the estimate follows who goes, and whether they are referred', async ({ app, page }) => {
  const shares = page.locator('[aria-live]:visible', { hasText: t('app:estimationScreen.payer.leftover') })
  const warning = shown(page, /^Hors du parcours de soins/)
  const estimate = button(page, t('app:healthProfessionalReimbursement.estimate'))
  await openDoctor(app, 6001)
  await estimate.click()
  await button(page, /^Zoé/).click()
  await expect(shares).toHaveText(/\D21\s€\D+9\s€\D+0\s€$/)
  await goBack(page)

  await button(page, 'Camille Moreau (vous)').click()
  await app.expectAccessible()
  await button(page, t(`${QUESTION}.ordonnance.listItem.first`)).click()
  await expect(shares).toHaveText(/\D19\s€\D+9\s€\D+2\s€$/)
  await expect(warning).toHaveCount(0)
  await goBack(page)
  await button(page, t(`${QUESTION}.ordonnance.listItem.third`)).click()
  await expect(shares).toHaveText(/\D7\s€\D+9\s€\D+14\s€$/)
  await expect(warning).toBeVisible()
  await app.expectAccessible()

  await page.getByRole('combobox', { name: t('app:estimationScreen.fee.label') }).selectOption({ index: 1 })
  await expect(shares).toHaveText(/\D7\s€\D+24\s€\D+24\s€$/)
})

test('an estimate takes over no answer from one that was left open', async ({ app, page }) => {
  const estimate = button(page, t('app:healthProfessionalReimbursement.estimate'))
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, t).click()
  await openDoctorSearch(page)
  await row(page, 'Claire Dumont').click()
  await estimate.click()
  await button(page, 'Camille Moreau (vous)').click()
  await button(page, t(`${QUESTION}.ordonnance.listItem.third`)).click()
  await expect(shown(page, /^Hors du parcours de soins/)).toBeVisible()

  await follow(page, 'kivomobile://health/doctor?doctor_id=6011')
  await estimate.click()
  await expect(shown(page, t('app:estimationScreen.exemption.parcours_de_soins_not_required'))).toBeVisible()
  await goBack(page)
  await expect(heading(page, 'Claire Nguyen', { level: 1 })).toBeVisible()
})

test('a claim opens its professional; a retired one shows no prices or hours', async ({ app, page }) => {
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://app/dashboard/care-event/9014' })
  const link = page.getByRole('link', { name: 'Hélène Perrin' })
  await link.click()
  await expect(button(page, t('app:doctorDetailsFooterAction.bookByPhone'))).toBeVisible()
  await expect(heading(page, /^Vos soins \(/)).toBeVisible()
  await expect(heading(page, t('app:healthProfessionalReimbursement.title'), { exact: true })).toBeHidden()
  await expect(shown(page, /^Horaires/)).toHaveCount(0)
  await goBack(page)
  await expect(link).toBeVisible()
})

test('a store of the optical network opens its own page, and a tag the map', async ({ app, page }) => {
  const opened = await watchOutgoingLinks(page)
  await app.openAs(camille, { language: 'fr', link: 'kivomobile://map' })
  await page.getByRole('searchbox').fill('krys')
  await row(page, 'Krys Bellecour').click()
  await expect(shown(page, t('app:doctorDetailsScreen.opticalPartner'))).toBeVisible()
  await app.expectAccessible()
  await button(page, t('app:doctorDetailsHeaderActions.cta.call'), { exact: true }).click()
  await expect.poll(() => opened).toEqual(['tel:+33465710007'])
  await button(page, '04 65 71 00 07').click()
  await expect.poll(() => opened).toEqual(['tel:+33465710007', 'tel:+33465710007'])
  await goBack(page)
  await button(page, t('eyewear:opticalNetwork.speciality.label')).click()
  await expect(page.getByRole('searchbox')).toBeHidden()
  await expect(shown(page, 'Krys Bellecour')).toBeVisible()
})

test('a failed search keeps the results and can be retried; a late answer is dropped', async ({
  app,
  page,
}) => {
  const searches = watchSearches(page)
  await app.openAs(camille, { language: 'fr', link: MY_DOCTORS })
  const box = page.getByRole('searchbox')
  await box.fill('nguyen')
  await expect(row(page, 'Claire Nguyen')).toBeVisible()
  await app.fault({ path: SEARCH, status: 500, times: 1 })
  await box.fill('roche')
  await expect(retry(page)).toBeVisible()
  await expect(row(page, 'Claire Nguyen')).toBeVisible()
  await retry(page).click()
  await expect(row(page, 'Antoine Roche')).toBeVisible()

  const release = await app.hold({ path: SEARCH, times: 1 })
  await box.fill('cl')
  await expect.poll(() => searches.at(-1)).toBe('cl')
  await box.fill('belkacem')
  await expect(row(page, 'Nora Belkacem')).toBeVisible()
  const late = page.waitForEvent('requestfinished', (request) => request.url().includes('/algolia/'))
  await release()
  await late
  await app.expectAccessible()
  await expect(row(page, 'Nora Belkacem')).toBeVisible()
  await expect(row(page, 'Claire Dumont')).toBeHidden()
})

test('a link to nobody, and a failed load, say so and lead back', async ({ app, page }) => {
  app.expectFailure('/health_professionals/9999')
  await openDoctor(app, 9999)
  await expect(heading(page, t('app:healthProfessional.unknown.title'))).toBeVisible()
  await goBack(page)
  await expect(healthTab(page, t)).toBeVisible()

  await app.fault({ path: '/health_professionals/6011', body: { id: 'broken' }, times: 1 })
  app.expectFailure(/health_?professional/i)
  await app.open({ link: 'kivomobile://health/doctor?doctor_id=6011' })
  await retry(page).click()
  await expect(heading(page, 'Claire Nguyen', { level: 1 })).toBeVisible()
})

test('a booking address that is no web page isn’t offered, and a malformed hour costs only itself', async ({
  app,
  page,
}) => {
  const opened = await watchOutgoingLinks(page)
  const slot = (start_time: string) => ({ start_time, end_time: '12:00' })
  const place = {
    id: 'a',
    booking_url: 'sms:81234',
    phone_numbers: ['0465710009'],
    open_times: { 1: [slot('8h')], 2: [slot('09:00')] },
  }
  await app.fault({
    path: '/health_professionals/6011',
    body: { id: 6011, name: 'ANNE ROY', place_of_practices: [place] },
  })
  await openDoctor(app, 6011)
  await expect(page.getByRole('img', { name: /^Mardi de 09:00/ })).toBeVisible()
  await expect(page.getByRole('img', { name: /^Lundi/ })).toHaveCount(0)
  await button(page, t('app:doctorDetailsFooterAction.bookByPhone')).click()
  await expect.poll(() => opened).toEqual(['tel:0465710009'])
})

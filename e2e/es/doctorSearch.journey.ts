import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { watchOutgoingLinks } from '../harness/outgoingLinks'
import { choosePlace, chooseTimes } from './doctorSearch'

test.use({ locale: 'es-ES', timezoneId: 'Europe/Madrid' })

const t = textsOf('es', 'es')
const SEARCH = '/outside/algolia/*'

const field = (page: Page) => page.getByRole('searchbox', { name: t('app:doctorSearchPlaceholder') })
const slots = (page: Page) => page.getByRole('button', { name: /^\d\d:\d\d$/ })
const onlineBooking = (page: Page) =>
  button(page, t('app:doctorFilters.onlineBooking.title'), { exact: true })

async function openAsVisitor(app: Journey) {
  await app.open({ country: 'es', language: 'es' })
  await button(app.page, t('app:landingDiscoverCta')).click()
}

async function openAsMember(app: Journey) {
  await app.openAs(member(6101), { language: 'es' })
  await button(app.page, t('app:doctorSearchPlaceholder')).click()
  await expect(field(app.page)).toBeFocused()
}

async function inPerson(page: Page, specialty: string) {
  await button(page, specialty, { exact: true }).click()
  await button(page, /^(Cita|Terapia) presencial/).click()
}

const refusePosition = (page: Page) =>
  page.addInitScript(() => {
    navigator.permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus
    navigator.geolocation.getCurrentPosition = (_, fail) =>
      fail?.({ code: 1, PERMISSION_DENIED: 1 } as GeolocationPositionError)
  })

test('a visitor finds a clinic once, with both its numbers', async ({ app, page }) => {
  await openAsVisitor(app)
  await field(page).fill('Olivo')
  await expect(page.getByRole('button', { name: /^Centro M.dico Olivo/ })).toHaveCount(1)
  await app.expectAccessible()
  await button(page, /^Centro Médico Olivo/).click()
  await expect(button(page, /^910 000 001/)).toContainText('Dermatología')
  await expect(button(page, /^910 000 002/)).toContainText('Ginecología')
  await button(page, /Elena Ortega Ruiz/).click()
  await expect(shown(page, 'Español & Inglés')).toBeVisible()
})

test('a visitor who presses a slot is asked to sign in, and books nothing', async ({ app, page }) => {
  const reservations: string[] = []
  page.on(
    'request',
    (request) => void (request.url().includes('/booking/reservation') && reservations.push(request.url())),
  )
  await openAsVisitor(app)
  await button(page, 'Medicina general').click()
  await button(page, t('app:appointmentTypeScreen.teleconsultation.title')).click()
  await expect(
    shown(page, t('app:appointmentTypeScreen.teleconsultation.loginRequiredMessage')),
  ).toBeVisible()
  await button(page, t('app:appointmentTypeScreen.inPerson.title')).click()
  await choosePlace(page, 'Retiro')
  await expect(button(page, t('app:see_doctors'))).toBeVisible()
  await onlineBooking(page).click()
  await slots(page).first().click()
  await expect(heading(page, 'Inicia sesión para reservar')).toBeVisible()
  expect(reservations).toEqual([])
})

test('mornings leave only morning slots, and nothing of the search is stored', async ({ app, page }) => {
  await openAsMember(app)
  await inPerson(page, 'Psicología')
  await choosePlace(page, 'Retiro')
  await expect(button(page, /Sara Navarro Gil/)).toContainText('Clínica Retiro • ★ 4,9 (58) • 855 m')
  await expect(slots(page).last()).toHaveText('18:30')
  await chooseTimes(page, ['morning'])
  await expect(slots(page).last()).toHaveText('09:30')
  await app.expectAccessible()

  await onlineBooking(page).click()
  await expect(button(page, /^Clínica Retiro/)).toContainText('Psicología: 1 profesional')
  await expect(button(page, t('app:time'), { exact: true })).toBeVisible()
  expect(JSON.stringify(await app.storage())).not.toMatch(/40\.4113|zd-2/)
})

test('without a slot the others are offered, and a call starts after the warning', async ({ app, page }) => {
  const opened = await watchOutgoingLinks(page)
  await openAsMember(app)
  await inPerson(page, 'Dermatología')
  await choosePlace(page, 'Chamberí')
  await button(page, t('app:show_doctors_other', { count: 2 })).click()
  await expect(button(page, /^Centro Médico Olivo/)).toBeVisible()

  await button(page, t('app:doctorFilters.languages.title')).click()
  await expect(page.getByRole('switch')).toHaveText(['Francés'])
  await page.getByRole('switch').click()
  await button(page, t('app:apply_filter')).click()
  await expect(button(page, /Jorge Vidal Mas/)).toContainText(t('app:doctorMapPrivateDoctor'))
  await expect(button(page, /^Centro Médico Olivo/)).toBeHidden()

  await button(page, t('app:see_profile')).click()
  await button(page, t('app:doctorDetails.call'), { exact: true }).click()
  await expect(shown(page, t('app:phoneWarningModalText', { origin: 'ZIR' }))).toBeVisible()
  expect(opened).toEqual([])
  await button(page, '910 000 004').click()
  await expect.poll(() => opened).toEqual(['tel:+34910000004'])
})

test('emergencies dial 112, also where the network has no emergency room', async ({ app, page }) => {
  const opened = await watchOutgoingLinks(page)
  const call = button(page, t('app:appointmentTypeScreen.emergencyCall.title'))
  await openAsMember(app)
  await button(page, 'Urgencias').click()
  await call.click()
  await expect.poll(() => opened).toEqual(['tel:112'])
  await button(page, t('app:appointmentTypeScreen.emergencyRoomAround.title')).click()
  await choosePlace(page, 'Retiro')
  await expect(button(page, t('app:call_clinic'))).toBeVisible()

  await button(page, /^Retiro/).click()
  await choosePlace(page, 'Valencia')
  await expect(shown(page, t('app:no_search_results.help_in_emergency'))).toBeVisible()
  await call.last().click()
  await expect.poll(() => opened).toEqual(['tel:112', 'tel:112'])
})

test('where there is nobody, support is told what was sought', async ({ app, page }) => {
  await openAsMember(app)
  await inPerson(page, 'Dermatología')
  await choosePlace(page, 'Valencia')
  await button(page, t('app:no_search_results_with_filters.clear_filters')).click()
  await button(page, t('app:no_search_results.find_a_doctor')).click()
  await expect(page.getByLabel('Tu mensaje')).toHaveValue(/Dermatología.*Valencia, España/)
})

test('a refused position, a failed search and failed slots each leave a way on', async ({ app, page }) => {
  await refusePosition(page)
  await openAsVisitor(app)
  await field(page).fill('ojos')
  await button(page, 'Oftalmología', { exact: true }).click()
  await button(page, t('app:locationSelection.aroundMe')).click()
  await expect(shown(page, t('app:locationSelection.notice.refused'))).toBeVisible()

  await app.fault({ path: SEARCH, status: 400 })
  app.expectFailure(/Search doctors/)
  await choosePlace(page, 'Valencia')
  await expect(shown(page, t('app:inlineErrorGeneric.title'))).toBeVisible()
  await page.request.delete('/local/faults')
  await app.fault({ path: '/booking/availability/act-100', status: 500 })
  const hits: Record<string, string | boolean | Record<string, string>[]>[] = [
    { objectID: 'bare', is_doctor_without_clinic: true },
    ...[100, 101].map((id) => ({
      objectID: `zd-${id}`,
      professional_name: `Número ${id}`,
      is_doctor_without_clinic: true,
      bookable_activities: [{ id: `act-${id}`, specialty: '28000' }],
    })),
  ]
  await app.fault({ path: SEARCH, body: { results: [{ hits }] } })
  await button(page, t('app:cta.retry')).click()
  await expect(page.getByRole('button', { name: /Número|Profesional del/ })).toHaveText([
    /101/,
    /Profesional del/,
    /100/,
  ])
  await expect(page.getByRole('button', { name: t('app:see_profile') })).toHaveCount(2)
  await expect(slots(page).first()).toBeVisible()
})

test('a late answer doesn’t replace a newer one', async ({ app, page }) => {
  await openAsVisitor(app)
  const release = await app.hold({ path: SEARCH, times: 2 })
  const asksForOlivo = (index: string) =>
    page.waitForRequest((request) => new RegExp(`${index}.*Olivo`).test(request.postData() ?? ''))
  const late = Promise.all([asksForOlivo('doctors'), asksForOlivo('specialties')])
  await field(page).fill('Olivo')
  const requests = await late
  await field(page).fill('Vidal')
  await expect(button(page, /Jorge Vidal Mas/)).toBeVisible()
  await release()
  for (const request of requests) await (await request.response())?.finished()
  await button(page, /Jorge Vidal Mas/).click()
  await goBack(page)
  await expect(shown(page, 'Olivo')).toBeHidden()
})

test('the map has markers with online booking on and off, and searches again when it is moved', async ({
  app,
  page,
}) => {
  const reports = async () => (await page.request.get('/local/es/search-reports')).json()
  await refusePosition(page)
  await app.openAs(member(6101), { language: 'es' })
  await expect(button(page, t('app:topNavigation.profile'))).toBeVisible()
  await pressNotification(page, {
    name: 'news',
    redirect_screen: 'NetworkMap',
    redirect_params: '{"specialtyTag":{"code":"01000"}}',
  })
  await button(page, 'Dra. Elena Ortega Ruiz', { exact: true }).click()
  await button(page, /Elena Ortega Ruiz.*Calle Mayor/).click()
  await expect(button(page, t('app:doctorDetails.webSearch'))).toBeVisible()
  await goBack(page)
  await expect.poll(reports).toEqual([{ source: 'map', network_doctors: ['zd-1'], network_clinics: [] }])

  await onlineBooking(page).click()
  await expect(button(page, 'Centro Médico Olivo', { exact: true })).toBeVisible()
  await button(page, 'Ir al norte').click()
  await expect(shown(page, t('app:networkMap.empty'))).toBeVisible()

  await button(page, t('app:doctorFilters.location.title')).click()
  await choosePlace(page, 'Chamberí')
  await expect(button(page, 'Centro Médico Olivo', { exact: true })).toBeVisible()
})

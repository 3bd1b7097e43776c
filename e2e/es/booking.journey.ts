import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { Appointment } from '../../local-server/es/bookings/appointments'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { watchOutgoingLinks } from '../harness/outgoingLinks'
import { choosePlace, chooseTimes } from './doctorSearch'

test.use({ locale: 'es-ES', timezoneId: 'Europe/Madrid' })

const t = textsOf('es', 'es')
const press = (page: Page, key: string) => button(page, t(`app:${key}`), { exact: true }).click()
const hour = (page: Page, time: string) => button(page, time, { exact: true })
const days = (page: Page) => page.getByRole('button', { name: /^(lun|mar|mié|jue|vie) \d+ \w+$/ })
const openAs = (app: Journey, id: number) => app.openAs(member(id), { language: 'es' })

const held = async (page: Page): Promise<Appointment[]> =>
  (await page.request.get('/local/es/bookings')).json()
const booked = async (page: Page) => (await held(page)).filter(({ id }) => id > 6502)
const inMadrid = (moment: number) =>
  new Date(moment)
    .toLocaleTimeString('es', { timeZone: 'Europe/Madrid', timeStyle: 'short' })
    .padStart(5, '0')

/** From the tab to the doctor's second free day, which has all its hours whenever the journey runs. */
async function openCalendar(page: Page, doctor: string) {
  await press(page, 'doctorSearchPlaceholder')
  await page.getByRole('searchbox').last().fill(doctor)
  await button(page, new RegExp(doctor))
    .and(page.getByRole('button', { name: /Cita online/ }))
    .click()
  await press(page, 'doctorDetails.book')
  await days(page).nth(1).click()
}

async function confirm(page: Page, time: string, patient: string) {
  await hour(page, time).click()
  await button(page, patient).click()
  await press(page, 'bookingConfirmationSubmit')
}

async function closeSuccess(page: Page) {
  await expect(heading(page, t('app:bookingSuccess.title'))).toBeVisible()
  await press(page, 'close')
}

test('a mother books a morning for her daughter, once, and is asked for a rating once', async ({
  app,
  page,
}) => {
  async function searchMornings() {
    await button(page, 'Psicología').click()
    await button(page, t('app:appointmentTypeScreen.inPersonTherapist.title')).click()
    await choosePlace(page, 'Retiro')
    await chooseTimes(page, ['morning'])
  }
  const card = button(page, /Sara Navarro Gil.*Para Carla/s)

  await openAs(app, 6101)
  await expect(button(page, /Elena Ortega Ruiz/)).toBeVisible()
  await app.expectAccessible()
  await searchMornings()
  await press(page, 'see_all_availabilities')
  await days(page).nth(1).click()
  await app.expectAccessible()
  await hour(page, '09:30').click()
  await button(page, 'Carla').click()
  await app.expectAccessible()
  await button(page, t('app:bookingConfirmationSubmit')).dblclick()
  await expect(shown(page, /^Carla tiene cita con Sara Navarro Gil el .* a las 09:30\.$/)).toBeVisible()
  expect(await app.outside('app-store')).toEqual([])
  await closeSuccess(page)
  await expect(card).toContainText('09:30')
  await expect.poll(() => app.outside('app-store')).toHaveLength(1)
  expect(await booked(page)).toMatchObject([{ activityId: 'act-2', patientId: 6104 }])

  await openCalendar(page, 'Navarro')
  await expect(hour(page, '09:00')).toBeVisible()
  await expect(hour(page, '09:30')).toBeHidden()
  // The appointment is made, whatever becomes of the list.
  await app.fault({ path: '/users/6101/bookings', status: 400 })
  await confirm(page, '09:00', 'Marta')
  await closeSuccess(page)
  await expect(shown(page, t('app:appointments_not_loaded'))).toBeVisible()
  await expect(card).toBeVisible()
  expect(await app.outside('app-store')).toHaveLength(1)
})

test('an appointment goes into the calendar, is moved and is cancelled', async ({ app, page }) => {
  const card = button(page, /Elena Ortega Ruiz/)
  const sent: string[] = []
  page.on('request', (request) => {
    if (/booking\/6501(\/cancel)?$/.test(request.url())) sent.push(request.method())
  })
  await openAs(app, 6101)
  await card.click()
  await expect(shown(page, 'Calle Mayor 42, Madrid')).toBeVisible()
  await app.expectAccessible()

  await press(page, 'userBooking.addToCalendar')
  const download = page.waitForEvent('download')
  await button(page, '.ics').click()
  const file = readFileSync(await (await download).path(), 'utf8')
  const [{ start, end }] = (await held(page)) as [Appointment]
  const moment = (time: number) => new Date(time).toISOString().replace(/[-:]|\.000/g, '')
  expect(file).toContain(`DTSTART:${moment(start)}\r\nDTEND:${moment(end)}`)
  expect(file).toContain('SUMMARY:Cita con la Dra. Elena Ortega Ruiz')

  await press(page, 'userBooking.reschedule')
  await days(page).nth(5).click()
  await hour(page, '17:00').dblclick()
  await expect(heading(page, t('app:userBooking.rescheduleSuccessTitle'))).toBeVisible()
  await press(page, 'close')
  await expect(card).toContainText('17:00')
  expect(inMadrid((await held(page))[0]!.start)).toBe('17:00')

  await card.click()
  await press(page, 'userBooking.cancelAppointmentLink')
  await expect(heading(page, t('app:do_you_really_want_to_cancel_appointment'))).toBeVisible()
  await expect(shown(page, t('app:userBooking.lateCancellation'))).toBeHidden()
  const release = await app.hold({ path: '/booking/6501/cancel' })
  await button(page, t('app:userBooking.cancelAppointmentLink')).dblclick()
  await release()
  await expect(shown(page, t('app:userBooking.cancelled'))).toBeVisible()
  await expect(heading(page, t('app:coming_up'))).toBeVisible()
  await expect(card).toBeHidden()
  expect(await held(page)).toMatchObject([{ id: 6502 }])
  expect(sent).toEqual(['PATCH', 'POST'])
})

test('an appointment is booked, moved and cancelled once, though each answer is lost', async ({
  app,
  page,
}) => {
  const lose = (path: string, method = 'POST') => app.fault({ path, method, cut: 'answer', times: 1 })
  const list = { path: '/users/6101/bookings', method: 'GET' }
  await openAs(app, 6101)
  await openCalendar(page, 'Navarro')
  await lose('/booking/reservation')
  await app.fault({ ...list, status: 403 })
  await confirm(page, '09:30', 'Carla')
  await expect(shown(page, t('commonMobile:noAnswer'))).toBeVisible()
  await app.fault(list)
  await press(page, 'bookingConfirmationSubmit')
  await closeSuccess(page)
  const made = await booked(page)
  expect(made).toMatchObject([{ patientId: 6104 }])

  const path = `/booking/${made[0]?.id}`
  await button(page, /Sara Navarro Gil.*Para Carla/s).click()
  await press(page, 'userBooking.reschedule')
  await days(page).nth(5).click()
  await lose(path, 'PATCH')
  await hour(page, '17:00').click()
  await expect(heading(page, t('app:userBooking.rescheduleSuccessTitle'))).toBeVisible()
  await press(page, 'close')

  await button(page, /17:00.*Sara Navarro Gil/s).click()
  await press(page, 'userBooking.cancelAppointmentLink')
  await lose(`${path}/cancel`)
  await press(page, 'userBooking.cancelAppointmentLink')
  await expect(shown(page, t('app:userBooking.cancelled'))).toBeVisible()
  expect(await booked(page)).toEqual([])
})

test.describe('far from Madrid', () => {
  test.use({ timezoneId: 'Pacific/Auckland' })

  test('the hour that is pressed is the one that is booked, listed and moved to', async ({ app, page }) => {
    const card = button(page, /Sara Navarro Gil.*Para Carla/s)
    const heldHours = async () => (await booked(page)).map(({ start }) => inMadrid(start))
    await openAs(app, 6101)
    await openCalendar(page, 'Navarro')
    await confirm(page, '18:30', 'Carla')
    await expect(shown(page, /a las 18:30\.$/)).toBeVisible()
    await closeSuccess(page)
    await expect(card).toContainText('18:30')
    expect(await heldHours()).toEqual(['18:30'])

    await card.click()
    await press(page, 'userBooking.reschedule')
    await hour(page, '09:00').click()
    await press(page, 'close')
    await expect(card).toContainText('09:00')
    expect(await heldHours()).toEqual(['09:00'])
  })
})

test('a clinic that takes changes by phone only can be called', async ({ app, page }) => {
  const opened = await watchOutgoingLinks(page)
  app.expectFailure('/api/booking/6502')
  await openAs(app, 6101)
  await button(page, /Para Leo/).click()
  await expect(shown(page, t('app:userBooking.lateCancellation'))).toBeVisible()
  await press(page, 'userBooking.cancelAppointmentLink')
  await expect(page.getByRole('dialog').getByText(t('app:userBooking.lateCancellation'))).toBeVisible()
  await press(page, 'userBooking.cancelAppointmentLink')
  await expect(heading(page, t('app:bookingResultNotCancellableTitle'))).toBeVisible()
  await press(page, 'close')

  await press(page, 'userBooking.reschedule')
  await days(page).nth(1).click()
  await hour(page, '09:00').click()
  await expect(shown(page, 'llama a Clínica Retiro')).toBeVisible()
  await button(page, 'Llamar al 910 000 003').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Llamar al 910 000 003' }).click()
  await expect.poll(() => opened).toEqual(['tel:+34910000003'])
  expect(inMadrid((await held(page))[1]!.start)).toBe('18:00')
})

test('each refusal says why and leads to where it is put right', async ({ app, page }) => {
  async function expectRefusal(code: string) {
    await expect(heading(page, t(`app:bookingResult.${code}.title`))).toBeVisible()
    await press(page, `bookingResult.${code}.action`)
  }
  await openAs(app, 6101)
  await openCalendar(page, 'Navarro')
  await confirm(page, '09:00', 'Marta')
  await closeSuccess(page)

  await openCalendar(page, 'Ortega')
  await confirm(page, '09:00', 'Marta')
  await expect(shown(page, 'Coincide con otra cita')).toBeVisible()
  await expectRefusal('member-conflict')
  await confirm(page, '12:30', 'Marta')
  await expectRefusal('no-availability')
  await expect(hour(page, '17:00')).toBeVisible()
  await expect(hour(page, '12:30')).toBeHidden()
  await confirm(page, '17:00', 'Leo')
  await expectRefusal('age-limit-violation')

  await button(page, 'Andrés').click()
  await press(page, 'bookingConfirmationSubmit')
  await closeSuccess(page)
  await expect(page.getByRole('alert').filter({ hasText: /\w/ })).toHaveCount(0)
  expect((await booked(page)).map(({ patientId }) => patientId)).toEqual([6101, 6102])
})

test('a reload books nothing, and a missing phone number is asked for on the way', async ({ app, page }) => {
  await openAs(app, 6102)
  await openCalendar(page, 'Ortega')
  await hour(page, '09:00').click()
  await button(page, 'Andrés').click()
  await expect(button(page, t('app:bookingConfirmationSubmit'))).toBeVisible()
  await page.reload()
  await openCalendar(page, 'Ortega')
  await confirm(page, '09:00', 'Andrés')

  const field = page.getByLabel(t('app:bookingResultPhoneFormLabel'))
  await expect(field).toHaveValue('+34')
  await field.press('Enter')
  await expect(shown(page, t('app:bookingResultPhoneFormInvalid'))).toBeVisible()
  await app.expectAccessible()
  expect(await booked(page)).toEqual([])
  await field.fill('+34 600 00 01 02')
  await field.press('Enter')
  await expect(shown(page, t('app:bookingResultPhoneNumberSaved'))).toBeVisible()
  await press(page, 'bookingConfirmationSubmit')
  await closeSuccess(page)
  expect(await booked(page)).toMatchObject([{ patientId: 6102 }])
})

test('a slot of the list that is taken leads back to the list', async ({ app, page }) => {
  await openAs(app, 6101)
  await button(page, 'Medicina general').click()
  await button(page, t('app:appointmentTypeScreen.inPerson.title')).click()
  await choosePlace(page, 'Retiro')
  await press(page, 'see_all_availabilities')
  await days(page).nth(1).click()
  await confirm(page, '12:30', 'Marta')
  await press(page, 'bookingResult.no-availability.action')
  await page
    .getByRole('button', { name: /^\d\d:\d\d$/ })
    .first()
    .click()
  await expect(heading(page, t('app:bookingPatientTitle'))).toBeVisible()
  await goBack(page)
  await expect(button(page, t('app:see_all_availabilities'))).toBeVisible()
})

test('a visitor reads the calendar, but can’t choose an hour', async ({ app, page }) => {
  await app.open()
  await press(page, 'landingDiscoverCta')
  await button(page, 'Medicina general').click()
  await button(page, t('app:appointmentTypeScreen.inPerson.title')).click()
  await choosePlace(page, 'Retiro')
  await button(page, t('app:doctorFilters.onlineBooking.title')).click()
  await press(page, 'see_all_availabilities')
  await days(page).nth(1).click()
  await expect(heading(page, t('commonMobile:dateSelector.afternoon'))).toBeVisible()
  await expect(hour(page, '17:00')).toBeDisabled()
})

const SESSION = t('medicalChat:mobileClinicBooking.sessions.seeAppointment')
for (const [path, other] of [
  ['/users/6101/bookings', SESSION],
  ['/clinic/member_booking/sessions', 'Elena Ortega Ruiz'],
] as const)
  test(`the tab shows the other kind when ${path} fails`, async ({ app, page }) => {
    await app.fault({ path, status: 400 })
    await openAs(app, 6101)
    await expect(shown(page, t('app:appointments_not_loaded'))).toBeVisible()
    await expect(button(page, other)).toBeVisible()
  })

test('after a failed load the tab doesn’t claim that there is no appointment', async ({ app, page }) => {
  await app.fault({ path: '/users/6102/bookings', status: 400 })
  await openAs(app, 6102)
  await expect(shown(page, t('app:appointments_not_loaded'))).toBeVisible()
  await expect(shown(page, t('app:no_upcoming_appointment'))).toBeHidden()
  await page.request.delete('/local/faults')
  await press(page, 'cta.retry')
  await expect(button(page, /Para Leo/)).toBeVisible()
})

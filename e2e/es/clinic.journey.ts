/*
 * Books, opens and joins the clinic's video sessions, coming from the app's own screens, from
 * links and from notifications. Sessions are moved in time on the local server, so a call can be
 * opened too early or just in time. Whether the member is really in a call, and with video, is
 * read from that server and not from the screen. The last test covers the separate
 * teleconsultation screen and its request for access.
 */
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'
import { control, quietly } from '../harness/clinic'
import { watchOutgoingLinks } from '../harness/outgoingLinks'
import { bank, paymentIntents, paymentSheet } from '../harness/payments'

// The two browser flags supply a made-up camera and grant access to it without a prompt, so calls
// can run on a machine that has neither camera nor person.
test.use({
  locale: 'es-ES',
  timezoneId: 'Europe/Madrid',
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
})

const t = textsOf('es', 'es')
const clinic = (key: string) => t(`medicalChat:mobileClinicBooking.${key}`)

test('psychology leads to the clinic’s own sessions', async ({ app, page }) => {
  await app.openAs(member(6101), { language: 'es' })
  await button(page, 'Psicología').click()
  await button(page, t('app:appointmentTypeScreen.clinic.title')).click()
  await expect(heading(page, clinic('therapistList.title'))).toBeVisible()
  await expect(button(page, /Salomé Vidal/)).toBeVisible()
  await goBack(page)
  await expect(button(page, t('app:appointmentTypeScreen.clinic.title'))).toBeVisible()
})

test('a session’s summary leads to the cover and back, and the bank’s return link books it', async ({
  app,
  page,
}) => {
  await page.request.post('/local/clinic/bookings/credits', { data: { memberId: 6101, remaining: 1 } })
  await app.openAs(member(6101), { language: 'es' })
  await button(page, 'Psicología').click()
  await button(page, t('app:appointmentTypeScreen.clinic.title')).click()
  // The s flag lets .* cross line breaks between the name and the topic.
  await button(page, /Salomé Vidal.*Ansiedad/s).click()
  await button(page, t('medicalChat:hpProfile.actions.listAvailabilities')).click()
  await button(page, '60 minutos').click()
  // Any label shaped like 09:30 will do, so the test doesn't depend on a certain hour being free.
  await button(page, /^\d\d:\d\d$/).click()

  await button(page, clinic('summary.coverageDetails.open')).click()
  await button(page, clinic('summary.coverageDetails.actions.learnMore')).click()
  await expect(heading(page, 'Psicología')).toBeVisible()
  await goBack(page)

  // The amount is left open. This button also proves that going back from the cover returned to
  // the summary.
  await button(page, /^Pagar .* y reservar$/).click()
  await paymentSheet(page).secureCard.click()
  await bank(page).leaveApp.click()
  // The member is now outside the app, so the address is awaited before Pay is pressed there.
  await page.waitForURL('**/outside/bank/*')
  await button(page, 'Pay').click()
  await expect(heading(page, clinic('confirmation.title'))).toBeVisible()
  // A single intent, paid and used up: the return link booked the session without starting a
  // second payment.
  expect(await paymentIntents(page)).toMatchObject([{ status: 'paid', owner: 6101, isUsed: true }])
  await button(page, clinic('confirmation.confirm')).click()
  await expect(heading(page, t('app:coming_up'))).toBeVisible()
})

test('a link opens the session, which is joined inside the app', async ({ app, page }) => {
  // The app starts from the link itself, yet Back must still lead to the home screen.
  await app.openAs(member(6101), { language: 'es', link: 'dorererodode://virtual_session?id=s61' })
  await expect(button(page, clinic('upcomingSession.cancel'))).toBeVisible()
  await goBack(page)
  await expect(heading(page, t('app:coming_up'))).toBeVisible()

  // Without an id there is no session to open, so the screen has to say that the link is
  // incomplete.
  await follow(page, 'dorererodode://virtual_session')
  await expect(shown(page, t('app:userVirtualBooking.incompleteLink'))).toBeVisible()
  await goBack(page)

  // Moves the session's start to now, so that it can be joined.
  await page.request.post('/local/clinic/bookings/s61/move', { data: { inMinutes: 0 } })
  await follow(page, 'dorererodode://virtual_session?id=s61')
  await button(page, clinic('joinVideoCallButton.joinNow')).click()
  await expect
    .poll(async () => (await (await page.request.get('/local/clinic/calls/s61')).json()).member)
    .toBeTruthy()
})

test('a notification opens the call once it may begin, and every way back from a link leads to the same call', async ({
  app,
  page,
}) => {
  const inCall = async () => (await (await page.request.get('/local/clinic/calls/s61')).json()).member
  // Returns the poll, and the caller adds the expected value. A member who isn't in the call gives
  // undefined, so toBe(false) means still connected with the video off, not gone.
  const isFilmed = () => expect.poll(async () => (await inCall())?.sends?.hasVideo)
  const join = button(page, clinic('joinVideoCallButton.joinNow'))
  const notification = {
    name: 'session',
    redirect_screen: 'MedicalChatVideoScreen',
    redirect_params: '{"sessionId":"s61"}',
  }

  await quietly(app)
  await app.openAs(member(6101), { language: 'es' })
  // The session hasn't been moved yet, so the join is refused and that failed call is expected.
  app.expectFailure('/clinic/member_booking/sessions/*/join')
  await pressNotification(page, notification)
  await expect(heading(page, t('medicalChat:videoChat.closed.title'))).toBeVisible()
  await page.goBack()
  await expect(heading(page, t('app:coming_up'))).toBeVisible()

  await control(page, 'bookings/s61/move', { inMinutes: 0 })
  await pressNotification(page, notification)
  await isFilmed().toBe(true)
  // Kept for comparison: the same id later on shows that the call was never left and joined anew.
  const { connectionId } = await inCall()

  // Each round follows a link away from the call, which turns the video off, and returns another
  // way: by the join button, then by the notification.
  for (const returnToCall of [() => join.click(), () => pressNotification(page, notification)]) {
    await follow(page, 'dorererodode://virtual_session?id=s61')
    await expect(heading(page, clinic('upcomingSession.title'))).toBeVisible()
    await isFilmed().toBe(false)
    await returnToCall()
    await isFilmed().toBe(true)
  }

  // A tab lies below the call, so the way there asks first.
  await pressNotification(page, { ...notification, redirect_screen: 'Cards', redirect_params: '{}' })
  await expect(button(page, t('medicalChat:videoChat.leaveConfirmationModal.no'))).toBeVisible()
  // While the question is open the member is still in the same call; leaving takes the yes below.
  expect((await inCall()).connectionId).toBe(connectionId)
  await button(page, t('medicalChat:videoChat.leaveConfirmationModal.yes')).click()
  await expect(heading(page, t('app:coming_up'))).toBeVisible()
})

test('the teleconsultation screen asks for access once', async ({ app, page }) => {
  const opened = await watchOutgoingLinks(page)
  let asked = 0
  page.on('request', (request) => void (request.url().endsWith('add_access_to_meeting_doctors') && asked++))
  const videoCard = button(page, t('app:appointmentTypeScreen.teleconsultation.title'))

  await app.openAs(member(6101), { language: 'es' })
  await button(page, 'Medicina general').click()
  // Resolves when the member's reloaded data says that access is given, and is set up before the
  // click so that this answer can't be missed.
  const reloaded = page.waitForResponse(
    async (response) =>
      response.url().endsWith('/users/6101') && (await response.json()).has_access_to_meeting_doctors,
  )
  await videoCard.click()
  await reloaded
  await app.expectAccessible()
  await goBack(page)
  await videoCard.click()
  await button(page, t('app:teleconsultation.downloadApp')).click()
  await expect.poll(() => opened).toHaveLength(1)
  // Counted after the second opening has shown its button and led out of the app, so a repeated
  // request on opening would be in the count.
  expect(asked).toBe(1)
})

/*
 * Covers what happens after a booking: sessions on the health tab, links to them, the time window
 * for joining, and the video call with its rating. The expert's side of a call is played through
 * control requests to the local server, and the call that the server holds shows what the member
 * really sends. Calls open on the web page by default; tests of the call inside the app change the
 * configuration on its way to the browser. Device refusals and that change must be in place before
 * the app loads.
 */
import type { Page } from '@playwright/test'
import type { HeldCall } from '../../local-server/common/clinic/booking/calls'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { control, healthTab, quietly } from '../harness/clinic'

// Chromium supplies a fake camera and microphone and grants them without a prompt, so calls run on
// machines that have neither. Without the environment variable, Playwright uses its own browser.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
})

const t = textsOf('fr', 'fr')
const booking = (key: string, values = {}) => t(`medicalChat:mobileClinicBooking.${key}`, values)
const video = (key: string, values = {}) => t(`medicalChat:videoChat.${key}`, values)
const her = { participantName: 'Salomé Vidal', expertFirstName: 'Salomé' }
const SESSIONS = '/clinic/member_booking/sessions'

const joinButton = (page: Page) => button(page, booking('joinVideoCallButton.joinNow'))
const toggle = (page: Page, name: 'camera' | 'mic') =>
  page.getByRole('switch', { name: video(`actionBar.${name}`) })
const heldCall = async (page: Page): Promise<HeldCall> =>
  (await page.request.get('/local/clinic/calls/s1')).json()
/**
 * Gives a polling expectation that the caller completes with a matcher and awaits. Until the
 * member has joined, the value is undefined, so the matcher keeps waiting.
 */
const sent = (page: Page) => expect.poll(async () => (await heldCall(page)).member?.sends)

async function openTab(app: Journey, timezone?: string) {
  await quietly(app)
  await app.openAs(member(101), { language: 'fr', timezone })
  await healthTab(app.page, t).click()
}

/**
 * France holds its calls on the web page, so its configuration is changed on its way to the browser. All other scripts
 * take the direct way: through here, a start takes three times as long.
 */
async function joinInApp(app: Journey) {
  // Must be in place before the tab opens, because the configuration is read from the scripts as
  // they load.
  await app.page.route(/\.js(\?|$)|\.bundle\?/, async (route) => {
    const script = await (await fetch(route.request().url())).text()
    // The flag is written as false in plain scripts and as !1 in minified ones.
    const body = script.replace(/canJoinInAppCall: ?(!1|false)/, 'canJoinInAppCall:true')
    // A script that the replacement left unchanged isn't the one with the flag and goes on to the
    // server as usual.
    await (body === script ? route.continue() : route.fulfill({ body, contentType: 'text/javascript' }))
  })
  await openTab(app)
  await joinButton(app.page).click()
}

async function leave(page: Page) {
  await button(page, video('leave'), { exact: true }).click()
  await button(page, video('leaveConfirmationModal.yes')).click()
}

/** Plays a browser in which the member has refused one device for good. */
const refuse = (page: Page, refused: 'camera' | 'microphone') =>
  page.addInitScript((name) => {
    // Runs in the page before its own scripts, so a refusal has to be set before the app opens.
    // The browser's functions are bound because they throw when called without their object.
    const query = navigator.permissions.query.bind(navigator.permissions)
    navigator.permissions.query = async (asked) =>
      asked.name === name ? ({ state: 'denied' } as PermissionStatus) : query(asked)
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices)
    // A request that includes the refused device fails as a whole. With the camera refused, asking
    // for audio and video is rejected while audio alone opens, so the app has to ask a second
    // time.
    navigator.mediaDevices.getUserMedia = (asked) =>
      asked?.[name === 'camera' ? 'video' : 'audio']
        ? Promise.reject(new DOMException('Refused', 'NotAllowedError'))
        : open(asked)
  }, refused)

test('the health tab shows the session and the invitation, and joining opens the web page', async ({
  app,
  page,
}) => {
  // The session starts in some minutes. That is still today wherever it is noon.
  const pastNoon = new Date().getUTCHours() - 12
  // The signs of these zones are reversed: Etc/GMT+3 is three hours behind UTC. At 15:20 UTC
  // pastNoon is 3 and the member's clock shows 12:20; at 09:20 it is -3, and Etc/GMT-3 shows 12:20
  // too.
  await openTab(app, `Etc/GMT${pastNoon < 0 ? '' : '+'}${pastNoon}`)
  await expect(heading(page, t('app:healthTab.sessions.today'))).toBeVisible()
  await expect(button(page, booking('sessions.answerInvitation'))).toBeVisible()
  await app.expectAccessible()

  // The wait for the new page starts before the click, which could otherwise open it unnoticed.
  const opening = page.context().waitForEvent('page')
  await joinButton(page).click()
  const site = await opening
  await expect(site).toHaveURL(/\/fr\/video\/session\/s1$/)
  await expect(site.getByText('Session s1 with Salomé Vidal')).toBeVisible()
})

test('a session can be joined from five minutes before its start until its end', async ({ app, page }) => {
  await app.outside()
  const start = Date.now() + 4 * 60_000
  // Sets the browser's clock to 20 minutes before the start, when joining is still too early.
  await page.clock.install({ time: start - 20 * 60_000 })
  await openTab(app)
  await button(page, booking('sessions.seeAppointment')).click()
  await expect(button(page, booking('joinVideoCallButton.joinIn'))).toBeDisabled()
  await app.expectAccessible()

  // Seventeen minutes on, three are left before the start, which is inside the five that allow
  // joining.
  await page.clock.fastForward('17:00')
  await expect(joinButton(page)).toBeEnabled()
  // Another fifty minutes lead to 47 minutes after the start, when the session is over and can be
  // neither joined nor cancelled.
  await page.clock.fastForward('50:00')
  await expect(shown(page, booking('upcomingSession.over'))).toBeVisible()
  await expect(joinButton(page)).toBeHidden()
  await expect(button(page, booking('upcomingSession.cancel'))).toBeHidden()
})

// The last id decodes to "../none". It must end at the message that nothing was found, not lead
// the request to another path.
for (const [id, title] of [
  ['s1', 'upcomingSession.title'],
  ['s2', 'summary.invitationTitle'],
  ['..%2Fnone', 'upcomingSession.notFound.title'],
] as const) {
  test(`a link to the session ${id} says what there is, and has a way back`, async ({ app, page }) => {
    await app.openAs(member(101), { language: 'fr', link: `kivomobile://therapy/session?session_id=${id}` })
    await expect(heading(page, booking(title))).toBeVisible()
    await goBack(page)
    await expect(healthTab(page, t)).toBeVisible()
  })
}

test('sessions that cannot be loaded are not taken for none', async ({ app, page }) => {
  await app.fault({ path: SESSIONS, status: 400, times: 1 })
  await openTab(app)
  await expect(shown(page, booking('sessions.failed'))).toBeVisible()
  await button(page, t('app:cta.retry')).click()
  await expect(joinButton(page)).toBeVisible()
})

test('a call in the app: wait, meet, switch, leave and rate', async ({ app, page }) => {
  await joinInApp(app)
  await expect(shown(page, video('waitingForParticipant.description'))).toBeVisible()
  // Read from the server, so it shows what is really sent and not just how the switches look.
  await sent(page).toMatchObject({ hasAudio: true, hasVideo: true })
  await expect
    .poll(() => page.locator('video').evaluate((own: HTMLVideoElement) => own.videoWidth))
    .toBeGreaterThan(0)
  await app.expectAccessible()

  await control(page, 'calls/s1/join')
  await control(page, 'calls/s1/mute')
  await expect(page.getByRole('img', { name: video('participantMicOff', her) })).toBeVisible()
  await toggle(page, 'camera').click()
  await toggle(page, 'mic').click()
  await sent(page).toMatchObject({ hasAudio: false, hasVideo: false })
  await expect(shown(page, 'CM', { exact: true })).toBeVisible()

  // A dropped line is announced as reconnecting, while the deliberate leave further down says that
  // the expert has gone.
  await control(page, 'calls/s1/drop')
  await expect(shown(page, video('reconnecting', her))).toBeVisible()
  await control(page, 'calls/s1/join')
  await expect(shown(page, video('reconnecting', her))).toBeHidden()

  // Going back during a call asks first, and answering no keeps the member in it.
  await page.goBack()
  await button(page, video('leaveConfirmationModal.no')).click()
  await control(page, 'calls/s1/leave')
  await expect(heading(page, video('waitingForParticipant.participantLeftTitle', her))).toBeVisible()
  await leave(page)
  await expect.poll(async () => (await heldCall(page)).member).toBeUndefined()

  // Looks for the answer within the group of its question, because the same faces serve more than
  // one question.
  const answer = (question: string, name: string) =>
    page
      .getByRole('group', { name: video(`feedback.${question}`, her) })
      .getByRole('button', { name: video(`feedback.${name}`), exact: true })
  await answer('title.session', 'faces.4').click()
  await answer('effectiveness.question.therapy', 'effectiveness.answers.yes').click()
  await answer('qualityQuestion', 'faces.0').click()
  await page.getByRole('textbox').fill('Merci')

  app.expectFailure(/Error when creating new therapist session booking rating/)
  await app.fault({ method: 'POST', path: `${SESSIONS}/s1/rate`, status: 400, times: 1 })
  await button(page, video('feedback.send')).click()
  await expect(shown(page, video('feedback.error'))).toBeVisible()
  await app.expectAccessible()
  // The failed attempt keeps the answers, so they are sent again as they are. Two quick clicks
  // must still store one rating.
  await button(page, video('feedback.send')).dblclick()
  await expect(healthTab(page, t)).toBeVisible()
  const { ratings, tokens } = await heldCall(page)
  // The lowest face counts as 0, which has to arrive as an answer and not be taken for an empty
  // one.
  expect(ratings).toEqual([{ discussion_rating: 4, effectiveness_rating: 3, rating: 0, comment: 'Merci' }])
  // The token that lets the member into the call must not stay in the app's storage.
  expect(JSON.stringify(await app.storage())).not.toContain(tokens[0])
})

test('with the camera refused the member joins without it, also after a lost line', async ({ app, page }) => {
  await refuse(page, 'camera')
  await joinInApp(app)
  await expect(shown(page, video('cameraRefused'))).toBeVisible()
  await sent(page).toMatchObject({ hasAudio: true, hasVideo: false })

  app.expectFailure(/\[Video\] Session error/)
  // Cuts the member's own line. Joining again has to remember the refused camera and send audio
  // alone.
  await control(page, 'calls/s1/cut')
  await expect(heading(page, video('failure.title'))).toBeVisible()
  await button(page, t('app:cta.retry')).click()
  await sent(page).toMatchObject({ hasAudio: true, hasVideo: false })

  // Nobody came, so there is nothing to rate.
  await leave(page)
  await expect(healthTab(page, t)).toBeVisible()
})

test('a refused microphone offers the settings, and nothing is joined', async ({ app, page }) => {
  await refuse(page, 'microphone')
  await joinInApp(app)
  await expect(button(page, video('microphone.openSettings'))).toBeVisible()
  // An empty list of tokens shows that the app stopped at the microphone, before asking for entry
  // to the call.
  expect((await heldCall(page)).tokens).toEqual([])
  await goBack(page)
  await expect(healthTab(page, t)).toBeVisible()
})

test('an appointment leads to its professional’s profile, and back', async ({ app, page }) => {
  await openTab(app)
  await button(page, booking('sessions.seeAppointment')).first().click()
  await page.getByRole('link', { name: booking('summary.seeProfile') }).click()
  await expect(heading(page, t('medicalChat:hpProfile.therapySpecialties'))).toBeVisible()
  // Reached from an appointment, the profile is there to read and offers no slots to book.
  await expect(button(page, t('medicalChat:hpProfile.actions.listAvailabilities'))).toBeHidden()
  await goBack(page)
  await expect(joinButton(page)).toBeVisible()
})

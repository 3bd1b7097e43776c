/*
 * Follows a booking from the summary to its end: by credit, by card, through 3-D Secure inside or
 * outside the app, by invitation, and on to cancellation and refund. Each test acts on the screen
 * and then reads the local server's sessions and payment intents, because a message alone doesn't
 * prove that the member was booked and charged once. Faults fail a call or cut off its answer at a
 * chosen moment, so the point at which they are set matters. Tests that end in a paid booking
 * share one check, which ties the single paid intent to the single new session.
 */
import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { Session } from '../../local-server/common/clinic/booking/diary'
import { button, expect, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { bank, decidePayment, paymentIntents, paymentSheet, slowBank } from '../harness/payments'

const texts = textsOf('fr', 'fr')
const t = (key: string, values?: Record<string, string | number>) =>
  texts(`medicalChat:mobileClinicBooking.${key}`, values)

const API = '/clinic/member_booking'
/**
 * The star stands for the therapist's id, so the same pattern serves for faults and for the
 * failures that a test expects.
 */
const BOOK = `${API}/therapists/*/book`
const RETURN_LINK = 'kivomobile://clinic-booking-stripe-callback'
const RETURN_STATE = 'secure:clinic-booking-stripe-3D-secure-callback-state'

const hours = (page: Page) => page.getByRole('button', { name: /^\d\d:\d\d$/ })
const bookButton = (page: Page) => button(page, t('summary.book'), { exact: true })
/**
 * Accepts both "90 €" and "90,00 €". The \s also matches the no-break space that French formatting
 * puts before the euro sign.
 */
const payButton = (page: Page) => button(page, /^Payer 90(,00)?\s€ et réserver$/)
const confirmation = (page: Page) => heading(page, t('confirmation.title'))
/**
 * Hands a link to the app while it is running, as an event on its window. The page isn't loaded
 * again, so whatever the app holds in memory stays.
 */
const sendLink = (page: Page, link: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('kivo-link', { detail })), link)

const sessions = async (page: Page): Promise<Session[]> =>
  (await page.request.get('/local/clinic/bookings')).json()
/**
 * Leaves out s1 and s2, which the member has before any test books, so an empty list means that
 * the test has booked nothing.
 */
const newSessions = async (page: Page) =>
  (await sessions(page)).filter(({ id, patientId }) => patientId === 101 && !['s1', 's2'].includes(id))

/** Takes the last hour of the last day, which can always be cancelled for free. */
async function chooseSlot(page: Page, minutes: number) {
  await button(page, 'Salomé Vidal').click()
  await button(page, texts('medicalChat:hpProfile.actions.listAvailabilities')).click()
  await button(page, `${minutes} minutes`).click()
  // Matches labels that begin with a French weekday from Monday to Friday. \S* takes the rest of
  // the abbreviation, such as the full stop in "lun. 4".
  await button(page, /^(lun|mar|mer|jeu|ven)\S* \d/).click()
  await hours(page).last().click()
  // Waiting for the summary here lets callers use its buttons at once.
  await expect(heading(page, t('summary.title'))).toBeVisible()
}

async function openSummary(app: Journey, minutes: number, id = 101) {
  await app.openAs(member(id), { language: 'fr', link: 'kivomobile://therapists' })
  await chooseSlot(app.page, minutes)
}

async function expectOnePaidSession(page: Page) {
  // The confirmation comes first because it waits, while the reads of the server below happen once
  // and would come too early.
  await expect(confirmation(page)).toBeVisible()
  const paid = (await paymentIntents(page)).filter(({ status }) => status === 'paid')
  // The amount is in cents, so 90 € is 9000. Matching against a list of one also fails on a second
  // paid intent; intents with another status, left by closed sheets or declined cards, are
  // filtered out beforehand.
  expect(paid).toMatchObject([{ amount: 9000, owner: 101, isUsed: true }])
  expect(await newSessions(page)).toMatchObject([{ stripeIntentId: paid[0]?.id }])
}

test('a credit books once, and the calendar gets the time and the link', async ({ app, page }) => {
  await app.openAs(member(101), {
    language: 'fr',
    link: 'kivomobile://therapists',
    timezone: 'America/Toronto',
  })
  await chooseSlot(page, 45)
  await expect(shown(page, t('summary.included'))).toBeVisible()
  await app.expectAccessible()
  await button(page, t('summary.coverageDetails.open')).click()
  await expect(shown(page, t('summary.coverageDetails.message_other', { number: 4 }))).toBeVisible()
  await button(page, t('summary.coverageDetails.actions.close')).click()

  // The second click of the pair must not book again: exactly one session and one spent credit are
  // expected below.
  await bookButton(page).dblclick()
  await expect(confirmation(page)).toBeVisible()
  await app.expectAccessible()
  const booked = await newSessions(page)
  expect(booked).toMatchObject([{ medicalAdminId: 'ma-3', creditsSpent: 1, stripeIntentId: null }])
  expect(await paymentIntents(page)).toEqual([])

  await page.evaluate(() => localStorage.setItem('browser:calendar', 'refused'))
  await button(page, t('confirmation.addToCalendar')).click()
  await button(page, t('addToCalendar.openSettings')).click()
  await page.getByRole('alertdialog').getByRole('button').click()

  // The refusal has to be lifted before the second attempt, which would otherwise lead to the
  // settings again.
  await page.evaluate(() => localStorage.removeItem('browser:calendar'))
  await button(page, t('confirmation.addToCalendar')).click()
  // The wait starts before the click and isn't awaited yet. Started afterwards, it could miss the
  // download; awaited here, it would block the click that causes it.
  const download = page.waitForEvent('download')
  await button(page, '.ics').click()
  // Calendar files fold long lines with a line break and a space. Joining them again lets the
  // patterns below match whole lines.
  const file = readFileSync(await (await download).path(), 'utf8').replaceAll('\r\n ', '')
  const [{ id, startsAt, endsAt }] = booked as [Session]
  // Turns 2030-01-04T13:00:00.000Z into 20300104T130000Z. The time is in UTC, so the member's
  // Toronto timezone must not shift what the file says.
  const moment = (time: number) => new Date(time).toISOString().replace(/[-:]|\.000/g, '')
  expect(file).toContain(`DTSTART:${moment(startsAt)}\r\nDTEND:${moment(endsAt)}`)
  expect(file).toMatch(new RegExp(`SUMMARY:.*Salomé Vidal\r\nDESCRIPTION:.*/fr/video/session/${id}\r\n`))

  await button(page, t('confirmation.confirm')).click()
  await expect(page.getByRole('tab', { selected: true })).toHaveAccessibleName(/Santé/)
  // One is the appointment that the member already had, the other the one just booked.
  await expect(shown(page, t('sessions.seeAppointment'))).toHaveCount(2)
})

test('a closed sheet, a declined card and a refusal at the bank cost nothing; 3-D Secure pays once', async ({
  app,
  page,
}) => {
  app.expectFailure(BOOK)
  await openSummary(app, 60)
  const sheet = paymentSheet(page)

  await payButton(page).dblclick()
  await expect(sheet.dialog).toContainText('90,00')
  await sheet.close.click()
  // Two quick clicks and a closed sheet leave a single intent behind, not one for each click.
  expect(await paymentIntents(page)).toHaveLength(1)

  await payButton(page).click()
  // Closing the sheet is the member's own choice and shows no payment error, unlike the declined
  // card that follows.
  await expect(shown(page, t('summary.errors.payment'))).toBeHidden()
  await sheet.declinedCard.click()
  await expect(shown(page, t('summary.errors.payment'))).toBeVisible()

  // While the bank is slow the payment stays undecided until decidePayment is called, which leaves
  // time to see the message and the busy button.
  await slowBank(page, true)
  await payButton(page).click()
  await sheet.validCard.click()
  await expect(shown(page, t('summary.askingBank'))).toBeVisible()
  await expect(payButton(page)).toHaveAttribute('aria-busy', 'true')
  await decidePayment(page, false)
  await expect(shown(page, t('summary.askingBank'))).toBeHidden()
  await slowBank(page, false)

  // Each round starts by checking the one before it: the button is free again and nothing is
  // booked. Paying therefore has to come last, and its result is checked after the loop.
  for (const decision of ['refuse', 'close', 'pay'] as const) {
    await expect(payButton(page)).toHaveAttribute('aria-busy', 'false')
    expect(await newSessions(page)).toEqual([])
    await payButton(page).click()
    await sheet.secureCard.click()
    await bank(page)[decision].click()
  }
  await expectOnePaidSession(page)
  // Stripe's client secrets contain this marker. Neither what the app stores nor what it passes
  // outside may hold one.
  expect(JSON.stringify([await app.storage(), await app.outside()])).not.toContain('_secret_')
})

/**
 * Ends on the bank's own page, with the app unloaded. What the booking needs afterwards must have
 * been stored, and callers use the page's address to decide the payment.
 */
async function leaveForBank(app: Journey) {
  await openSummary(app, 60)
  await payButton(app.page).click()
  await paymentSheet(app.page).secureCard.click()
  await bank(app.page).leaveApp.click()
  await app.page.waitForURL('**/outside/bank/*')
}

test('the return link books after the app has ended, and only the right link does, once', async ({
  app,
  page,
}) => {
  await leaveForBank(app)
  const bankPage = page.url()
  const [intent] = await paymentIntents(page)
  const link = (id?: string) => `${RETURN_LINK}?payment_intent=${id}&payment_intent_client_secret=x`
  // Polls, because the app writes its log some time after the link has arrived.
  const logged = (text: string) =>
    expect.poll(async () => JSON.stringify(await app.outside())).toContain(text)

  // A link for another payment must be turned down without using up the stored state, since the
  // real return below still needs it.
  await app.open({ link: link('pi_other') })
  await logged('does not match')
  await expect(heading(page, t('summary.title'))).toBeHidden()

  // Opening the app with the wrong link left the bank's page, so the test goes back there to pay.
  await page.goto(bankPage)
  await button(page, 'Pay').click()
  await expectOnePaidSession(page)
  // The path is given as a list so that the whole key counts as one property name.
  expect(await app.storage()).not.toHaveProperty([RETURN_STATE])
  await button(page, t('confirmation.confirm')).click()
  await expect(page.getByRole('tab', { selected: true })).toHaveAccessibleName(/Santé/)

  await page.reload()
  // The link is sent as an event, which would be lost if the app weren't running yet.
  await expect(page.getByRole('tab').first()).toBeVisible()
  // This is the right payment, but its stored state was spent by the first return. The app logs
  // that and books nothing more.
  await sendLink(page, link(intent?.id))
  await logged('Navigation state for 3D Secure is empty')
  expect(await newSessions(page)).toHaveLength(1)
})

test('a refusal at the bank returns to the summary, which has its steps below it', async ({ app, page }) => {
  app.expectFailure(BOOK)
  await leaveForBank(app)
  await button(page, 'Refuse').click()
  await expect(shown(page, t('summary.errors.payment'))).toBeVisible()
  await expect(payButton(page)).toBeEnabled()
  expect(await newSessions(page)).toEqual([])
  // The app was started anew by the return link, yet going back must lead to the slots, as if the
  // member had walked through the steps.
  await page.goBack()
  await expect(heading(page, t('availabilities.title'))).toBeVisible()
})

test('a payment whose return link never came serves the next booking', async ({ app, page }) => {
  await leaveForBank(app)
  // Pays on the bank's side without following its way back, so the app isn't told through a link.
  await page.request.post(`${page.url()}/pay`)
  await app.open({ link: 'kivomobile://therapists' })
  await chooseSlot(page, 60)
  // No card is entered after this click. The booking must use the payment made at the bank, and
  // the check below fails if a second one is paid.
  await payButton(page).click()
  await expectOnePaidSession(page)
})

test('a payment outlasts a failed booking and a taken slot', async ({ app, page }) => {
  app.expectFailure(BOOK)
  await openSummary(app, 60)
  await app.fault({ path: BOOK, status: 400, times: 1 })
  // Starts listening before the payment, because the body of the first booking request tells which
  // slot to take away later.
  const request = page.waitForRequest('**/book')
  await payButton(page).click()
  await paymentSheet(page).validCard.click()
  await expect(shown(page, t('summary.errors.failed'))).toBeVisible()
  await expect(shown(page, t('summary.alreadyPaid'))).toBeVisible()

  const startsAt: string = (await request).postDataJSON().session_time
  // Gives the very slot of the failed attempt to someone else. The fault was good for one call
  // only, so the next refusal comes from the slot itself.
  await page.request.post('/local/clinic/bookings/take', { data: { medicalAdminId: 'ma-3', startsAt } })
  await bookButton(page).click()
  await expect(shown(page, t('summary.slotTaken'))).toBeVisible()
  await button(page, t('summary.otherSlots')).click()
  await expect(hours(page)).toHaveCount(3)
  await hours(page).last().click()
  // The plain booking button is used here, not the one with a price: the payment made for the
  // first slot carries over to the new one.
  await bookButton(page).click()
  await expectOnePaidSession(page)
})

test('a payment without its session outlasts a sign-out, and shows for nobody else', async ({
  app,
  page,
}) => {
  app.expectFailure(BOOK)
  await openSummary(app, 60)
  // A conflict is answered after the card has been charged, which leaves a payment without a
  // session.
  await app.fault({ path: BOOK, status: 409, times: 1 })
  await payButton(page).click()
  await paymentSheet(page).validCard.click()
  await expect(shown(page, t('summary.slotTaken'))).toBeVisible()

  await openSummary(app, 60, 102)
  // Waits until the other member's summary has loaded. Without this the next check could pass
  // simply because nothing was on the screen yet.
  await expect(shown(page, t('summary.coverageDetails.open'))).toBeVisible()
  await expect(shown(page, t('summary.alreadyPaid'))).toBeHidden()
  await openSummary(app, 60)
  await expect(shown(page, t('summary.alreadyPaid'))).toBeVisible()
  await bookButton(page).click()
  await expectOnePaidSession(page)
})

test('a booking whose answer is lost is found, not paid again', async ({ app, page }) => {
  app.expectFailure(BOOK)
  await openSummary(app, 60)
  // The booking is made and only its answer gets lost, so the app has to find the session instead
  // of paying or booking again.
  await app.fault({ path: BOOK, cut: 'after', times: 1 })
  await payButton(page).click()
  await paymentSheet(page).validCard.click()
  await expectOnePaidSession(page)
})

test('a booking that took the last credit unseen is not paid by card as well', async ({ app, page }) => {
  await openSummary(app, 45)
  await expect(bookButton(page)).toBeEnabled()
  await app.fault({ path: BOOK, cut: 'after', times: 1 })
  // With the list of sessions failing as well, the app can't find out that the booking went
  // through, and can only say that no answer came.
  await app.fault({ path: `${API}/sessions`, status: 400 })
  await bookButton(page).click()
  await expect(shown(page, texts('commonMobile:noAnswer'))).toBeVisible()

  await page.request.delete('/local/faults')
  // The unseen booking spent the last credit, so the button now asks for 60 €. Pressing it must
  // find that booking: the confirmation appears, and no payment intent exists.
  await button(page, /^Payer 60/).click()
  await expect(confirmation(page)).toBeVisible()
  expect(await paymentIntents(page)).toEqual([])
  expect(await newSessions(page)).toMatchObject([{ creditsSpent: 1 }])
})

test('who comes back from the bank to a failed booking is told that the payment holds', async ({
  app,
  page,
}) => {
  await leaveForBank(app)
  // Set while the member is at the bank, so it hits the booking that the return link starts.
  await app.fault({ path: BOOK, status: 500, times: 1 })
  await button(page, 'Pay').click()
  await expect(shown(page, t('summary.alreadyPaid'))).toBeVisible()
  await bookButton(page).click()
  await expectOnePaidSession(page)
})

async function openInvitation(app: Journey) {
  await app.openAs(member(101), { language: 'fr' })
  await app.page.getByRole('tab', { name: /Santé/ }).click()
  await button(app.page, t('sessions.answerInvitation')).click()
}

const sessionOf = async (page: Page, wanted: string) => (await sessions(page)).find(({ id }) => id === wanted)

test('an invitation is accepted once the credits are known', async ({ app, page }) => {
  await app.fault({ path: `${API}/credits`, status: 400 })
  await openInvitation(app)
  const accept = button(page, t('summary.accept'))
  await expect(shown(page, t('summary.priceUnknown'))).toBeVisible()
  await expect(accept).toBeDisabled()

  await page.request.delete('/local/faults')
  // Keeps the credits from arriving until release is called, so that the button can be seen to
  // stay disabled during the load.
  const release = await app.hold({ path: `${API}/credits` })
  await button(page, texts('app:cta.retry')).click()
  await expect(accept).toBeDisabled()
  await release()
  await accept.click()
  await expect(confirmation(page)).toBeVisible()
  expect(await sessionOf(page, 's2')).toMatchObject({ status: 'confirmed', creditsSpent: 1 })
})

test('an invitation that has lapsed on the screen is not paid for', async ({ app, page }) => {
  // Without credits the invitation has to be paid for, which gives the button its price of 60 €.
  await page.request.post('/local/clinic/bookings/credits', { data: { memberId: 101, remaining: 0 } })
  await openInvitation(app)
  const accept = button(page, /^Payer 60/)
  await expect(accept).toBeEnabled()
  // Set only once the invitation is on the screen. The sessions asked for afterwards come back
  // empty, as if it had lapsed in the meantime.
  await app.fault({ path: `${API}/sessions`, body: [] })
  await accept.click()
  await expect(shown(page, t('summary.invitationOver'))).toBeVisible()
  expect(await paymentIntents(page)).toEqual([])
})

test('an invitation is refused, after a failure too', async ({ app, page }) => {
  // The first refusal fails, and the same button pressed again gets through.
  await app.fault({ path: `${API}/sessions/s2/cancel_invite`, status: 400, times: 1 })
  await openInvitation(app)
  await button(page, t('summary.refuse'), { exact: true }).click()
  await button(page, t('cancelInvite.refuse')).click()
  await expect(shown(page, t('cancelInvite.toastError'))).toBeVisible()
  await button(page, t('cancelInvite.refuse')).click()
  await expect(page.getByRole('tab', { selected: true })).toBeVisible()
  expect(await sessionOf(page, 's2')).toMatchObject({ status: 'declined' })
})

/**
 * Opens the app by link without signing anyone in, so a member must have been signed in before.
 */
async function askToCancel(app: Journey, sessionId: string) {
  await app.open({ link: `kivomobile://therapy/session?session_id=${sessionId}` })
  await button(app.page, t('upcomingSession.cancel')).click()
}

test('a paid session that is days away is refunded', async ({ app, page }) => {
  await openSummary(app, 60)
  await payButton(page).click()
  await paymentSheet(page).validCard.click()
  await expectOnePaidSession(page)

  // The session just booked gets the id that follows s1 and s2.
  await askToCancel(app, 's3')
  await expect(shown(page, t('cancelSession.paidSession.refundable'))).toBeVisible()
  await button(page, t('cancelSession.cancel')).dblclick()
  await expect(shown(page, t('cancelSession.toastSuccess'))).toBeVisible()
  await expect(page.getByRole('tab').first()).toBeVisible()
  expect(await paymentIntents(page)).toMatchObject([{ status: 'refunded' }])
})

test('a session that is minutes away is not refunded, and none is cancelled unchecked', async ({
  app,
  page,
}) => {
  await app.openAs(member(101), { language: 'fr' })
  // Fails the first question about the refund. As long as the answer is unknown, the screen offers
  // a retry and no way to cancel.
  await app.fault({ path: `${API}/sessions/s1/can_be_refunded`, status: 400, times: 1 })
  await askToCancel(app, 's1')
  await expect(shown(page, t('cancelSession.refundUnknown'))).toBeVisible()
  await expect(button(page, t('cancelSession.cancel'))).toBeHidden()

  await button(page, t('summary.retry')).click()
  await expect(shown(page, t('cancelSession.freeSession.notRefundable', { limit: 24 }))).toBeVisible()
  await app.expectAccessible()
  // Only the answer is lost.
  await app.fault({ path: `${API}/sessions/s1/cancel_with_policy`, cut: 'answer', times: 1 })
  await button(page, t('cancelSession.cancel')).click()
  // The member sees a success although the answer to the cancellation was lost, and the server's
  // own record confirms it below.
  await expect(shown(page, t('cancelSession.toastSuccess'))).toBeVisible()
  expect(await sessionOf(page, 's1')).toMatchObject({ status: 'cancelled' })
})

/*
 * Takes a member to a booked video session by different entrances: cards in the chat, the triage,
 * a professional's profile and links that open the app. The tests prepare the server's state, open
 * the app as member 101, reach a list of hours and let `bookFirstHour` finish. What was booked is
 * then read from the server, not from the screen. The last test books nothing and checks where the
 * links arrive.
 */
import type { Page } from '@playwright/test'
import type { Session } from '../../local-server/common/clinic/booking/diary'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { follow } from '../harness/arrivals'
import { control, FEVER, healthTab, openFirstConversation, quietly } from '../harness/clinic'

/**
 * The locators are built from the English texts, so each `openAs` here has to pass `language:
 * 'en'`; in another language they would find nothing.
 */
const en = textsOf('fr', 'en')
const t = (key: string, values?: Record<string, string | number>) =>
  en(`medicalChat:mobileClinicBooking.${key}`, values)

const card = (page: Page, kind: string) =>
  button(page, en(`medicalChat:conversation.hpSuggestion.${kind}.button`))
const therapistList = (page: Page) => heading(page, t('therapistList.title'))
/**
 * Anchored at both ends: a button named "09:30" counts as an hour, while one that merely mentions
 * a time doesn't.
 */
const hours = (page: Page) => page.getByRole('button', { name: /^\d\d:\d\d$/ })

/**
 * The suggestions reach the conversation before the app opens, and one after the other, because
 * each call is awaited. The cards are therefore there when the conversation is shown.
 */
async function openChatWith(app: Journey, ...types: string[]) {
  await quietly(app)
  for (const type of types) await control(app.page, 'conversations/mc-1/suggestion', { type })
  await app.openAs(member(101), { language: 'en' })
  await openFirstConversation(app.page, en)
}

/** Gives what the server holds beside the two sample sessions. */
async function bookFirstHour(page: Page) {
  // Callers must have brought the page to the hours first.
  await hours(page).first().click()
  await button(page, t('summary.book'), { exact: true }).click()
  await button(page, t('confirmation.confirm'), { exact: true }).click()
  // Confirming ends on the health tab. Without this wait the list below could be read while the
  // booking is still on its way.
  await expect(healthTab(page, en)).toHaveAttribute('aria-selected', 'true')
  const sessions: Session[] = await (await page.request.get('/local/clinic/bookings')).json()
  // The callers compare the remaining array as a whole, and `toMatchObject` also checks its
  // length, so a second booking would fail them too.
  return sessions.filter(({ id }) => !['s1', 's2', 's61'].includes(id))
}

test('a member books a consultation from a card in the chat, by language', async ({ app, page }) => {
  await openChatWith(app, 'video_consultation')
  await card(page, 'videoConsultation').click()
  await button(page, t('therapist.lang.locale.en')).click()
  expect(await bookFirstHour(page)).toMatchObject([
    { patientId: 101, medicalAdminId: 'ma-1', sessionType: 'consultation', creditsSpent: 0 },
  ])
})

test('the triage leads to the therapists, where the flag offers a free orientation', async ({
  app,
  page,
}) => {
  const data = { name: 'booking_orientation' }
  // `failOnStatusCode` makes a refused flag fail here, instead of later as an orientation card
  // that can't be found.
  await page.request.post('/local/fr/members/101/flags', { data, failOnStatusCode: true })
  // With no credit left, therapy has its price: both the card and the option below must say "From
  // €60 per session".
  await control(page, 'bookings/credits', { memberId: 101, remaining: 0 })
  await app.openAs(member(101), { language: 'en', link: 'kivomobile://medical-chat' })
  const therapyCard = button(page, en('app:triageMedicalConversation.video.therapy.title'))
  await expect(therapyCard).toContainText('From €60 per session')
  await therapyCard.click()
  await expect(therapistList(page)).toBeVisible()
  await goBack(page)

  await button(page, en('app:triage.topics.mental_wellbeing'), { exact: true }).click()
  const option = button(page, t('sessionType.therapy'))
  await expect(option).toContainText(/Available .*From €60 per session/)
  await app.expectAccessible()
  await option.click()
  await button(page, t('orientation.card.title')).click()
  await button(page, t('orientation.chooseSlot')).click()
  // No payment belongs to the orientation, although the member has no credit left.
  expect(await bookFirstHour(page)).toMatchObject([{ sessionType: 'orientation', stripeIntentId: null }])
})

test('the other cards open their step, and Back returns to the chat', async ({ app, page }) => {
  await control(page, 'professionals/ma-3', { state: 'on_leave' })
  await openChatWith(app, 'orientation_call', 'therapy_session', 'therapist')
  // Who has no slot comes last.
  const proposed = page.getByRole('button', { name: /Salomé Vidal|Marc Roussel/ })
  // An array given to `toHaveText` checks the number and the order of the buttons, not just their
  // texts.
  await expect(proposed).toHaveText([/Marc Roussel/, /Salomé Vidal/])
  await app.expectAccessible()

  await card(page, 'orientationCall').click()
  await expect(button(page, t('orientation.chooseSlot'))).toBeVisible()
  await goBack(page)
  await card(page, 'therapySession').click()
  await expect(therapistList(page)).toBeVisible()
  await goBack(page)
  await expect(shown(page, FEVER)).toBeVisible()

  await button(page, 'Salomé Vidal').click()
  // Salomé, who has no slot, leads to the list of therapists, while Marc's profile further down
  // leads to his own hours. Back goes from the list to her profile, and from there to the chat.
  await button(page, en('medicalChat:hpProfile.actions.seeTherapists')).click()
  await expect(therapistList(page)).toBeVisible()
  await goBack(page)
  await expect(heading(page, 'Salomé Vidal')).toBeVisible()
  await goBack(page)

  await button(page, 'Marc Roussel').click()
  await button(page, en('medicalChat:hpProfile.actions.listAvailabilities')).click()
  // `\s` also matches the no-break space that may stand between a number and its unit.
  await button(page, /^45\sminutes/).click()
  // This test leaves the member's credits as they are, so the session costs one credit instead of
  // money.
  expect(await bookFirstHour(page)).toMatchObject([{ medicalAdminId: 'ma-4', creditsSpent: 1 }])
})

test('the therapy links and the guarantee’s alert open the booking, each with a way back', async ({
  app,
  page,
}) => {
  // The id `../credits` in a link below must travel encoded, as `..%2Fcredits`. It then stays one
  // segment of the path, and the profile screen says that nobody was found.
  app.expectFailure('/medical_admins/..%2Fcredits')
  await app.openAs(member(101), { language: 'en', link: 'kivomobile://therapy/session?session_id=s1' })
  await expect(shown(page, 'Salomé Vidal')).toBeVisible()
  await goBack(page)
  await expect(healthTab(page, en)).toBeVisible()

  // The locators are made before any link is followed, which works because a locator looks at the
  // page only when it is used.
  for (const [link, arrival] of [
    // This time the sessions and the screens are loaded already.
    ['therapy/session?session_id=s1', heading(page, t('upcomingSession.title'))],
    ['therapists', therapistList(page)],
    ['therapist?therapistId=ma-4', heading(page, 'Marc Roussel')],
    ['therapist?therapistId=../credits', heading(page, en('medicalChat:hpProfile.notFound'))],
    ['therapy/orientation', button(page, t('orientation.chooseSlot'))],
  ] as const) {
    await follow(page, `kivomobile://${link}`)
    await expect(arrival).toBeVisible()
    await goBack(page)
    await expect(healthTab(page, en)).toBeVisible()
  }

  await follow(page, 'kivomobile://coverage/guarantee?shortCode=PSYCHOLOGY')
  await expect(shown(page, 'You have 1 covered session left.')).toBeVisible()
  await button(
    page,
    en('coverageTable:healthGuaranteeDetail.remainingFreeTherapySessionAlert.buttonTitle'),
  ).click()
  await expect(therapistList(page)).toBeVisible()
})

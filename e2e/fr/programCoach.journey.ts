/*
 * Takes a member who is new to a programme from a link through the questions to the first day, in
 * four variants: with an appointment, with the appointment put off, with introductory steps and
 * with an opening film. The two booking tests share a helper that stops at the offer of an
 * appointment; the others answer their own questions. Three of the tests also go back from the
 * first day, which must lead to the space and not into the questions again.
 */
import type { Page } from '@playwright/test'
import type { Session } from '../../local-server/common/clinic/booking/diary'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { control } from '../harness/clinic'

const en = textsOf('fr', 'en')
const fr = textsOf('fr', 'fr')
const malik = member(140)

const linkTo = (slug: string) => `kivomobile://health-program?program=${slug}`
const title = (page: Page, name: string) => heading(page, name, { level: 1 })
const hours = (page: Page) => page.getByRole('button', { name: /^\d\d:\d\d$/ })

/** Joins "My back" while its coach has free hours, as far as the offer of an appointment. */
async function joinWithFreeCoach(app: Journey) {
  const { page } = app
  await control(page, 'bookings/open', { medicalAdminId: 'ma-2' })
  await app.openAs(malik, { language: 'en', link: linkTo('back-pain'), timezone: 'Europe/Paris' })
  await button(page, en('healthProgram:presentation.startCta'), { exact: true }).click()
  await expect(page.getByRole('slider')).toBeVisible()
  await button(page, en('healthProgram:survey.nextCta'), { exact: true }).click()
  await button(page, 'Neck').click()
  await button(page, en('healthProgram:survey.nextCta'), { exact: true }).click()
  await button(page, 'See my programme').click()
  await expect(title(page, 'Talk about it with Noé')).toBeVisible()
}

test('a new member talks with the coach first: the appointment stands in the space, and the coach confirms it', async ({
  app,
  page,
}) => {
  await joinWithFreeCoach(app)
  await app.expectAccessible()
  await button(page, en('healthProgram:bookingIntro.book')).click()
  await hours(page).first().click()
  await button(page, en('medicalChat:mobileClinicBooking.summary.book'), { exact: true }).dblclick()

  // Attached is enough here: the heading is in the page, but need not be visible while the player
  // is open. Enter goes to the focused close button, so no pointer has to hit it.
  await expect(title(page, 'Cat and cow')).toBeAttached()
  await button(page, en('player:close'), { exact: true }).press('Enter')
  await expect(title(page, 'First moves')).toBeVisible()
  await goBack(page)
  await expect(title(page, 'Back pain')).toBeVisible()

  const sessions: Session[] = await (await page.request.get('/local/clinic/bookings')).json()
  // The double press on the booking button must leave one session. Bookings of other patients on
  // the server don't count.
  const mine = sessions.filter(({ patientId }) => patientId === malik.id)
  expect(mine).toHaveLength(1)
  // Gives a pattern such as "March\s5": the space becomes \s, which also matches a no-break space.
  // The time zone is the one that the app was opened with, or the day could differ from the one on
  // the screen.
  const day = new Intl.DateTimeFormat('en', { month: 'long', day: 'numeric', timeZone: 'Europe/Paris' })
    .format(mine[0]!.startsAt)
    .replace(' ', '\\s')
  await expect(shown(page, new RegExp(`we’ll talk on ${day} at 9:00`))).toBeVisible()

  const appointment = button(page, en('medicalChat:mobileClinicBooking.sessions.seeAppointment'))
  const dayOfProgram = heading(
    page,
    en('healthProgram:spaceHome.section.program.day', { day: 1, dayCount: 4 }),
  )
  // A smaller y lies higher on the page, so the appointment must stand above the day of the
  // programme.
  expect((await appointment.boundingBox())!.y).toBeLessThan((await dayOfProgram.boundingBox())!.y)
  await appointment.click()
  await expect(shown(page, 'Noé Garnier')).toBeVisible()
  await goBack(page)
  await expect(title(page, 'Back pain')).toBeVisible()
})

test('"later" asks once more, then the programme begins without an appointment', async ({ app, page }) => {
  await joinWithFreeCoach(app)
  const later = button(page, en('healthProgram:bookingIntro.later'))
  const sheet = page.getByRole('dialog', { name: en('healthProgram:bookingSkipModal.title') })

  await later.click()
  await expect(sheet).toContainText('physiotherapists')
  await app.expectAccessible()
  await button(page, en('healthProgram:bookingSkipModal.cta.bookAppointment')).click()
  await expect(hours(page).first()).toBeVisible()
  // The hours were only looked at. Going back returns to the offer, where "later" can be pressed
  // again.
  await goBack(page)

  await later.click()
  await button(page, en('healthProgram:bookingSkipModal.cta.skip')).dblclick()
  await expect(title(page, 'Cat and cow')).toBeAttached()
})

test('four steps lead along the path to the first day, and not back into them', async ({ app, page }) => {
  // A locator is looked up anew at each use, so this one serves for the questions as well as for
  // the introductory steps.
  const goOn = button(page, fr('healthProgram:survey.nextCta'), { exact: true })
  await app.openAs(malik, { language: 'fr', link: linkTo('move-better') })
  await button(page, fr('healthProgram:presentation.startCta'), { exact: true }).click()
  await button(page, 'Quelques jours').click()
  await goOn.click()
  await expect(page.getByRole('slider')).toBeVisible()
  await goOn.click()
  await expect(shown(page, 'Noé Garnier')).toBeVisible()
  await goOn.click()
  await page.getByRole('checkbox', { name: fr('healthProgram:survey.backArea.neck') }).click()
  await goOn.click()
  await expect(title(page, 'Votre dos a besoin de bouger')).toBeVisible()
  await goOn.click()

  const skip = button(page, fr('healthProgram:postSurvey.skip'), { exact: true })
  await expect(title(page, 'Dix jours, pas à pas')).toBeVisible()
  await expect(skip).toBeHidden()
  await goOn.click()
  // The focus has moved to the new text, so that a screen reader goes on there.
  await expect(page.locator(':focus')).toHaveText(/^Je suis Noé/)
  await expect(skip).toBeVisible()
  // Between the steps, going back moves by one step. Once the first day has been started, it leads
  // to the space instead.
  await goBack(page)
  await expect(title(page, 'Dix jours, pas à pas')).toBeVisible()
  await goOn.click()
  await expect(shown(page, /^Je suis Noé/)).toBeVisible()
  await goOn.click()
  await expect(shown(page, /une nouvelle icône/)).toBeVisible()
  await app.expectAccessible()
  await goOn.click()
  await button(page, fr('healthProgram:postSurvey.start')).click()

  await button(page, fr('player:close'), { exact: true }).press('Enter')
  await expect(title(page, 'Réveiller le dos')).toBeVisible()
  await goBack(page)
  await expect(title(page, 'Mal de dos')).toBeVisible()
})

test('a programme begins with its film, which holds nobody up when it can’t be played', async ({
  app,
  page,
}) => {
  // The route reads this at each request, so changing it lets the film through without a new
  // route. It has to change before the retry is pressed.
  let isBroken = true
  app.expectFailure(/better-sleep-welcome|Unable to play video/)
  await page.route('**/better-sleep-welcome.mp4*', (route) =>
    isBroken ? route.fulfill({ status: 404 }) : route.continue(),
  )
  await app.openAs(malik, { language: 'fr', link: linkTo('better-sleep') })
  await button(page, fr('healthProgram:presentation.startCta'), { exact: true }).click()
  await button(page, 'Une ou deux').click()
  await button(page, fr('healthProgram:survey.nextCta'), { exact: true }).click()

  await expect(title(page, 'Bienvenue')).toBeVisible()
  await expect(shown(page, fr('player:unplayable'))).toBeVisible()
  await app.expectAccessible()
  isBroken = false
  await button(page, fr('app:cta.retry')).click()
  await expect(button(page, fr('player:pause'))).toBeVisible()
  // The film has just begun to play; the first evening can be started without waiting for its end.
  await button(page, 'Commencer le premier soir').click()
  await expect(title(page, 'Ralentir')).toBeVisible()
  await goBack(page)
  await expect(title(page, 'Sommeil')).toBeVisible()
})

/*
 * Tests the questions of the screening and the ways to them: the link of a message, and a reminder
 * set by a member who puts it off. The first test goes back and forth between questions and then
 * counts the surveys sent. The second sets the page's clock itself, so that the reminder falls due
 * without waiting.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { browserBack } from '../harness/browserBack'
import { healthTab } from '../harness/clinic'
import { screeningQuestions } from '../harness/screening'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const CONSENT = 'consent:healthServicesConsent'
const INTRO = 'app:lifestyleScreeningPreventionIntroScreen'

/** The surveys that the server was sent. */
function watchSubmissions(page: Page) {
  // The caller gets this same array and the listener goes on filling it, so it has to be read
  // after the action in question. It holds what was sent, whether or not the server accepted it.
  const sent: unknown[] = []
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/medical_traits'))
      sent.push(request.postDataJSON())
  })
  return sent
}

test('a member follows the link of a message, and his answers reach the server once', async ({
  app,
  page,
}) => {
  const LINK = 'kivomobile://sms/prevention_assessment'
  const { question, choice, answer } = screeningQuestions(page, fr)
  const sent = watchSubmissions(page)
  await app.openAs(member(140), { language: 'fr', link: LINK })

  await test.step('Back leads to the health tab', async () => {
    await expect(heading(page, fr(`${CONSENT}Revamp.title`))).toBeVisible()
    await goBack(page)
    await expect(healthTab(page, fr)).toHaveAttribute('aria-selected', 'true')
    // Back has left the screening, so the link is followed a second time to go on.
    await follow(page, LINK)
  })
  await button(page, fr(`${CONSENT}Revamp.cta`)).click()
  await expect(heading(page, fr(`${INTRO}.title`))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr(`${INTRO}.cta`)).click()

  await test.step('a double press answers one question, and Back leads to the one before', async () => {
    // The second click must not answer question 2, which comes up once the first is answered.
    await choice('prevention', 1, 'first').dblclick()
    await expect(question('prevention', 2)).toBeVisible()
    await browserBack(page)
    // After Back, the focus has to be on the question that has returned, and its earlier answer
    // still has to be marked as pressed.
    await expect(page.locator(':focus')).toHaveText(
      fr('app:lifestyleScreening.preventionCategory.questions.first.question'),
    )
    await expect(choice('prevention', 1, 'first')).toHaveAttribute('aria-pressed', 'true')
    await app.expectAccessible()
  })
  // Begins at question 1 again and replaces the answer given there. Three places answer three
  // questions, which leaves question 4 open for the next step.
  await answer('prevention', 'fifth', 'sixth', 'second')

  await test.step('what is offered follows from the answer before', async () => {
    // Two choices of question 4 that depend on question 3: with its second choice the third one
    // here is offered and the fourth isn't, and with its fourth choice it is the other way round.
    const [mild, none] = (['third', 'fourth'] as const).map((place) => choice('prevention', 4, place))
    await expect(mild!).toBeVisible()
    await expect(none!).toBeHidden()
    await goBack(page)
    await choice('prevention', 3, 'fourth').click()
    await expect(mild!).toBeHidden()
    await none!.click()
  })
  await choice('prevention', 5, 'third').click()

  await answer('physicalActivity', 'third', 'first', 'first', 'second')
  await answer('diet', 'second', 'second', 'third')
  await answer('sleep', 'first', 'first', 'first')
  await answer('mentalHealth', 'second', 'second')
  // The last answer of all, so a second press could send the survey twice.
  await pressTwice(choice('mentalHealth', 3, 'second'))
  await expect(question('mentalHealth', 3)).toBeHidden()
  await expect.poll(() => sent).toHaveLength(1)
})

test('a new member signs in after following the link, postpones, and presses the reminder', async ({
  app,
  page,
}) => {
  await app.outside() // the samples are dated by the real day
  // Today at ten o'clock and the given minutes, as a number of milliseconds in the time zone of
  // the test run.
  const at = (minute: number) => new Date().setHours(10, minute, 0, 0)
  await page.clock.setSystemTime(at(0))
  await app.open({
    country: 'fr',
    language: 'en',
    link: 'kivomobile://prevention_assessment?is_post_onboarding=true',
  })
  await app.signIn(member(152))
  await button(page, en(`${CONSENT}Revamp.later`)).click()
  // The clock stands at 10:00, so 10:30 is still to come today.
  await page.getByLabel(en(`${CONSENT}ReminderModal.time`), { exact: true }).fill('10:30')
  await button(page, en(`${CONSENT}ReminderModal.cta`)).click()
  await expect(healthTab(page, en)).toHaveAttribute('aria-selected', 'true')

  // One minute past the chosen time. Setting the clock alone fires no timers, so the app has to
  // notice by itself that the reminder is due.
  await page.clock.setSystemTime(at(31))
  await button(page, en(`${CONSENT}ReminderModal.notification.title`)).click()
  await button(page, en(`${CONSENT}Revamp.cta`)).click()
  await expect(shown(page, /Naël/)).toBeVisible()
  await button(page, en(`${INTRO}.cta`)).click()
  await expect(screeningQuestions(page, en).question('prevention', 1)).toBeVisible()
})

/*
 * Follows the screening from its questions to the scores, the choice of a professional and the
 * action plan, once in French and once in English. The first test goes through the plan's offers
 * and back to the health tab, and counts the surveys sent. The second makes the team and then one
 * answer fail, and counts the conversations that come of it. Its steps build on each other: the
 * professionals are skipped first, and the later steps return to the plan by its link.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { allHeld, healthTab, quietly } from '../harness/clinic'
import { screeningQuestions } from '../harness/screening'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const SCORES = 'app:lifestyleScreeningScoreScreen'
const CHOICE = 'app:lifestyleScreeningHealthProfessionalScreen'
const SKIP = 'app:lifestyleScreeningHealthProfessionalDismissModal'
const PLAN = 'app:lifestyleScreeningActionPlanScreen'
const ADVICE = 'app:lifeStyleScreeningRecommendationForYouCard'

/**
 * The pattern covers the whole text, so a score inside a longer sentence isn't counted.
 */
const scores = (page: Page) => shown(page, /^\d+ \/ 100$/)

test('an invitation on the health tab leads to his scores, to a plan, and to a space', async ({
  app,
  page,
}) => {
  const { answer } = screeningQuestions(page, fr)
  const sent: string[] = []
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/medical_traits')) sent.push(request.url())
  })
  await app.openAs(member(140), { language: 'fr' })
  await healthTab(page, fr).click()
  await button(page, fr('app:preventionNavigation.preventionPlaceholderCard.buttonLabel')).click()
  await button(page, fr('consent:healthServicesConsentRevamp.cta')).click()
  await button(page, fr('app:lifestyleScreeningPreventionIntroScreen.cta')).click()
  // After the topic comes one word for each question, the place of the choice to press. Five words
  // therefore answer five questions, and the scores checked below depend on every one of them.
  await answer('prevention', 'fifth', 'sixth', 'fourth', 'fourth', 'third')
  await answer('physicalActivity', 'third', 'first', 'first', 'second')
  await answer('diet', 'second', 'second', 'third')
  await answer('sleep', 'first', 'first', 'first')
  await answer('mentalHealth', 'second', 'second', 'second')

  await test.step('the general score comes first, then the weakest habit', async () => {
    // An array makes Playwright compare number and order of the elements as well. The first score
    // fits the mean of the others, (39 + 67 + 78 + 100) / 4 = 71, and the others rise from the
    // weakest.
    await expect(scores(page)).toHaveText(['71 / 100', '39 / 100', '67 / 100', '78 / 100', '100 / 100'])
    await app.expectAccessible()
    await page.getByRole('tab', { name: fr(`${SCORES}.tab.health`) }).click()
    await expect(shown(page, fr(`${SCORES}.appointment.maybeNeeded_one`))).toBeVisible()
    // The same message has to be there twice, in its singular form above and here in the plural
    // with a count of 5.
    await expect(shown(page, fr(`${SCORES}.appointment.maybeNeeded_other`, { count: 5 }))).toBeVisible()
    await button(page, fr(`${SCORES}.cta`)).click()
  })

  await test.step('the plan offers a programme and both check-ups', async () => {
    await expect(heading(page, fr(`${PLAN}.title`))).toBeVisible()
    await expect(button(page, fr(`${PLAN}.ophtalmologist.title`))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr(`${PLAN}.dentist.title`)).click()
    await expect(heading(page, 'Dentiste')).toBeVisible()
    await goBack(page)
    await button(page, fr('healthProgram:programPromotionalCard.cta')).click()
    // Waits until the plan is gone, because a Back pressed earlier would leave the plan itself.
    await expect(heading(page, fr(`${PLAN}.title`))).toBeHidden()
    await goBack(page)
    // The programme was opened above this space, so it takes two Backs from there to reach the
    // plan again.
    await expect(heading(page, 'Mal de dos', { level: 1 })).toBeVisible()
    await goBack(page)
    await button(page, fr(`${PLAN}.cta`), { exact: true }).click()
  })

  await button(page, fr('app:cta.later')).click()
  await expect(shown(page, 'Malik, un programme pour votre dos')).toBeVisible()
  await app.expectAccessible()
  await button(page, fr(`${ADVICE}.cta`), { exact: true }).click()
  await expect(heading(page, 'Mal de dos', { level: 1 })).toBeVisible()
  await goBack(page)
  await expect(healthTab(page, fr)).toHaveAttribute('aria-selected', 'true')
  // The advice has been followed by now, so the card must not be offered again.
  await expect(shown(page, 'Malik, un programme pour votre dos')).toBeHidden()
  // Checked at the very end, so that it covers all the Backs and detours above: none of them may
  // send the survey again.
  expect(sent).toHaveLength(1)
})

test('a member skips the professionals, and later lets one write to her, once', async ({ app, page }) => {
  const { answer } = screeningQuestions(page, en)
  const TEAM = '**/clinic/medical_admins/**'
  const goOn = button(page, en(`${PLAN}.cta`), { exact: true })
  app.expectFailure('/clinic/medical_admins/')
  // Set before the app opens, so that the very first request for the team already gets the 503.
  await page.route(TEAM, (route) => route.fulfill({ status: 503 }))
  await quietly(app)
  await app.openAs(member(101), { language: 'en', link: 'kivomobile://prevention_assessment' })
  await button(page, en('consent:healthServicesConsentRevamp.cta')).click()
  await button(page, en('app:lifestyleScreeningPreventionIntroScreen.cta')).click()
  await answer('prevention', 'second', 'first', 'second', 'third', 'third')
  await answer('physicalActivity', 'third', 'second', 'first', 'third')
  await answer('diet', 'second', 'first', 'third')
  await answer('sleep', 'third', 'second', 'second')
  await answer('mentalHealth', 'second', 'second', 'first')
  // Here the mean is (56 + 56 + 78 + 89) / 4 = 69.75, shown as 70. Two habits share the lowest
  // score.
  await expect(scores(page)).toHaveText(['70 / 100', '56 / 100', '56 / 100', '78 / 100', '89 / 100'])
  await button(page, en(`${SCORES}.cta`)).click()

  await test.step('a team that can’t be loaded can be asked for again', async () => {
    await expect(heading(page, en(`${CHOICE}.title`))).toBeVisible()
    const retry = button(page, en('app:cta.retry'))
    await expect(retry).toBeVisible()
    // The route has to go before the press, or the retry would meet the 503 again.
    await page.unroute(TEAM)
    await retry.click()
    const recommended = button(page, en(`${CHOICE}.recommended`))
    await expect(recommended).toContainText(en('app:lifestyleScreening.sleepCategory.goal'))
    await app.expectAccessible()
  })

  await test.step('she skips them after a question, and only her dentist is left', async () => {
    await button(page, en(`${CHOICE}.cta.skip`), { exact: true }).click()
    // The second click must not act on the plan that follows: the plan still has to be there
    // afterwards, and a single Back has to lead to the choice.
    await button(page, en(`${SKIP}.cta`)).dblclick()
    await expect(button(page, en(`${PLAN}.dentist.title`))).toBeVisible()
    await expect(button(page, en(`${PLAN}.ophtalmologist.title`))).toBeHidden()
    await goBack(page)
    await expect(heading(page, en(`${CHOICE}.title`))).toBeVisible()
  })

  const LINK = 'kivomobile://prevention_action_plan'
  // A function and not a value, so that each check reads the conversations anew. The topic keeps
  // other conversations out of the count.
  const hers = async () => (await allHeld(page)).filter(({ topic }) => topic === 'sleep')
  await test.step('when only the answer is lost, one conversation is enough', async () => {
    await follow(page, LINK)
    await expect(shown(page, 'Salomé Vidal', { exact: true })).toBeVisible()
    await app.expectAccessible()
    // Only the answer is cut off, so the app can't know whether the conversation was made. This
    // press and the two that follow may leave one conversation in all.
    await app.fault({ path: '/clinic/*/create_proactive_conversation', cut: 'answer', times: 1 })
    await goOn.click()
    await expect(shown(page, en('commonMobile:unconfirmed'))).toBeVisible()
    await pressTwice(goOn)
    // The count below is read once, without waiting, so the app has to be back on the health tab
    // first.
    await expect(healthTab(page, en)).toHaveAttribute('aria-selected', 'true')
    expect(await hers()).toHaveLength(1)
  })

  await test.step('nor does she get a second one another day', async () => {
    await follow(page, LINK)
    await goOn.click()
    // Leaving the plan shows that the press was dealt with; only then does an unchanged count mean
    // anything.
    await expect(heading(page, en(`${PLAN}.title`))).toBeHidden()
    expect(await hers()).toHaveLength(1)
  })
})

/*
 * Takes a mother through the results of the screening screen by screen: what goes well, the
 * check-ups, the points of attention, and the recommended spaces. `rows` and `next` are used again
 * on one screen after the other, so the order of the steps must stay as it is. At the end it reads
 * what was recorded outside the page, the tracked events and the first message of a professional.
 */
import { button, expect, goBack, heading, member, test, textsOf } from '../harness'
import { allHeld, healthTab } from '../harness/clinic'
import { tabTo } from '../harness/keyboard'
import { screeningQuestions } from '../harness/screening'

const fr = textsOf('fr', 'fr')
const CHOICE = 'app:lifestyleScreeningRecommendationScreenRevamp2024'

/**
 * The cast below checks nothing at run time, so both fields are optional. A body without `event`
 * simply matches no name.
 */
interface TrackedEvent {
  event?: string
  properties?: object
}

test('a mother reads what goes well and what doesn’t, and begins with the space that is recommended', async ({
  app,
  page,
}) => {
  const { answer, choice, question } = screeningQuestions(page, fr)
  // Not tied to a screen: it finds the list items of whichever one is open, three good points at
  // first and later the single point of attention.
  const rows = page.getByRole('listitem')
  const next = (name: string) => button(page, fr(`app:lifestyleScreening${name}Screen.cta`)).click()
  // The name of the space is part of the button's name, which tells apart the buttons of the
  // spaces that stand side by side.
  const explore = (space: string) => button(page, `${fr(`${CHOICE}.cta`)} : ${space}`)
  const dot = (space: string) => button(page, space, { exact: true })

  await app.openAs(member(152), {
    language: 'fr',
    link: 'kivomobile://prevention_assessment?is_post_onboarding=true',
  })
  await button(page, fr('consent:healthServicesConsentRevamp.cta')).click()
  await button(page, fr('app:lifestyleScreeningPreventionIntroScreen.cta')).click()
  await answer('prevention', 'first', 'sixth', 'fourth', 'fourth', 'third')
  await answer('physicalActivity', 'first', 'third', 'third', 'third')
  await answer('diet', 'first', 'first', 'third')
  await answer('sleep', 'second', 'second', 'second')
  await answer('mentalHealth', 'first', 'first', 'first')
  await answer('baby', 'second', 'second', 'third')
  await answer('woman', 'first', 'first')

  await test.step('Back leads past the computation, to the last question', async () => {
    // Three rows mean that the computation is over and the results are open; a Back pressed before
    // that would start from another screen.
    await expect(rows).toHaveCount(3)
    await goBack(page)
    await expect(question('woman', 2)).toBeVisible()
    // The last question has to be answered again to get forward, and the same answer must give the
    // same three rows.
    await choice('woman', 2, 'first').click()
    await expect(rows).toHaveCount(3)
    await app.expectAccessible()
  })
  await next('GoodNews')

  await test.step('the check-up that is due leads to who does it, and Back to the results', async () => {
    // One check-up is in order; the one pressed below is the one that is due.
    await expect(rows.getByText(fr('app:lifestyleScreeningAppointmentsScreen.lineItem.ok'))).toHaveCount(1)
    await app.expectAccessible()
    await button(page, fr('app:lifestyleScreeningActionPlanScreen.ophtalmologist.title')).click()
    await expect(heading(page, 'Ophtalmo')).toBeVisible()
    await goBack(page)
  })
  await next('Appointments')
  // A single pattern, unlike an array, makes Playwright insist on exactly one element. Sleep must
  // therefore be the only row.
  await expect(rows).toHaveText(new RegExp(fr('app:lifestyleScreening.sleepCategory.result.name')))

  await test.step('spaces that can’t be loaded are asked for again', async () => {
    app.expectFailure(/outside\/content/)
    // Only the request for the recommendations fails. `fallback` hands others, and those without a
    // body, to the handlers registered before, so the rest of the outside content still loads.
    await page.route('**/outside/content', (route) =>
      route.request().postData()?.includes('getAllPreventionAssessmentRecommendations')
        ? route.fulfill({ status: 500, json: {} })
        : route.fallback(),
    )
    await button(page, fr('app:lifestyleScreeningAttentionPointsScreen.cta.averageOrBad')).click()
    await expect(button(page, fr('app:cta.retry'))).toBeVisible()
    // Even without the spaces there has to be a way to put things off.
    await expect(button(page, fr('consent:healthServicesConsentRevamp.later'))).toBeVisible()
    // Taken away before the retry, which would otherwise fail in the same way.
    await page.unroute('**/outside/content')
    await button(page, fr('app:cta.retry')).click()
  })
  await test.step('a swipe and the keyboard reach every space, and the dots follow', async () => {
    await expect(page.getByRole('heading', { level: 2 })).toHaveText([
      'Bébé',
      'Mal de dos',
      'Sommeil',
      'Alimentation',
      'Bien-être mental',
      'Santé des femmes',
    ])
    await expect(dot('Bébé')).toHaveAttribute('aria-current', 'true')
    await app.expectAccessible()
    // The keyboard goes to the last of the six spaces, so the list has to scroll along for its dot
    // to become the current one.
    await tabTo(explore('Santé des femmes'))
    await expect(dot('Santé des femmes')).toHaveAttribute('aria-current', 'true')
    // The wheel turns whatever lies under the pointer, so the pointer has to be over the list
    // first. The negative amount then scrolls from the last space back to the first.
    await explore('Santé des femmes').hover()
    await page.mouse.wheel(-3000, 0)
    await expect(dot('Bébé')).toHaveAttribute('aria-current', 'true')
  })
  await explore('Bébé').click()
  await expect(heading(page, 'Bébé', { level: 1 })).toBeVisible()
  await goBack(page)
  await expect(healthTab(page, fr)).toHaveAttribute('aria-selected', 'true')

  // Keeps the properties of the events with this name, in their order. An event without properties
  // still yields an entry, `undefined`, and so isn't lost from the count.
  const tracked = async (name: string) =>
    (await app.outside('segment')).flatMap(({ body }) => {
      const { event, properties } = body as TrackedEvent
      return event === name ? [properties] : []
    })
  // Events can arrive after the page has moved on, so the list is polled. It has to hold exactly
  // one click, for the space that was opened.
  await expect
    .poll(() => tracked('prevention_assessment_recommendation_clicked'))
    .toEqual([expect.objectContaining({ spaceSlug: 'baby', isProgramRecommendation: false })])
  await expect.poll(() => tracked('view_scrolled')).toEqual([expect.objectContaining({ value: 0 })])
  // The professional writes once she has left the results.
  const firstWords = async () =>
    (await allHeld(page)).flatMap(({ memberId, parts }) => (memberId === 152 ? [parts[0]?.text] : []))
  await expect.poll(firstWords).toEqual([expect.stringContaining('Maëlle Roy')])
})

/*
 * Five journeys cover the eye test, entered from an article or by a link: its survey, its setup
 * pages, the measuring and the advice to see someone. What the survey asks depends on the member's
 * stored profile, so the choice of member decides the path: 140 starts with nothing known, while
 * 101 is asked nothing unless loading the profile fails. Saved answers are read back from the
 * server with answers, and the measuring is judged by its uploads. Faults are planted just before
 * the request they are meant to hit.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { healthTab } from '../harness/clinic'
import { answerUntil, hurryEyeTest, uploads } from '../harness/eyeTest'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const LINK = 'kivomobile://eyecare/acuity'

/** The member's answers that the server holds, by trait. */
async function answers(app: Journey) {
  // The token comes from the app's own storage, so the request speaks for whoever is signed in.
  // Calling this before sign-in would send a useless token.
  const headers = { Authorization: `Bearer ${(await app.storage())['@KivoMobile:token']}` }
  const response = await app.page.request.get('/api/medical_profile/collected_traits', { headers })
  const traits: { trait: string; properties: { value: unknown } }[] = await response.json()
  // Should a trait be listed twice, the later entry wins.
  return Object.fromEntries(traits.map(({ trait, properties }) => [trait, properties.value]))
}

const article = (page: Page) => heading(page, 'Bien dormir, ça s’apprend', { level: 1 })

/** His profile knows nothing yet. */
async function openFromArticle(app: Journey, page: Page) {
  await app.openAs(member(140), { language: 'fr' })
  await healthTab(page, fr).click()
  await button(page, 'Sommeil').click()
  await button(page, /^Bien dormir/).click()
  // This button shows in French alone, as a later journey confirms, which is why the app is opened
  // in French here.
  await button(page, fr('eyecare:eyecareAcuityCTA.title')).click()
}

test('a member finds the test under an article, sees how it works and answers three questions', async ({
  app,
  page,
}) => {
  await openFromArticle(app, page)
  await expect(heading(page, fr('eyecare:introduction.title'))).toBeVisible()
  await app.expectAccessible()

  await test.step('the story reports how much of it was seen', async () => {
    await button(page, fr('eyecare:introduction.howItWorks')).click()
    await expect(shown(page, fr('eyecare:eyecareAcuityStory.title'))).toBeVisible()
    await button(page, fr('ondrel:StorySlideshow.next')).click()
    await expect(shown(page, fr('eyecare:eyecareAcuityStory.slide1'))).toBeVisible()
    await button(page, fr('eyecare:eyecareAcuityStory.skip')).click()
    // One press on next reaches slide1, and skipping there counts as 50 percent seen.
    const closed = { event: 'content_closed', properties: { percent_completed: 50 } }
    // The inner objectContaining lets the report carry further properties; a plain object there
    // would have to match exactly.
    await expect
      .poll(async () => (await app.outside('segment')).map(({ body }) => body))
      .toContainEqual(
        expect.objectContaining({ ...closed, properties: expect.objectContaining(closed.properties) }),
      )
  })

  await button(page, fr('eyecare:introduction.start')).click()
  await expect(heading(page, fr('eyecare:surveyEyesight.title'))).toBeVisible()
  await app.expectAccessible()
  // The second press must not answer the next question.
  await button(page, fr('eyecare:surveyEyesight.contactLenses'), { exact: true }).dblclick()
  await button(page, fr('eyecare:surveyNeedFollowUp.mildVisionCorrection')).click()
  await button(page, fr('eyecare:surveyDiabetes.none')).click()
  await expect(heading(page, fr('eyecare:setupGlasses.title'))).toBeVisible()
  // Three presses settle seven traits, because the options not chosen are stored as false: two
  // from the eyesight question, three from the follow-up question and two from diabetes. Polling
  // allows for saves that land after the next page is already showing.
  await expect
    .poll(() => answers(app))
    .toEqual({
      glasses: false,
      contact_lenses: true,
      need_for_ophtalmologist_follow_up: false,
      family_need_for_ophtalmologist_follow_up: false,
      mild_vision_correction: true,
      diabetes: false,
      family_diabetes: false,
    })

  await button(page, fr('eyecare:setupGlasses.continue')).click()
  await button(page, fr('eyecare:prepareRotatingTest.continue')).click()
  await expect(heading(page, fr('eyecare:chooseDistanceSetupFlow.title'))).toBeVisible()
  // Six steps lead from the distance page through rotating, glasses, diabetes, follow-up and
  // eyesight to the introduction. The seventh, below, leaves the test for the article, so a page
  // stacked twice would break the count.
  for (let steps = 0; steps < 6; steps++) await goBack(page)
  await goBack(page)
  await expect(article(page)).toBeVisible()
})

test('from the article, a member measures the way with his feet, passes with both eyes and is back', async ({
  app,
  page,
}) => {
  await hurryEyeTest(page)
  await openFromArticle(app, page)
  await button(page, fr('eyecare:introduction.start')).click()
  await button(page, fr('eyecare:surveyEyesight.contactLenses'), { exact: true }).click()
  await button(page, fr('eyecare:surveyNeedFollowUp.mildVisionCorrection')).click()
  await button(page, fr('eyecare:surveyDiabetes.none')).click()
  await button(page, fr('eyecare:setupGlasses.continue')).click()
  await button(page, fr('eyecare:prepareRotatingTest.continue')).click()
  // The second press must not change the measure under the next page.
  await button(page, fr('eyecare:chooseDistanceSetupFlow.heelToToe.title')).dblclick()
  await button(page, fr('eyecare:setupRemoveShoes.continue')).click()
  await page.getByRole('combobox', { name: fr('eyecare:setupShoeSize.fieldLabel') }).click()
  await page.getByRole('option', { name: '42' }).click()
  await button(page, fr('eyecare:setupShoeSize.continue')).click()
  await button(page, fr('eyecare:setupPhoneVertical.continue')).click()
  // Shoe size 42 has to come out as 11 heel-to-toe steps, which shows that the chosen size reached
  // the calculation.
  await expect(shown(page, fr('eyecare:setupDistanceManual.heelToToe', { steps: 11 }))).toBeVisible()

  await answerUntil(page, fr('eyecare:results.success.title'))
  const nineTimes = (eye: string) => Array<string>(9).fill(eye)
  // Uploads without an eye are listed by their kind. The expected order is one ready, nine for the
  // left eye, then nine for the right, 19 in all; a repeated or missing upload shifts the list.
  expect((await uploads(page)).map(({ kind, fields }) => fields.eye ?? kind)).toEqual([
    'ready',
    ...nineTimes('left'),
    ...nineTimes('right'),
  ])
  await button(page, fr('eyecare:results.finish')).click()
  await expect(article(page)).toBeVisible()

  // The survey answers were saved on the first pass, so start now jumps straight to the glasses
  // page.
  await test.step('opened anew, the test asks nothing again', async () => {
    await button(page, fr('eyecare:eyecareAcuityCTA.title')).click()
    await button(page, fr('eyecare:introduction.start')).click()
    await expect(heading(page, fr('eyecare:setupGlasses.title'))).toBeVisible()
  })
})

test('the link works signed out and in English, and a member who needs check-ups is advised to have one', async ({
  app,
  page,
}) => {
  // Opens with the link while signed out, so the link has to survive the sign-in that follows.
  await app.open({ country: 'fr', language: 'en', link: LINK })
  await app.signIn(member(140))
  await button(page, en('eyecare:introduction.start')).click()
  await button(page, en('eyecare:surveyEyesight.none')).click()
  await expect(button(page, en('eyecare:surveyNeedFollowUp.none'))).toBeVisible()

  // Planted once the follow-up question is showing, so it is aimed at that answer and not at the
  // one before. No times limit is given, so the failure is not confined to the first press.
  await app.fault({ path: '/medical_profile/medical_traits', status: 400 })
  // Locators are looked up anew at each use, so these two stay valid while the pages change back
  // and forth.
  const regular = button(page, en('eyecare:surveyNeedFollowUp.needForOphtalmologistFollowUp'))
  const advice = heading(page, en('eyecare:surveyConclusions.needInPersonCheckupsTitle'))
  await regular.click()
  await expect(shown(page, en('eyecare:answerNotSaved'))).toBeVisible()
  // A failed save is reported but must not hold back the advice.
  await expect(advice).toBeVisible()
  await goBack(page)
  await expect(advice).toBeHidden()
  // The choice is still marked after going back, although the server never accepted it.
  await expect(regular).toHaveAttribute('aria-pressed', 'true')
  await regular.click()
  await app.expectAccessible()
  await button(page, en('eyecare:surveyConclusions.continueButton')).click()
  await expect(heading(page, en('eyecare:prepareRotatingTest.title'))).toBeVisible()
  await goBack(page)

  await test.step('the map takes the place of the test', async () => {
    await button(page, en('eyecare:surveyConclusions.checkUpButton')).click()
    // A count of 0 means the advice is gone from the page altogether, whereas toBeHidden above
    // would also accept one that is merely covered or kept in the background. Going back then
    // lands on the health tab, not on the advice.
    await expect(advice).toHaveCount(0)
    await goBack(page)
    await expect(healthTab(page, en)).toBeVisible()
  })

  await test.step('the button shows in French only', async () => {
    await healthTab(page, en).click()
    await button(page, 'Sleep').click()
    await button(page, /^You can learn to sleep well/).click()
    // Waiting for other content of the article first keeps the absence check below from passing on
    // a page that is still loading.
    await expect(button(page, /^Screens/)).toBeVisible()
    await expect(shown(page, en('eyecare:eyecareAcuityCTA.title'))).toHaveCount(0)
  })
})

test('a member whose profile knows it all is asked nothing', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'fr', link: LINK })
  await button(page, fr('eyecare:introduction.start')).click()
  await expect(heading(page, fr('eyecare:setupGlasses.title'))).toBeVisible()
  // Two steps back suffice, introduction and then health tab, because no survey page was put in
  // between.
  await goBack(page)
  await goBack(page)
  await expect(healthTab(page, fr)).toBeVisible()
})

test('a profile that cannot be loaded leaves every question open', async ({ app, page }) => {
  // The same member is asked nothing when her profile loads, so the questions that follow come
  // from this failure. It has to be set before opening.
  await app.fault({ path: '/medical_profile/collected_traits', status: 500 })
  await app.openAs(member(101), { language: 'fr', link: LINK })
  await button(page, fr('eyecare:introduction.start')).click()
  await button(page, fr('eyecare:surveyEyesight.glasses'), { exact: true }).click()
  await button(page, fr('eyecare:surveyNeedFollowUp.mildVisionCorrection')).click()
  await expect(heading(page, fr('eyecare:surveyDiabetes.title'))).toBeVisible()
  // Going back and giving the same answer again must lead on to the diabetes question once more,
  // not past it or to a standstill.
  await goBack(page)
  await button(page, fr('eyecare:surveyNeedFollowUp.mildVisionCorrection')).click()
  await expect(heading(page, fr('eyecare:surveyDiabetes.title'))).toBeVisible()
})

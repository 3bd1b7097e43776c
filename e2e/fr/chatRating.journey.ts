/*
 * Plays the rating card of a conversation from the first face to the stored answers, and compares
 * what the member pressed with what `heldRatings` reads back. Physiotherapy (mc-2) has the short
 * survey without step numbers, general medicine (mc-1) the one numbered out of seven. The answers
 * travel in a single request after the last question, which is why leaving early must store
 * nothing.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, member, shown, test, textsOf, type Texts } from '../harness'
import { BACK_PAIN, control, conversationRow, held, seeAll } from '../harness/clinic'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const RATE = '/clinic/member_conversations/*/rate_v2'

/**
 * The index is also the rating that is stored: face 1 ends as `rating: 1`, face 4 as `rating: 4`.
 */
const face = (page: Page, t: Texts, index: number) =>
  button(page, t(`medicalChat:conversation.ratingFaces.${index}`))
const card = (page: Page, t: Texts) => button(page, t('medicalChat:conversation.dismissRating'))
/**
 * Answers can contain one another's words, and a name is matched as a substring by default;
 * `exact` keeps the locator to one button.
 */
const choice = (page: Page, t: Texts, key: string) =>
  button(page, t(`medicalChat:survey.${key}`), { exact: true })

const heldRatings = async (page: Page, id: string) => (await held(page, id)).ratings

async function openConversation(page: Page, t: Texts, specialty: string) {
  await seeAll(page, t)
  await conversationRow(page, t, specialty).click()
}

test('a rating left half way sends nothing, and a finished one is sent once', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'fr' })
  await openConversation(page, fr, 'physiotherapy')
  await face(page, fr, 3).click()
  await choice(page, fr, 'lowFeedbackFormSubmit').click()
  await choice(page, fr, 'help.choices.YesCompletely').click()
  await expect(choice(page, fr, 'followUpChoiceHelpfulPartly')).toBeVisible()
  await expect(shown(page, '/ 7')).toBeHidden()

  // Reloading in the middle of the survey drops the answers given so far: the card is offered
  // afresh and the server holds no rating.
  await page.reload()
  await openConversation(page, fr, 'physiotherapy')
  await expect(card(page, fr)).toBeVisible()
  expect(await heldRatings(page, 'mc-2')).toEqual([])

  await face(page, fr, 1).click()
  await page.getByLabel(fr('medicalChat:survey.satisfactionFeedbackFormLabel')).fill('Un peu court')
  await expect(face(page, fr, 1)).toHaveAttribute('aria-pressed', 'true')
  await app.expectAccessible()
  await choice(page, fr, 'lowFeedbackFormSubmit').click()

  await test.step('a failure is told, and the answers stay', async () => {
    // The last answer is what sends the rating. After the refusal its button is still there, so
    // pressing it again is the retry, with the face and the typed detail kept.
    await app.fault({ path: RATE, status: 400, times: 1 })
    await choice(page, fr, 'followUpChoiceHelpfulPartly').click()
    await expect(shown(page, fr('medicalChat:survey.failed'))).toBeVisible()
    await expect(shown(page, fr('medicalChat:survey.thanksForFeedback'))).toBeHidden()
  })

  // Counting starts after the refused attempt, so only the retry is counted. `void` discards the
  // value of the expression, since the listener has nothing to return.
  let sent = 0
  page.on('request', (request) => void (request.url().endsWith('/rate_v2') && sent++))
  // While the request is held, a different last answer is pressed. It must neither send again nor
  // replace the first: one request leaves, and `helpful_partly` is what is stored.
  const release = await app.hold({ path: RATE })
  await choice(page, fr, 'followUpChoiceHelpfulPartly').click()
  await choice(page, fr, 'followUpChoiceHelpfulAtAll').click()
  await release()

  await expect(shown(page, fr('medicalChat:survey.thanksForFeedback'))).toBeVisible()
  await expect(shown(page, BACK_PAIN)).toBeVisible()
  await expect(card(page, fr)).toBeHidden()
  expect(sent).toBe(1)
  expect(await heldRatings(page, 'mc-2')).toEqual([
    {
      medical_conversation_part_id: 'p-6',
      rating: 1,
      low_satisfaction_detail: 'Un peu court',
      follow_up_answer: 'helpful_partly',
    },
  ])
})

test('the card’s cross takes it away for good, and sends no rating', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  await openConversation(page, en, 'physiotherapy')
  // The second click lands while the card is going away and must not count as anything else. The
  // reload then shows that the dismissal outlives the page.
  await card(page, en).dblclick()
  await expect(card(page, en)).toBeHidden()

  await page.reload()
  await openConversation(page, en, 'physiotherapy')
  await expect(shown(page, BACK_PAIN)).toBeVisible()
  await expect(card(page, en)).toBeHidden()
  expect(await heldRatings(page, 'mc-2')).toEqual([])
})

test('general medicine numbers its steps out of seven, and sends only the way last taken', async ({
  app,
  page,
}) => {
  // Checking the number before pressing makes the calls below spell out the numbering: a detail
  // form keeps the number of its question, so 2, 6 and 7 occur twice in a row.
  async function answer(number: number, key: string) {
    await expect(shown(page, `${number} / 7`)).toBeVisible()
    await choice(page, en, key).click()
  }
  await app.openAs(member(101), { language: 'en' })
  // mc-1 has to be closed before it is opened here, as it is the closed conversation that gets
  // rated.
  await control(page, 'conversations/mc-1/close')
  await openConversation(page, en, 'generalMedicine')
  await face(page, en, 4).click()

  await answer(1, 'lowFeedbackFormSubmit')
  await answer(2, 'help.choices.No')
  await answer(2, 'help.detail.submit')
  await expect(shown(page, '3 / 7')).toBeVisible()
  await app.expectAccessible()
  // From step 3 the first step back reaches the detail form of step 2, the second its question.
  // Changing "No" to "YesCompletely" there must drop the abandoned branch: the stored rating has
  // no help detail, and `toEqual` would reject one.
  await goBack(page)
  await expect(choice(page, en, 'help.detail.submit')).toBeVisible()
  await goBack(page)
  await answer(2, 'help.choices.YesCompletely')
  await answer(3, 'clarity.choices.PerfectlyClear')
  await answer(4, 'trust.choices.SomewhatTrusted')
  await answer(5, 'empathy.choices.PerfectlyHeard')
  await answer(6, 'efficacy.choices.Other')
  await answer(6, 'efficacy.detail.submit')
  await answer(7, 'alternativeChoiceAskOther')
  await page
    .getByRole('textbox', { name: en('medicalChat:survey.alternativeFeedbackFormLabel') })
    .fill('Asked my sister')
  await answer(7, 'alternativeFeedbackFormSubmit')

  await expect(shown(page, en('medicalChat:survey.thanksForFeedback'))).toBeVisible()
  expect(await heldRatings(page, 'mc-1')).toEqual([
    {
      medical_conversation_part_id: expect.any(String),
      rating: 4,
      low_satisfaction_detail: '',
      help_answer: 'yes_completely',
      clarity_answer: 'perfectly_clear',
      trust_answer: 'somewhat_trusted',
      empathy_answer: 'perfectly_heard',
      efficacy_answer: 'other',
      efficacy_answer_detail: '',
      alternative_answer: 'other',
      alternative_answer_detail: 'Asked my sister',
    },
  ])
})

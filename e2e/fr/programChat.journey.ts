/*
 * Follows the ways between a conversation and the health spaces, first through the programme card,
 * then through links that a professional sends. The second test plays the professional by posting
 * answers to conversation mc-2, and presses the cards that appear. Its steps share one page and
 * need their order: each starts where the one before has left the member, in the conversation or,
 * for the last, in the sleep space.
 */
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { BACK_PAIN, control, conversationRow, quietly, seeAll } from '../harness/clinic'

const fr = textsOf('fr', 'fr')
const camille = member(101)

test('the programme of a conversation opens its path, which goes back to the health space', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr' })
  await seeAll(page, fr)
  await conversationRow(page, fr, 'physiotherapy').click()
  await app.expectAccessible()
  // The second tap must not open it twice.
  await button(page, fr('healthProgram:enrollmentCard.cta'), { exact: true }).dblclick()
  await expect(heading(page, 'Mon dos', { level: 1 })).toBeVisible()

  // One step back must reach the space. Had the double press opened the path twice, "Mon dos"
  // would still be on top.
  await goBack(page)
  await expect(heading(page, 'Mal de dos', { level: 1 })).toBeVisible()
  await conversationRow(page, fr, 'physiotherapy').click()
  await expect(shown(page, BACK_PAIN)).toBeVisible()
  await goBack(page)
  await expect(heading(page, 'Mal de dos', { level: 1 })).toBeVisible()
})

test('what a professional sends shows as a card, and opens from it', async ({ app, page }) => {
  const send = (link: string) =>
    control(page, 'conversations/mc-2/answer', { text: `Pour vous. kivomobile://${link}` })
  await quietly(app)
  await app.openAs(camille, { language: 'fr' })
  await seeAll(page, fr)
  await conversationRow(page, fr, 'physiotherapy').click()

  await test.step('an exercise plays, and ends where it was sent', async () => {
    await send('program-exercise?datoId=px-1&space=back-pain')
    await button(page, /^Chat et vache/).click()
    await expect(page.locator('video')).toBeVisible()
    await goBack(page)
    await expect(button(page, /^Chat et vache/)).toBeVisible()
  })
  await test.step('articles tell what they hold', async () => {
    await send('article?datoId=a-2&spaceId=sp-2')
    await expect(heading(page, 'Se rendormir la nuit')).toBeVisible()
    await send('video-lessons?datoId=a-1&spaceId=sp-2')
    await expect(shown(page, '3\u00a0leçons en vidéo')).toBeVisible()
    await app.expectAccessible()
  })
  await test.step('one that is gone leads to the space where it stood', async () => {
    // Announced before the link is sent, because the lookup can fail as soon as the card appears.
    app.expectFailure(/No preventionArticle/)
    await send('article?datoId=gone&spaceId=sp-2')
    await shown(
      page,
      fr('medicalChat:conversation.hpSuggestion.contentArticle.contentNotFoundDescription'),
    ).click()
    await expect(heading(page, 'Sommeil', { level: 1 })).toBeVisible()
    await goBack(page)
  })
  await test.step('only a programme that she has not begun can be discovered', async () => {
    // She is already under way in "back-pain", so its card can't be pressed; "better-sleep" is
    // still new to her, and its card opens the programme.
    await send('suggested-program?programSlug=back-pain')
    await expect(button(page, fr('healthProgram:programMedicalChatCard.disabled'))).toBeDisabled()
    await send('suggested-program?programSlug=better-sleep')
    await button(page, fr('healthProgram:programMedicalChatCard.cta')).click()
    await expect(heading(page, 'Mieux dormir', { level: 1 })).toBeVisible()
    await goBack(page)
    await expect(heading(page, 'Sommeil', { level: 1 })).toBeVisible()
  })
  await test.step('one that nobody has prepared for her begins with its presentation', async () => {
    // The step before ended in the space and not in the conversation, so the conversation has to
    // be opened again before the next answer can be seen.
    await goBack(page)
    await conversationRow(page, fr, 'physiotherapy').click()
    await send('health-program?space=better-sleep')
    await expect(heading(page, /« Mieux dormir » est prêt/)).toBeVisible()
    await button(page, fr('healthProgram:enrollmentCard.cta'), { exact: true }).click()
    await expect(heading(page, 'Mieux dormir', { level: 1 })).toBeVisible()
  })
})

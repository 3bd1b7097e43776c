/*
 * Covers the two kinds of exercise in which a member writes: a questionnaire that branches, and a
 * conversation with an assistant. The first is done again on an earlier day, and
 * `openAnswersOfSecondDay` is called before and after to compare what is kept. Both tests end by
 * searching the recorded calls to outside services for the member's own words, which may not turn
 * up where they don't belong.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { browserBack } from '../harness/browserBack'

const fr = textsOf('fr', 'fr')
const SPACE = 'kivomobile://space?space=back-pain'

const title = (page: Page, name: string) => heading(page, name, { level: 1 })
const endOfDay = (page: Page) => shown(page, fr('healthProgram:postExercise.coach.thanks'))

async function openAnswersOfSecondDay(page: Page) {
  await button(page, fr('healthProgram:spaceHome.section.seeProgramCta')).click()
  // Checked on both visits, so the second one proves that repeating day 2 left the member on day
  // 5.
  await expect(button(page, 'Jour 5, Les bons gestes, en cours')).toBeVisible()
  // The comma ends the number, so a day such as 20 can't match.
  await button(page, /^Jour 2,/).click()
  await button(page, fr('healthProgram:task.redoExerciseCta.seeMyAnswers')).click()
}

test('who does an earlier day again takes another way through it, and stays where they are', async ({
  app,
  page,
}) => {
  await app.openAs(member(160), { language: 'fr', link: SPACE })
  await openAnswersOfSecondDay(page)
  await expect(shown(page, fr('healthProgram:writing.noAnswersHere'))).toBeVisible()
  await button(page, fr('healthProgram:task.restartExercise')).click()

  await expect(title(page, 'Où votre dos')).toBeVisible()
  // The second tap must not answer the next question.
  await button(page, 'Au travail').dblclick()
  await expect(title(page, 'Combien de temps')).toBeVisible()
  // Returns to the first question to answer it differently. The way begun with Au travail must
  // leave neither question nor answer behind, which the count of 0 below checks.
  await browserBack(page)
  await button(page, 'À la maison').click()
  // Braces typed by the member must come back as typed, while the title of the next question has
  // the name Paul filled in.
  await page.getByRole('textbox', { name: 'À quel moment' }).fill('Le soir, {{ name }}')
  await button(page, 'En portant').click()
  await app.expectAccessible()
  await button(page, fr('healthProgram:survey.nextCta')).click()
  await expect(title(page, 'Qu’essayez-vous demain, Paul')).toBeVisible()
  await button(page, fr('healthProgram:task.completeExercise')).dblclick()
  await expect(endOfDay(page)).toBeVisible()
  await goBack(page)

  await openAnswersOfSecondDay(page)
  // The `s` flag lets the dot cross line breaks, since the two answers may stand on separate
  // lines.
  await expect(shown(page, /Le soir, {{ name }}.*En portant/s)).toBeVisible()
  await expect(shown(page, 'À la maison')).toBeVisible()
  await expect(shown(page, 'Vous y penserez en chemin.')).toBeVisible()
  await expect(shown(page, /Combien de temps|Au travail/)).toHaveCount(0)
  await app.expectAccessible()
  expect(JSON.stringify(await app.outside())).not.toContain('Le soir')
})

test('the assistant leads through an exercise, and ends it with a report', async ({ app, page }) => {
  await app.openAs(member(160), { language: 'fr', link: 'kivomobile://dogfood-on' })
  await app.open({ link: SPACE })
  await button(page, fr('ondrel:NavButton.settings')).click()
  // Index 6 is the seventh day, as the options start with day 1 at index 0.
  await page.getByRole('combobox', { name: fr('healthProgram:debug.day') }).selectOption({ index: 6 })
  await goBack(page)
  await button(page, 'Parler de ce qui pèse').click()
  await button(page, fr('healthProgram:task.startExercise'), { exact: true }).click()

  await expect(shown(page, 'Bonjour Paul').first()).toBeVisible()
  // Sends with a double tap and then counts the message, which must appear once. Each message
  // therefore has to differ from what is already on screen.
  const say = async (message: string) => {
    await page.getByRole('textbox').fill(message)
    await button(page, fr('aiExercise:conversation.send'), { exact: true }).dblclick()
    await expect(shown(page, message)).toHaveCount(1)
  }
  // Spoils the reply to the first message. The conversation must survive that, since the next
  // message gets its answer without a restart.
  await app.fault({ path: '/outside/exercise-assistant/*', status: 503, times: 1 })
  await say('Mon chef m’a repris')
  await expect(shown(page, fr('aiExercise:conversation.noReply'))).toBeVisible()
  await say('Vous êtes là ?')
  await expect(shown(page, 'Que diriez-vous à un ami').first()).toBeVisible()
  await app.expectAccessible()
  await say('Que cela arrive à tous')
  await button(page, fr('aiExercise:conversation.seeSummary')).dblclick()

  await expect(heading(page, 'Ce qui pèse', { exact: true })).toBeVisible()
  await expect(heading(page, 'Un autre regard')).toBeVisible()
  await app.expectAccessible()
  await page.getByRole('tab', { name: fr('healthProgram:aiExerciseCompleted.conversationTab') }).click()
  await expect(shown(page, 'Vous êtes là ?')).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('healthProgram:aiExerciseCompleted.completeExercise')).dblclick()
  await expect(endOfDay(page)).toBeVisible()
  // The assistant needs the words to reply, so its calls are left out; the other recorded services
  // must not have received them.
  const told = (await app.outside()).filter(({ service }) => service !== 'exercise-assistant')
  expect(JSON.stringify(told)).not.toContain('Mon chef')
})

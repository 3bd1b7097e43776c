/*
 * Plays a member's conversations with the automated assistant, from the first question to a
 * satisfied end, a failure or a hand-over to support. The helpers work the screen, while
 * `contacts` and `received` ask the local server what it has recorded, so a test can compare what
 * the member sees with what has arrived. `pause` sets the server's pace and has to come before the
 * question, or the answer may be complete before the test looks at it. The tests rely on
 * `returnTo` to reopen a conversation, since it starts from the tabs and copes with a contact
 * button that first leads elsewhere.
 */
import type { Page } from '@playwright/test'
import type { ReceivedMessage } from '../../local-server/common/support'
import {
  button,
  expect,
  goBack,
  heading,
  member,
  pressTwice,
  shown,
  test,
  textsOf,
  type Texts,
} from '../harness'
import type { Journey } from '../harness'
import { pickPhoto, samplePicture, storedFiles } from '../harness/papers'
import { signOut } from '../harness/session'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const camille = member(101)
const QUESTION = 'Où est passée ma carte de tiers payant ?'
/**
 * The two ends of one answer tell its states apart: the beginning alone shows while the server
 * pauses, and the end appears once it goes on.
 */
const ANSWER_BEGINS = 'Votre carte de tiers payant'
const ANSWER_ENDS = 'l’ajouter à votre téléphone.'

const bot = (t: Texts, line: string) => t(`app:automatedAnswer.bot.${line}`)
const choice = (t: Texts, name: string) => t(`app:automatedAnswer.common.${name}`)
/**
 * Works on a screen with a single text box, because Playwright refuses to fill a locator that
 * matches several.
 */
const field = (page: Page) => page.getByRole('textbox')
/**
 * The same words can stand in more than one place, and an assertion on several matches would fail,
 * hence the first.
 */
const bubble = (page: Page, text: string) => shown(page, text).first()

/**
 * Filling replaces whatever the field holds, so a draft left there is overwritten and not added
 * to.
 */
async function write(page: Page, t: Texts, text: string) {
  await field(page).fill(text)
  await button(page, t('app:automatedAnswer.input.send'), { exact: true }).click()
}

async function attachPhoto(page: Page, t: Texts) {
  await button(page, t('commonMobile:asyncContactForm.attach')).click()
  await pickPhoto(page, await samplePicture(page))
  // The preview has to be there before the caller sends, or the question could leave without its
  // photo.
  await expect(page.getByRole('img', { name: 'facture.jpg' })).toBeVisible()
}

/** While it holds, each answer waits in its middle. */
const pause = (page: Page, stopsHalfway: boolean) =>
  page.request.post('/local/fr/assistant/pace', { data: { stopsHalfway }, failOnStatusCode: true })

const contacts = async (page: Page) => (await page.request.get('/local/fr/assistant')).json()
const received = async (page: Page): Promise<ReceivedMessage[]> =>
  (await page.request.get('/local/support')).json()

/**
 * The language is chosen by comparing `t` with the `fr` object itself, so pass one of the two
 * constants; another French `textsOf` result would open the app in English.
 */
async function openAssistant(app: Journey, t = fr) {
  await app.openAs(camille, { language: t === fr ? 'fr' : 'en' })
  await returnTo(app.page, t, 'newQuestionContactCta')
}

/** From any tab: by the profile's contact button, and the list of what is open. */
async function returnTo(page: Page, t: Texts, label: string) {
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  // While the app asks anew whether the assistant may answer, the button leads to a person.
  await expect(async () => {
    await button(page, t('app:contactUsLink.cta.default')).click()
    const leaveAgain = async (error: Error) => {
      await goBack(page)
      throw error
    }
    await button(page, t(`app:automatedAnswer.contactKivo.${label}`))
      .click({ timeout: 3000 })
      .catch(leaveAgain)
  }).toPass()
  await expect(page.getByRole('heading', { name: t('app:automatedAnswer.title') })).toBeVisible()
}

test('a short question gets a greeting; the whole one, with a photo, an answer that grows', async ({
  app,
  page,
}) => {
  await openAssistant(app)
  await app.expectAccessible()
  await write(page, fr, 'Bonjour, ma carte')
  // Compares the first seven characters of the greeting, followed by the member's first name.
  await expect(bubble(page, `${bot(fr, 'greeting').slice(0, 7)} Camille`)).toBeVisible()
  await expect(field(page)).toHaveValue('Bonjour, ma carte')
  // The short text stayed in the field and opened no contact on the server, so the greeting costs
  // no question.
  expect(await contacts(page)).toEqual([])

  await pause(page, true)
  await attachPhoto(page, fr)
  await field(page).fill(QUESTION)
  // A double press must send once. `toMatchObject` compares the length of arrays too, so the check
  // below fails on a second contact or a second question.
  await button(page, fr('app:automatedAnswer.input.send'), { exact: true }).dblclick()
  await expect(bubble(page, ANSWER_BEGINS)).toBeVisible()
  // The half answer is visible but not yet in a status region, whose changes screen readers
  // announce. It belongs there when complete, as the count of one shows after the pause ends.
  await expect(page.getByRole('status').filter({ hasText: ANSWER_BEGINS })).toHaveCount(0)
  await app.expectAccessible()
  await pause(page, false)
  await expect(page.getByRole('status').filter({ hasText: ANSWER_ENDS })).toHaveCount(1)
  expect(await contacts(page)).toMatchObject([{ questions: [{ message: QUESTION, files: ['facture.jpg'] }] }])

  await button(page, choice(fr, 'satisfiedMemberAction')).click()
  await expect(bubble(page, bot(fr, 'gladToHelp'))).toBeVisible()
  await app.expectAccessible()
  expect(await contacts(page)).toMatchObject([
    { has_member_seen_any_automated_answer: true, is_member_satisfied: true },
  ])
})

test('the answer to a question about a refund has a card that opens the insurance tab', async ({
  app,
  page,
}) => {
  await openAssistant(app, en)
  // The question and the card's label are French although the app runs in English: the label is
  // matched as literal text, while the tab's name comes from the English texts.
  await write(page, en, 'Où en est mon remboursement de lunettes ?')
  await button(page, 'Voir mes soins').click()
  await expect(page.getByRole('tab', { name: en('app:tabs.insurance'), selected: true })).toBeVisible()
})

test('a refund that she doesn’t understand: the card lists her claims, and support learns which one it is', async ({
  app,
  page,
}) => {
  await openAssistant(app)
  await write(page, fr, 'Je ne comprends pas mon remboursement')
  await pressTwice(button(page, 'Choisir un soin'))
  await expect(heading(page, fr('app:careEventsSection.title'))).toBeVisible()
  await app.expectAccessible()
  // One step back must be enough after the double press; if the list had opened twice, it would
  // still be in front of the card.
  await goBack(page)
  await button(page, 'Choisir un soin').click()
  await button(page, /^Lunettes.*Camille.*280,00/).click()
  await page
    .getByRole('textbox', { name: fr('commonMobile:asyncContactForm.message') })
    .fill('Pourquoi ce montant ?')
  await button(page, fr('commonMobile:asyncContactForm.send')).click()
  // The message may reach the server after the click returns, so the check is repeated until it is
  // there.
  await expect
    .poll(() => received(page))
    .toMatchObject([
      {
        text: 'Pourquoi ce montant ?',
        context: { page: 'pick_care_event_for_help', care_event_id: expect.any(Number) },
      },
    ])
})

test('an answer goes on while its screen is closed, and nothing outlasts a sign-out', async ({
  app,
  page,
}) => {
  await openAssistant(app)
  await pause(page, true)
  await attachPhoto(page, fr)
  await write(page, fr, QUESTION)
  await expect(bubble(page, ANSWER_BEGINS)).toBeVisible()
  // The first step leaves the conversation, the second the list it was opened from, which brings
  // back the tabs that `returnTo` needs.
  await goBack(page)
  await goBack(page)
  // The rest of the answer is let through while no screen shows it, so finding its end later
  // proves that it went on in the background.
  await pause(page, false)
  await returnTo(page, fr, 'newQuestionContinueCta')
  await expect(bubble(page, ANSWER_ENDS)).toBeVisible()
  await expect(bubble(page, bot(fr, 'didItHelp'))).toBeVisible()
  // Still one contact with one question: coming back didn't ask again.
  expect(await contacts(page)).toMatchObject([{ questions: [{ message: QUESTION }] }])

  // Left unsent on purpose, so that sign-out has a draft to erase besides the conversation and the
  // photo.
  await field(page).fill('Un brouillon')
  await goBack(page)
  await goBack(page)
  await signOut(page, fr)
  await expect.poll(async () => JSON.stringify(await app.storage())).not.toMatch(/carte de tiers|brouillon/)
  await expect.poll(() => storedFiles(page)).toEqual([])
})

test('after a reload during an answer, support gets the question and the photo by e-mail, once', async ({
  app,
  page,
}) => {
  await openAssistant(app)
  await pause(page, true)
  await attachPhoto(page, fr)
  await write(page, fr, QUESTION)
  await expect(bubble(page, ANSWER_BEGINS)).toBeVisible()
  // The server is still pausing, so the reload cuts the answer off halfway; the question must
  // survive it, and the answer counts as failed.
  await page.reload()
  await returnTo(page, fr, 'newQuestionContinueCta')

  await expect(bubble(page, QUESTION)).toBeVisible()
  await expect(bubble(page, bot(fr, 'failed'))).toBeVisible()
  await button(page, choice(fr, 'multipleFollowupChannels.email')).dblclick()
  await expect(button(page, choice(fr, 'restartMemberAction'))).toBeVisible()
  // A list of exactly one message shows that the double press on the e-mail choice sent nothing
  // twice.
  expect(await received(page)).toMatchObject([
    { channel: 'form', emailType: 'AUTOMATED_ANSWER', text: QUESTION, files: [{ field: 'facture.jpg' }] },
  ])
})

test('a question that failed is still there when the member comes back to it', async ({ app, page }) => {
  await openAssistant(app)
  // Fails one request, so the choice of e-mail has to come from that failure and still be offered
  // after leaving and returning.
  await app.fault({ path: '*/generate_answer', status: 500, times: 1 })
  await write(page, fr, QUESTION)
  await expect(button(page, choice(fr, 'multipleFollowupChannels.email'))).toBeVisible()
  await goBack(page)
  await goBack(page)
  await returnTo(page, fr, 'newQuestionContinueCta')
  await button(page, choice(fr, 'multipleFollowupChannels.email')).click()
  await expect(bubble(page, bot(fr, 'emailFollows'))).toBeVisible()
  expect(await received(page)).toMatchObject([{ channel: 'form', text: QUESTION }])
})

test('an answer that didn’t help leads to a conversation in the support chat', async ({ app, page }) => {
  await openAssistant(app)
  await write(page, fr, QUESTION)
  await button(page, choice(fr, 'unsatisfiedMemberAction')).click()
  await expect(bubble(page, bot(fr, 'whatIsMissing'))).toBeVisible()
  await write(page, fr, 'Le délai')
  await button(page, choice(fr, 'multipleFollowupChannels.chat')).click()
  await button(page, fr('app:contactCareScreen.body.sync.title')).click()
  // Waits for the chat to show the text before the server is asked, as the two reads below aren't
  // repeated.
  await expect(page.getByRole('dialog').getByRole('log')).toContainText('Le délai')
  await app.expectAccessible()
  const [contact] = await contacts(page)
  expect(contact).toMatchObject({ is_member_satisfied: false, unsatisfied_member_message: 'Le délai' })
  // The chat message must carry the id of the very contact read above, which ties the conversation
  // to the answer that didn't help.
  expect(await received(page)).toMatchObject([
    { channel: 'chat', context: { automated_answer_context: { ai_assistant_contact_id: contact.id } } },
  ])
})

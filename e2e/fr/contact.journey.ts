import type { Page } from '@playwright/test'
import type { ReceivedMessage } from '../../local-server/common/support'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Texts } from '../harness'
import { watchOutgoingLinks } from '../harness/outgoingLinks'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const HUB = 'app:contactCareScreen.body'
const CALLBACK = 'app:callbackContactScreen'
const KIVO = 'app:automatedAnswer.contactKivo'
const QUESTION = 'Où est passée ma carte de tiers payant ?'

/** The requests for a call that have arrived. A browser ends the lines of a form in its own way. */
async function callbacks(page: Page) {
  const received: ReceivedMessage[] = await (await page.request.get('/local/support')).json()
  return received
    .filter(({ emailType }) => emailType === 'CALLBACK')
    .map(({ text, context }) => ({ paragraphs: text.replaceAll('\r\n', '\n').split('\n\n'), context }))
}
const setStatus = (page: Page, data: object) =>
  page.request.post('/local/support/status', { data, failOnStatusCode: true })

const option = (page: Page, t: Texts, name: string) => button(page, t(`${HUB}.${name}.title`))

async function ask(page: Page, t: Texts, question: string) {
  await page.getByRole('textbox').fill(question)
  await button(page, t('app:automatedAnswer.input.send'), { exact: true }).click()
}

async function chooseReason(page: Page, t: Texts, reason: string) {
  await page.getByRole('combobox', { name: t(`${CALLBACK}.form.reason`) }).selectOption({ label: reason })
}

test('Camille sees her open request, asks a new question, and has support call her about it', async ({
  app,
  page,
}) => {
  const opened = await watchOutgoingLinks(page)
  await app.openAs(member(101), { language: 'fr' })
  await button(page, fr('app:title.help'), { exact: true }).click()
  await expect(shown(page, fr('app:activeConversationAlert.title_one'))).toBeVisible()
  const answered = page.waitForResponse('**/is_user_eligible?entry_point=help_center')
  await button(page, 'Un soin à venir', { exact: true }).click()
  await answered
  await button(page, fr('app:contactUsLink.cta.default')).click()
  await expect(heading(page, fr(`${KIVO}.title`))).toBeVisible()
  await expect(shown(page, fr('app:careContactsSummary.email.title'))).toBeVisible()
  await app.expectAccessible()

  await button(page, fr(`${KIVO}.newQuestionContactCta`)).click()
  await ask(page, fr, QUESTION)
  await button(page, fr('app:automatedAnswer.common.unsatisfiedMemberAction')).click()
  await expect(shown(page, fr('app:automatedAnswer.bot.whatIsMissing')).first()).toBeVisible()
  await ask(page, fr, 'Le délai')
  await button(page, fr('app:automatedAnswer.common.multipleFollowupChannels.callbackMemberAction')).click()
  await option(page, fr, 'phoneSupport').click()
  await button(page, fr('app:callUsContactScreen.call', { hotlineNumber: '01 99 00 12 34' })).click()
  await expect.poll(() => opened).toEqual(['tel:+33199001234'])
  await app.expectAccessible()

  await page.getByRole('tab', { name: fr('app:callCare.callback.title') }).click()
  await chooseReason(page, fr, fr(`${CALLBACK}.reasons.reimbursement`))
  await app.expectAccessible()
  await button(page, fr(`${CALLBACK}.form.submit`)).dblclick()
  await expect(shown(page, fr(`${CALLBACK}.success`))).toBeVisible()
  await expect(shown(page, QUESTION).first()).toBeVisible()
  const contacts = await (await page.request.get('/local/fr/assistant')).json()
  expect(await callbacks(page)).toMatchObject([
    {
      paragraphs: [fr(`${CALLBACK}.reasons.reimbursement`), '+33612345678', `${QUESTION}\nLe délai`],
      context: { automated_answer_context: { ai_assistant_contact_id: contacts[0].id } },
    },
  ])
})

test('by way of the topic of her insurance Camille returns to a question that is on its way', async ({
  app,
  page,
}) => {
  const answered = page.waitForResponse('**/is_user_eligible?entry_point=medical_chat')
  await app.openAs(member(101), { language: 'en', link: 'kivomobile://medical-chat' })
  await answered
  const topic = button(page, en('app:triage.topics.health_insurance'), { exact: true })
  const release = await app.hold({ path: '*/generate_answer' })
  await topic.click()
  await button(page, en(`${KIVO}.newQuestionContactCta`)).click()
  await ask(page, en, QUESTION)
  await expect(shown(page, QUESTION).first()).toBeVisible()
  await goBack(page)
  await goBack(page)

  await topic.click()
  await button(page, en(`${KIVO}.newQuestionContinueCta`)).click()
  await release()
  await expect(shown(page, 'l’ajouter à votre téléphone.').first()).toBeVisible()
  expect(await (await page.request.get('/local/fr/assistant')).json()).toMatchObject([
    { questions: [{ message: QUESTION }] },
  ])
})

test('Malik finds the chat closed and support busy, and asks for a call', async ({ app, page }) => {
  await setStatus(page, {
    is_office_open: false,
    overload: { is_active: true, message: 'Un.\n\nDeux&nbsp;!' },
  })
  await app.openAs(member(140), { language: 'en' })
  await page.getByRole('tab', { name: en('app:tabs.profile') }).click()
  await button(page, en('app:contactUsLink.cta.default')).dblclick()
  await expect(shown(page, 'Deux\u00a0!')).toBeVisible()
  await expect(shown(page, en(`${HUB}.sync.subtitle.officeClosed`))).toBeVisible()
  await expect(option(page, en, 'sync')).toBeDisabled()
  await app.expectAccessible()

  await option(page, en, 'callback').click()
  const phone = page.getByRole('textbox', { name: en(`${CALLBACK}.form.phone`) })
  await phone.fill('06 98')
  await button(page, en(`${CALLBACK}.form.submit`)).click()
  await expect(shown(page, en(`${CALLBACK}.form.reasonMissing`))).toBeVisible()
  await expect(shown(page, en(`${CALLBACK}.form.phoneInvalid`))).toBeVisible()
  await app.expectAccessible()
  await chooseReason(page, en, en(`${CALLBACK}.reasons.other`))
  await phone.fill('06 98 76 54 32')

  await app.fault({ path: '/users/140/send_async_message_to_intercom', status: 400, times: 1 })
  await button(page, en(`${CALLBACK}.form.submit`)).click()
  await expect(shown(page, en(`${CALLBACK}.failed`))).toBeVisible()
  await expect(phone).toHaveValue('06 98 76 54 32')
  await app.fault({ path: '/users/140/send_async_message_to_intercom', cut: 'answer', times: 1 })
  await button(page, en(`${CALLBACK}.form.submit`)).dblclick()
  await expect(heading(page, en('app:callbackSuccessScreen.body.header'))).toBeVisible()
  await expect(shown(page, 'malik.benali@example.test')).toBeVisible()
  await app.expectAccessible()
  expect(await callbacks(page)).toMatchObject([
    { paragraphs: [en(`${CALLBACK}.reasons.other`), '+33698765432'] },
  ])

  await button(page, en('app:callbackSuccessScreen.return')).click()
  await page.getByRole('tab', { name: en('app:tabs.profile') }).click()
  await button(page, en('app:contactUsLink.cta.default')).click()
  await button(page, en('app:activeConversationAlert.cta')).click()
  await expect(shown(page, en('app:careContactsSummary.callback.title'))).toBeVisible()
  await app.expectAccessible()
})

test('about the payment card Yanis can only write, without attachments', async ({ app, page }) => {
  await app.openAs(member(171), {
    language: 'fr',
    link: 'kivomobile://kivo-pay/recovery?recoverySessionId=..',
  })
  await shown(page, fr('app:kivoPaymentCardOnboarding.termsOfService.helpCenter')).click()
  await button(page, fr('app:kivoPaySupport.cta.action')).click()
  await expect(option(page, fr, 'async')).toBeVisible()
  await expect(option(page, fr, 'sync')).toBeHidden()
  await option(page, fr, 'async').click()
  await expect(button(page, fr('commonMobile:asyncContactForm.send'))).toBeVisible()
  await expect(button(page, fr('commonMobile:asyncContactForm.attach'))).toBeHidden()
})

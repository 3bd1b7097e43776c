import type { Page, Route } from '@playwright/test'
import type { HeldConversation } from '../../local-server/common/clinic/held'
import { words } from '../../local-server/common/clinic/words'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Texts } from '../harness'
import {
  allHeld,
  answerNotification,
  camera,
  composer,
  control,
  conversationRow,
  FEVER,
  healthTab,
  held,
  openFirstConversation,
  quietly,
  sendButton,
  untilListening,
  write,
} from '../harness/clinic'
import { pressEscape } from '../harness/keyboard'
import { pickPhoto, samplePicture, sendPreview, storedFiles } from '../harness/papers'
import { signOut, storedAtSignIn } from '../harness/session'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const [camille, newcomer] = [member(101), member(151)]
const NEW_CONVERSATION = 'kivomobile://clinic/summer'
const CREATE = '/clinic/member_conversations/'
const REPLY = '/clinic/member_conversations/mc-1/reply'

const said = (t: Texts, key: string) => t(`medicalChat:conversation.${key}`)
const notSent = (page: Page, t: Texts) => shown(page, said(t, 'statusIndicator.notSent'))
const confirmConsent = (page: Page, t: Texts) => button(page, t('consent:healthServicesConsentModal.cta'))

const textsIn = ({ parts }: HeldConversation) => parts.map(({ text }) => text)
const heldSinceStart = async (page: Page) => (await allHeld(page)).slice(2)

test('a text and a photo travel encrypted, the answers come by themselves, and sign-out leaves none', async ({
  app,
  page,
}) => {
  await quietly(app)
  await app.openAs(camille, { language: 'fr' })
  await expect(page.getByRole('tab', { name: fr('app:tabs.healthBadge') })).toBeVisible()
  await openFirstConversation(page, fr)
  await untilListening(page)

  await composer(page, fr).fill(' \n ')
  await expect(sendButton(page, fr)).toBeDisabled()
  await composer(page, fr).fill('  Elle tousse aussi. ')
  await sendButton(page, fr).dblclick()
  await expect(shown(page, said(fr, 'statusIndicator.received'))).toBeVisible()
  await expect(composer(page, fr)).toHaveValue('')

  await composer(page, fr).fill('Merci')
  await camera(page, fr).click()
  await pickPhoto(page, await samplePicture(page))
  await button(page, /^Utiliser cette photo$/).click()
  await sendPreview(page)
  await expect(button(page, fr('medicalChat:attachment.yourPicture'))).toBeVisible()
  await expect(composer(page, fr)).toHaveValue('Merci')

  const { parts, heard } = await held(page)
  expect(heard[0]).toMatchObject({ is_typing: true })
  expect(parts.slice(3)).toMatchObject([{ body: null, text: 'Elle tousse aussi.' }, { body: 'image' }])
  expect(parts[3]!.internalEncryptedBody).not.toContain('tousse')
  expect(JSON.parse(parts[4]!.attachments[0]!.envelope!)).toHaveProperty('ciphertext')

  await control(page, 'conversations/mc-1/typing')
  await expect(page.getByTestId('typing-indicator')).toBeVisible()
  await control(page, 'conversations/mc-1/answer', { text: 'Faites-la boire souvent.' })
  await control(page, 'conversations/mc-1/picture')
  await control(page, 'conversations/mc-1/voice')
  await expect(shown(page, 'Faites-la boire souvent.')).toBeVisible()
  await expect(page.getByTestId('typing-indicator')).toBeHidden()
  await button(page, words.fr.picture).click()
  await expect(page.getByRole('dialog').locator('img')).toBeVisible()
  await pressEscape(page)
  await button(page, fr('medicalChat:audioPlayer.play')).click()
  await expect(button(page, fr('medicalChat:audioPlayer.pause'))).toBeVisible()
  await app.expectAccessible()

  await goBack(page)
  await expect(healthTab(page, fr)).toBeVisible()
  await expect(page.getByRole('tab', { name: fr('app:tabs.healthBadge') })).toBeHidden()
  expect(JSON.stringify(await app.storage())).not.toMatch(
    /tousse aussi|Faites-la boire|a de la fièvre|verre-d-eau|useClinicUserQuery/,
  )
  expect(await storedFiles(page)).not.toEqual([])

  await signOut(page, fr)
  await expect.poll(async () => JSON.stringify(await app.storage())).not.toMatch(/fièvre|mc-1|secure:/)
  await expect.poll(() => storedFiles(page)).toEqual([])
})

for (const [choice, t, language] of [
  ['yes', fr, 'fr'],
  ['no', en, 'en'],
] as const) {
  test(`a newcomer consents, gives her number, and says "${choice}" to the assistant`, async ({
    app,
    page,
  }) => {
    await control(page, 'pace', { pace: 'instant' })
    await app.openAs(newcomer, { language, link: NEW_CONVERSATION })
    await expect(composer(page, t)).toHaveValue(/^Bonjour Docteur/)
    await app.expectAccessible()
    await write(page, t, 'Je pars au Pérou.')
    await confirmConsent(page, t).click()
    await page
      .getByRole('textbox', { name: t('medicalChat:mobileClinicBooking.phone.number') })
      .fill('0612345678')
    await button(page, t('medicalChat:mobileClinicBooking.phone.save')).click()

    await button(page, t('medicalChat:activateNotificationModal.openSettings')).click()
    await expect(page.getByRole('dialog')).toBeHidden()
    await button(page, said(t, `continueWithNuo.${choice}`)).click()
    // The assistant's answer can be answered too.
    if (choice === 'no')
      await expect(button(page, said(t, 'continueWithNuo.yes'), { exact: true })).toBeHidden()
    await expect(page.locator('#root :focus')).toHaveCount(1)

    await expect.poll(async () => (await heldSinceStart(page))[0]?.parts.length).toBe(4)
    const [conversation, ...others] = await heldSinceStart(page)
    expect(others).toEqual([])
    expect(conversation).toMatchObject({ specialty: 'general_medicine', member: { phone: '+33612345678' } })
    const { parts } = conversation!
    expect(parts[0]!.text).toBe('Je pars au Pérou.')
    expect(parts.map(({ authorType }) => authorType)).toEqual([
      'user',
      'ai',
      'user',
      choice === 'yes' ? 'ai' : 'medical_admin',
    ])
    await expect(shown(page, parts[3]!.text!)).toBeVisible()
  })
}

test('without the consent or the number nothing leaves, and what was typed stays', async ({ app, page }) => {
  const writes: string[] = []
  page.on(
    'request',
    (one) => one.method() === 'POST' && one.url().includes('/api/clinic/') && writes.push(one.url()),
  )
  await app.openAs(newcomer, { language: 'en', link: NEW_CONVERSATION })
  async function expectNothingSent() {
    await expect(confirmConsent(page, en)).toBeHidden()
    await expect(composer(page, en)).toHaveValue('My knee hurts')
    expect(writes).toEqual([])
  }

  await write(page, en, 'My knee hurts')
  await expect(confirmConsent(page, en)).toBeVisible()
  await goBack(page)
  await expectNothingSent()

  const agreement = page.getByRole('switch', {
    name: en('consent:healthServicesConsentModal.body.clinic.enable'),
  })
  await camera(page, en).click()
  await agreement.click()
  await confirmConsent(page, en).click()
  await expectNothingSent()

  await sendButton(page, en).click()
  await expect(agreement).not.toBeChecked()
  await agreement.click()
  await confirmConsent(page, en).click()
  await expect(button(page, en('medicalChat:mobileClinicBooking.phone.save'))).toBeVisible()
  await goBack(page)
  await expectNothingSent()
})

test('a failed message is sent by a tap and stored once, also when only the response was lost', async ({
  app,
  page,
}) => {
  app.expectFailure(/Failed to (send medical chat|replyTo)/)
  await quietly(app)
  await app.openAs(camille, { language: 'en' })
  await openFirstConversation(page, en)

  await app.fault({ path: REPLY, status: 400, times: 1 })
  await write(page, en, 'Refused')
  await expect(notSent(page, en)).toBeVisible()
  await app.expectAccessible()
  await button(page, 'Refused').click()
  await expect(shown(page, said(en, 'statusIndicator.received'))).toBeVisible()

  // No refresh may tell the app that the message has arrived after all.
  const refresh = await app.hold({ method: 'GET', path: '/clinic/member_conversations/*' })
  await app.fault({ path: REPLY, cut: 'after' })
  await write(page, en, 'Unanswered')
  await expect(notSent(page, en)).toBeVisible()
  await app.fault({ path: REPLY, delay: 1 })
  await button(page, 'Unanswered').click()
  await expect(shown(page, said(en, 'statusIndicator.received'))).toBeVisible()
  await refresh()

  await control(page, 'conversations/mc-1/answer', { text: 'Both read.' })
  await expect(shown(page, 'Both read.')).toBeVisible()
  await expect(shown(page, /^(Refused|Unanswered)$/)).toHaveText(['Refused', 'Unanswered'])
  expect(textsIn(await held(page)).slice(3)).toEqual(['Refused', 'Unanswered', 'Both read.'])
})

test('a message that is sent while the conversation loads shows at once', async ({ app, page }) => {
  await quietly(app)
  const release = await app.hold({ method: 'GET', path: '/clinic/member_conversations/mc-1' })
  await app.openAs(camille, { language: 'en' })
  await healthTab(page, en).click()
  await conversationRow(page, en).click()
  await write(page, en, 'Too quick')
  await expect(shown(page, 'Too quick')).toBeVisible()
  await release()
  await expect(shown(page, FEVER)).toBeVisible()
  await expect(shown(page, 'Too quick')).toHaveCount(1)
})

test('a message that fails after the member has left is told, and sent again from there', async ({
  app,
  page,
}) => {
  app.expectFailure(/Failed to (send medical chat|replyTo)|mc-1\/reply/)
  await app.openAs(camille, { language: 'en' })
  await openFirstConversation(page, en)
  const fail = async (route: Route) => {
    await expect(composer(page, en)).toBeHidden()
    await route.fulfill({ status: 400, json: {} })
  }
  await page.route(`**${REPLY}`, fail, { times: 1 })
  await write(page, en, 'In a hurry')
  await goBack(page)
  await expect(shown(page, said(en, 'sendingFailed'))).toBeVisible()
  await button(page, said(en, 'sendAgain')).click()
  await expect.poll(async () => textsIn(await held(page)).slice(3)).toEqual(['In a hurry'])
})

test('after a withdrawal on another device, the next try asks for the consent', async ({ app, page }) => {
  app.expectFailure(/Failed to (send medical chat|replyTo)|mc-1\/reply/)
  await quietly(app)
  await app.openAs(camille, { language: 'en' })
  await openFirstConversation(page, en)
  await page.request.post('/api/users/101/medical_chat_consent', {
    headers: { Authorization: `Bearer ${(await app.storage())['@KivoMobile:token']}` },
    data: { accepted: false, delete_existing_datas: false },
    failOnStatusCode: true,
  })

  await write(page, en, 'Still there?')
  await expect(notSent(page, en)).toBeVisible()
  await expect.poll(async () => JSON.stringify(await app.storage())).toMatch(/ConsentForClinicAt\W+null/)
  await button(page, 'Still there?').click()
  await confirmConsent(page, en).click()
  await expect.poll(async () => textsIn(await held(page)).slice(3)).toEqual(['Still there?'])
})

test('the notification of the open conversation keeps what is being written', async ({ app, page }) => {
  await app.openAs(camille, { language: 'fr' })
  await openFirstConversation(page, fr)
  await composer(page, fr).fill('Brouillon')
  await camera(page, fr).click()
  await expect(composer(page, fr)).toBeHidden()
  await control(page, 'conversations/mc-1/notify')
  await button(page, words.fr.notification).click()
  await expect(composer(page, fr)).toHaveValue('Brouillon')
})

test('first messages that failed make one conversation, however they are sent again', async ({
  app,
  page,
}) => {
  app.expectFailure(/Failed to send medical chat/)
  await quietly(app)
  await app.openAs(camille, { language: 'fr', link: NEW_CONVERSATION })
  await app.fault({ method: 'POST', path: CREATE, status: 400, times: 2 })
  await write(page, fr, 'Premier')
  await write(page, fr, 'Second')
  await expect(notSent(page, fr)).toHaveCount(2)

  const release = await app.hold({ method: 'POST', path: CREATE })
  await button(page, 'Premier').click()
  await button(page, 'Second').click()
  await expect(camera(page, fr)).toBeDisabled()
  await release()
  await expect.poll(async () => (await heldSinceStart(page)).map(textsIn)).toEqual([['Premier', 'Second']])

  await test.step('a new message finds the conversation whose creation lost its response', async () => {
    await app.open({ link: NEW_CONVERSATION })
    await app.fault({ method: 'POST', path: CREATE, cut: 'after' })
    await write(page, fr, 'Perdu')
    await write(page, fr, 'Vous êtes là ?')
    await expect(notSent(page, fr)).toBeHidden()
    await expect
      .poll(async () => (await heldSinceStart(page)).slice(1).map(textsIn))
      .toEqual([['Perdu', 'Vous êtes là ?']])
  })
})

test('a photo can be the first message, and the text that waits stays', async ({ app, page }) => {
  await quietly(app)
  await app.openAs(camille, { language: 'en', link: NEW_CONVERSATION })
  await composer(page, en).fill('Here is my invoice')
  await camera(page, en).click()
  await pickPhoto(page, await samplePicture(page))
  await button(page, /^Use this (picture|photo)$/).click()
  await sendPreview(page)
  await expect(button(page, en('medicalChat:attachment.yourPicture'))).toBeVisible()
  await sendButton(page, en).click()
  await expect
    .poll(async () => (await heldSinceStart(page)).map(textsIn))
    .toEqual([['image', 'Here is my invoice']])
})

test('a redirection opens the other conversation, and Back leads to what was being written', async ({
  app,
  page,
}) => {
  app.expectFailure(/Failed to (send medical chat|replyTo)/)
  await app.fault({ path: REPLY, status: 500 })
  await app.openAs(camille, { language: 'fr' })
  await openFirstConversation(page, fr)
  await write(page, fr, 'Resté ici')
  await expect(notSent(page, fr)).toBeVisible()
  await composer(page, fr).fill('Brouillon')

  const { id } = await (await control(page, 'conversations/mc-1/redirect')).json()
  await button(page, fr('medicalChat:redirection.seeConversation')).click()
  await expect(shown(page, words.fr.takeOver)).toBeVisible()
  await expect(shown(page, new RegExp(`${FEVER}|Resté ici`))).toHaveCount(0)
  await expect(composer(page, fr)).toHaveValue('')
  await untilListening(page, id)
  await goBack(page)
  await expect(composer(page, fr)).toHaveValue('Brouillon')
})

test('after a lost connection the channel comes back, and brings what was missed', async ({ app, page }) => {
  app.expectFailure(/WebSocket|pusher connection/)
  await app.openAs(camille, { language: 'en' })
  await openFirstConversation(page, en)
  await untilListening(page)

  await control(page, 'live', { state: 'down' })
  await expect.poll(async () => (await held(page)).listeners).toBe(0)
  await control(page, 'conversations/mc-1/answer', { text: 'While you were away' })
  await control(page, 'live', { state: 'up' })
  await untilListening(page)
  await expect(shown(page, 'While you were away')).toBeVisible()
  await control(page, 'conversations/mc-1/suggestion', { type: 'video_consultation_livi' })
  await expect(shown(page, said(en, 'hpSuggestion.videoConsultationLivi.subtitle'))).toBeVisible()
  await button(page, said(en, 'hpSuggestion.videoConsultationLivi.button')).click()
  await expect(button(page, en('app:telemedicine.openApp'))).toBeVisible()
})

test('without her keys a member is told of the security check, and nothing leaves', async ({ app, page }) => {
  app.expectFailure(/Failed to (send medical chat|replyTo)|missing encryptionKeys/)
  for (const [key, value] of Object.entries(await storedAtSignIn(page.request, camille)))
    if (!key.startsWith('secure:')) await app.store(key, value)
  await app.open({ country: 'fr', language: 'fr' })
  // Not by the health tab, which would sign her out.
  const data = { redirect_screen: 'MedicalConversation', redirect_params: '{"medicalConversationId":"mc-1"}' }
  await page.goto(`/app?${new URLSearchParams({ notification: JSON.stringify(data) })}`)
  await expect(shown(page, FEVER)).toBeVisible()
  await write(page, fr, 'Sans clé')
  await expect(heading(page, fr('medicalChat:encryption.securityCheck.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('medicalChat:encryption.securityCheck.ok')).click()
  await expect(notSent(page, fr)).toBeVisible()
  expect((await held(page)).parts).toHaveLength(3)
})

test('a conversation that fails to load, or is another member’s, says so and leads back', async ({
  app,
  page,
}) => {
  app.expectFailure(/Error while fetching medical conversation/)
  await app.fault({ method: 'GET', path: '/clinic/member_conversations/mc-1', status: 500 })
  const notification = answerNotification('mc-1')
  await app.openAs(newcomer, { language: 'en' })
  await page.goto(`/app?${new URLSearchParams({ notification: JSON.stringify(notification) })}`)
  await expect(heading(page, said(en, 'loadFailed.title'))).toBeVisible()

  await app.fault({ path: '/clinic/member_conversations/mc-1', delay: 1 })
  await button(page, said(en, 'loadFailed.retry')).click()
  await expect(heading(page, said(en, 'notFound.title'))).toBeVisible()
  await app.expectAccessible()
  await goBack(page)
  await expect(healthTab(page, en)).toBeVisible()
})

test('a member copies a message, and deletes only her own', async ({ app, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await app.openAs(camille, { language: 'en' })
  await openFirstConversation(page, en)
  const remove = page.getByRole('dialog').getByRole('button', { name: said(en, 'messageActions.delete') })

  await button(page, 'Bonjour Camille').click()
  await expect(button(page, said(en, 'messageActions.copy'))).toBeVisible()
  await expect(remove).toBeHidden()
  await button(page, said(en, 'messageActions.copy')).click()
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toMatch(/^Bonjour Camille/)

  await button(page, FEVER).click()
  await remove.click()
  await expect(shown(page, said(en, 'messageDeleted'))).toBeVisible()
  await expect(shown(page, FEVER)).toBeHidden()
})

test('one banner tells why no answer comes: the night, a leave, a closed specialty', async ({
  app,
  page,
}) => {
  const threeInParis = new Date().setUTCHours(1, 30)
  await page.clock.setSystemTime(threeInParis)
  await app.openAs(camille, { language: 'en', timezone: 'Asia/Tokyo' })
  await openFirstConversation(page, en)
  const night = shown(page, said(en, 'closedAtNight'))
  await expect(night).toBeVisible()
  await app.expectAccessible()

  // By day, a colleague answers in their place.
  await control(page, 'professionals/ma-1', { state: 'gone' })
  await page.clock.setSystemTime(threeInParis + 10 * 3_600_000)
  await app.open()
  await openFirstConversation(page, en)
  await expect(shown(page, 'Dr Fabre has left')).toBeVisible()
  await expect(night).toBeHidden()
  await app.expectAccessible()

  await control(page, 'specialties/general_medicine', { isAvailable: false, returnDate: '2031-03-04' })
  await app.open({ link: NEW_CONVERSATION })
  await expect(shown(page, 'Expected back: Tuesday, March 4')).toBeVisible()
  await expect(composer(page, en)).toBeHidden()
})

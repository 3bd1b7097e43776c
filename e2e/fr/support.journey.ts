/*
 * Browser journeys for writing to support, by the messenger and by the contact form. Messages go
 * through the app to a local server, and the tests then read back what it received, down to the
 * bytes of the files. The first two journeys run in English and French. The others, in English,
 * break something on the way, such as the stored recording or the request, and check that the
 * member is told the truth and can send again. Faults are set before the request they are meant
 * for.
 */
import type { Page } from '@playwright/test'
import type { ReceivedMessage } from '../../local-server/common/support'
import { button, expect, goBack, member, shown, test, textsOf, type Texts } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { pressEscape } from '../harness/keyboard'
import { pickPhoto, samplePicture, startAndCut, storedFiles } from '../harness/papers'

// Chromium gets a made-up microphone, whose signal is audible, and grants access to it without a
// prompt. Recording would otherwise need real hardware and someone to answer. With no
// CHROMIUM_PATH set, Playwright uses its own browser.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
})

/**
 * The id in the path must be that of the member who signs in, here 140, or the fault would match
 * no request.
 */
const SEND = '/users/140/send_async_message_to_intercom'
const invoice = { name: 'facture.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4 facture') }

const appWords = (t: Texts) => ({
  ask: t('app:invalidAccount.help.cta'),
  profile: t('app:tabs.profile'),
  contact: t('app:contactUsLink.cta.default'),
  write: t('app:contactCareScreen.body.async.titleVoiceMessage'),
  message: t('commonMobile:asyncContactForm.message'),
  logOut: t('app:logoutSubmit'),
  attach: t('commonMobile:asyncContactForm.attach'),
  files: t('commonMobile:documentPicker.document.tab'),
  choose: t('commonMobile:documentPicker.document.choose'),
  record: t('commonMobile:asyncContactForm.voiceMessageRecorder.record'),
  stop: t('commonMobile:asyncContactForm.voiceMessageRecorder.stop'),
  listen: t('commonMobile:asyncContactForm.voiceMessageRecorder.play'),
  send: t('commonMobile:asyncContactForm.send'),
  sent: t('commonMobile:asyncContactForm.sent.title'),
})

/**
 * The chat's own two labels are written out here, while the others come from the app's texts. Both
 * languages need the same keys, since Words is taken from the English one and the helpers accept
 * either.
 */
const wordsByLanguage = {
  en: {
    ...appWords(textsOf('fr', 'en')),
    sendInChat: 'Send',
    close: 'Close',
  },
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    sendInChat: 'Envoyer',
    close: 'Fermer',
  },
}
type Words = typeof wordsByLanguage.en

const received = async (page: Page): Promise<ReceivedMessage[]> =>
  (await page.request.get('/local/support')).json()

async function writeWithVoice(page: Page, words: Words) {
  await page.getByRole('tab', { name: words.profile }).click()
  await button(page, words.contact).click()
  await button(page, words.write).click()
  await page.getByRole('textbox', { name: words.message }).fill('Où en est ma facture ?')
  await button(page, words.record).click()
  // Waits for a timer of 0:02 to 0:09 before stopping, which leaves a margin over the one second
  // that the decoded sound must exceed later.
  await expect(page.getByRole('timer')).toContainText(/^0:0[2-9]/)
  await button(page, words.stop).click()
  await expect(button(page, words.listen)).toBeVisible()
}

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test(`a message in the messenger arrives and is answered (${language})`, async ({ app, page }) => {
    await app.open({ country: 'fr', language, link: 'kivomobile://login' })
    await app.signIn(member(148))
    // Lists the kinds of calls made to the messenger. It is polled because they may arrive after
    // the screen has changed.
    const told = async () => (await app.outside('intercom')).map(({ kind }) => kind)
    await expect.poll(told).toContain('login')

    await button(page, words.ask).click()
    const chat = page.getByRole('dialog')
    // The tags must come through as typed. Were they taken as markup, the log would show a bold
    // "Bonjour" and the text check would fail.
    await chat.getByRole('textbox', { name: words.message }).fill('<b>Bonjour</b>')
    await chat.getByRole('button', { name: words.sendInChat }).click()
    await expect(chat.getByRole('log')).toContainText('<b>Bonjour</b>')
    const messages = await received(page)
    expect(messages).toMatchObject([{ channel: 'chat', userId: 148, text: '<b>Bonjour</b>' }])

    // The answer needs the id of the conversation just received, so that it lands in the open
    // chat.
    const data = { conversationId: messages[0]!.conversationId, text: 'Bonjour Victor' }
    await page.request.post('/local/support/answer', { data })
    await expect(chat.getByRole('log')).toContainText(data.text)
    await app.expectAccessible()

    await chat.getByRole('button', { name: words.close }).click()
    await button(page, words.logOut).click()
    await expect.poll(told).toContain('logout')
  })

  test(`a message with a file and a voice note arrives (${language})`, async ({ app, page }) => {
    // Set before the app opens. The message holds an entity and a paragraph break: the form has to
    // show "Deux !" with a space, not the letters of "&nbsp;".
    await page.request.post('/local/support/status', {
      data: { overload: { is_active: true, message: 'Un.\n\nDeux&nbsp;!' } },
    })
    await app.openAs(member(140), { language })
    await writeWithVoice(page, words)
    await expect(page.getByText('Deux !').last()).toBeVisible()
    await button(page, words.listen).click()

    await button(page, words.attach).click()
    await page.getByRole('tab', { name: words.files }).click()
    await app.expectAccessible()
    // The wait starts before the click and is awaited after it. Awaiting it first would block, as
    // the click is what opens the chooser; starting it later could miss the event.
    const chooser = page.waitForEvent('filechooser')
    await button(page, words.choose).click()
    await (await chooser).setFiles(invoice)
    await expect(page.getByText(invoice.name)).toBeVisible()
    await app.expectAccessible()

    await button(page, words.send).click()
    await expect(page.getByRole('heading', { name: words.sent })).toBeVisible()
    await app.expectAccessible()

    const messages = await received(page)
    // The array must match in length and order: one message, with the voice note first and the
    // invoice second. The destructuring below relies on that order.
    expect(messages).toMatchObject([
      {
        channel: 'form',
        userId: 140,
        text: 'Où en est ma facture ?',
        context: { user_id: 140, page: 'profile' },
        files: [{ field: 'voice_message.wav', type: 'audio/wav' }, { field: invoice.name }],
      },
    ])
    const [voice, file] = await Promise.all(
      messages[0]!.files.map(async ({ path }) => (await page.request.get(path)).body()),
    )
    expect(file).toEqual(invoice.buffer)
    // Bytes travel into the page as base64, and atob gives back one character for each byte.
    const sound = await page.evaluate(async (base64) => {
      const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))
      // The context serves for decoding alone. Its length of one frame does not shorten the
      // result, which keeps the full duration of the recording at 16,000 samples a second.
      const decoded = await new OfflineAudioContext(1, 1, 16_000).decodeAudioData(bytes.buffer)
      return {
        isLong: decoded.duration > 1,
        isHeard: decoded.getChannelData(0).some((level) => level > 0.01),
      }
    }, voice!.toString('base64'))
    expect(sound).toEqual({ isLong: true, isHeard: true })
  })
}

const { en } = wordsByLanguage

test('a lost voice message is not reported as sent', async ({ app, page }) => {
  await app.openAs(member(140))
  await writeWithVoice(page, en)
  // As a system does that runs short of space.
  await page.evaluate(
    () =>
      new Promise((resolve) => {
        // Empties the store between recording and sending. The promise resolves when the clearing
        // has succeeded, so the send button isn't pressed while the recording is still there.
        const opening = indexedDB.open('kivo-files')
        opening.onsuccess = () => {
          opening.result.transaction('files', 'readwrite').objectStore('files').clear().onsuccess = resolve
        }
      }),
  )
  await button(page, en.send).click()
  await expect(page.getByText('Nothing has been sent')).toBeVisible()
  // Not even the text may have gone: a message without its voice note would leave the member
  // believing that all had arrived.
  expect(await received(page)).toEqual([])

  // Once the lost note is removed, the written words can go by themselves.
  await button(page, 'Delete the voice message').click()
  await button(page, en.send).click()
  await expect(page.getByRole('heading', { name: en.sent })).toBeVisible()
})

test('a failed message keeps its voice note, and offers the chat with its words', async ({ app, page }) => {
  // One failure only, so that the same button succeeds on the second press, without the note being
  // recorded again.
  await app.fault({ path: SEND, status: 500, times: 1 })
  await app.openAs(member(140))
  await writeWithVoice(page, en)
  await button(page, en.send).click()
  await expect(page.getByText('Your message may not have been sent')).toBeVisible()
  await app.expectAccessible()

  await page.getByText('Or write to us in the chat').click()
  await expect(page.getByRole('dialog').getByRole('textbox')).toHaveValue('Où en est ma facture ?')
  // Leaves the chat and returns to the form, which must still hold the message and its note.
  await pressEscape(page)

  await button(page, en.send).click()
  await expect(page.getByRole('heading', { name: en.sent })).toBeVisible()
  expect(await received(page)).toMatchObject([{ files: [{ name: 'voice_message.wav' }] }])
})

test('a message that fails once its form is left is told, and can be sent again', async ({ app, page }) => {
  const t = textsOf('fr', 'en')
  const openForm = () => pressNotification(page, { name: 'news', redirect_screen: 'AsyncContactForm' })
  const sendAgain = t('commonMobile:unsentRequest.sendAgain')
  const isSent = t('commonMobile:unsentRequest.sent')
  const mendLine = () => page.request.delete('/local/faults')
  const path = '/users/101/send_async_message_to_intercom'
  await app.openAs(member(101))

  async function writeAndLeave(message: string) {
    await openForm()
    await page.getByRole('textbox', { name: en.message }).fill(message)
    await button(page, en.attach).click()
    await pickPhoto(page, await samplePicture(page))
    await expect(shown(page, 'facture.jpg')).toBeVisible()
    // The request is begun here, but its failure waits for cutLine. Calling that after goBack
    // makes the failure arrive when the form is gone; the other way round, the form itself could
    // report it.
    const cutLine = await startAndCut(app, { path, cut: 'before' }, () => button(page, en.send).click())
    await goBack(page)
    await cutLine()
    await expect(shown(page, t('commonMobile:unsentRequest.kept'))).toBeVisible()
    await app.expectAccessible()
    // The fault is lifted before anyone sends again, or the second attempt would meet it too.
    await mendLine()
  }

  await writeAndLeave('Is this invoice enough?')
  await button(page, sendAgain).click()
  await expect(shown(page, isSent)).toBeVisible()

  await writeAndLeave('And this one?')
  await button(page, t('commonMobile:unsentRequest.later')).click()
  // Loading the page anew drops what was in memory, so the message found in the form afterwards
  // must have been stored.
  await page.goto('/app')
  await openForm()
  await expect(shown(page, 'And this one?')).toBeVisible()
  await app.expectAccessible()
  await button(page, sendAgain).click()
  await expect(shown(page, isSent)).toBeVisible()

  const files = [{ name: 'facture.jpg' }]
  // Two entries, although four attempts were made: the ones that were cut must not have arrived as
  // well.
  expect(await received(page)).toMatchObject([
    { userId: 101, text: 'Is this invoice enough?', files },
    { userId: 101, text: 'And this one?', files },
  ])
  // Stored copies have to go once their messages are sent. This is polled, as the clearing may
  // finish after the screen says so.
  await expect.poll(() => storedFiles(page)).not.toContainEqual(expect.stringContaining('uploads'))
})

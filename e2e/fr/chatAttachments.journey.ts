/*
 * Drives the attachments of a member's conversation in both directions: files the member sends
 * from the picker or camera, and files that `doctorSends` puts into mc-1. `openConversation` takes
 * each test to the listening conversation before anything is sent. Results are then read from two
 * sides: the screen, through `attachment`, and the data behind it, through `heldFiles` for what
 * the conversation holds and `storedFiles` for the copies kept by the page. The two camera-roll
 * and document paths share the same preview step before sending.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, member, shown, test, textsOf, type Journey, type Texts } from '../harness'
import {
  camera,
  composer,
  control,
  healthTab,
  held,
  openFirstConversation,
  quietly,
  untilListening,
} from '../harness/clinic'
import { pressEscape } from '../harness/keyboard'
import {
  installCamera,
  pickFile,
  pickPhoto,
  samplePdf,
  samplePicture,
  sendPreview,
  storedFiles,
} from '../harness/papers'
import { signOut } from '../harness/session'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const DOWNLOADS = '/clinic/medical_conversation_attachments/*'

const doctorSends = (page: Page, kind: string) => control(page, `conversations/mc-1/${kind}`)
/**
 * Flattens the attachments of all parts into one list, so a file sent twice shows up as an extra
 * element, whichever message carries it.
 */
const heldFiles = async (page: Page) => (await held(page)).parts.flatMap((part) => part.attachments)
const attachment = (page: Page, t: Texts, title: string) =>
  page.getByRole('button', { name: t('medicalChat:attachment.open', { title }) })
const openTab = (page: Page, t: Texts, source: string) =>
  page.getByRole('tab', { name: t(`commonMobile:documentPicker.${source}.tab`) }).click()

/**
 * The language picks both the app's setting and the texts used to find its buttons; the two must
 * agree or no locator matches. `quietly` has to come before the app opens, and the wait at the end
 * before a test sends or receives.
 */
async function openConversation(app: Journey, language: 'fr' | 'en') {
  const { page } = app
  const t = { fr, en }[language]
  await quietly(app)
  await app.openAs(member(101), { language })
  await openFirstConversation(page, t)
  await untilListening(page)
}

test('a photo leaves encrypted and comes back as a thumbnail; what was typed stays', async ({
  app,
  page,
}) => {
  await openConversation(app, 'fr')
  await composer(page, fr).fill('Voilà la photo')
  await camera(page, fr).click()
  await app.expectAccessible()
  await pickPhoto(page, await samplePicture(page, 'bouton-zoe'))
  await button(page, fr('commonMobile:documentPicker.editor.confirm')).click()
  await expect(page.getByRole('group', { name: fr('commonMobile:documentPreview.label') })).toBeVisible()
  await app.expectAccessible()
  // The second click of the pair must not send a second file; the empty `others` below proves it.
  // `exact` is needed because Playwright otherwise matches a name as a substring.
  await button(page, fr('medicalChat:documentUpload.sendButton'), { exact: true }).dblclick()

  const photo = attachment(page, fr, fr('medicalChat:attachment.yourPicture'))
  // An image that failed to decode has a natural width of 0, so this proves the picture was really
  // fetched, decrypted and drawn, not just that an `img` exists.
  await expect(photo.locator('img')).toHaveJSProperty('naturalWidth', 1190)
  await expect(composer(page, fr)).toHaveValue('Voilà la photo')
  const [file, ...others] = await heldFiles(page)
  expect([file?.filename, file?.contentType, others]).toEqual([
    expect.stringMatching(/^doc_/),
    'image/jpeg',
    [],
  ])
  // Both recipients must appear in the envelope, and in this order: a key id starting with
  // `user:`, then one starting with `group:`.
  expect(file?.envelope).toMatch(/"kid":"user:.*"kid":"group:/)

  await test.step('no picker lies below the conversation', async () => {
    // A picker left in the history would take this one step back for itself, and the health tab
    // would not show.
    await goBack(page)
    await expect(healthTab(page, fr)).toBeVisible()
  })

  await test.step('the next start finds no readable copy', async () => {
    // Seeing the .jpg first gives the empty list below its meaning: a copy existed and the restart
    // removed it. The second check polls because the removal may end after the reload does.
    expect(await storedFiles(page)).toContainEqual(expect.stringMatching(/\.jpg$/))
    await page.reload()
    await expect.poll(() => storedFiles(page)).toEqual([])
  })
})

test('the doctor’s picture, document and voice note open, also by keyboard', async ({ app, page }) => {
  await openConversation(app, 'fr')
  for (const kind of ['picture', 'document', 'voice']) await doctorSends(page, kind)

  for (const name of ['verre-d-eau.png', 'preparer-ma-consultation.pdf']) {
    await attachment(page, fr, name).press('Enter')
    const viewer = page.getByRole('dialog', { name })
    await expect(
      viewer.getByRole('button', { name: fr('commonMobile:documentPreview.zoomIn') }),
    ).toBeVisible()
    await app.expectAccessible()
    // Waiting for the download starts together with the click, so a download that begins at once
    // is not missed.
    const [saved] = await Promise.all([
      page.waitForEvent('download'),
      viewer.getByRole('button', { name: fr('ondrel:NavButton.share') }).click(),
    ])
    expect(saved.suggestedFilename()).toBe(name)
    // Closing by keyboard must hand the focus back to the attachment that opened the viewer, or a
    // keyboard user loses their place.
    await pressEscape(page)
    await expect(attachment(page, fr, name)).toBeFocused()
  }

  const slider = page.getByRole('slider', { name: fr('medicalChat:audioPlayer.label') })
  const play = button(page, fr('medicalChat:audioPlayer.play'))
  await expect(shown(page, '0:04', { exact: true })).toBeVisible()
  // Two presses move the slider from 0:00 to 0:02, one second each, so playback then has only the
  // second half of the note to run.
  await slider.press('ArrowRight')
  await slider.press('ArrowRight')
  await expect(slider).toHaveAttribute('aria-valuetext', '0:02 sur 0:04')
  await app.expectAccessible()
  await play.click()
  // It plays to its end, and stands at its start again.
  await expect(slider).toHaveValue('0')
  await expect(play).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('a file that can’t be fetched or decrypted says so in its own bubble', async ({ app, page }) => {
  app.expectFailure(/Failed to decrypt medical chat attachment/)
  await openConversation(app, 'en')
  await doctorSends(page, 'picture')
  await expect(attachment(page, en, '')).toHaveCount(1)
  const retry = button(page, en('medicalChat:attachment.retry'))

  // The path covers every attachment and the fault works once. The picture therefore has to be on
  // screen first, or its own download could use up the 404 meant for the document.
  await app.fault({ path: DOWNLOADS, status: 404, times: 1 })
  await doctorSends(page, 'document')
  await expect(shown(page, en('medicalChat:attachment.failure.notLoaded'))).toHaveCount(1)
  await app.expectAccessible()
  // The next fetch succeeds but yields text that can't be decrypted, so the same bubble changes
  // its reason. The retry after that meets no fault, and the count goes from one attachment to
  // two.
  await app.fault({ path: DOWNLOADS, body: { ciphertext: 'damaged' }, times: 1 })
  await retry.click()
  await expect(shown(page, en('medicalChat:attachment.failure.unreadable'))).toHaveCount(1)
  await retry.click()
  await expect(attachment(page, en, '')).toHaveCount(2)
})

test('a document whose answer was lost isn’t sent again', async ({ app, page }) => {
  app.expectFailure(/mc-1\/reply|Could not send the attachment/)
  await openConversation(app, 'en')
  await page.route('**/mc-1/reply', async (route) => {
    // The server receives and handles the request, and only then is the answer dropped: the page
    // sees a network failure for a message that is already held.
    await route.fetch()
    await route.abort()
  })
  await camera(page, en).click()
  await openTab(page, en, 'document')
  await pickFile(page, await samplePdf('résultats'))
  await sendPreview(page)
  await expect(shown(page, en('commonMobile:noAnswer'))).toBeVisible()
  await button(page, en('medicalChat:documentUpload.tryAgain')).click()
  await expect(attachment(page, en, en('medicalChat:attachment.yourDocument'))).toBeVisible()
  // `toMatchObject` also compares the length of arrays, so a second copy made by "try again" would
  // fail here.
  expect(await heldFiles(page)).toMatchObject([{ contentType: 'application/pdf' }])
})

test('a document can be deleted once it is sent', async ({ app, page }) => {
  await openConversation(app, 'en')
  await camera(page, en).click()
  await openTab(page, en, 'document')
  await pickFile(page, await samplePdf('résultats'))
  await sendPreview(page)
  await attachment(page, en, en('medicalChat:attachment.yourDocument')).click()
  await button(page, en('medicalChat:attachment.options')).click()
  await button(page, en('medicalChat:conversation.messageActions.delete')).click()
  await expect(shown(page, en('medicalChat:conversation.messageDeleted'))).toBeVisible()
})

test('a picture from the camera is sent, and sign-out leaves no file', async ({ app, page }) => {
  await installCamera(page)
  await openConversation(app, 'en')
  await camera(page, en).click()
  await openTab(page, en, 'camera')
  await button(page, en('commonMobile:documentPicker.camera.take')).click()
  await button(page, en('commonMobile:documentPicker.editor.confirm')).click()
  await sendPreview(page)
  // The sent picture must be visible before leaving, so that sign-out is tested after a finished
  // sending and not in the middle of one.
  await expect(attachment(page, en, en('medicalChat:attachment.yourPicture'))).toBeVisible()

  await goBack(page)
  await signOut(page, en)
  await expect.poll(() => storedFiles(page)).toEqual([])
})

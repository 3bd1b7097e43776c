import { readFileSync, writeFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { PDFDocument } from 'pdf-lib'
import { button, expect, goBack, member, test, textsOf, type Journey, type Texts } from '../harness'
import { installCamera, pickFile, pickPhoto, samplePdf, samplePicture, sendPreview } from '../harness/papers'

const camille = member(101)

const appWords = (t: Texts) => ({
  claim: t('app:careEventDisplay.lunettes'),
  add: t('app:careEventDetail.documents.add'),
  camera: t('app:uploadDocumentModal.cta.camera'),
  shutter: t('commonMobile:documentPicker.camera.take'),
  corner: t('commonMobile:documentPicker.editor.corner.bottomRight'),
  rotate: t('commonMobile:documentPicker.editor.rotate'),
  confirm: t('commonMobile:documentPicker.editor.confirm'),
  change: t('app:uploadPreviewScreen.changeType'),
  health: t('app:documentTypePickerModal.label.type.health'),
  zoomIn: t('commonMobile:documentPreview.zoomIn'),
  duplicate: t('app:uploadedDuplicateScreen.header'),
  whatNow: t('app:uploadedDuplicateScreen.open'),
  share: t('ondrel:NavButton.share'),
})

const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    understood: 'J’ai compris',
    original: 'celui que vous nous avez transmis',
    remove: /^Supprimer/,
    confirmRemoval: /^Oui, supprimer( ma demande)?$/,
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    understood: 'Got it',
    original: 'the one that you sent us',
    remove: /^Delete/,
    confirmRemoval: /^Yes, (delete|cancel my request)$/,
  },
}
type Language = keyof typeof wordsByLanguage

const viewer = (page: Page) => page.getByRole('group', { name: /Aperçu du document|Preview of the document/ })

async function openSources(app: Journey, language: Language) {
  const words = wordsByLanguage[language]
  await app.openAs(camille, { language })
  await app.page.getByRole('button', { name: words.claim }).first().click()
  await button(app.page, words.add).click()
  await expect(button(app.page, words.camera)).toBeVisible()
}

type Arrival = { id: number; fields: Record<string, unknown> }
const arrivals = async (page: Page): Promise<Arrival[]> => (await page.request.get('/local/uploads')).json()

async function onlyArrival(page: Page) {
  await expect.poll(() => arrivals(page)).toHaveLength(1)
  const [{ id, fields }] = (await arrivals(page)) as [Arrival]
  return { id, fields, bytes: await (await page.request.get(`/local/uploads/${id}`)).body() }
}

/** Whether the PDF's page has really been drawn. */
const hasInk = (page: Page) =>
  viewer(page)
    .locator('canvas')
    .evaluate((canvas: HTMLCanvasElement) => {
      const pixels =
        canvas.width && canvas.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height).data
      return !!pixels && pixels.some((red, at) => at % 4 === 0 && red < 100 && pixels[at + 3] === 255)
    })

for (const language of ['fr', 'en'] as const) {
  const words = wordsByLanguage[language]

  test(`a PDF is sent once, then opened, zoomed, shared and deleted (${language})`, async ({ app, page }) => {
    const pdf = await samplePdf()
    await openSources(app, language)
    await app.expectAccessible()
    await pickFile(page, pdf)
    await expect.poll(() => hasInk(page)).toBe(true)
    await app.expectAccessible()
    await sendPreview(page)
    const { id, bytes, fields } = await onlyArrival(page)
    expect(bytes.equals(pdf.buffer)).toBe(true)
    expect(fields).toMatchObject({ document_type: 'claim', related_care_event_id: expect.anything() })
    await expect(button(page, words.camera)).toBeHidden()

    app.expectFailure(/^409 POST/)
    await button(page, words.add).click()
    await pickFile(page, { ...pdf, name: 'copie.pdf' })
    await sendPreview(page)
    await button(page, words.whatNow).click()
    await expect(page.getByRole('heading', { name: words.duplicate })).toBeVisible()
    await app.expectAccessible()

    await page.getByText(words.original).click()
    await expect.poll(() => hasInk(page)).toBe(true)
    await expect(viewer(page)).toContainText('Couronne céramique')
    const enlargement = () =>
      viewer(page).evaluate((view) => Math.round((10 * view.scrollWidth) / view.clientWidth))
    await button(page, words.zoomIn).click()
    await expect.poll(enlargement).toBe(15)
    await viewer(page).press('+')
    await expect.poll(enlargement).toBe(20)
    await app.expectAccessible()

    const [download] = await Promise.all([page.waitForEvent('download'), button(page, words.share).click()])
    expect(download.suggestedFilename()).toMatch(/\.pdf$/)
    expect(readFileSync(await download.path()).equals(pdf.buffer)).toBe(true)

    await button(page, words.remove).click()
    const confirm = page.getByRole('dialog').getByRole('button', { name: words.confirmRemoval })
    await expect(confirm).toBeVisible()
    await app.expectAccessible()
    const deletion = page.waitForResponse((response) => response.request().method() === 'DELETE')
    await confirm.click()
    expect((await deletion).url()).toContain(`/insurance_documents/${id}`)
  })

  test(`a page is photographed, cropped, turned and sent (${language})`, async ({ app, page }) => {
    await installCamera(page)
    await openSources(app, language)
    await button(page, words.camera).click()
    await expect(button(page, words.shutter)).toBeEnabled()
    await app.expectAccessible()
    await button(page, words.shutter).click()

    // The paper's corner by a tap, the opposite one by the keyboard: what is left is 1020 by 1480.
    await expect(button(page, words.corner)).toBeVisible()
    await app.expectAccessible()
    const area = page.getByTestId('crop-area')
    const { width, height } = (await area.boundingBox())!
    await area.click({ position: { x: 24 + (width - 48) * 0.11, y: 24 + (height - 48) * 0.075 } })
    await button(page, words.corner).press('ArrowLeft')
    await button(page, words.corner).press('ArrowLeft')
    await button(page, words.rotate).click()
    await button(page, words.confirm).click()

    await button(page, words.change).click()
    await app.expectAccessible()
    await page.getByRole('radio', { name: words.health }).click()
    await expect(button(page, words.understood)).toBeVisible()
    await app.expectAccessible()
    await button(page, words.understood).click()
    await sendPreview(page)

    const { bytes, fields } = await onlyArrival(page)
    expect(fields).toMatchObject({ document_type: 'health' })
    const picture = await (await PDFDocument.create()).embedJpg(Uint8Array.from(bytes))
    expect(picture.width / 1480).toBeCloseTo(1, 1)
    expect(picture.height / 1020).toBeCloseTo(1, 1)
  })
}

test('a file that can’t be sent is explained, and the member can go on', async ({ app, page }) => {
  await installCamera(page, 'refused')
  await openSources(app, 'en')
  const pdf = await samplePdf()

  await button(page, 'Take a photo').click()
  await expect(page.getByText('Kivo can’t use the camera')).toBeVisible()
  await app.expectAccessible()
  await goBack(page)

  await pickFile(page)
  // By its path: so many bytes would take long to hand over.
  const heavy = test.info().outputPath('heavy.pdf')
  writeFileSync(heavy, Buffer.concat([pdf.buffer, Buffer.alloc(20 * 1024 * 1024)]))
  for (const [file, message] of [
    [{ ...pdf, buffer: Buffer.alloc(0) }, 'This file is empty'],
    [heavy, 'This file is larger than 20 MB'],
    [{ ...pdf, buffer: Buffer.from('<script>alert(1)</script>') }, 'We can’t read this file'],
  ] as const) {
    await pickFile(page, file)
    await expect(page.getByText(message).first()).toBeVisible()
  }

  await pickFile(page, { ...pdf, buffer: pdf.buffer.subarray(0, 40) })
  await expect(page.getByText('It may be damaged')).toBeVisible()
  await goBack(page)

  await pickFile(page, { name: '../"x', mimeType: '', buffer: pdf.buffer })
  await sendPreview(page)
  expect((await onlyArrival(page)).bytes.equals(pdf.buffer)).toBe(true)
})

test('a photo that didn’t arrive is shown, and sent again with its progress', async ({ app, page }) => {
  await installCamera(page, 'missing')
  await openSources(app, 'en')
  await button(page, 'Take a photo').click()
  await expect(page.getByText('The camera isn’t available')).toBeVisible()
  await goBack(page)

  const release = await app.hold({ path: '/insurance_documents' })
  await app.fault({ path: '/insurance_documents', status: 500, times: 1 })
  await pickPhoto(page, await samplePicture(page))
  await sendPreview(page)
  await expect(page.getByText('Your document wasn’t sent').first()).toBeVisible()

  await goBack(page)
  await page.getByRole('tab', { name: 'Documents' }).click()
  await page
    .getByRole('button', { name: /Erreur|Error/ })
    .first()
    .click()
  await expect(button(page, 'Zoom in')).toBeVisible()
  await app.expectAccessible()
  await button(page, /^(Try again|Retry)$/).click()
  await expect(page.getByRole('progressbar').first()).toBeVisible()
  await release()
  await onlyArrival(page)
})

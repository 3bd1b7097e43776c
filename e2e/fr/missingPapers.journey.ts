import { createHash } from 'node:crypto'
import type { Page, Route } from '@playwright/test'
import { button, expect, goBack, member, pressTwice, test, textsOf, type Texts } from '../harness'
import {
  installCamera,
  photographPage,
  pickFile,
  samplePdf,
  sendPreview,
  type SampleFile,
  storedFiles,
} from '../harness/papers'

const [camille, malik, margaux] = [member(101), member(140), member(143)]
const UPLOAD = '/insurance_documents'

const appWords = (t: Texts) => ({
  sendInvoice: t('frShared:careEventInProgress.missing.invoice.cta'),
  invoice: t('app:errorCTA.missingInfoItemToText.invoice'),
  send: t('frShared:missingCareDocumentsUpload.submit'),
  preview: t('commonMobile:documentPreview.label'),
  view: t('app:insuranceDocumentDetailsScreen.quote.documentPreviewButtons.originalDocument.title'),
  duplicate: t('frShared:missingCareDocumentsUpload.documentError.duplicate'),
  remove: t('frShared:customDocumentUpload.remove'),
  add: t('app:insuranceDocumentsGroup.cta.add'),
  glasses: t('app:careEventDisplay.lunettes'),
  cancelRequest: t('app:insuranceDocumentsGroup.cta.cancel'),
  confirmCancel: t('app:documentDeleteConfirmationModal.cta.cancel'),
  points: t('app:insuranceDocumentsGroup.talkingPoints.delete.accepted.second.multiDocument'),
  notDeleted: t('app:insuranceDocumentsGroup.toast.notDeleted'),
  groupDeleted: t('app:insuranceDocumentsGroup.toast.deleted'),
  deleteDocument: t('app:insuranceDocumentDetailsScreen.delete'),
  confirm: t('app:documentDeleteConfirmationModal.cta.delete'),
  agreement: t('app:pecRequestDetail.document.title'),
})

const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    dental: /^Soin dentaire.*À compléter/,
    newDocument: /^Justificatif n°\s11/,
    addedToGroup: /^Justificatif n°\s5/,
    group: /^Médecines douces/,
    stay: /^Hospitalisation/,
    visit: /^Consultations optiques/,
    cares: [/^Ophtalmologue/, /^Orthoptiste/],
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    dental: /^Dent.*Action needed/,
    newDocument: /no\.\s11/,
    addedToGroup: /no\.\s5/,
    group: /^Alternative/,
    stay: /^Hospital stay/,
    visit: /^Eye/,
    cares: [/^Ophthalmologist/, /^Orthoptist/],
  },
}
type Words = (typeof wordsByLanguage)['fr']

const sendButton = (page: Page, words: Words) => page.getByRole('button', { name: words.send, exact: true })
const showDocuments = (page: Page) => page.getByRole('tab', { name: 'Documents' }).click()
const digest = ({ buffer }: SampleFile) => createHash('sha256').update(buffer).digest('hex')

type Arrival = { sha256: string; contentType: string; fields: Record<string, string> }
const arrivals = async (page: Page): Promise<Arrival[]> => (await page.request.get('/local/uploads')).json()
const digests = async (page: Page) => (await arrivals(page)).map(({ sha256 }) => sha256)

async function openInvoicePicker(page: Page, words: Words) {
  await button(page, words.dental).click()
  await button(page, words.sendInvoice).click()
  await expect(sendButton(page, words)).toBeDisabled()
  await button(page, words.invoice).click()
}

/** Sends, and holds the upload back. With `arrives`, the server has all of it and only the answer is missing. */
async function sendAndStall(page: Page, { arrives = false } = {}) {
  let held: Route | undefined
  await page.route(
    `**/api${UPLOAD}`,
    async (route) => {
      if (arrives) await route.fetch()
      held = route
    },
    { times: 1 },
  )
  await sendButton(page, wordsByLanguage.fr).click()
  await expect.poll(() => Boolean(held)).toBe(true)
  return { cut: () => held?.abort('connectionreset') }
}

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test.describe(language, () => {
    test.use({ locale: `${language}-FR` })

    test('the dental invoice is picked, seen, sent and found among the documents', async ({ app, page }) => {
      const invoice = await samplePdf()
      await app.openAs(camille)
      await openInvoicePicker(page, words)
      await pickFile(page, invoice)
      await button(page, new RegExp(`^${words.invoice}`)).click()
      await expect(page.getByRole('group', { name: words.preview })).toBeVisible()
      await goBack(page)
      await app.expectAccessible()

      const release = await app.hold({ path: UPLOAD })
      await sendButton(page, words).click()
      await expect(page.getByRole('progressbar', { name: words.invoice })).toHaveAttribute(
        'aria-valuenow',
        '100',
      )
      await release()
      await expect(button(page, words.newDocument)).toBeVisible()
      await expect(button(page, words.sendInvoice)).toBeHidden()
      expect(await arrivals(page)).toMatchObject([
        { sha256: digest(invoice), fields: { document_type: 'claim', related_care_event_id: '9003' } },
      ])

      await goBack(page)
      await showDocuments(page)
      await button(page, words.newDocument).click()
      await expect(button(page, words.view)).toBeVisible()
      await app.expectAccessible()
      await button(page, words.view).click()
      await expect(page.getByRole('group', { name: words.preview })).toBeVisible()
      await app.expectAccessible()
      await button(page, words.deleteDocument).click()
      await button(page, words.confirm).click()
      await expect(page.getByRole('tab', { name: 'Documents' })).toBeVisible()
      await expect(button(page, words.newDocument)).toBeHidden()
    })

    test('a file that is there already is named, and a photograph goes in its place', async ({
      app,
      page,
    }) => {
      const invoice = await samplePdf()
      app.expectFailure(UPLOAD)
      await installCamera(page)
      await app.openAs(camille)
      await button(page, words.glasses).click()
      await button(page, words.add).click()
      await pickFile(page, invoice)
      await sendPreview(page)
      await expect(button(page, words.newDocument)).toBeVisible()
      await goBack(page)

      // The glasses are further down.
      await page.mouse.move(195, 500)
      await page.mouse.wheel(0, -3000)
      await openInvoicePicker(page, words)
      await pickFile(page, invoice)
      await sendButton(page, words).click()
      await expect(page.getByText(words.duplicate)).toBeVisible()
      await expect(page.getByText(words.duplicate)).toBeHidden()
      await app.expectAccessible()
      await button(page, words.remove).click()
      await button(page, words.invoice).click()
      await photographPage(page)
      await sendButton(page, words).click()
      await expect(button(page, /\b12\b.*\d:\d\d/)).toBeVisible()
      expect(await arrivals(page)).toMatchObject([
        { sha256: digest(invoice), fields: { related_care_event_id: '9004' } },
        { contentType: 'image/jpeg', fields: { related_care_event_id: '9003' } },
      ])
    })

    test('a request is withdrawn with its documents, also after a failure halfway', async ({ app, page }) => {
      await app.openAs(margaux)
      await button(page, words.group).click()
      await expect(button(page, words.add)).toBeVisible()
      await app.expectAccessible()
      await button(page, words.add).click()
      await pickFile(page, await samplePdf())
      await sendPreview(page)
      await expect(button(page, words.addedToGroup)).toBeVisible()
      expect(await arrivals(page)).toMatchObject([{ fields: { document_group_id: '1302' } }])

      const confirm = page.getByRole('dialog').getByRole('button', { name: words.confirmCancel })
      await app.fault({ path: '/insurance_document_groups/1302', method: 'DELETE', status: 400, times: 1 })
      await button(page, words.cancelRequest).click()
      await expect(page.getByText(words.points)).toBeVisible()
      await confirm.click()
      await expect(page.getByText(words.notDeleted)).toBeVisible()
      await expect(button(page, words.addedToGroup)).toBeHidden()
      await button(page, words.cancelRequest).click()
      await confirm.click()
      await expect(page.getByText(words.groupDeleted)).toBeVisible()
      await expect(button(page, words.stay)).toBeVisible()
      await expect(button(page, words.group)).toBeHidden()
    })

    test('a hospital request opens its details', async ({ app, page }) => {
      await app.openAs(margaux)
      await button(page, words.stay).click()
      await expect(page.getByText('Clinique des Deux Rives')).toBeVisible()
      await app.expectAccessible()
      await button(page, words.agreement).click()
      await expect(page.getByRole('group', { name: words.preview })).toBeVisible()
    })

    test('a visit opens its details', async ({ app, page }) => {
      await page.request.post('/local/fr/members/101/flags', { data: { name: 'care_event_journal_v2' } })
      await app.openAs(camille)
      await button(page, words.dental).hover()
      await expect(async () => {
        await page.mouse.wheel(0, 300)
        await expect(button(page, words.visit)).toBeVisible({ timeout: 500 })
      }).toPass()
      await button(page, words.visit).click()
      await expect(page.getByRole('button').filter({ hasText: /^O[pr]/ })).toHaveText(words.cares)
      await app.expectAccessible()
    })
  })
}

test.describe('two missing papers', () => {
  test.use({ locale: 'fr-FR' })

  test('when one fails, the second try sends only that one', async ({ app, page }) => {
    const [invoice, prescription] = [await samplePdf(), await samplePdf('ordonnance')]
    const send = sendButton(page, wordsByLanguage.fr)
    let requests = 0
    page.on('request', (request) => (requests += Number(request.url().endsWith(UPLOAD))))
    await app.openAs(camille)
    await button(page, /^Pharmacie.*À compléter/).click()
    await button(page, 'Envoyer les documents').click()
    await button(page, 'Facture de la pharmacie').click()
    await pickFile(page, invoice)
    await expect(send).toBeDisabled()
    await button(page, 'Ordonnance').click()
    await pickFile(page, prescription)

    await app.fault({ path: UPLOAD, status: 500, times: 1 })
    await send.click()
    await expect(page.getByText('Non envoyé')).toBeVisible()
    await expect(page.getByText('Document envoyé', { exact: true })).toBeVisible()
    await send.click()
    await expect(button(page, /^Justificatif n°\s12/)).toBeVisible()
    expect(requests).toBe(3)
    expect((await digests(page)).sort()).toEqual([invoice, prescription].map(digest).sort())
  })
})

test.describe('a bad connection', () => {
  const words = wordsByLanguage.fr
  const notSent = /^(Facture|Ordonnance|Justificatif).*Erreur/
  let invoice: SampleFile
  test.use({ locale: 'fr-FR' })

  test.beforeEach(async ({ app, page }) => {
    invoice = await samplePdf()
    app.expectFailure(UPLOAD)
    // The file on the server can't be compared, so only the answer to the second try tells.
    await app.fault({ path: '/files/*', status: 503 })
    await app.openAs(camille)
    await openInvoicePicker(page, words)
    await pickFile(page, invoice)
  })

  for (const arrives of [false, true]) {
    const when = arrives ? 'after the last byte' : 'before the first byte'

    test(`cut ${when}: a second try ends well, and the file is there once`, async ({ page }) => {
      const line = await sendAndStall(page, { arrives })
      await line.cut()
      await expect(page.getByText('Non envoyé')).toBeVisible()
      expect(await digests(page)).toHaveLength(arrives ? 1 : 0)

      await sendButton(page, words).dblclick()
      await expect(button(page, words.newDocument)).toBeVisible()
      await goBack(page)
      await showDocuments(page)
      await expect(button(page, words.newDocument)).toBeVisible()
      await expect(button(page, notSent)).toBeHidden()
      expect(await digests(page)).toEqual([digest(invoice)])
    })

    test(`reloaded ${when}: the file shows as not sent, and two presses send it once`, async ({ page }) => {
      await sendAndStall(page, { arrives })
      await page.goto('/app')

      let requests = 0
      page.on('request', (request) => (requests += Number(request.url().endsWith(UPLOAD))))
      await showDocuments(page)
      await button(page, notSent).click()
      await expect(button(page, 'Réessayer')).toBeEnabled()
      await pressTwice(button(page, 'Réessayer'))
      await expect(button(page, words.newDocument)).toBeVisible()
      await expect(button(page, notSent)).toBeHidden()
      await expect.poll(() => requests).toBe(1)
      expect(await digests(page)).toEqual([digest(invoice)])
    })
  }

  test('cut halfway: the bar stood there, and nothing has arrived', async ({ page }) => {
    const heavy = { ...invoice, buffer: Buffer.concat([invoice.buffer, Buffer.alloc(2_000_000, ' ')]) }
    await button(page, words.remove).click()
    await button(page, words.invoice).click()
    await pickFile(page, heavy)
    await expect(sendButton(page, words)).toBeEnabled()
    const devTools = await page.context().newCDPSession(page)
    const throttle = (uploadThroughput: number) =>
      devTools.send('Network.emulateNetworkConditions', {
        offline: false,
        uploadThroughput,
        latency: 0,
        downloadThroughput: -1,
      })

    await devTools.send('Network.enable')
    await throttle(150_000)
    await sendButton(page, words).click()
    await expect(page.getByRole('progressbar', { name: words.invoice })).toHaveAttribute(
      'aria-valuenow',
      /^[4-7]\d$/,
    )
    // The browser's offline mode lets a request that has begun run to its end.
    await page.evaluate(() => window.stop())
    await expect(page.getByText('Non envoyé')).toBeVisible()
    await throttle(-1)
    expect(await digests(page)).toEqual([])
    await sendButton(page, words).click()
    await expect.poll(() => digests(page)).toEqual([digest(heavy)])
  })

  test('signed out while it runs: the next member sees nothing of it', async ({ app, page }) => {
    const line = await sendAndStall(page)
    await app.expectAccessible()
    await goBack(page)
    await goBack(page)
    await page.getByRole('tab', { name: 'Profil' }).click()
    await button(page, 'Me déconnecter').click()
    await page.getByRole('alertdialog').getByRole('button', { name: 'Me déconnecter' }).click()
    await expect(page.getByRole('heading', { name: 'Bienvenue chez Kivo' })).toBeVisible()
    await line.cut()

    await app.openSignIn('fr')
    await app.signIn(malik)
    await showDocuments(page)
    await expect(page.getByText('Aucun document')).toBeVisible()
    expect(JSON.stringify(await app.storage())).not.toContain('doc_')
    expect(await storedFiles(page)).toEqual([])
    expect(await digests(page)).toEqual([])
  })
})

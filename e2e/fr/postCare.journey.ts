/*
 * Drives the sending of care papers: pages are picked or photographed, read, given a category, a
 * care and a person, and then uploaded. The helpers from flow() tie one page to one language,
 * while the /local endpoints supply sample papers, dictate the result of the reading and list what
 * has arrived. The first group runs in French and in English; the second tries broken, lost and
 * repeated input with the English words. Where papers are sent, the tests check the arrivals as
 * well as the screen.
 */
import type { Page } from '@playwright/test'
import { PDFDocument } from 'pdf-lib'
import { button, expect, goBack, member, shown, test, textsOf } from '../harness'
import { installCamera, photographPage, pickFile, samplePdf, type SampleFile } from '../harness/papers'

const PREFIX = 'frShared:postCareActionsScreenV2.'
const READING = '/doc_upload_flow/retrieve_document_category'
/**
 * Words that the tests can't look up by key. Both entries need the same shape, since flow() takes
 * its type from the French one and the loop below runs the same tests on each.
 */
const editions = {
  fr: {
    t: textsOf('fr', 'fr'),
    tile: /Envoyer\s+une facture/,
    cares: { glasses: 'Lunettes', cosmetic: 'Chirurgie esthétique', osteopath: 'Médecines douces' },
    inProgress: 'En cours',
  },
  en: {
    t: textsOf('fr', 'en'),
    tile: /Send\s+an invoice/,
    cares: { glasses: 'Glasses', cosmetic: 'Cosmetic surgery', osteopath: 'Alternative medicine' },
    inProgress: 'In progress',
  },
}

/**
 * One stored document. Its id fetches the file back and appears in the address that deletes it;
 * the form fields are strings, hence '203' and not 203 in the expectations.
 */
interface Arrival {
  id: number
  fields: Record<string, string>
}

/**
 * Binds the page and the words once, so that the tests read as a list of steps. The keys given to
 * press and see are relative to PREFIX, while choose takes the visible name itself.
 */
function flow(page: Page, { t, tile }: typeof editions.fr) {
  const words = (key: string) => t(PREFIX + key)
  const choose = (name: string | RegExp) => button(page, name).click()
  const press = (key: string) => choose(words(key))
  // The same words can stand in several places at once, and Playwright fails an expectation whose
  // locator matches more than one element, so the last match is judged.
  const see = (key: string) => expect(shown(page, words(key)).last()).toBeVisible()
  const paper = async (name: string): Promise<SampleFile> => ({
    name,
    mimeType: 'application/pdf',
    buffer: await (await page.request.get(`/local/papers/${name}`)).body(),
  })
  return {
    words,
    choose,
    press,
    see,
    paper,
    /** From the insurance tab to the answer after the reading. */
    async begin(name: string) {
      await choose(tile)
      await pickFile(page, await paper(name))
      await press('summaryUploadDoc.button.validateDocument')
    },
    arrivals: async (): Promise<Arrival[]> => (await page.request.get('/local/uploads')).json(),
    // Reads the stored PDF back and gives one width per page, in page order. The widths serve as
    // marks that tell which pages arrived and in what order; they are rounded because PDF sizes
    // are often fractions.
    async pageWidths({ id }: Arrival) {
      const pdf = await PDFDocument.load(await (await page.request.get(`/local/uploads/${id}`)).body())
      return pdf.getPages().map((one) => Math.round(one.getWidth()))
    },
  }
}

/**
 * Sets what the next reading will find. A refused call fails here, rather than later on a screen
 * that shows an unexpected category.
 */
const dictate = (page: Page, data: object) =>
  page.request.post('/local/recognition', { data, failOnStatusCode: true })

/** From now on the camera is held sideways, which tells its pages from the earlier ones. */
const turnCamera = (page: Page) =>
  page.evaluate(() => {
    // Replaces the method inside the page that is already loaded, so it affects cameras opened
    // from now on and is gone after a reload.
    MediaDevices.prototype.getUserMedia = async () => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 1600, height: 1200 })
      // A canvas stream delivers a frame when the canvas is painted, so it is repainted every 100
      // ms; a still canvas could leave the camera without a picture.
      setInterval(() => canvas.getContext('2d')!.fillRect(0, 0, 1600, 1200), 100)
      return canvas.captureStream()
    }
  })

for (const [language, edition] of Object.entries(editions)) {
  const { cares } = edition

  test.describe(language, () => {
    test.beforeEach(async ({ app, page }) => {
      await installCamera(page)
      await app.stayInToday()
      await app.openAs(member(101), { language })
    })

    test('two photographed pages and a prescription arrive as one request', async ({ app, page }) => {
      const { choose, press, see, paper, arrivals, pageWidths, words } = flow(page, edition)
      await dictate(page, { category: 'invoice' })
      // The reading stays unanswered until endReading() is called, which keeps the waiting screen
      // up long enough to be checked.
      const endReading = await app.hold({ path: READING })
      await choose(edition.tile)
      await photographPage(page)
      // Has to come between the two photographs: the differing shapes are what the page widths at
      // the end are compared by.
      await turnCamera(page)
      await press('summaryUploadDoc.button.multiPageDoc')
      await photographPage(page)
      await see('summaryUploadDoc.button.addPage')
      await app.expectAccessible()
      await press('summaryUploadDoc.button.validateDocument')
      await see('fakeInfos.first')
      await endReading()

      await see('category.invoice.question')
      await app.expectAccessible()
      await press('confirmCategory.yes')
      // The search must narrow the list to cares that fit the word: glasses can still be chosen
      // afterwards, while Consultation has to disappear.
      await page.getByRole('searchbox').fill(language === 'fr' ? 'monture' : 'frame')
      await expect(button(page, 'Consultation')).toBeHidden()
      await app.expectAccessible()
      await choose(cares.glasses)
      await see('beneficiary.title')
      await app.expectAccessible()
      await choose('Zoé')

      // The first press sends nothing: glasses without a prescription bring up a warning, and the
      // way back leads to the summary, where the prescription is added.
      await press('summaryUploadDoc.button.upload')
      await see('missingDocumentWarning.title_one')
      await app.expectAccessible()
      await press('missingDocumentWarning.buttons.goBack')
      await app.expectAccessible()
      await press('category.prescription.add')
      await pickFile(page, await paper('ordonnance.pdf'))
      // Holding the upload keeps the progress screen in place. It has to be set before the button
      // is pressed, or the sending could be over before anything is checked.
      const endSending = await app.hold({ path: '/insurance_documents', method: 'POST' })
      // The double click checks that an impatient second press doesn't send the papers twice; a
      // repeated upload would show up in the list of kinds below. The anchors keep longer labels
      // that contain the same words from matching.
      await button(page, new RegExp(`^${words('summaryUploadDoc.button.upload')}$`)).dblclick()
      await see('summaryUploadDoc.sending.title')
      // The number must have left zero: "7 %" and "42%" match, "0 %" doesn't.
      await expect(
        page
          .getByText(/^[1-9]\d*\s?%$/)
          .filter({ visible: true })
          .first(),
      ).toBeVisible()
      await app.expectAccessible()
      await endSending()
      await see('successfulDocUpload.title')
      await app.expectAccessible()

      const sent = await arrivals()
      const kindOf = ({ fields }: Arrival) => fields.selected_refund_request_document_category
      // The order of arrival isn't part of the check, so the kinds are sorted. Comparing the whole
      // list also catches a missing or repeated document.
      expect(sent.map(kindOf).sort()).toEqual(['invoice', 'prescription'])
      // The group id is taken from the first arrival and then expected of each one, which proves
      // that both papers belong to the same request.
      const { document_group_id } = sent[0]!.fields
      for (const { fields } of sent)
        expect(fields).toMatchObject({
          document_group_id,
          selected_beneficiary_id: '203',
          selected_care_hub: 'lunettes',
        })
      // The upright page comes first, then the sideways one. With a long side of 842, a 3:4
      // picture is 631.5 wide, rounded to 632; turned sideways it is 842 wide.
      expect(await pageWidths(sent.find((one) => kindOf(one) === 'invoice')!)).toEqual([632, 842])

      await press('successfulDocUpload.buttons.understood')
      await expect(page.getByRole('heading', { name: edition.inProgress })).toBeVisible()
      await expect(button(page, new RegExp(`${cares.glasses} (Aujourd|Today)`))).toBeInViewport()
    })

    test('where sending is pointless, the app says why and offers the way on', async ({ app, page }) => {
      const { begin, choose, press, see, paper, arrivals, words } = flow(page, edition)
      // This paper is turned away as soon as its category is confirmed. The next one gets further,
      // because its warning depends on the care and the person as well.
      await begin('feuille-de-soins.pdf')
      await press('confirmCategory.yes')
      await see('feuilleDeSoinsNotNeeded.title')
      await app.expectAccessible()
      await press('feuilleDeSoinsNotNeeded.buttons.validate')

      await begin('releve.pdf')
      await press('confirmCategory.yes')
      await choose('Consultation')
      await choose('Camille')
      await see('uselessDecompteWarning.paragraph2.forCurrentUser')
      await app.expectAccessible()
      await press('uselessDecompteWarning.buttons.close')

      await begin('facture-dentiste.pdf')
      await press('confirmCategory.yes')
      await choose(cares.cosmetic)
      await see('careTypesNotCovered.title')
      await app.expectAccessible()
      await press('careTypesNotCovered.buttons.close')
      // Closing the warning leads back to the choice of care with the invoice kept, so another
      // care can be picked without uploading again.
      await choose(cares.glasses)
      await choose('Camille')
      await see('noRemainingUsage.forCurrentUser')
      await app.expectAccessible()
      await press('noRemainingUsage.buttons.sendAnyway')

      // Another care keeps the person and the papers, of which one is now spare.
      await press('category.prescription.add')
      await pickFile(page, await paper('ordonnance.pdf'))
      // Matches the summary tile, whose label holds the care followed by the words for changing
      // it. Going from glasses to the osteopath is what makes the prescription spare.
      await choose(new RegExp(`${cares.glasses}.*${words('summaryUploadDoc.change')}`))
      await choose(cares.osteopath)
      await press('documentCheck.buttons.validate')
      await press('summaryUploadDoc.button.upload')
      await see('spareDocumentsWarning.subtitle')
      await app.expectAccessible()
      await press('spareDocumentsWarning.buttons.useful')
      await see('successfulDocUpload.title')
      // An array given to toMatchObject must also match in length, so this proves that the spare
      // prescription stayed behind. Person 201 is Camille, chosen before the care was changed.
      expect((await arrivals()).map(({ fields }) => fields)).toMatchObject([
        { selected_refund_request_document_category: 'invoice', selected_beneficiary_id: '201' },
      ])
    })

    test('another person on the summary meets the limit, and comes back to the summary', async ({ page }) => {
      const { begin, choose, press, words } = flow(page, edition)
      const tileOf = (name: string) => new RegExp(`${name}.*${words('summaryUploadDoc.change')}`)
      await begin('facture-dentiste.pdf')
      await press('confirmCategory.yes')
      await choose(cares.glasses)
      await choose('Zoé')
      // Changing the person from the summary runs the check on remaining usage again. Zoé passed
      // it without a warning; Camille gets one, and sending anyway must return to the summary
      // instead of uploading at once.
      await choose(tileOf('Zoé'))
      await choose('Camille')
      await press('noRemainingUsage.buttons.sendAnyway')
      await expect(button(page, tileOf('Camille'))).toBeVisible()
    })

    test('a request that is half sent is cancelled, and nothing of it stays', async ({ app, page }) => {
      const { begin, choose, press, see, paper, arrivals } = flow(page, edition)
      await begin('facture-dentiste.pdf')
      await press('confirmCategory.yes')
      await choose(cares.glasses)
      await choose('Zoé')
      await press('category.prescription.add')
      await pickFile(page, await paper('ordonnance.pdf'))
      // One of the two uploads is refused and the other arrives, which leaves the request half
      // sent.
      await app.fault({ path: '/insurance_documents', method: 'POST', status: 503, times: 1 })
      await press('summaryUploadDoc.button.upload')
      await see('documentsUploadError.text')
      await app.expectAccessible()
      await press('documentsUploadError.buttons.cancel')

      // The first attempt to cancel fails, so the screen has to say so and allow a second try.
      await app.fault({ path: '/insurance_documents/*', method: 'DELETE', status: 400, times: 1 })
      await press('cancelRequest.buttons.validate')
      await see('cancelRequest.failed')
      await app.expectAccessible()
      const deleted: string[] = []
      // Listens from after the failed attempt and keeps successful deletions, in the order of
      // their answers. The address is cut after "/api", so ".../api/insurance_documents/7" becomes
      // "/insurance_documents/7".
      page.on('response', (answer) => {
        if (answer.request().method() === 'DELETE' && answer.ok())
          deleted.push(answer.url().replace(/.*\/api/, ''))
      })
      await press('cancelRequest.buttons.validate')
      await see('home.subtitle')
      await app.expectAccessible()

      // The list still holds the paper after its deletion, which is how its id and group can be
      // compared with the addresses that were called.
      const [{ id, fields }] = (await arrivals()) as [Arrival]
      // The order matters: the document goes first, then the group that held it.
      expect(deleted).toEqual([
        `/insurance_documents/${id}`,
        `/insurance_document_groups/${fields.document_group_id}`,
      ])
      // Clearing the storage may finish after the home screen appears, so it is polled. The care
      // field stands for the whole draft.
      await expect.poll(async () => JSON.stringify(await app.storage())).not.toContain('selected_care_hub')
    })
  })
}

test.describe('bad input', () => {
  test.beforeEach(({ app }) => app.openAs(member(101)))

  test('a slow reading, a broken page and going back lose and double nothing', async ({ app, page }) => {
    const { choose, press, see, arrivals, pageWidths } = flow(page, editions.en)
    const whole = await samplePdf('broken')
    const endReading = await app.hold({ path: READING })
    await choose(editions.en.tile)
    await pickFile(page, await samplePdf('first'))
    await press('summaryUploadDoc.button.multiPageDoc')
    // Cut to its first 200 bytes, the PDF can't be read as a document, yet it still takes its
    // place as page 2.
    await pickFile(page, { ...whole, buffer: whole.buffer.subarray(0, 200) })
    await press('summaryUploadDoc.button.addPage')
    await pickFile(page, await samplePdf('last'))
    await press('summaryUploadDoc.button.validateDocument')
    await expect(page.getByText('We couldn’t read page 2')).toBeVisible()
    await button(page, 'Page 2 of 3').click()
    await button(page, 'Take out page 2').click()

    await goBack(page)
    await press('cancelRequest.buttons.goBack')
    // The reading is still held here, so the app has to stop waiting and let the category be
    // chosen by hand. The late answer is released after that, and must not disturb the request.
    await press('summaryUploadDoc.button.validateDocument')
    await see('selectCategory.unread')
    await endReading()
    await goBack(page)
    await dictate(page, { category: 'other' })
    await press('summaryUploadDoc.button.validateDocument')
    await press('category.invoice.title')
    await choose('Alternative medicine')
    await choose('Zoé')
    await press('documentCheck.buttons.validate')
    await press('noMoreDocsToUpload.buttons.validate')
    await see('successfulDocUpload.title')
    // One arrival with two pages: the broken page is gone, and neither the slow reading nor going
    // back has doubled anything. 595 is the width of an A4 page in points, rounded.
    expect(await Promise.all((await arrivals()).map(pageWidths))).toEqual([[595, 595]])
  })

  test('a paper that is found on the server afterwards no longer reads as not sent', async ({
    app,
    page,
  }) => {
    const { begin, choose, press, see, arrivals } = flow(page, editions.en)
    await begin('facture-dentiste.pdf')
    await press('confirmCategory.yes')
    await press('selectCareTypeScreen.buttons.continueManual')
    await choose('Julien')
    // The paper reaches the server but its answer is lost. With the files unavailable too, the app
    // can't find out that it arrived, so it reads as not sent.
    await app.fault({ path: '/insurance_documents', method: 'POST', cut: 'after' })
    await app.fault({ path: '/files/*', status: 503 })
    await press('summaryUploadDoc.button.upload')
    await press('documentsUploadError.buttons.goBack')
    await expect(page.getByText('· not sent')).toHaveCount(1)

    // Lifts both faults, so that the check made on returning to the app can succeed.
    await page.request.delete('/local/faults')
    await page.evaluate(() => {
      // Imitates leaving the app and coming back. The property must be configurable, or defining
      // it a second time in this loop would throw.
      for (const value of ['hidden', 'visible']) {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true })
        document.dispatchEvent(new Event('visibilitychange'))
      }
    })
    await expect(page.getByText('· not sent')).toHaveCount(0)
    await press('summaryUploadDoc.button.upload')
    await see('successfulDocUpload.title')
    // The second press on upload must finish the request without sending the paper again.
    expect(await arrivals()).toHaveLength(1)
  })

  test('after a lost answer and a duplicate, each document has arrived once', async ({ app, page }) => {
    const { begin, choose, press, see, paper, arrivals } = flow(page, editions.en)
    app.expectFailure('/insurance_documents')
    await begin('facture-dentiste.pdf')
    await press('confirmCategory.yes')
    await choose('Glasses')
    await choose('Zoé')
    await press('category.prescription.add')
    await pickFile(page, await paper('ordonnance.pdf'))
    // The group can't be created on the first try, so both papers still have to be sent on the
    // next one.
    await app.fault({ path: '/insurance_document_groups', status: 503, times: 1 })
    await press('summaryUploadDoc.button.upload')
    await see('notSent')
    // The file on the server can't be compared, so only the answer to the second try tells.
    await app.fault({ path: '/files/*', status: 503 })
    // The server gets the first file, but the connection breaks before its answer.
    await page.evaluate(() => {
      // Keeps the real method, because the replacement has to pass every request on; it changes
      // what the page sees, not what the server receives.
      const { send } = XMLHttpRequest.prototype
      XMLHttpRequest.prototype.send = function (body) {
        if (body instanceof FormData) {
          // Put back on the first form upload, so one paper is affected. Requests without a form
          // pass through and leave the trap set.
          XMLHttpRequest.prototype.send = send
          // An own property hides the status of the real answer, so the app reads 504 for a file
          // that the server has stored.
          Object.defineProperty(this, 'status', { value: 504 })
        }
        send.call(this, body)
      }
    })
    await press('summaryUploadDoc.button.upload')
    await press('documentsUploadError.buttons.goBack')
    // One paper got through with its answer, the other is in doubt.
    await expect(page.getByText('· not sent')).toHaveCount(1)
    await press('summaryUploadDoc.button.upload')
    await press('successfulDocUpload.buttons.understood')
    // Three would mean that the paper in doubt was stored twice.
    expect(await arrivals()).toHaveLength(2)

    // The same invoice once more, now in a new request: it has to be recognised as known. Removing
    // it leaves nothing to send, so the button is disabled and the count stays at two.
    await begin('facture-dentiste.pdf')
    await press('confirmCategory.yes')
    await press('selectCareTypeScreen.buttons.continueManual')
    await choose('Julien')
    await press('summaryUploadDoc.button.upload')
    await expect(shown(page, editions.en.t('frShared:customDocumentUpload.known.title'))).toBeVisible()
    await app.expectAccessible()
    await press('documentsUploadError.buttons.goBack')
    await choose(/^Remove/)
    await expect(button(page, /^Send$/)).toBeDisabled()
    expect(await arrivals()).toHaveLength(2)
  })
})

import type { Page } from '@playwright/test'
import { PDFDocument } from 'pdf-lib'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { browserBack } from '../harness/browserBack'
import { installCamera, samplePdf, samplePicture, startAndCut, storedFiles } from '../harness/papers'
import { addPaper, chooseFile, confirmPaper } from './papers'

const lotte = member(2101)
const nl = textsOf('be', 'nl')
const inDutch = { language: 'nl' }

const FORM = 'app:postCare.getReimbursed'
const SEND = '/users/2101/reimbursement_request_with_documents'

const reason = (name: string) => nl(`app:postCare.reimbursementReasons.${name}`)
const card = (slot: string) => new RegExp(`^${nl(`${FORM}.${slot}Button`)}`)
/** What the fund has paid. */
const statement = new RegExp(`^${nl('beShared:documentType.mutuality_listing')}`)
const send = (page: Page) => button(page, nl(`${FORM}.send`))
const success = (page: Page) => heading(page, nl('app:postCare.successTitle'))

interface Arrival {
  id: number
  fileName: string
  fields: object
}
const arrived = async (page: Page): Promise<Arrival[]> => (await page.request.get('/local/uploads')).json()

async function startClaim(page: Page, firstName: string) {
  await button(page, nl('app:homeScreen.getReimbursed.button')).click()
  await button(page, new RegExp(`^\\W*${firstName}$`, 'u')).click()
}

async function chooseReason(page: Page, category: string, name: string) {
  await button(page, new RegExp(`^${nl(`app:coverage.category.${category}.title`)}`)).click()
  await button(page, new RegExp(`^\\W*${reason(name)}$`, 'u')).click()
}

async function photograph(page: Page) {
  await page
    .getByRole('tab', { name: nl('commonMobile:documentPicker.camera.tab') })
    .last()
    .click()
  await button(page, nl('commonMobile:documentPicker.camera.take')).click()
}

test('two photographed pages and an earlier prescription go out once, after a cut line', async ({
  app,
  page,
}) => {
  await installCamera(page)
  await app.openAs(lotte, inDutch)
  await startClaim(page, 'Noor')
  await chooseReason(page, 'consultation_or_therapy', 'physiotherapy')

  await button(page, card('invoice')).click()
  await photograph(page)
  await button(page, nl('app:documentUpload.addPageButton')).click()
  await photograph(page)
  await expect(button(page, 'Pagina 2 van 2')).toHaveAttribute('aria-current', 'true')
  await confirmPaper(page)

  await send(page).click()
  await expect(shown(page, nl(`${FORM}.missingRequiredDocuments`))).toBeVisible()
  // The message lies over none of the cards that add a paper.
  for (const slot of [card('invoice'), card('prescription'), statement])
    await button(page, slot).click({ trial: true, timeout: 2000 })

  await button(page, card('prescription')).click()
  await button(page, nl('app:postCare.selectPrescriptionAction.pick')).click()
  await expect(heading(page, 'Voorschriften van Noor')).toBeVisible()
  // Her other prescription hasn't been processed yet.
  await expect(button(page, /N° \d+ - Voorschrift/)).toHaveCount(1)
  await button(page, /N° 12/).click()
  await confirmPaper(page)
  const comment = page.getByRole('textbox', { name: nl(`${FORM}.comment`) })
  await comment.fill('Derde en vierde zitting')
  await app.expectAccessible()

  await app.fault({ path: SEND, cut: 'before' })
  app.expectFailure(/An error has occurred while creating the reimbursement request/)
  await send(page).click()
  await expect(shown(page, nl('commonMobile:noAnswer'))).toBeVisible()
  await expect(button(page, card('invoice'))).toContainText(/Document vervangen \(\d,\d\d\sMB\)/)
  await expect(button(page, card('prescription'))).toContainText('N° 12')
  await expect(comment).toHaveValue('Derde en vierde zitting')

  await page.request.delete('/local/faults')
  await pressTwice(send(page))
  await expect(success(page)).toBeVisible()
  await button(page, nl('app:postCare.successButton')).click()
  await expect(button(page, /N° 17 - Factuur/)).toContainText('Noor')

  const files = await arrived(page)
  expect(files).toMatchObject([
    {
      fileName: 'insurance_document',
      fields: {
        beneficiary_id: 2103,
        declared_care_act_type: 'physiotherapy',
        request_type: 'claim',
        existing_documents_ids: [3204],
        comment_from_user: 'Derde en vierde zitting',
      },
    },
  ])
  const pdf = await PDFDocument.load(await (await page.request.get(`/local/uploads/${files[0]!.id}`)).body())
  expect(pdf.getPageCount()).toBe(2)
})

test('a speech therapist’s invoice, a second one, the fund’s statement and a prescription are one claim', async ({
  app,
  page,
}) => {
  await installCamera(page)
  await app.openAs(lotte, inDutch)
  await startClaim(page, 'Noor')
  await page.getByRole('searchbox').fill('logopedist')
  await button(page, reason('specialist_consultation')).click()

  await button(page, card('invoice')).click()
  await photograph(page)
  await confirmPaper(page)
  await button(page, nl('app:documentUpload.addPageButton')).click()
  await chooseFile(page, await samplePdf('tweede'))
  await confirmPaper(page)
  await addPaper(page, statement, await samplePdf('ziekenfonds'))
  await button(page, card('prescription')).click()
  await addPaper(page, nl('app:postCare.selectPrescriptionAction.upload'), await samplePdf('voorschrift'))
  await app.expectAccessible()
  await send(page).click()
  await expect(success(page)).toBeVisible()

  const files = await arrived(page)
  expect(files).toMatchObject(
    ['insurance_document', 'medical_document', 'mutuality_document'].map((fileName) => ({
      fileName,
      fields: { beneficiary_id: 2103, declared_care_act_type: 'specialist_consultation' },
    })),
  )
  const pdf = await PDFDocument.load(await (await page.request.get(`/local/uploads/${files[0]!.id}`)).body())
  expect(pdf.getPageCount()).toBe(2)
})

/** Fills in a claim for physiotherapy, with an invoice and a new prescription. */
async function fillPhysiotherapy(page: Page) {
  await startClaim(page, 'Lotte')
  await chooseReason(page, 'consultation_or_therapy', 'physiotherapy')
  await addPaper(page, card('invoice'), await samplePdf())
  await button(page, card('prescription')).click()
  await addPaper(page, nl('app:postCare.selectPrescriptionAction.upload'), await samplePdf('voorschrift'))
}

for (const cut of ['before', 'middle', 'answer'] as const) {
  const arrives = cut === 'answer'

  test(`a claim whose line is cut (${cut}) is made once by a second press`, async ({ app, page }) => {
    await app.openAs(lotte, inDutch)
    await fillPhysiotherapy(page)
    app.expectFailure(/An error has occurred while creating the reimbursement request/)
    const cutLine = await startAndCut(app, { path: SEND, cut }, () => send(page).click())
    await app.fault({ path: '/users/2101/reimbursement_request', status: 500 })
    await cutLine()
    await expect(shown(page, nl('commonMobile:noAnswer'))).toBeVisible()
    expect(await arrived(page)).toHaveLength(arrives ? 2 : 0)

    await page.request.delete('/local/faults')
    await send(page).click()
    await expect(success(page)).toBeVisible()
    expect(await shown(page, nl('commonMobile:noAnswer')).count()).toBe(0)
    expect(await arrived(page)).toHaveLength(2)
    await expect.poll(() => storedFiles(page)).not.toContainEqual(expect.stringContaining('uploads'))
    await button(page, nl('app:postCare.successButton')).click()
    await expect(shown(page, nl('app:userDocument.documentStatus.upload_failed.title'))).toHaveCount(0)
  })
}

test('a claim that was refused waits among the documents once its form is left', async ({ app, page }) => {
  await app.openAs(lotte, inDutch)
  await fillPhysiotherapy(page)
  await app.fault({ path: SEND, status: 500 })
  app.expectFailure(/An error has occurred while creating the reimbursement request/)
  await send(page).click()
  await expect(shown(page, nl('commonMobile:noAnswer'))).toBeVisible()
  for (let screens = 4; screens; screens--) await goBack(page)

  await page.getByRole('tab', { name: nl('app:homeScreen.tab.documentsJournal') }).click()
  await button(page, new RegExp(nl('app:userDocument.documentStatus.upload_failed.title'))).click()
  await button(page, nl('app:userDocument.documentStatus.upload_failed.secondaryButton')).click()
  await button(page, nl('commonMobile:unsentRequest.delete')).click()
  await expect(shown(page, nl('app:userDocument.documentStatus.upload_failed.title'))).toHaveCount(0)
  await expect.poll(() => storedFiles(page)).not.toContainEqual(expect.stringContaining('uploads'))
  expect(await arrived(page)).toEqual([])
})

test('a claim that was refused waits while the next one in the same visit goes', async ({ app, page }) => {
  await app.openAs(lotte, inDutch)
  await fillPhysiotherapy(page)
  await app.fault({ path: SEND, status: 500, times: 1 })
  app.expectFailure(/An error has occurred while creating the reimbursement request/)
  await send(page).click()
  await expect(shown(page, nl('commonMobile:noAnswer'))).toBeVisible()
  await goBack(page)
  await goBack(page)

  await chooseReason(page, 'hospitalization', 'medical_care_in_hospital')
  await addPaper(page, card('invoice'), await samplePdf('ziekenhuis'))
  await send(page).click()
  await expect(success(page)).toBeVisible()
  expect(await arrived(page)).toHaveLength(1)
  await button(page, nl('app:postCare.successButton')).click()
  await expect(shown(page, nl('app:userDocument.documentStatus.upload_failed.title'))).toBeVisible()
})

for (const cut of ['before', 'answer'] as const) {
  const arrives = cut === 'answer'

  test(`a claim that the end of the app cut short ${arrives ? 'is found again' : 'waits, with its papers alone'}`, async ({
    app,
    page,
  }) => {
    await app.openAs(lotte, inDutch)
    await fillPhysiotherapy(page)
    await startAndCut(app, { path: SEND, cut }, () => send(page).click())
    await expect.poll(() => arrived(page)).toHaveLength(arrives ? 2 : 0)
    await page.goto('/app')
    await page.request.delete('/local/faults')

    await page.getByRole('tab', { name: nl('app:homeScreen.tab.documentsJournal') }).click()
    const notSent = button(page, new RegExp(nl('app:userDocument.documentStatus.upload_failed.title')))
    if (!arrives) {
      await expect(notSent).toContainText('Lotte')
      expect(await storedFiles(page)).toEqual([
        expect.stringContaining('uploads'),
        expect.stringContaining('uploads'),
      ])
      await notSent.click()
      await expect(button(page, 'Pagina 2 van 2')).toBeVisible()
      await app.expectAccessible()
      await button(page, nl('app:userDocument.documentStatus.upload_failed.primaryButton')).click()
      await expect(shown(page, nl('app:userDocument.documentStatus.in_progress.subLabel'))).toBeVisible()
      await goBack(page)
    }
    await expect(shown(page, /^N° 18 /)).toBeVisible()
    await expect(notSent).toHaveCount(0)
    expect(await arrived(page)).toHaveLength(2)
    await expect.poll(() => storedFiles(page)).not.toContainEqual(expect.stringContaining('uploads'))
  })
}

test('a search without a match offers the listing, and a hospital claim names its stay', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  await startClaim(page, 'Karim')
  const search = page.getByRole('searchbox')
  await search.fill('xylofoon')
  await expect(button(page, reason('mutuality_listing'))).toBeVisible()
  await expect(button(page, reason('specialist_consultation'))).toBeHidden()
  await search.fill('')

  await chooseReason(page, 'hospitalization', 'hospitalization')
  await button(page, new RegExp(`^${nl('app:hospitalizationType.disease')}`)).click()
  await addPaper(page, card('invoice'), await samplePdf())
  await send(page).click()
  await expect(success(page)).toBeVisible()
  expect(await arrived(page)).toMatchObject([
    { fields: { beneficiary_id: 2102, hospitalization_declaration_id: 3301 } },
  ])
})

test('a quote for crowns offers the blank form and goes out with its three papers', async ({ app, page }) => {
  await app.openAs(lotte, inDutch)
  await button(page, nl('app:homeScreen.preCare.link')).click()
  await button(page, /tand/i).click()
  await button(page, /^\W*Lotte$/u).click()
  await expect(shown(page, nl('app:preCare.memberNotCovered', { firstname: 'Lotte' }))).toBeVisible()
  await button(page, reason('dental_crowns')).click()

  await app.fault({ path: '/public_files/dental_forms/dental_prosthesis', status: 400, times: 1 })
  app.expectFailure(/Failed to retrieve dental form/)
  const blankForm = button(page, nl('app:postCare.dentalFormDownload.title'))
  await blankForm.click()
  await expect(shown(page, nl('app:postCare.dentalFormDownload.failed'))).toBeVisible()
  const download = page.waitForRequest(/dental_prosthesis\?lang=nl/)
  await blankForm.click()
  await download
  await expect(button(page, nl('commonMobile:documentPreview.zoomIn'))).toBeVisible()
  await goBack(page)

  for (const slot of ['detailedQuote', 'dentalForm', 'medicalImagery'])
    await addPaper(page, card(slot), await samplePdf(slot))
  await send(page).click()
  await expect(success(page)).toBeVisible()
  const fields = { request_type: 'quote', declared_care_act_type: 'dental_crowns' }
  expect(await arrived(page)).toMatchObject(
    ['dental_form_document', 'medical_imagery_document', 'detailed_quote_document'].map((fileName) => ({
      fileName,
      fields,
    })),
  )
})

test('chosen files survive bad ones, aren’t left without a question, and a reload sends nothing', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  await startClaim(page, 'Lotte')
  await chooseReason(page, 'dental', 'orthodontic_treatment')
  await addPaper(page, card('invoice'), await samplePdf())

  await button(page, statement).click()
  await chooseFile(page, { name: 'brief.pdf', mimeType: 'application/pdf', buffer: Buffer.from('tekst') })
  await expect(shown(page, nl('commonMobile:documentPicker.error.wrongKind'))).toBeVisible()
  const picture = await samplePicture(page)
  await chooseFile(page, picture)
  await button(page, nl('app:documentUpload.addPageButton')).click()
  await chooseFile(page, { ...picture, buffer: picture.buffer.subarray(0, 60) })
  await expect(shown(page, nl('commonMobile:documentPicker.error.wrongKind'))).toBeVisible()
  await chooseFile(page, await samplePdf('achterkant'))
  await expect(button(page, 'Pagina 2 van 2')).toBeVisible()
  const question = page.getByRole('alertdialog')
  await browserBack(page)
  await question.getByRole('button', { name: nl('commonMobile:unsentRequest.delete') }).click()
  await browserBack(page)

  for (const leave of [goBack, browserBack]) {
    await leave(page)
    await question.getByRole('button', { name: nl('app:postCare.onLeave.stay') }).click()
    await expect(button(page, card('invoice'))).toContainText(nl(`${FORM}.replaceDocument`))
  }
  await goBack(page)
  await question.getByRole('button', { name: nl('app:postCare.onLeave.leave') }).click()
  await button(page, reason('orthodontic_treatment')).click()
  await expect(button(page, card('invoice'))).toContainText(nl(`${FORM}.mandatory`))

  await addPaper(page, card('invoice'), await samplePdf())
  await expect(send(page)).toBeVisible()
  await page.reload()
  await expect(button(page, nl('app:homeScreen.getReimbursed.button'))).toBeVisible()
  expect(await arrived(page)).toEqual([])
})

test('somebody whose cover starts later can’t be chosen', async ({ app, page }) => {
  await page.request.post('/local/be/members/2101/switches/baby-covered-later', { failOnStatusCode: true })
  await app.openAs(lotte, inDutch)
  await button(page, nl('app:homeScreen.getReimbursed.button')).click()
  await expect(shown(page, /^Gedekt vanaf/)).toBeVisible()
  await expect(page.getByRole('button', { name: /Gedekt vanaf/, disabled: false })).toHaveCount(0)
})

test('a member who is alone isn’t asked who, and failed reasons can be loaded again', async ({
  app,
  page,
}) => {
  await app.openAs(member(2110), inDutch)
  await app.fault({ path: '/reimbursement_request/required_documents_per_type', status: 400 })
  await button(page, nl('app:homeScreen.getReimbursed.button')).click()
  const retry = button(page, nl('app:cta.retry'))
  await expect(retry).toBeVisible()
  await page.request.delete('/local/faults')
  await retry.click()
  await button(page, new RegExp(`^${nl('app:coverage.category.hospitalization.title')}`)).click()
  // A stay that nobody declared can still be claimed.
  await expect(button(page, reason('hospitalization'))).toBeVisible()
})

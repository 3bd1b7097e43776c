import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { samplePdf, samplePicture, startAndCut } from '../harness/papers'
import { addPaper } from './papers'

const lotte = member(2101)
const nl = textsOf('be', 'nl')
const inDutch = { language: 'nl' }

// Rows that are out of sight aren't on the page.
test.use({ viewport: { width: 390, height: 1800 } })
// After a sign-out the phone's region decides the country.
test.use({ locale: 'nl-BE' })

const UNBLOCK = 'app:reimbursementRequests.unblockRequest'
const APPROVAL = 'app:coverage.reimbursementFlow.requestApproval'
const FAILED = 'app:userDocument.documentStatus.upload_failed'
const UPLOAD = '/users/*/upload_document'

const read = async (page: Page, path: string) => (await page.request.get(`/local/${path}`)).json()
const uploaded = async (page: Page) =>
  (await read(page, 'uploads')).map(({ fields }: { fields: Record<string, string> }) => fields)
const declarations = (page: Page) =>
  page.getByRole('button', { name: nl('beShared:documentType.severe_illness_declaration') })

/** A stay that lacks something reads alike. */
const blockedRequest = (page: Page) => {
  const [title, status] = ['requestTitle.claim', 'requestStatus.blocked'].map((key) =>
    nl(`app:reimbursementRequests.${key}`),
  )
  return page.getByRole('button', { name: new RegExp(`^${title}.*${status}`) })
}

test('a blocked request is completed: a failed upload stops it, and the next try sends only that paper', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  const row = blockedRequest(page)
  const send = button(page, nl(`${UNBLOCK}.send`))
  await row.click()
  await expect(send).toBeDisabled()
  await goBack(page)
  await follow(page, 'zadizizavedi://unblock-reimbursement-request/3501')

  const slot = (type: string) => new RegExp(`^${nl(`${UNBLOCK}.slot.${type}`)}`)
  for (const type of ['claim', 'prescription', 'mutuality_document'])
    await addPaper(page, slot(type), await samplePdf(type))
  await page.getByLabel(nl(`${UNBLOCK}.explanation`)).fill('Alles zit erbij')

  // The later fault meets the first upload.
  await app.fault({ path: UPLOAD, status: 500, times: 1 })
  await app.fault({ path: UPLOAD, delay: 1, times: 1 })
  app.expectFailure(/while uploading a document/)
  await send.dblclick()
  await expect(shown(page, nl(`${UNBLOCK}.failed`))).toBeVisible()
  await expect(button(page, slot('prescription'))).toContainText(nl('app:uploadSlot.error'))
  await expect(shown(page, nl('app:uploadSlot.done'), { exact: true })).toHaveCount(2)
  expect(await read(page, 'be/unblockings')).toEqual([])
  await app.expectAccessible()

  await app.fault({ path: '/reimbursement_request/*/unblock', status: 400, times: 1 })
  await send.click()
  await expect(shown(page, nl('app:uploadSlot.done'), { exact: true })).toHaveCount(3)
  await expect(shown(page, nl(`${UNBLOCK}.failed`))).toBeVisible()
  await send.click()
  await expect(heading(page, nl(`${UNBLOCK}.successScreen.title`))).toBeVisible()
  expect(await shown(page, nl('app:errorGeneric')).count()).toBe(0)

  expect(await uploaded(page)).toMatchObject(
    ['claim', 'mutuality_document', 'prescription'].map((document_type) => ({
      document_type,
      beneficiary_id: '2103',
      submit_claim: 'false',
    })),
  )
  const [invoice, mutuality, prescription] = await read(page, 'uploads')
  expect(await read(page, 'be/unblockings')).toEqual([
    {
      id: 3501,
      textual_explanation: 'Alles zit erbij',
      insurance_document_id: invoice.id,
      medical_document_id: prescription.id,
      mutuality_document_id: mutuality.id,
    },
  ])
  await expect(page.getByRole('tab', { name: nl('app:homeScreen.tab.careJournal') })).toBeVisible()
  await expect(row).toHaveCount(0)

  // The link of the insurer's mail asks for nothing again.
  await follow(page, 'zadizizavedi://unblock-reimbursement-request/3501')
  await expect(heading(page, nl(`${UNBLOCK}.nothingMissing`))).toBeVisible()
})

test('neither a paper nor the request goes twice when an answer is lost, also after the form was left', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  const row = blockedRequest(page)
  const send = button(page, nl(`${UNBLOCK}.send`))
  const invoice = new RegExp(`^${nl(`${UNBLOCK}.slot.claim`)}`)
  await row.click()
  await addPaper(page, invoice, await samplePdf())
  app.expectFailure(/while uploading a document/)
  const cutUpload = await startAndCut(app, { path: '/users/2101/upload_document', cut: 'answer' }, () =>
    send.click(),
  )
  await app.fault({ path: '/user_documents', status: 500 })
  await cutUpload()
  await expect(button(page, invoice)).toContainText(nl('app:uploadSlot.error'))
  await goBack(page)
  await page.request.delete('/local/faults')
  await row.click()
  await expect(button(page, invoice)).toContainText(nl('app:uploadSlot.done'))

  const path = '/reimbursement_request/3501/unblock'
  const cutRequest = await startAndCut(app, { path, cut: 'answer' }, () => send.click())
  await app.fault({ path: '/users/2101/reimbursement_request', status: 500 })
  await cutRequest()
  await expect(shown(page, nl('commonMobile:noAnswer'))).toBeVisible()
  await page.request.delete('/local/faults')
  await send.click()
  await expect(heading(page, nl(`${UNBLOCK}.nothingMissing`))).toBeVisible()
  const [paper, ...more] = await read(page, 'uploads')
  expect(more).toEqual([])
  expect(await read(page, 'be/unblockings')).toMatchObject([{ insurance_document_id: paper.id }])
})

test('a blocked quote takes the dentist’s papers', async ({ app, page }) => {
  await page.request.post('/local/be/members/2101/switches/blocked-quote', { failOnStatusCode: true })
  await app.openAs(lotte, inDutch)
  await shown(page, nl('app:reimbursementRequests.requestTitle.quote')).click()
  for (const type of ['dental_form', 'medical_imagery', 'detailed_quote'])
    await addPaper(page, new RegExp(`^${nl(`${UNBLOCK}.slot.${type}`)}`), await samplePdf(type))
  await button(page, nl(`${UNBLOCK}.send`)).click()
  await expect(heading(page, nl(`${UNBLOCK}.successScreen.title`))).toBeVisible()

  const [form, imagery, quote] = await read(page, 'uploads')
  expect(await read(page, 'be/unblockings')).toMatchObject([
    {
      dental_form_document_id: form.id,
      medical_imagery_document_id: imagery.id,
      detailed_quote_document_id: quote.id,
    },
  ])
})

test('a severe-illness declaration fails once, and after a retry stands once among the documents', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  await follow(page, 'zadizizavedi://coverage/severeIllness')
  await button(page, nl(`${APPROVAL}.title`)).click()
  await button(page, nl(`${APPROVAL}.downloadTemplateButton.title`)).click()
  await expect(heading(page, nl(`${APPROVAL}.downloadTemplateButton.title`))).toBeVisible()
  await goBack(page)
  const send = button(page, nl(`${APPROVAL}.title`), { exact: true })
  await expect(send).toBeDisabled()
  await addPaper(page, nl(`${APPROVAL}.uploadDeclarationButton.title`), await samplePdf())
  await app.expectAccessible()

  app.expectFailure(/while uploading a document/)
  const fail = await app.hold({ path: UPLOAD, status: 500 })
  await Promise.all([page.waitForRequest(/\/upload_document$/), send.click()])
  await expect(declarations(page).getByRole('progressbar')).toBeAttached()
  await fail()
  await expect(declarations(page)).toContainText(nl(`${FAILED}.title`))

  await declarations(page).click()
  await button(page, nl(`${FAILED}.primaryButton`)).waitFor()
  await app.expectAccessible()
  await button(page, nl(`${FAILED}.primaryButton`)).dblclick()
  await expect(shown(page, nl('app:userDocument.documentStatus.in_progress.subLabel'))).toBeVisible()
  await goBack(page)
  await expect(declarations(page)).toHaveText([/N° 17.*Lotte/])
  expect(await uploaded(page)).toMatchObject([{ beneficiary_id: '2101', submit_claim: 'true' }])
})

test('an illness shows its period and takes a report for its patient; a failed one is dismissed', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  await button(page, nl('app:careCaseJournal.careType.severe_illness')).click()
  await expect(shown(page, `${day(-200).split('-').reverse().join('/')} - ?`)).toBeVisible()
  await app.expectAccessible()
  await button(page, nl('app:severeIllness.cta')).click()
  await expect(page.getByRole('tab', { name: 'Karim' })).toHaveAttribute('aria-selected', 'true')

  await app.fault({ path: '/users/2103/health_coverage', body: { daily_care: true } })
  await page.getByRole('tab', { name: 'Noor' }).click()
  await expect(shown(page, nl('app:preCare.memberNotCovered', { firstname: 'Noor' }))).toBeVisible()
  await app.expectAccessible()
  await page.getByRole('tab', { name: 'Karim' }).click()

  await addPaper(page, nl('app:preCare.documents.card'), await samplePicture(page))
  await app.fault({ path: UPLOAD, status: 500 })
  app.expectFailure(/while uploading a document/)
  await button(page, nl('app:preCare.documents.send')).click()
  await expect(declarations(page)).toContainText(`Karim${nl(`${FAILED}.title`)}`)
  await declarations(page).click()
  await button(page, nl(`${FAILED}.secondaryButton`)).click()
  await button(page, nl('commonMobile:unsentRequest.delete')).click()
  await expect(shown(page, /^N° /)).toHaveCount(4)
  await expect(declarations(page)).toHaveCount(0)
  await expect(shown(page, nl('app:userDocument.notFound'))).toHaveCount(0)
})

test('an upload that ends after sign-out never shows for the next member', async ({ app, page }) => {
  await app.openAs(lotte, inDutch)
  await button(page, nl('app:homeScreen.preCare.link')).click()
  await button(page, nl('app:preCare.typeChoice.severeIllness.subtitle')).click()
  await addPaper(page, nl('app:preCare.documents.card'), await samplePdf())
  const release = await app.hold({ path: UPLOAD })
  await button(page, nl('app:preCare.documents.send')).click()
  await expect(declarations(page)).toHaveCount(1)

  await page.getByRole('tab', { name: nl('app:tabProfile') }).click()
  await button(page, nl('app:logoutSubmit')).click()
  const question = page.getByRole('alertdialog')
  await expect(question).toContainText(nl('commonMobile:logoutPrompt.unsent'))
  await question.getByRole('button', { name: nl('app:logoutSubmit') }).click()
  await expect(heading(page, nl('commonMobile:landing.headline'))).toBeVisible()
  await follow(page, 'zadizizavedi://login')
  await app.signIn(member(2110))
  app.expectFailure(UPLOAD)
  await release()
  await page.getByRole('tab', { name: nl('app:homeScreen.tab.documentsJournal') }).click()
  await expect(shown(page, nl('app:homeScreen.noDocuments.title'))).toBeVisible()
})

/*
 * Follows reimbursement claims from the choice of specialty, person and papers to the server's
 * record and the refund. The screen tells what the member sees, while listed reads the local
 * server, which shows how many papers really arrived. Many tests break the connection at a chosen
 * moment and then check that pressing again makes one claim and not two. Faults stay until they
 * are deleted, so a test clears them before the press that should succeed. Copies of papers kept
 * on the device are checked through storedFiles.
 */
import type { Page } from '@playwright/test'
import { PDFDocument } from 'pdf-lib'
import {
  backButton,
  button,
  expect,
  goBack,
  heading,
  member,
  pressTwice,
  shown,
  test,
  textsOf,
} from '../harness'
import { pressNotification, sendNotification } from '../harness/arrivals'
import {
  installCamera,
  samplePdf,
  samplePicture,
  startAndCut,
  storedFiles,
  type SampleFile,
} from '../harness/papers'
import { chooseFile, openSource, photograph, row } from './papers'

test.use({ timezoneId: 'Europe/Madrid' })

const t = textsOf('es', 'es')
/**
 * This file sets no browser locale, so the language is handed to openAs by each test.
 */
const inSpanish = { language: 'es' }
const DENTIST = t('app:postCare.reimbursementSpecialty.specialties.dental')

const send = (page: Page) => button(page, t('app:postCare.getReimbursed.send'), { exact: true })
const confirm = (page: Page) => button(page, t('app:documentUpload.confirmButton')).click()
const listed = async (page: Page, path: string) => (await page.request.get(`/local/${path}`)).json()

const openRequests = (page: Page) =>
  page
    .getByRole('tab', { name: t('app:tabIconLabelReimbursement') })
    .last()
    .click()

/**
 * The $ ties the specialty to the end of the row's text, so a row that goes on after the name
 * isn't taken for it.
 */
async function startClaim(page: Page, specialty: string) {
  await button(page, t('app:payments.newRequest')).click()
  await row(page, `${specialty}$`).click()
}

/**
 * Ends with the paper confirmed and the form in view again, so calls can follow one another for
 * different papers.
 */
async function attach(page: Page, paper: string, file: SampleFile) {
  await row(page, paper).click()
  await chooseFile(page, file)
  await confirm(page)
}

test('a claim for a child goes out once, and is followed to the money', async ({ app, page }) => {
  await installCamera(page)
  await app.openAs(member(6101), inSpanish)
  await openRequests(page)
  await startClaim(page, 'Fisioterapia')
  await row(page, 'Leo Molina').click()

  await row(page, 'Factura').click()
  await photograph(page)
  await confirm(page)
  // The invoice of another session joins the first.
  await button(page, t('app:documentUpload.addPageButton')).click()
  await photograph(page)
  await confirm(page)
  // An invoice of two pages isn't enough here: the prescription is still lacking.
  await expect(send(page)).toBeDisabled()
  // The name holds a path and a quote and has no extension. Further down, the uploaded name must
  // have neither slash nor quote and must end in .png.
  await attach(page, 'Receta o volante', { ...(await samplePicture(page)), name: '../"x' })
  await app.expectAccessible()

  // The request is lost before the server has it, so the member sees that no answer came and
  // nothing is stored yet.
  await app.fault({ path: '/reimbursement_requests', cut: 'before' })
  app.expectFailure(/Could not send the reimbursement request/)
  await send(page).click()
  await expect(shown(page, t('commonMobile:noAnswer'))).toBeVisible()
  await page.request.delete('/local/faults')
  // Two quick presses after the failed one must still give a single claim, which the list of
  // uploads below confirms.
  await pressTwice(send(page))
  await expect(heading(page, t('app:postCare.success.title'))).toBeVisible()

  const files = await listed(page, 'uploads')
  const fields = { specialty_name: 'Physiotherapy', dependent_id: '6103' }
  // toMatchObject on an array also fixes its length: one invoice and one prescription, with no
  // second copy from the failed or the double press. The specialty goes out in English although
  // the screen is Spanish.
  expect(files).toMatchObject([
    { contentType: 'application/pdf', fields },
    { contentType: 'image/png', fileName: expect.stringMatching(/^[^/"]+\.png$/) },
  ])
  // The two photographs were joined into one file, so the PDF must have two pages.
  const pdf = await PDFDocument.load(await (await page.request.get(`/local/uploads/${files[0].id}`)).body())
  expect(pdf.getPageCount()).toBe(2)

  // The screen leaves by itself.
  await button(page, /Leo.*hoy/).click()
  await expect(shown(page, t('app:postCare.timeline.checking'))).toBeVisible()
  await expect(heading(page, '2 documentos')).toBeVisible()
  await goBack(page)

  const [{ id }] = await listed(page, 'es/requests')
  // The amounts are in cents. 10000 invoiced and 7550 reimbursed show as 75,50 € back, and the
  // remaining 2450 as 24,50 € for the member to pay.
  await page.request.post(`/local/es/requests/${id}/settle`, { data: { invoiced: 10000, reimbursed: 7550 } })
  await pressNotification(page, { name: 'reimbursement_confirmation_notification' })
  // The same list lies below, in its tab.
  await expect(backButton(page)).toBeVisible()
  // The \s also accepts the non-breaking space that number formatting may put before the euro
  // sign.
  await button(page, /Leo.*75,50\s€ de reembolso/).click()
  await expect(shown(page, /24,50\s€ a tu cargo/)).toBeVisible()
  await goBack(page)

  // This request wasn't made by the test. Its refund stops at the yearly limit of 90 €, which the
  // screen has to explain next to the 59 € left to pay.
  await row(page, 'Óptica · Marta').click()
  await expect(shown(page, /^90,00\s€ de reembolso$/)).toBeVisible()
  await expect(shown(page, /59,00\s€ a tu cargo/)).toBeVisible()
  await expect(shown(page, 'El límite anual de gafas es de 90 €.')).toBeVisible()
  await app.expectAccessible()
  await row(page, 'Factura').click()
  await expect(button(page, t('commonMobile:documentPreview.zoomIn'))).toBeVisible()
})

test('the notification of a refund opens the requests, and Back returns to where she was', async ({
  app,
  page,
}) => {
  // For this member the form follows the specialty directly, with no person to choose.
  await app.openAs(member(6110), inSpanish)
  await openRequests(page)
  await startClaim(page, 'Óptica')
  await attach(page, 'Factura', await samplePdf())
  await attach(page, 'Receta o volante', await samplePicture(page))
  await send(page).click()
  await button(page, t('app:postCare.success.action')).click()
  expect(await listed(page, 'uploads')).toHaveLength(2)

  const benefits = page.getByRole('tab', { name: t('app:tabIconLabelBenefits') })
  // Another tab is opened before the notification is pressed, so that Back has a place to return
  // to that differs from the list of requests.
  await benefits.click()
  const [{ id }] = await listed(page, 'es/requests')
  // Half of 9900 cents is refunded, so both amounts read 49,50 € and only the words around them
  // tell the refund from the member's share.
  await page.request.post(`/local/es/requests/${id}/settle`, { data: { invoiced: 9900, reimbursed: 4950 } })
  await pressNotification(page, { name: 'reimbursement_confirmation_notification' })
  await expect(heading(page, t('app:tabIconLabelReimbursement'))).toBeVisible()
  await expect(benefits).toBeHidden()
  await app.expectAccessible()
  await button(page, /Óptica.*49,50\s€ de reembolso/).click()
  await expect(shown(page, /49,50\s€ a tu cargo/)).toBeVisible()
  // The first step back leaves the request, the second leaves the list that the notification
  // opened.
  await goBack(page)
  await goBack(page)
  await expect(benefits).toHaveAttribute('aria-selected', 'true')
})

// The three cuts differ in what the server has by then. After "answer" the claim is already stored
// and only the reply is lost; after the other two nothing is stored.
for (const cut of ['before', 'middle', 'answer'] as const) {
  test(`a claim whose line is cut (${cut}) is made once by a second press`, async ({ app, page }) => {
    await app.openAs(member(6101), inSpanish)
    await openRequests(page)
    await startClaim(page, DENTIST)
    await row(page, 'Leo Molina').click()
    await attach(page, 'Factura', await samplePdf())

    app.expectFailure(/Could not send the reimbursement request/)
    // startAndCut gives back a function, so the test can act while the claim is under way. The
    // line breaks when cutLine is called.
    const cutLine = await startAndCut(app, { path: '/reimbursement_requests', cut }, () => send(page).click())
    // This path lists the member's requests. While it answers 500, the app can't find out there
    // whether the claim arrived, and so has to say that no answer came.
    await app.fault({ path: '/users/6101/reimbursement_requests', status: 500 })
    await cutLine()
    await expect(shown(page, t('commonMobile:noAnswer'))).toBeVisible()
    // Fixes the starting point of the second press: one upload in the "answer" case, none in the
    // others.
    expect(await listed(page, 'uploads')).toHaveLength(cut === 'answer' ? 1 : 0)

    await page.request.delete('/local/faults')
    await send(page).click()
    await expect(heading(page, t('app:postCare.success.title'))).toBeVisible()
    // One upload in all three cases. After "answer", the second press must therefore recognise the
    // claim that was already made.
    expect(await listed(page, 'uploads')).toMatchObject([{ contentType: 'application/pdf' }])
    // The device's copy of the sent paper has to go too. The poll gives that some time, since it
    // may end after the success screen appears.
    await expect.poll(() => storedFiles(page)).not.toContainEqual(expect.stringContaining('uploads'))
  })
}

test('a claim whose answer was lost is made once, also when the form is left for a while', async ({
  app,
  page,
}) => {
  await app.openAs(member(6101), inSpanish)
  await openRequests(page)
  await startClaim(page, DENTIST)
  await row(page, 'Leo Molina').click()
  await attach(page, 'Factura', await samplePdf())
  app.expectFailure(/Could not send the reimbursement request/)
  const fault = { path: '/reimbursement_requests', cut: 'answer' } as const
  const cutLine = await startAndCut(app, fault, () => send(page).click())
  await app.fault({ path: '/users/6101/reimbursement_requests', status: 500 })
  await cutLine()
  await expect(shown(page, t('commonMobile:noAnswer'))).toBeVisible()
  await goBack(page)

  await page.request.delete('/local/faults')
  // Set up before the app is told that it is visible again, as the list may be asked for at once.
  // The $ keeps out addresses that go on after this path.
  const isAsked = page.waitForResponse(/\/users\/6101\/reimbursement_requests$/)
  // Plays a member who leaves the app and comes back. The property is made configurable because it
  // is defined twice; otherwise the second definition would throw.
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
  await isAsked
  await row(page, 'Leo Molina').click()
  // The failed claim's invoice is still in the form, although the member left it and the list of
  // requests was loaded again meanwhile.
  await expect(row(page, 'Factura')).toContainText('facture.pdf')
  await send(page).click()
  await expect(heading(page, t('app:postCare.success.title'))).toBeVisible()
  // The server had stored the claim before its answer was lost, so sending again ends in success
  // without a second upload.
  expect(await listed(page, 'uploads')).toHaveLength(1)
})

test('a claim that failed waits while the next one in the same visit goes', async ({ app, page }) => {
  await app.openAs(member(6101), inSpanish)
  await openRequests(page)
  await startClaim(page, DENTIST)
  await row(page, 'Leo Molina').click()
  await attach(page, 'Factura', await samplePdf('leo'))
  // No number of times is given, so the fault lasts until it is deleted below.
  await app.fault({ path: '/reimbursement_requests', status: 500 })
  app.expectFailure(/Could not send the reimbursement request/)
  await send(page).click()
  await expect(shown(page, t('commonMobile:noAnswer'))).toBeVisible()
  await page.request.delete('/local/faults')

  await goBack(page)
  await row(page, 'Marta ').click()
  await attach(page, 'Factura', await samplePdf('marta'))
  await send(page).click()
  await button(page, t('app:postCare.success.action')).click()
  // Sending the second person's claim must not take the waiting one along.
  expect(await listed(page, 'uploads')).toMatchObject([{ fileName: 'marta.pdf' }])
  await button(page, t('app:payments.newRequest')).click()
  // The failed claim is offered again when the next request is begun.
  await expect(shown(page, `${DENTIST} · Leo`)).toBeVisible()
})

test('a claim that the end of the app cut short waits, with its papers alone', async ({ app, page }) => {
  await app.openAs(member(6101), inSpanish)
  await openRequests(page)
  await startClaim(page, DENTIST)
  await row(page, 'Leo Molina').click()
  await attach(page, 'Factura', await samplePdf())
  // The returned function isn't called: the claim is still under way when the page is loaded anew,
  // which stands for the end of the app.
  await startAndCut(app, { path: '/reimbursement_requests', cut: 'before' }, () => send(page).click())
  await page.goto('/app')
  await page.request.delete('/local/faults')

  await openRequests(page)
  await button(page, t('app:payments.newRequest')).click()
  await expect(shown(page, `${DENTIST} · Leo`)).toBeVisible()
  // One stored file remains, the paper of the waiting claim. Anything else that the form had kept
  // must be gone.
  await expect.poll(() => storedFiles(page)).toEqual([expect.stringContaining('uploads')])
  await app.expectAccessible()
  await button(page, t('commonMobile:unsentRequest.sendAgain')).click()
  await expect(shown(page, t('commonMobile:unsentRequest.sent'))).toBeVisible()
  await expect(shown(page, `${DENTIST} · Leo`)).toBeHidden()
  expect(await listed(page, 'uploads')).toHaveLength(1)
  // Once the claim is sent, the device keeps no paper at all.
  await expect.poll(() => storedFiles(page)).toEqual([])
})

test('an invoice stays with its person, and a notification that arrives closes nothing', async ({
  app,
  page,
}) => {
  await app.openAs(member(6101), inSpanish)
  await openRequests(page)
  await startClaim(page, DENTIST)
  await row(page, 'Leo Molina').click()
  await attach(page, 'Factura', await samplePdf('leo'))
  await expect(row(page, 'Factura')).toContainText('leo.pdf')
  await goBack(page)
  await row(page, 'Marta ').click()
  // The invoice belongs to the person it was added for, so the same form for someone else starts
  // without one.
  await expect(row(page, 'Factura')).toContainText(t('app:postCare.getReimbursed.addInvoice'))

  await attach(page, 'Factura', await samplePdf('marta'))
  await sendNotification(page, { name: 'reimbursement_confirmation_notification' })
  // The notification is delivered but not pressed. Its button is awaited first, so that the check
  // of the form below is made after the arrival.
  await expect(button(page, 'Ding', { exact: true })).toBeVisible()
  await expect(row(page, 'Factura')).toContainText('marta.pdf')
  await send(page).click()
  await expect(heading(page, t('app:postCare.success.title'))).toBeVisible()
  expect(await listed(page, 'uploads')).toMatchObject([{ fileName: 'marta.pdf' }])
})

test('a new claim starts empty, and the invoice waits while the IBAN is given', async ({ app, page }) => {
  await installCamera(page, 'refused')
  await app.openAs(member(6105), inSpanish)
  await openRequests(page)
  await expect(shown(page, t('app:payments.noRequests'))).toBeVisible()
  await startClaim(page, 'Psicología')
  // This invoice is left behind unsent, to show that it doesn't turn up under another specialty.
  await attach(page, 'Factura', await samplePicture(page, 'vieja'))
  await expect(row(page, 'Factura')).toContainText('vieja.png')
  await goBack(page)

  await row(page, 'Fisioterapia$').click()
  await expect(row(page, 'Factura')).toContainText(t('app:postCare.getReimbursed.addInvoice'))
  await row(page, 'Factura').click()
  await openSource(page, 'camera')
  await expect(shown(page, t('commonMobile:documentPicker.camera.refused'))).toBeVisible()
  // After the refused camera and this file of no bytes the picker stays open, so the next file is
  // chosen without opening the row again.
  await chooseFile(page, { name: 'nada.png', mimeType: 'image/png', buffer: Buffer.alloc(0) })
  await expect(shown(page, t('commonMobile:documentPicker.error.empty'))).toBeVisible()
  await chooseFile(page, await samplePicture(page, 'nueva'))
  await confirm(page)

  await send(page).click()
  const iban = page.getByRole('textbox', { name: 'IBAN' })
  // The last digit is 3 where the valid number has 2, so the IBAN's check digits don't fit. The
  // second try is valid and begins in small letters, which must be accepted.
  await iban.fill('ES91 2100 0418 4502 0005 1333')
  await iban.press('Enter')
  await expect(shown(page, t('userProfile:profile.personalInfo.update.iban.invalid'))).toBeVisible()
  await iban.fill('es91 2100 0418 4502 0005 1332')
  await button(page, t('userProfile:profile.personalInfo.update.save')).click()

  await expect(row(page, 'Factura')).toContainText('nueva.png')
  // Saving the IBAN doesn't send the claim: the form comes back with its invoice, and Send is
  // pressed again.
  await send(page).click()
  await button(page, t('app:postCare.success.action')).click()
  await expect(button(page, /Fisioterapia.*hoy/)).toBeVisible()
  // The member claims for herself, so dependent_id carries her own number.
  expect(await listed(page, 'uploads')).toMatchObject([
    { fileName: 'nueva.png', fields: { dependent_id: '6105' } },
  ])
})

test('requests that lack their date or their amounts leave the list whole', async ({ app, page }) => {
  const done = { status: 'payment_submitted', specialty: 'Dental' }
  // Neither request has amounts, and the first has no date either.
  const body = [
    { ...done, id: 1 },
    { ...done, id: 2, created_at: '2024-03-31T23:30:00Z' },
  ]
  await app.fault({ path: '/users/6101/reimbursement_requests', body })
  await app.openAs(member(6101), inSpanish)
  await openRequests(page)
  // 23:30 UTC on 31 March is 01:30 on 1 April in Madrid, where summer time had begun that day.
  // Grouping by the UTC date would put the request under March.
  await expect(heading(page, 'Abril de 2024')).toBeVisible()
  // Two requests came but the specialty is shown once: the undated one gets no such row, and it
  // doesn't stop the other from being listed.
  await expect(shown(page, DENTIST)).toHaveCount(1)
  await row(page, DENTIST).click()
  await expect(shown(page, 'Enviada el 01/04/2024 a las 01:30')).toBeVisible()
})

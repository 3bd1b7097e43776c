/*
 * Goes through the checkout for glasses: options, prescription, the eye distance for a child,
 * address, summary and order. The helpers each cover one stretch of that path and count on the
 * page being at its start. What the screen says is checked against the orders that the local
 * server holds, read through ordersOf. The tests also cause trouble on purpose, with faults, held
 * answers and changed states, to show that a second press neither doubles an order nor loses what
 * was entered.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { frameCard, heldGlasses, openGlasses } from '../harness/glasses'
import { deliveryField } from '../harness/lenses'
import { pickFile, samplePdf } from '../harness/papers'
import { signOut } from '../harness/session'
import { openShop } from '../harness/shop'

const fr = textsOf('fr', 'fr')
/**
 * The daughter is a bare id because she doesn't sign in here; she appears just as the wearer of an
 * order.
 */
const [camille, julien, zoe] = [member(101), member(102), 103]
const CHECKOUT = 'eyewear:checkout'
const ORDERS = '/eyewear/orders'
const PHONE = '06 12 34 56 78'

/**
 * The key's type is taken from fr itself, so a key that fr doesn't accept fails to compile here
 * too.
 */
const press = (page: Page, key: Parameters<typeof fr>[0]) => button(page, fr(key), { exact: true }).click()
const goOn = (page: Page) => press(page, 'kivoShop:checkout.delivery.submitButton')
const orderButton = (page: Page) => button(page, fr(`${CHECKOUT}.confirmation.order`), { exact: true })
const thanks = (page: Page) => heading(page, fr(`${CHECKOUT}.success.title`))
const declineClipOn = (page: Page) => press(page, `${CHECKOUT}.options.clipOnOption.unselectedText`)
/**
 * Filters by owner, the one who ordered, and not by wearer. An order for the daughter is therefore
 * found under her mother.
 */
const ordersOf = async (page: Page, { id }: typeof julien) =>
  (await heldGlasses(page)).orders.filter(({ owner }) => owner === id)

/** Up to the address, with the prescription that he has on file. */
async function chooseOptions(page: Page) {
  // Takes the filter, declines the clip-on and picks the prescription on file, but doesn't confirm
  // it. The caller presses goOn, which lets a test make that very step fail.
  await button(page, fr(`${CHECKOUT}.options.blueFilterOption.selectedText`)).click()
  await declineClipOn(page)
  await button(page, fr('kivoShop:checkout.prescription.reusePrescriptionTitle')).click()
}
async function deliverTo(page: Page, phone: string) {
  await deliveryField(page, 'phone').fill(phone)
  await goOn(page)
}

async function choosePrescription(page: Page, name: string) {
  // The status is checked so that a missing paper stops the test here, instead of an error page
  // being uploaded as a PDF.
  const paper = await page.request.get(`/local/papers/${name}`, { failOnStatusCode: true })
  await button(page, fr('kivoShop:checkout.prescription.uploadPrescriptionTitle')).click()
  await pickFile(page, { name, mimeType: 'application/pdf', buffer: await paper.body() })
}
/**
 * Confirms the preview that choosePrescription leaves open. They are separate so that the preview
 * can be examined, or given a second sheet, in between.
 */
const usePrescription = (page: Page) =>
  press(page, 'frShared:postCareActionsScreenV2.summaryUploadDoc.button.validateDocument')

test('he orders a frame from its sheet, once, and no other while his allowance is used up', async ({
  app,
  page,
}) => {
  await app.openAs(julien, { language: 'fr' })
  await openGlasses(page)
  await frameCard(page, 'Lune', 'Écaille').click()
  await press(page, 'eyewear:product.orderFrameButton')

  await test.step('nobody asks for whom, and his prescription and address are known', async () => {
    await expect(heading(page, fr(`${CHECKOUT}.options.blueFilterOption.title`))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr(`${CHECKOUT}.options.blueFilterOption.selectedText`)).click()
    await app.expectAccessible()
    await declineClipOn(page)
    await app.expectAccessible()
    await button(page, fr('kivoShop:checkout.prescription.reusePrescriptionTitle')).click()
    await app.expectAccessible()
    await goOn(page)
    await expect(page.getByRole('textbox', { name: 'Numéro et rue' })).toHaveValue('12 rue des Teinturiers')
    await app.expectAccessible()
    await deliverTo(page, PHONE)
  })
  await test.step('he reads the terms, and two presses make one order', async () => {
    await expect(shown(page, fr(`${CHECKOUT}.summary.blueFilter`))).toBeVisible()
    await expect(shown(page, fr(`${CHECKOUT}.summary.clipOn`))).toBeHidden()
    await app.expectAccessible()
    await shown(page, 'conditions de vente des lunettes').click()
    await expect(heading(page, 'Conditions de vente des lunettes', { level: 1 })).toBeVisible()
    await goBack(page)
    // Both presses aim at the same order. The list compared below must have exactly one entry, as
    // toMatchObject also compares the length of arrays.
    await pressTwice(orderButton(page))
    await expect(thanks(page)).toBeVisible()
    await app.expectAccessible()
    const wanted = { wearer: julien.id, blueFilterSelected: true, clipOnSelected: false }
    expect(await ordersOf(page, julien)).toMatchObject([{ ...wanted, frame: { id: 802 } }])
  })
  await test.step('it is being prepared, and the next frame has to wait for two years', async () => {
    await press(page, `${CHECKOUT}.success.viewOrder`)
    await expect(heading(page, fr('eyewear:order.status.processing'))).toBeVisible()
    await goBack(page)
    await frameCard(page, 'Lune', 'Noir').click()
    await expect(button(page, fr('eyewear:product.orderFrameButton'))).toBeDisabled()
    // An order's date starts with its year: one created in 2030 gives 2032. Without an order this
    // would be NaN, and the text looked for below wouldn't be found.
    const year = Number((await ordersOf(page, julien))[0]?.createdAt.slice(0, 4)) + 2
    await expect(shown(page, new RegExp(`forfait lunettes est déjà utilisé.+ ${year}`))).toBeVisible()
  })
  await test.step('unless he sends it back', async () => {
    const path = `/local/fr/glasses/orders/${(await ordersOf(page, julien))[0]?.id}`
    // The local server is told that the parcel has arrived, which puts the order in the state from
    // which the return is made here.
    await page.request.post(path, { data: { status: 'delivered' }, failOnStatusCode: true })
    await follow(page, 'kivomobile://eyewear/return')
    await press(page, 'eyewear:returnSurvey.reasons.bad_look')
    await press(page, 'eyewear:returnSurvey.send')
    await expect(heading(page, fr('eyewear:returnHelp.underWay'))).toBeVisible()
    // The return was opened over the frame's sheet, so going back shows that same sheet, where the
    // order button must have come alive again without a reload.
    await goBack(page)
    await expect(button(page, fr('eyewear:product.orderFrameButton'))).toBeEnabled()
  })
})

test('she orders for her daughter, whose prescription is a year old at most, and measures her eyes', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr' })
  await openShop(page)
  await page.getByRole('tab', { name: fr('kivoShop:tabs.kids') }).click()
  await page.getByRole('tab', { name: '6 à 10 ans' }).click()
  await frameCard(page, 'Petit Ours', 'Miel').click()
  await press(page, 'eyewear:product.orderFrameButton')
  // Children get no filter for screens.
  await declineClipOn(page)

  await test.step('an old prescription is refused', async () => {
    await choosePrescription(page, 'ordonnance-zoe-ancienne.pdf')
    await app.expectAccessible()
    await usePrescription(page)
    // The preview accepts the old paper; the refusal comes when she goes on. She then replaces it
    // from the same step and needn't start over.
    await goOn(page)
    await expect(shown(page, 'Cette ordonnance a plus d’un an')).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('kivoShop:checkout.prescription.replacePrescriptionSubtitle')).click()
    await expect(shown(page, 'Elle doit dater de moins d’un an')).toBeVisible()
    await choosePrescription(page, 'ordonnance-zoe.pdf')
    await usePrescription(page)
    await goOn(page)
  })
  await test.step('a guide in her language tells how to measure', async () => {
    const distance = page.getByRole('textbox', { name: fr(`${CHECKOUT}.pupillaryDistance.label`) })
    // 25 lies below the allowed 40 to 75 mm and keeps her on this step. Later 52 lies within and
    // lets her pass.
    await distance.fill('25')
    await goOn(page)
    await expect(shown(page, 'Cet écart se situe entre 40 et 75 mm.')).toBeVisible()
    await app.expectAccessible()
    // The wait starts before the press and is awaited after it. Started later, it could miss an
    // answer that comes quickly.
    const guide = page.waitForResponse(/guide-mesure-ecart-interpupillaire\.pdf$/)
    await press(page, `${CHECKOUT}.pupillaryDistance.guide`)
    expect((await guide).ok()).toBe(true)
    await app.expectAccessible()
    await goBack(page)
    await distance.fill('52')
    await goOn(page)
  })
  await test.step('it goes overseas, where it takes longer', async () => {
    await expect(shown(page, 'Les lunettes pour Zoé arrivent en une dizaine de jours.')).toBeVisible()
    // Two codes, two outcomes: 98800 is refused once submitted, while 97400 brings up a notice
    // about the longer delivery and is then accepted. The phone number stays filled in between, so
    // goOn is enough the second time.
    await deliveryField(page, 'postalCode').fill('98800')
    await deliverTo(page, PHONE)
    await expect(shown(page, fr('kivoShop:checkout.delivery.notSupportedPostalCode'))).toBeVisible()
    await deliveryField(page, 'postalCode').fill('97400')
    await expect(shown(page, fr('kivoShop:checkout.delivery.longerDelivery'))).toBeVisible()
    await goOn(page)
    await expect(shown(page, 'Pour Zoé')).toBeVisible()
    await expect(shown(page, 'Écart entre les pupilles : 52 mm')).toBeVisible()
    await orderButton(page).click()
    await expect(thanks(page)).toBeVisible()
    // The owner is the mother and the wearer the daughter. The first order of her list is
    // compared, so the newest has to stand first.
    const wanted = { wearer: zoe, pupillaryDistance: 52, address: { postalCode: '97400' } }
    expect((await ordersOf(page, camille))[0]).toMatchObject({ ...wanted, frame: { id: 851 } })
  })
})

test('an order whose answer is lost is found by the second press', async ({ app, page }) => {
  await app.openAs(julien, { language: 'fr', link: 'kivomobile://eyewear/checkout?frame_id=802' })
  await chooseOptions(page)
  await test.step('a check that fails keeps the prescription', async () => {
    await app.fault({ path: '/eyewear/prescriptions/check', status: 400, times: 1 })
    // The fault lasts for one request. The first press meets it and raises an alert; the second
    // succeeds with the prescription still chosen, as nothing is picked again.
    await goOn(page)
    await expect(page.getByRole('alert')).toBeVisible()
    await goOn(page)
    await deliverTo(page, PHONE)
  })
  // The server takes the order, but its answer is held back and then cut. The app can't tell this
  // from an order that never arrived.
  const release = await app.hold({ path: ORDERS, method: 'POST', cut: 'answer', times: 1 })
  app.expectFailure(`POST *${ORDERS}`)
  await orderButton(page).click()
  // Waits until the order exists on the server. Only then does the release below mean a lost
  // answer rather than a lost order.
  await expect.poll(() => ordersOf(page, julien)).toHaveLength(1)
  // Nor can the orders be read for a moment.
  await app.fault({ path: ORDERS, method: 'GET', status: 400 })
  await release()
  await expect(shown(page, fr('commonMobile:noAnswer'))).toBeVisible()
  // With the faults gone the orders can be read again, so the second press can find the first
  // one's order. The count must stay at one.
  await page.request.delete('/local/faults')
  await orderButton(page).click()
  await expect(thanks(page)).toBeVisible()
  expect(await ordersOf(page, julien)).toHaveLength(1)
})

test('what can’t be ordered any more says so, and the next member finds nothing of it', async ({
  app,
  page,
}) => {
  const tell = (path: string, status: string) =>
    page.request.post(`/local/fr/${path}`, { data: { status }, failOnStatusCode: true })
  app.expectFailure(`400 POST *${ORDERS}`)
  await app.openAs(julien, { language: 'fr', link: 'kivomobile://eyewear/checkout?frame_id=802' })
  await chooseOptions(page)
  await goOn(page)
  await deliverTo(page, PHONE)
  // The summary has to be reached while everything is still in order. What changes afterwards is
  // then noticed by the order itself, not by an earlier step.
  await expect(orderButton(page)).toBeVisible()

  await test.step('the last pair was sold, then his own right has ended', async () => {
    await tell('glasses/frames/802', 'out_of_stock')
    await orderButton(page).click()
    await expect(shown(page, fr(`${CHECKOUT}.confirmation.outOfStock`))).toBeVisible()
    // The frame is put back on sale first, so that the next refusal can come from his own status
    // alone.
    await tell('glasses/frames/802', 'available')
    await tell('members/102/teletransmission', 'no_teletransmission')
    await orderButton(page).click()
    await expect(shown(page, fr(`${CHECKOUT}.confirmation.notEligible`))).toBeVisible()
    // His number still stands in the summary: two refusals have neither thrown him out nor emptied
    // the form.
    await expect(shown(page, PHONE)).toBeVisible()
    expect(await ordersOf(page, julien)).toEqual([])
  })
  await test.step('on the same phone, she begins with nothing', async () => {
    await follow(page, 'kivomobile://shop')
    await signOut(page, fr)
    // No tab left means that the sign-out is done. Below, the tabs' return likewise shows that she
    // is in before the next link is followed.
    await expect(page.getByRole('tab')).toHaveCount(0)
    await follow(page, 'kivomobile://login')
    await app.signIn(camille)
    await expect(page.getByRole('tab')).not.toHaveCount(0)
    await follow(page, 'kivomobile://eyewear/checkout?frame_id=851')
    await declineClipOn(page)
    await choosePrescription(page, 'ordonnance-zoe.pdf')
    // It has a second sheet.
    await press(page, 'frShared:postCareActionsScreenV2.summaryUploadDoc.button.multiPageDoc')
    await pickFile(page, await samplePdf('verso'))
    await expect(button(page, fr('commonMobile:documentPreview.page', { page: 2, total: 2 }))).toBeVisible()
    await app.expectAccessible()
    // The upload fails once. The second confirmation sends the same two sheets, without her having
    // to pick them again.
    await app.fault({ path: '*/insurance_documents', method: 'POST', status: 400, times: 1 })
    await usePrescription(page)
    await expect(shown(page, fr('kivoShop:checkout.prescription.preview.notSent'))).toBeVisible()
    await usePrescription(page)
    await goOn(page)
    await press(page, `${CHECKOUT}.pupillaryDistance.unknown`)
    // The phone number typed by the member before her must not turn up here. An empty field shows
    // that his checkout didn't outlive the sign-out.
    await expect(deliveryField(page, 'phone')).toHaveValue('')
  })
})

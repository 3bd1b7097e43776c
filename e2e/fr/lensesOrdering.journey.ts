import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { bank, paymentIntents, paymentSheet } from '../harness/payments'
import { pickPhoto, samplePicture, type SampleFile } from '../harness/papers'
import { cartOf, openShop } from '../harness/shop'
import {
  checkPrescription,
  chooseLens,
  deliveryField,
  heldLenses,
  putIntoCart,
  sphereOf,
} from '../harness/lenses'

const fr = textsOf('fr', 'fr')
const [margaux, malik] = [member(143), member(140)]
const LENSES = '/eyewear/contact_lens'
const PHONE = '06 12 34 56 78'

const goOn = (page: Page) => button(page, 'Continuer', { exact: true }).click()
const thanks = (page: Page) => heading(page, fr('contactLens:checkout.success.title'))
const isUnpaid = (page: Page) => heading(page, fr('contactLens:order.status.paymentPending'))
const ordersOf = async (page: Page, { id }: typeof malik) =>
  (await heldLenses(page)).orders.filter(({ owner }) => owner === id)

const openLenses = async (page: Page) => {
  await openShop(page)
  await page.getByRole('tab', { name: fr('kivoShop:tabs.contactLenses') }).click()
}
const openOrder = async (page: Page) => {
  await button(page, fr('kivoShop:header.orders')).click()
  await button(page, fr('contactLens:order.title')).click()
}

async function sendPrescription(page: Page, photo: SampleFile) {
  await button(page, fr('kivoShop:checkout.prescription.uploadPrescriptionTitle')).click()
  await pickPhoto(page, photo)
  await button(page, fr('frShared:postCareActionsScreenV2.summaryUploadDoc.button.validateDocument')).click()
  await goOn(page)
}

test('the allowance pays lenses for both eyes, she pays the solution, and the order holds up the next', async ({
  app,
  page,
}) => {
  await app.openAs(margaux, { language: 'fr' })
  await openShop(page)
  await cartOf(page, 2).click()

  await test.step('the cart lacks the right eye, but no solution', async () => {
    await expect(button(page, 'Commander pour 0 €')).toBeVisible()
    await expect(button(page, fr('contactLens:cart.addSolution'))).toBeHidden()
    await app.expectAccessible()
    await button(page, fr('contactLens:cart.selectLensesForRightEye')).click()
    await button(page, 'Azur 1-Day').click()
    await chooseLens(page, 'rightEye', { Sphère: '-1,75 d', Quantité: '2 pour 49,80 €' })
    await app.expectAccessible()
    await putIntoCart(page)
    await expect(shown(page, 'Total : 99,60 €')).toBeVisible()
    await expect(button(page, 'Commander pour 0 €')).toBeVisible()
    await expect(button(page, /^Et /)).toBeHidden()
  })
  await test.step('a solution is hers to pay', async () => {
    await goBack(page)
    await goBack(page)
    await button(page, 'Lentilles journalières').click()
    await button(page, 'Solution Claire').click()
    await putIntoCart(page)
    await expect(shown(page, '99,60 € pris en charge')).toBeVisible()
    await button(page, 'Commander pour 12,90 €').click()
  })
  await test.step('she uses her prescription again', async () => {
    await app.expectAccessible()
    await button(page, fr('kivoShop:checkout.prescription.reusePrescriptionTitle')).click()
    await expect(shown(page, 'Ordonnance de lentilles')).toBeVisible()
    await goOn(page)
    await sphereOf(page, 'rightEye').fill('-1,75')
    await sphereOf(page, 'leftEye').fill('-2,25')
    await app.expectAccessible()
    await checkPrescription(page)
    await deliveryField(page, 'phone').fill(PHONE)
    await app.expectAccessible()
    await goOn(page)
    await expect(shown(page, '9 rue Saint-Michel')).toBeVisible()
    await app.expectAccessible()
    await shown(page, 'conditions de vente des lentilles').click()
    await expect(heading(page, 'Conditions de vente des lentilles', { level: 1 })).toBeVisible()
    await goBack(page)
  })
  await test.step('two presses make one order, and its payment ends with the insurer’s word', async () => {
    await pressTwice(button(page, 'Commander et payer 12,90 €'))
    await expect(paymentSheet(page).dialog).toBeVisible()
    const release = await app.hold({ path: `${LENSES}/*`, method: 'GET' })
    await paymentSheet(page).validCard.click()
    await expect(button(page, fr('contactLens:order.cancel'))).toBeHidden()
    await expect(shown(page, 'Payé : 12,90 €')).toBeVisible()
    await expect(thanks(page)).toBeHidden()
    await release()
    await expect(thanks(page)).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('contactLens:checkout.success.viewOrder')).click()
    await expect(shown(page, 'Payé : 12,90 €')).toBeVisible()
    await app.expectAccessible()
    expect(await paymentIntents(page)).toMatchObject([{ amount: 1290, status: 'paid' }])
    expect(await ordersOf(page, margaux)).toHaveLength(3)
  })
  await test.step('the next cart has to wait', async () => {
    await goBack(page)
    await expect(shown(page, 'Il vous reste 0,40 € sur votre forfait lentilles.')).toBeVisible()
    await button(page, 'Solution Claire').click()
    await putIntoCart(page)
    await expect(button(page, 'Commander pour 12,90 €')).toBeDisabled()
    await expect(shown(page, fr('contactLens:cart.hasAnOngoingOrder'))).toBeVisible()
  })
})

test('an order that he left unpaid gives the allowance back when he cancels it, and is ordered again from its page', async ({
  app,
  page,
}) => {
  await app.openAs(malik, { language: 'fr' })
  await openLenses(page)
  const photo = await samplePicture(page, 'ordonnance')
  const remaining = (amount: string) => shown(page, `Il vous reste ${amount} sur votre forfait lentilles.`)

  await test.step('Lunea makes one monthly lens', async () => {
    await expect(remaining('100 €')).toBeVisible()
    await button(page, fr('contactLens:filters.title')).click()
    await button(page, 'Mensuelles', { exact: true }).click()
    await button(page, 'Lunea', { exact: true }).click()
    await app.expectAccessible()
    await button(page, 'Voir 1 produit').click()
    await expect(button(page, 'Azur')).toBeHidden()
    await button(page, 'Horizon Toric').click()
    const left = { Sphère: '-2,25 d', Cylindre: '-0,75 d', Axe: '90°', Quantité: '3 pour 119,70 €' }
    await chooseLens(page, 'leftEye', left)
    await putIntoCart(page)
    await expect(shown(page, '100 € pris en charge')).toBeVisible()
    await button(page, 'Commander pour 19,70 €').click()
  })
  await test.step('a sphere of −9 is for a shop, and can be corrected', async () => {
    await expect(button(page, fr('kivoShop:checkout.prescription.reusePrescriptionTitle'))).toBeHidden()
    await sendPrescription(page, photo)
    // A lone sign is no number.
    await sphereOf(page, 'rightEye').fill('-')
    await sphereOf(page, 'leftEye').fill('-9')
    await checkPrescription(page)
    await expect(button(page, fr('eyewear:checkout.prescription.opticalNetwork.cta.partner'))).toBeVisible()
    await expect(button(page, fr('eyewear:checkout.prescription.opticalNetwork.cta.optician'))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('contactLens:checkout.prescription.correct')).click()
    await expect(sphereOf(page, 'rightEye')).toHaveValue('')
    await expect(sphereOf(page, 'leftEye')).toHaveValue('-9,00')
    await sphereOf(page, 'leftEye').fill('-2,25')
    await checkPrescription(page)
  })
  await test.step('no lenses are sent overseas', async () => {
    await deliveryField(page, 'phone').fill(PHONE)
    await deliveryField(page, 'postalCode').fill('97400')
    await goOn(page)
    await expect(shown(page, fr('kivoShop:checkout.delivery.notSupportedPostalCode'))).toBeVisible()
    await deliveryField(page, 'postalCode').fill('69007')
    await goOn(page)
  })
  await test.step('he leaves the payment, and cancels the order', async () => {
    await button(page, 'Commander et payer 19,70 €').click()
    await paymentSheet(page).close.click()
    await expect(isUnpaid(page)).toBeVisible()
    await app.expectAccessible()
    await goBack(page)
    await expect(remaining('0 €')).toBeVisible()
    await button(page, fr('kivoShop:header.orders')).click()
    await expect(shown(page, fr('kivoShop:order.status.paymentPending'))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('contactLens:order.title')).click()
    await pressTwice(button(page, fr('contactLens:order.cancel')))
    await expect(heading(page, fr('contactLens:order.status.canceled'))).toBeVisible()
    await goBack(page)
    await expect(shown(page, fr('kivoShop:order.status.canceled'))).toBeVisible()
    await goBack(page)
    await expect(remaining('100 €')).toBeVisible()
  })
  await test.step('the same again, with the same photo, which is on file by now', async () => {
    await openOrder(page)
    await button(page, fr('contactLens:reorder.cta.orderAgain')).click()
    await button(page, 'Commander pour 19,70 €').click()
    app.expectFailure('409 POST */insurance_documents')
    await sendPrescription(page, photo)
    await sphereOf(page, 'leftEye').fill('-2,25')
    await checkPrescription(page)
    await deliveryField(page, 'phone').fill(PHONE)
    await goOn(page)
    await button(page, 'Commander et payer 19,70 €').click()
    await paymentSheet(page).validCard.click()
    await expect(thanks(page)).toBeVisible()
    const [again, first] = await ordersOf(page, malik)
    expect(again?.prescriptionId).toBe(first?.prescriptionId)
    expect([again?.status, first?.status]).toEqual(['submitted', 'canceled_by_user'])
  })
})

test('an order that fails keeps the cart, and one whose payment fails or is interrupted can still be paid', async ({
  app,
  page,
}) => {
  await app.openAs(malik, { language: 'fr' })
  await openLenses(page)
  await button(page, 'Solution Claire').click()
  await putIntoCart(page)

  await test.step('of quick changes the last one counts', async () => {
    const release = await app.hold({ path: `${LENSES}/cart/items/*`, method: 'PATCH', times: 1 })
    const bottles = page.getByRole('combobox', { name: 'Solution Claire' })
    for (const choice of ['4 pour 51,60 €', '1 pour 12,90 €', '2 pour 25,80 €'])
      await bottles.selectOption(choice)
    await release()
    await button(page, 'Commander pour 25,80 €').click()
  })
  await test.step('an order that fails', async () => {
    await deliveryField(page, 'phone').fill(PHONE)
    await goOn(page)
    await app.fault({ path: `${LENSES}/orders`, method: 'POST', status: 400, times: 1 })
    await button(page, 'Commander et payer 25,80 €').click()
    await expect(shown(page, fr('contactLens:checkout.confirmation.defaultError'))).toBeVisible()
    expect((await heldLenses(page)).carts[malik.id]).toHaveLength(1)
    await button(page, 'Commander et payer 25,80 €').click()
  })
  await test.step('a refused card, and a restart at the bank', async () => {
    app.expectFailure(/Error making a Stripe payment/)
    await paymentSheet(page).declinedCard.click()
    await button(page, 'Payer 25,80 €').click()
    await paymentSheet(page).secureCard.click()
    await expect(bank(page).pay).toBeVisible()
    await page.reload()
    await openShop(page)
    await openOrder(page)
    await button(page, 'Payer 25,80 €').click()
    await paymentSheet(page).validCard.click()
    await expect(thanks(page)).toBeVisible()
    expect(await ordersOf(page, malik)).toHaveLength(1)
    expect((await paymentIntents(page)).filter(({ status }) => status === 'paid')).toHaveLength(1)
  })
})

test('what the allowance pays whole is ordered without a payment, and once, although the answer is lost', async ({
  app,
  page,
}) => {
  await app.openAs(margaux, { language: 'fr' })
  await openShop(page)
  await cartOf(page, 2).click()
  await button(page, 'Commander pour 0 €').click()
  await button(page, fr('kivoShop:checkout.prescription.reusePrescriptionTitle')).click()
  await goOn(page)
  await checkPrescription(page)
  await deliveryField(page, 'phone').fill(PHONE)
  await goOn(page)
  await app.fault({ path: `${LENSES}/orders`, method: 'POST', cut: 'answer', times: 1 })
  await button(page, 'Commander', { exact: true }).click()
  await expect(thanks(page)).toBeVisible()
  expect(await ordersOf(page, margaux)).toHaveLength(3)
  await button(page, fr('contactLens:checkout.success.backToShopping')).click()
  await expect(cartOf(page, 0)).toBeVisible()
})

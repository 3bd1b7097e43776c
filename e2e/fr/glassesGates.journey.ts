/*
 * Walks through the conditions that stand between a link to a frame and the order: whose allowance
 * is free, whose prescription it is, proof of looking for work, the link to the Social Security,
 * and whether the frame can be had. Each test opens the checkout link as a different member and
 * changes the server's data through local addresses on the way. The heading of the first lens
 * option serves two of them as the sign that the gate is open. After most changes the page is
 * reloaded and the link followed again.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { frameCard, heldGlasses, openGlasses } from '../harness/glasses'
import { pickFile, samplePdf, type SampleFile } from '../harness/papers'

const fr = textsOf('fr', 'fr')
const [camille, julien, remi, chloe] = [member(101), member(102), member(158), member(141)]
/**
 * Takes numbers and texts alike, as both end up in the link unchanged.
 */
const checkout = (frameId: number | string) => `kivomobile://eyewear/checkout?frame_id=${frameId}`

/**
 * Beginnings of text keys, completed where they are used: with .heading this one names the title
 * of the page.
 */
const PROOF = 'eyewear:checkout.aniFirstMonth'
const LINK = 'eyewear:checkout.teletransmission'
/**
 * The options come after the gates, so seeing this heading means that nothing more was asked for.
 */
const firstOption = (page: Page) => heading(page, fr('eyewear:checkout.options.blueFilterOption.title'))

test('a link waits for the sign-in, and she orders for Julien, but not with the prescription of Zoé', async ({
  app,
  page,
}) => {
  await app.open({ country: 'fr', language: 'fr', link: checkout(802) })
  await app.signIn(camille)
  await test.step('she reads why it can’t be for her', async () => {
    await expect(heading(page, fr('eyewear:checkout.beneficiary.title'))).toBeVisible()
    // Accepts whatever day and month the test happens to run into. \s also matches a no-break
    // space.
    await expect(shown(page, /^Déjà utilisé, nouveau forfait le \S+\s\S+\s20\d\d$/)).toBeVisible()
    await expect(button(page, 'Camille')).toBeHidden()
    await app.expectAccessible()
    await button(page, 'Julien').click()
    await button(page, fr('eyewear:checkout.options.blueFilterOption.unselectedText')).click()
    await button(page, fr('eyewear:checkout.options.clipOnOption.unselectedText')).click()
  })
  await test.step('the opticians see whose prescription it is', async () => {
    // The very file is fetched from the local server, since what is wrong with it is whose name it
    // bears.
    const paper = await page.request.get('/local/papers/ordonnance-zoe.pdf', { failOnStatusCode: true })
    await button(page, fr('kivoShop:checkout.prescription.uploadPrescriptionTitle')).click()
    await pickFile(page, {
      name: 'ordonnance-zoe.pdf',
      mimeType: 'application/pdf',
      buffer: await paper.body(),
    })
    await button(
      page,
      fr('frShared:postCareActionsScreenV2.summaryUploadDoc.button.validateDocument'),
    ).click()
    await button(page, fr('eyewear:checkout.prescription.continue'), { exact: true }).click()
    await expect(
      shown(page, fr('eyewear:checkout.prescription.problems.wrongBeneficiaryTitle')),
    ).toBeVisible()
    await app.expectAccessible()
    await page.getByRole('link', { name: 'Écrivez-nous' }).click()
    await button(page, fr('app:contactCareScreen.body.async.titleVoiceMessage')).click()
    // The message must begin with the prepared text, and more may follow. As the text becomes a
    // pattern, a full stop in it matches any character.
    await expect(
      page.getByRole('textbox', { name: fr('commonMobile:asyncContactForm.message') }),
    ).toHaveValue(new RegExp(`^${fr('eyewear:checkout.prescription.problems.careInitialMessage')}`))
  })
  await test.step('a reload orders nothing', async () => {
    const { orders } = await heldGlasses(page)
    await page.reload()
    // Orders are compared once the app is up again. Straight after the reload, one sent during the
    // start could still be missing from the list.
    await expect(page.getByRole('tab')).not.toHaveCount(0)
    expect((await heldGlasses(page)).orders).toEqual(orders)
  })
})

test('after his job, he proves that he looks for work before he orders', async ({ app, page }) => {
  await app.openAs(remi, { language: 'fr', link: checkout(802) })
  await test.step('an older proof is missing', async () => {
    await expect(heading(page, fr('eyewear:checkout.ani.heading'))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('eyewear:checkout.ani.coloredMessageButton')).click()
    await expect(shown(page, fr('app:aniDashboardScreen.blocked.title'))).toBeVisible()
  })

  // Moves him into the first month on the server. The app still holds the earlier state, hence the
  // reload and the link once more.
  await page.request.post('/local/fr/members/158/switches/portability-begins', { failOnStatusCode: true })
  await page.reload()
  await follow(page, checkout(802))
  const attached = button(page, fr(`${PROOF}.justificationTitle`))
  // Returns once the attached file is shown, so the caller can open, remove or send it at once. It
  // needs the upload button, so a file attached earlier has to be removed first.
  async function attach(file: SampleFile) {
    await button(page, fr(`${PROOF}.uploadJustificationTitle`)).click()
    await pickFile(page, file)
    await button(
      page,
      fr('frShared:postCareActionsScreenV2.summaryUploadDoc.button.validateDocument'),
    ).click()
    await expect(attached).toBeVisible()
  }

  await test.step('in its first month, he attaches one, and takes another instead', async () => {
    await expect(heading(page, fr(`${PROOF}.heading`))).toBeVisible()
    await app.expectAccessible()
    await attach(await samplePdf('attestation'))
    await attached.click()
    await app.expectAccessible()
    await button(page, fr('eyewear:documentPreview.buttonRemove')).click()
    await attach(await samplePdf('avis'))
    await app.expectAccessible()
  })
  await test.step('it stays when it can’t be sent, and is asked for only once', async () => {
    const send = button(page, fr(`${PROOF}.continue`))
    // Refuses one attempt. The second click sends the same file without attaching it again.
    await app.fault({ path: '/ani_justifications', status: 400, times: 1 })
    await send.click()
    await expect(shown(page, fr(`${PROOF}.notSent`))).toBeVisible()
    await send.click()
    await expect(firstOption(page)).toBeVisible()
    // One upload is on record, although he pressed twice. Its size is that of the second file, so
    // the one he removed was not sent.
    const [sent, ...others] = await (await page.request.get('/local/uploads')).json()
    expect(sent).toMatchObject({ path: '/ani_justifications', size: (await samplePdf('avis')).buffer.length })
    expect(others).toEqual([])
    // Coming through the link anew leads straight to the options: the proof is known by now.
    await goBack(page)
    await follow(page, checkout(802))
    await expect(firstOption(page)).toBeVisible()
  })
})

test('without a link to the Social Security she is led to her profile, and goes on once it is there', async ({
  app,
  page,
}) => {
  const setLink = (status: string) =>
    page.request.post('/local/fr/members/141/teletransmission', { data: { status }, failOnStatusCode: true })
  await app.openAs(chloe, { language: 'fr', link: checkout(802) })
  await expect(shown(page, fr(`${LINK}.headingNotActivated`))).toBeVisible()
  await app.expectAccessible()

  // While the link is pending there is nothing for her to do, so the text changes and the button
  // is gone.
  await setLink('pending')
  await page.reload()
  await follow(page, checkout(802))
  await expect(shown(page, fr(`${LINK}.headingPending`))).toBeVisible()
  await expect(button(page, fr(`${LINK}.button`))).toBeHidden()

  await setLink('no_teletransmission')
  await page.reload()
  await follow(page, checkout(802))
  await button(page, fr(`${LINK}.button`)).click()
  await expect(heading(page, 'Chloé Girard')).toBeVisible()
  // Set while she is on her profile. Going back, without a reload, must be enough for the checkout
  // to notice it.
  await setLink('active')
  await goBack(page)
  await expect(firstOption(page)).toBeVisible()
})

test('a frame that is unknown or sold out is told of before anything is filled in', async ({ app, page }) => {
  // The unknown frame 899 answers with 404, which has to be announced before the app opens on it.
  app.expectFailure('404 GET */eyewear/frames/*')
  await app.openAs(julien, { language: 'fr', link: checkout(899) })
  await expect(shown(page, fr('commonMobile:errorScreen.gone'))).toBeVisible()
  await goBack(page)
  // Frame 803 exists but is sold out, so she gets its page with a disabled button rather than an
  // error.
  await follow(page, checkout(803))
  await expect(heading(page, 'Océan', { level: 1 })).toBeVisible()
  await expect(button(page, fr('eyewear:product.outOfStockFrameButton'))).toBeDisabled()
  await goBack(page)

  await test.step('also when the last pair goes while he looks at it', async () => {
    const order = button(page, fr('eyewear:product.orderFrameButton'))
    await openGlasses(page)
    await frameCard(page, 'Lune', 'Écaille').click()
    await expect(order).toBeEnabled()
    // The page was loaded while 802 could still be ordered, and its button stays enabled until the
    // click finds out. He then remains on the page of the frame instead of entering the checkout.
    const data = { status: 'out_of_stock' }
    await page.request.post('/local/fr/glasses/frames/802', { data, failOnStatusCode: true })
    await order.click()
    await expect(button(page, fr('eyewear:product.outOfStockFrameButton'))).toBeDisabled()
    await expect(heading(page, 'Lune', { level: 1 })).toBeVisible()
    await goBack(page)
    // Back in the list, the sold-out frame still has its card.
    await expect(frameCard(page, 'Lune', 'Écaille')).toBeVisible()
  })
})

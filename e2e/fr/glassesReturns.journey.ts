/*
 * Plays the return of a pair of glasses, from a link or a notification through the survey to the
 * help screen, and checks the stored order as well as the words shown. The first test runs once in
 * French and once in English, and its steps depend on each other: order 8102 has to be returned
 * before the plain link can find nothing left to return. The second test covers a malformed order
 * id, an order that can't be returned and a list that fails to load, and proves that none of these
 * sends a PATCH.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'
import { heldGlasses } from '../harness/glasses'

const camille = member(101)
const RETURN = 'kivomobile://eyewear/return'
const RETURNED = {
  name: 'news',
  redirect_screen: 'KivoShopOrderReturnModal',
  redirect_params: { orderId: 8102 },
}
/**
 * Reads the order as it is held now, not as the screen shows it. An unknown id gives undefined,
 * which fails the match below.
 */
const orderOf = async (page: Page, id: number) =>
  (await heldGlasses(page)).orders.find((order) => order.id === id)

const words = {
  fr: { wearer: 'Petit Ours • Zoé', write: 'Écrivez-nous', begins: /^Bonjour Kivo,\nje souhaite retourner/ },
  en: { wearer: 'Petit Ours • Zoé', write: 'Write to us', begins: /^Hello Kivo,\nI’d like to return/ },
}

for (const language of ['fr', 'en'] as const)
  test(`Zoé’s glasses go back with a reason, and then the link tells how it works, in "${language}"`, async ({
    app,
    page,
  }) => {
    const t = textsOf('fr', language)
    const { wearer, write, begins } = words[language]
    const survey = heading(page, t('eyewear:returnSurvey.title'))
    const send = button(page, t('eyewear:returnSurvey.send'), { exact: true })
    await app.openAs(camille, { language, link: RETURN })

    await test.step('the link and the notification ask at once, and name the glasses', async () => {
      await expect(survey).toBeVisible()
      await expect(shown(page, wearer)).toBeVisible()
      await expect(send).toBeDisabled()
      await app.expectAccessible()
      // Leaving the survey unsent keeps the order open, so the notification can ask for the same
      // return.
      await goBack(page)
      await pressNotification(page, RETURNED)
      await app.expectAccessible()
      await button(page, t('kivoShop:feedback.shareReturnReason')).click()
      await expect(survey).toBeVisible()
    })
    await test.step('her words outlast a lost answer, and are sent once more', async () => {
      await button(page, t('eyewear:returnSurvey.reasons.bad_fit')).click()
      await page.getByRole('textbox', { name: t('eyewear:returnSurvey.comment') }).fill('Trop larges')
      // The request is cut at its answer, so the member is told that none came, while her reason
      // and comment have to stay in the form.
      await app.fault({ path: '/eyewear/orders/8102', method: 'PATCH', cut: 'answer' })
      await send.click()
      await expect(shown(page, t('commonMobile:noAnswer'))).toBeVisible()
      // The fault has no limit of times, so it has to be removed before the second attempt can be
      // answered.
      await page.request.delete('/local/faults')
      await pressTwice(send)
      await expect(heading(page, t('eyewear:returnHelp.underWay'))).toBeVisible()
      await expect(page.getByRole('link', { name: t('eyewear:returnHelp.askForLabel') })).toBeVisible()
      // The comment was typed once, before the lost answer. Finding it in the order shows that the
      // form kept it.
      expect(await orderOf(page, 8102)).toMatchObject({
        status: 'returned',
        returnReason: 'bad_fit',
        returnComment: 'Trop larges',
      })
      await goBack(page)
    })
    await test.step('a link to them says so again, and nothing else is left to return', async () => {
      await follow(page, `${RETURN}?orderId=8102`)
      await expect(heading(page, t('eyewear:returnHelp.underWay'))).toBeVisible()
      await app.expectAccessible()
      await goBack(page)
      // Without an order id the link has to look for something to return. Order 8102 is done, so
      // the general help appears instead of the survey.
      await follow(page, RETURN)
      await expect(heading(page, t('eyewear:returnHelp.title'))).toBeVisible()
      await app.expectAccessible()
      await page.getByRole('link', { name: write }).click()
      await button(page, t('app:contactCareScreen.body.async.titleVoiceMessage')).click()
      await expect(
        page.getByRole('textbox', { name: t('commonMobile:asyncContactForm.message') }),
      ).toHaveValue(begins)
    })
  })

test('a return by a strange link writes nowhere, and a list that fails is asked for again', async ({
  app,
  page,
}) => {
  const fr = textsOf('fr', 'fr')
  const writes: string[] = []
  // Listens before the app opens, so that a write during the start would be caught too.
  page.on('request', (request) => {
    if (request.method() === 'PATCH') writes.push(request.url())
  })
  const survey = heading(page, fr('eyewear:returnSurvey.title'))
  // Decoded, the id reads 8102/../8103. Put into a path as it is, it would resolve to order 8103,
  // so the app has to answer that the order is gone.
  await app.openAs(camille, { language: 'fr', link: `${RETURN}?orderId=8102%2F..%2F8103` })
  await expect(shown(page, fr('commonMobile:errorScreen.gone'))).toBeVisible()
  await expect(survey).toBeHidden()
  await goBack(page)

  await test.step('an order that is paid for stays hers', async () => {
    await follow(page, `${RETURN}?orderId=8101`)
    await expect(heading(page, fr('eyewear:returnHelp.title'))).toBeVisible()
    await goBack(page)
  })
  await test.step('the list can’t be loaded', async () => {
    await page.reload()
    // Waits until the app is up again before the fault is set. It works a single time, and a
    // request of the starting app could otherwise use it up.
    await expect(page.getByRole('tab')).not.toHaveCount(0)
    await app.fault({ path: '/eyewear/orders', method: 'GET', status: 400, times: 1 })
    await follow(page, RETURN)
    await button(page, fr('app:cta.retry')).click()
    await expect(survey).toBeVisible()
  })
  // Stands outside the steps and at the end, so it covers the strange link, the paid order and the
  // retry together.
  expect(writes).toEqual([])
})

import { button, expect, heading, member, shown, test, textsOf } from '../harness'
import { conversationRow, healthTab } from '../harness/clinic'

const fr = textsOf('fr', 'fr')
const camille = member(101)
const FLU = 'Vaccin contre la grippe'
const REFERRAL = 'Parrainez un proche'
const appointment = fr('app:preventionNavigation.proactiveCareNotificationCard.cta.makeAppointment')

test('a health reminder stands above the conversations until it is done, and the other cards in their places', async ({
  app,
  page,
}) => {
  const asked: string[] = []
  page.on('request', (request) => request.url().includes('/for-you/') && asked.push(request.url()))
  await app.openAs(camille, { language: 'fr' })
  await expect(button(page, fr('app:insuranceActions.quote.title'))).toBeVisible()
  expect(asked).toEqual([])

  await healthTab(page, fr).click()
  const inOrder = [
    fr('app:kivoClinicNavigation.body.conversations.askQuestion'),
    FLU,
    fr('app:healthTab.conversations.title'),
    'Salomé Vidal',
    'Marc Roussel',
    'Comment s’endormir plus vite',
    fr('app:healthTab.spaces'),
    REFERRAL,
  ]
  await expect(page.getByRole('main')).toContainText(new RegExp(inOrder.join('.*'), 's'))
  await app.expectAccessible()

  await button(page, appointment).click()
  await expect(heading(page, FLU, { level: 1 })).toBeVisible()
  await expect(shown(page, 'deux semaines')).toBeVisible()
  await expect(button(page, /^Claire Dumont/)).toBeVisible()
  await expect(button(page, fr('app:proactiveCareNotificationInfo.findProfessional'))).toBeVisible()
  await button(page, fr('app:proactiveCareNotificationInfo.done')).click()
  await expect(shown(page, REFERRAL)).toBeVisible()
  await expect(shown(page, FLU)).toBeHidden()

  await page.reload()
  await healthTab(page, fr).click()
  await expect(shown(page, REFERRAL)).toBeVisible()
  await expect(shown(page, FLU)).toBeHidden()
})

test('cards that can’t be loaded say so, and the rest of the tab stands', async ({ app, page }) => {
  await app.fault({ path: '/for-you/cards', status: 404, times: 1 })
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, fr).click()
  await expect(shown(page, fr('commonMobile:sectionNotLoaded'))).toBeVisible()
  await expect(conversationRow(page, fr)).toBeVisible()
  await button(page, fr('app:cta.retry')).click()
  await expect(button(page, appointment)).toBeVisible()
  await expect(shown(page, fr('commonMobile:sectionNotLoaded'))).toBeHidden()
})

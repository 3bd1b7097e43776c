import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Texts } from '../harness'
import {
  allHeld,
  answerNotification,
  BACK_PAIN,
  control,
  conversationRow,
  FEVER,
  healthTab,
  seeAll,
} from '../harness/clinic'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const camille = member(101)
const LIST = '/clinic/member_conversations/for_list'

const specialty = (t: Texts, name: string) => t(`medicalChat:specialties.${name}`)
const deleteButton = (page: Page, t: Texts, name: string) =>
  button(page, new RegExp(`^${t('medicalChat:conversationList.delete')}.*${specialty(t, name)}`))

const heldIds = async (page: Page) => (await allHeld(page)).map(({ id }) => id)

test('the badge waits for the claims, and goes once the answer was read', async ({ app, page }) => {
  const asked: string[] = []
  page.on('request', (request) => request.url().includes('/api/clinic/') && asked.push(request.url()))
  const release = await app.hold({ path: '/insurance_profiles/*/care_events_public' })
  await app.openAs(camille, { language: 'fr' })
  await expect(button(page, fr('app:insuranceActions.quote.title'))).toBeVisible()
  expect(asked).toEqual([])
  await release()

  const badge = page.getByRole('tab', { name: fr('app:tabs.healthBadge') })
  await badge.click()
  const unread = conversationRow(page, fr, 'generalMedicine')
  await expect(unread).toHaveAccessibleName(/Bonjour Camille.*nouveau message/)
  await expect(conversationRow(page, fr, 'physiotherapy')).toBeHidden()
  await app.expectAccessible()

  await unread.click()
  await expect(shown(page, FEVER)).toBeVisible()
  await goBack(page)
  await expect(healthTab(page, fr)).toBeVisible()
  await expect(badge).toBeHidden()
  await expect(unread).not.toHaveAccessibleName(/nouveau message/)

  await test.step('an encrypted answer brings it back, and is previewed', async () => {
    const text = 'Lisez [cette fiche](https://kivo.example/fievre).'
    await control(page, 'conversations/mc-1/answer', { text })
    await control(page, 'conversations/mc-1/notify')
    await expect(badge).toBeVisible()
    await expect(unread).toContainText('Lisez cette fiche.')
  })
})

test('a notification opens its conversation once, also from a cold start', async ({ app, page }) => {
  async function press(id: string) {
    await page.request.post('/local/notifications', { data: { title: 'Ding', data: answerNotification(id) } })
    await button(page, 'Ding', { exact: true }).click()
  }
  async function leaveToTheTab() {
    await goBack(page)
    await expect(heading(page, en('app:healthTab.conversations.title'))).toBeVisible()
  }
  await app.openAs(camille, { language: 'en' })
  await press('mc-1')
  await expect(shown(page, FEVER)).toBeVisible()
  await press('mc-2')
  await expect(shown(page, BACK_PAIN)).toBeVisible()
  await expect(shown(page, FEVER)).toBeHidden()
  // Each conversation has a page of its own, which keeps what is being written there.
  await goBack(page)
  await expect(shown(page, FEVER)).toBeVisible()
  await leaveToTheTab()
  await press('mc-2')
  await expect(shown(page, BACK_PAIN)).toBeVisible()

  await page.goto(`/app?${new URLSearchParams({ notification: JSON.stringify(answerNotification('mc-1')) })}`)
  await expect(shown(page, FEVER)).toBeVisible()
  await leaveToTheTab()
  await page.getByRole('tab', { name: en('app:tabs.insurance') }).click()
  await healthTab(page, en).click()
  await expect(conversationRow(page, en, 'generalMedicine')).toBeVisible()
})

test('a swipe or the keyboard deletes after a confirmation, and a failure says so', async ({ app, page }) => {
  const confirm = button(page, en('medicalChat:conversation.actions.deleteConversation'))
  await app.openAs(camille, { language: 'en' })
  await seeAll(page, en)
  await expect(conversationRow(page, en, 'physiotherapy')).toBeVisible()
  await app.expectAccessible()

  const physiotherapy = conversationRow(page, en, 'physiotherapy')
  await physiotherapy.hover({ position: { x: 280, y: 30 } })
  const { y } = (await physiotherapy.boundingBox())!
  await page.mouse.down()
  await page.mouse.move(120, y + 30, { steps: 8 })
  await page.mouse.up()
  await deleteButton(page, en, 'physiotherapy').click()
  await button(page, en('medicalChat:conversation.actions.cancel')).click()
  await expect(confirm).toBeHidden()
  expect(await heldIds(page)).toEqual(['mc-1', 'mc-2'])

  await app.fault({ method: 'DELETE', path: '/clinic/member_conversations/mc-2', status: 400, times: 1 })
  app.expectFailure(/Failed to delete medical conversation/)
  await deleteButton(page, en, 'physiotherapy').press('Enter')
  await confirm.click()
  await expect(shown(page, en('app:kivoClinicNavigation.body.conversation.deletionFailed'))).toBeVisible()
  expect(await heldIds(page)).toEqual(['mc-1', 'mc-2'])
  await confirm.click()
  await expect(confirm).toBeHidden()
  await expect(physiotherapy).toBeHidden()
  expect(await heldIds(page)).toEqual(['mc-1'])

  await conversationRow(page, en, 'generalMedicine').focus()
  await page.keyboard.press('Tab')
  await expect(deleteButton(page, en, 'generalMedicine')).toBeFocused()
  await page.keyboard.press('Enter')
  await confirm.press('Enter')
  await expect(shown(page, en('app:kivoClinicNavigation.body.conversations.noStupidQuestions'))).toBeVisible()
  expect(await heldIds(page)).toEqual([])
})

test('a failed list offers a retry, and a bad row costs one row', async ({ app, page }) => {
  let isDown = true
  await page.route(`**${LIST}`, async (route) => {
    if (isDown) return route.fulfill({ status: 404, json: {} })
    const [first, ...others] = await (await route.fetch()).json()
    const wordless = { ...first.medical_conversation_parts.at(-1), body: null }
    const unreadable = { ...first, id: 'x', specialty: 'dietetics', medical_conversation_parts: [wordless] }
    return route.fulfill({ json: [{ ...first, id: null }, unreadable, first, ...others] })
  })
  app.expectFailure(LIST)
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, fr).click()
  await expect(shown(page, fr('medicalChat:conversationList.failed'))).toBeVisible()
  await expect(shown(page, fr('app:kivoClinicNavigation.body.conversations.noConversations'))).toBeHidden()

  isDown = false
  await button(page, fr('app:cta.retry')).click()
  await seeAll(page, fr)
  await expect(conversationRow(page, fr, 'physiotherapy')).toBeVisible()
  await expect(shown(page, fr('commonMobile:incompleteNotice'))).toBeVisible()
  await expect(conversationRow(page, fr, 'generalMedicine')).toContainText('Bonjour Camille')
  await expect(conversationRow(page, fr, 'dietetics')).toContainText(
    fr('medicalChat:conversation.decryptionErrorMessage'),
  )
})

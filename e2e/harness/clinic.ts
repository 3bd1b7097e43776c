import { expect, type Page } from '@playwright/test'
import type { HeldConversation } from '../../local-server/common/clinic/held'
import { button, heading, shown } from './find'
import type { Journey, Texts } from './index'

// What member 101's two conversations begin with: mc-1, in general medicine, and mc-2, in physiotherapy.
export const FEVER = 'Zoé a de la fièvre depuis ce matin'
export const BACK_PAIN = 'mal en bas du dos'

/** Acts as the doctor or the clinic. The paths stand at the top of local-server/common/clinic/controls.ts. */
export const control = (page: Page, path: string, data = {}) =>
  page.request.post(`/local/clinic/${path}`, { data, failOnStatusCode: true })

/** The team says nothing unless it is asked to, and no sheet asks for notifications. */
export async function quietly(app: Journey) {
  await control(app.page, 'pace', { pace: 'still' })
  await app.store('browser:notificationPermission', 'granted')
}

export const allHeld = async (page: Page): Promise<HeldConversation[]> =>
  (await page.request.get('/local/clinic/conversations')).json()

/** A conversation as the server holds it, with each text as the doctors read it. */
export const held = async (page: Page, id = 'mc-1'): Promise<HeldConversation> =>
  (await page.request.get(`/local/clinic/conversations/${id}`, { failOnStatusCode: true })).json()

/** Typing notices that come before the app has subscribed are lost. */
export const untilListening = (page: Page, id?: string) =>
  expect.poll(async () => (await held(page, id)).listeners).toBe(1)

/** The data of the notification that tells of an answer. */
export const answerNotification = (id: string) => ({
  name: 'medical_conversation_response_push_notification',
  medical_conversation_id: id,
})

export const healthTab = (page: Page, t: Texts) => page.getByRole('tab', { name: t('app:tabs.health') })

export const conversationRow = (page: Page, t: Texts, specialty = 'generalMedicine') =>
  button(page, new RegExp(`^${t(`medicalChat:specialties.${specialty}`)}`))

export const composer = (page: Page, t: Texts) =>
  page.getByRole('textbox', { name: t('medicalChat:conversation.composer.placeholder') })

export const sendButton = (page: Page, t: Texts) =>
  button(page, t('medicalChat:conversation.composer.send'), { exact: true })

export const camera = (page: Page, t: Texts) => button(page, t('medicalChat:conversation.composer.attach'))

export async function write(page: Page, t: Texts, text: string) {
  await composer(page, t).fill(text)
  await sendButton(page, t).click()
}

/** Opens mc-1 from the health tab. */
export async function openFirstConversation(page: Page, t: Texts) {
  await healthTab(page, t).click()
  await conversationRow(page, t).click()
  await expect(shown(page, FEVER)).toBeVisible()
}

/** Opens the list of all conversations. */
export async function seeAll(page: Page, t: Texts) {
  await healthTab(page, t).click()
  await button(page, t('app:healthTab.seeAll')).click()
  await expect(heading(page, t('app:medicalChatConversationsScreen.title'), { exact: true })).toBeVisible()
}

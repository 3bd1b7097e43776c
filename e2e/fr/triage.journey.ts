/*
 * Checks how a member gets from the health tab, a claim or a link to medical help: first a topic
 * or a clinician, then a chat, a video, a phone number or the partner. The finders at the top take
 * the page, and those for translated buttons take a translator too, so the same steps serve French
 * and English. Server state and faults are set before the step that meets them, through post and
 * app.fault. Some journeys also look outside the page, at the recorded segment calls or at the
 * links that leave the app.
 */
import type { Page } from '@playwright/test'
import { PASSWORD } from '../../local-server/people'
import {
  button,
  expect,
  goBack,
  heading,
  member,
  shown,
  test,
  textsOf,
  type Journey,
  type Texts,
} from '../harness'
import { healthTab } from '../harness/clinic'
import { watchOutgoingLinks } from '../harness/outgoingLinks'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const [camille, malik] = [member(101), member(140)]
const AVAILABILITIES = '/clinic/medical_conversation_specialty_availabilities'
const LIST = 'kivomobile://medical-chat'
const INSURANCE = 'app:triageMedicalConversationHealthInsurance.body'
const EMERGENCY = 'medicalChat:mobileClinicBooking.emergency'

const ask = (page: Page, t: Texts) =>
  button(page, t('app:kivoClinicNavigation.body.conversations.askQuestion'))
/**
 * Playwright matches a name given as text anywhere in the button's name unless it is exact, so a
 * topic could otherwise be found inside a longer label.
 */
const topic = (page: Page, t: Texts, key: string) =>
  button(page, t(`app:triage.topics.${key}`), { exact: true })
const way = (page: Page, t: Texts, name: string) =>
  button(page, t(`app:triageMedicalConversationModality.${name}.title`))
const partnerButton = (page: Page, t: Texts) => button(page, t('app:telemedicine.openApp'))
const post = (page: Page, path: string, data: object) =>
  page.request.post(`/local/${path}`, { data, failOnStatusCode: true })

/**
 * Compares the JSON text of a call, so the pair is found at whatever depth it sits: 'health_tab'
 * keeps the calls that contain "content":"health_tab". This relies on JSON.stringify putting no
 * space after the colon. A call that holds the pair twice still counts once.
 */
const viewsOf = async (app: Journey, content: string) =>
  (await app.outside('segment'))
    .map((call) => JSON.stringify(call))
    .filter((call) => call.includes(`"content":"${content}"`))

test('a first question: nutrition suggests its goals, and the conversation shows on the tab', async ({
  app,
  page,
}) => {
  await post(page, 'clinic/pace', { pace: 'still' })
  await app.store('browser:notificationPermission', 'granted')
  await app.openAs(malik, { language: 'fr' })
  await healthTab(page, fr).click()
  await expect.poll(() => viewsOf(app, 'health_tab')).toHaveLength(1)
  await ask(page, fr).click()
  await expect(topic(page, fr, 'nutrition')).toBeVisible()
  await expect(topic(page, fr, 'woman_health')).toBeHidden()
  await app.expectAccessible()
  // The count travels as text, "0" and not 0, and has to be in the same call as the content. The
  // call isn't tied to anything on screen, so the check polls for it.
  await expect
    .poll(() => viewsOf(app, 'medical_chat'))
    .toEqual([expect.stringContaining('"user_conversations_count":"0"')])

  await topic(page, fr, 'nutrition').click()
  await expect(button(page, 'Perdre du poids')).toBeVisible()
  // The label isn't the text that is sent: the tab later lists this conversation under words that
  // match "manger plus équilibré".
  await button(page, 'Manger équilibré').click()
  await button(page, fr('medicalChat:conversation.composer.send'), { exact: true }).click()
  // The wait starts before the press, or a quick answer could come before anyone listens. Because
  // of endsWith, longer paths such as /member_conversations/for_list don't count.
  const created = page.waitForResponse((answer) => answer.url().endsWith('/member_conversations/'))
  await button(page, fr('consent:healthServicesConsentModal.cta')).click()
  await created
  await expect(page.getByRole('dialog')).toBeHidden()
  await goBack(page)
  await expect(topic(page, fr, 'nutrition')).toBeVisible()
  await goBack(page)
  await expect(button(page, /manger plus équilibré/)).toBeVisible()
  // One view from the first visit and one more for coming back. The steps between the two must add
  // none.
  await expect.poll(() => viewsOf(app, 'health_tab')).toHaveLength(2)
})

test('general medicine offers chat, video and numbers that dial; a prescription, the partner', async ({
  app,
  page,
}) => {
  // Starts before the first press, because the links are checked by their position further down:
  // three calls first, then the partner at index 3.
  const opened = await watchOutgoingLinks(page)
  await app.openAs(malik, { language: 'en', link: LIST })
  await topic(page, en, 'general_medicine').click()
  await way(page, en, 'chat').click()
  await expect(shown(page, en('app:triageMedicalConversationModality.chat.intro'))).toBeVisible()
  await goBack(page)
  await way(page, en, 'video').click()
  await expect(partnerButton(page, en)).toBeVisible()
  await app.expectAccessible()
  await goBack(page)
  await expect(way(page, en, 'chat')).toBeVisible()
  await app.expectAccessible()

  await button(page, en(`${EMERGENCY}.title`)).click()
  for (const number of [112, 15, 3114]) await button(page, `Call ${number}`).click()
  await expect.poll(() => opened).toEqual(['tel:112', 'tel:15', 'tel:3114'])
  await app.expectAccessible()
  await goBack(page)
  await expect(way(page, en, 'chat')).toBeVisible()
  await goBack(page)

  await topic(page, en, 'prescription').click()
  await partnerButton(page, en).click()
  // The entry at index 3 is undefined until the partner's link has left, so this poll must pass
  // before the next line requests the address.
  await expect.poll(() => opened[3]).toContain('/outside/teleconsultation/app')
  await expect(await page.request.get(opened[3]!)).toBeOK()
})

test('the insurance topic offers the form, and live chat only while the office is open', async ({
  app,
  page,
}) => {
  // A locator is looked up again at each use, so this one serves both visits, before and after the
  // app is opened anew.
  const liveChat = button(page, fr(`${INSURANCE}.chat.title`))
  await post(page, 'support/status', { is_office_open: false })
  await app.openAs(malik, { language: 'fr', link: LIST })
  // Without the answer, a hidden live chat would prove little: it could be missing just because
  // the status isn't known yet. The wait is set up before the press that causes the request.
  const answered = page.waitForResponse('**/is_office_open')
  await topic(page, fr, 'health_insurance').click()
  await answered
  await expect(shown(page, fr(`${INSURANCE}.chat.subtitleClosed`))).toBeVisible()
  await expect(liveChat).toBeHidden()
  await app.expectAccessible()
  await button(page, fr(`${INSURANCE}.message.title`)).click()
  await expect(page.getByRole('textbox')).toBeVisible()

  await post(page, 'support/status', { is_office_open: true })
  // The status changed on the server alone. Opening the link again makes the topic start afresh
  // and find the office open.
  await app.open({ link: LIST })
  await topic(page, fr, 'health_insurance').click()
  await liveChat.click()
  await expect(page.getByRole('dialog')).toBeVisible()
})

test('a hidden topic loses its chat, in the list and by a link', async ({ app, page }) => {
  const metadata = { hiddenItems: ['general_medicine', 'nutrition'] }
  await post(page, 'fr/members/140/flags', { name: 'medical_chat_triage', metadata })
  // General medicine otherwise lets the member choose between chat and video. Once hidden, its
  // link leads straight to the partner's button.
  await app.openAs(malik, { language: 'en', link: `${LIST}?triage=general_medicine` })
  await expect(partnerButton(page, en)).toBeVisible()
  await goBack(page)
  await ask(page, en).click()
  await expect(topic(page, en, 'sleep')).toBeVisible()
  await expect(topic(page, en, 'nutrition')).toBeHidden()
})

test('a settled claim presents the clinic and its team', async ({ app, page }) => {
  await page.setViewportSize({ width: 390, height: 3200 })
  await app.openAs(camille, { language: 'fr' })
  await button(page, /^Lunettes/).click()
  // Set just before the press that loads the team. It fails one request, so the retry below gets
  // through.
  await app.fault({ path: '/clinic/medical_admins/', status: 403, times: 1 })
  await button(page, fr('app:careEventMedicalChatHelp.alert.cta.second')).click()
  await expect(shown(page, fr('medicalChat:medicalTeam.failed'))).toBeVisible()
  await button(page, fr('app:cta.retry')).click()

  const doctor = button(page, 'Fabre')
  const specialty = (name: string) =>
    page.getByRole('tab', { name: fr(`medicalChat:hpProfile.specialties.${name}.male_plural`) })
  // The doctor must be seen before the filter changes. Otherwise her absence under the
  // psychologists could also mean a list that hasn't loaded.
  await expect(doctor).toBeVisible()
  await app.expectAccessible()
  await specialty('psychologist').click()
  await expect(doctor).toBeHidden()
  await specialty('generalPractitioner').click()
  await doctor.click()
  await expect(heading(page, 'Dr Agnès Fabre')).toBeVisible()
  await expect(button(page, fr('medicalChat:hpProfile.actions.listAvailabilities'))).toBeVisible()

  // Who can't be booked offers the chat.
  await goBack(page)
  await specialty('dietitian').click()
  await button(page, 'Lina').click()
  await expect(button(page, fr('medicalChat:hpProfile.actions.chat'))).toBeVisible()
})

test('a link opens its topic once, also after a sign-in, and an unknown topic the list', async ({
  app,
  page,
}) => {
  // The made-up topic at the end of this journey causes this message, so it is announced
  // beforehand.
  app.expectFailure(/Unable to find triage item for key astrology/)
  // Nobody is signed in yet, so the link has to outlast the sign-in form before its topic can
  // open.
  await app.open({ country: 'fr', language: 'en', link: 'kivomobile://clinic/mental-wellbeing' })
  await app.submitSignIn(malik.email, PASSWORD)
  await expect(button(page, en(`${EMERGENCY}.titlePsychological`))).toBeVisible()
  await goBack(page)
  await page.getByRole('tab', { name: en('app:tabs.insurance') }).click()
  await healthTab(page, en).click()
  // The link is used up by now: coming back to the tab from another one shows the tab's own page,
  // not the topic again.
  await expect(ask(page, en)).toBeVisible()
  await expect(button(page, en(`${EMERGENCY}.titlePsychological`))).toBeHidden()

  await app.open({ link: `${LIST}?triage=astrology` })
  await expect(topic(page, en, 'nutrition')).toBeVisible()
  await goBack(page)
  await expect(ask(page, en)).toBeVisible()
})

test('failed requests take only their own section away, and say so', async ({ app, page }) => {
  // This fault has no times, so the list of conversations goes on failing, while the
  // availabilities fail once and recover with the retry.
  await app.fault({ path: '/clinic/member_conversations/for_list', status: 403 })
  await app.fault({ path: AVAILABILITIES, status: 403, times: 1 })
  await app.openAs(camille, { language: 'en' })
  await healthTab(page, en).click()
  await expect(button(page, en('app:cta.retry'))).toBeVisible()
  await ask(page, en).click()
  await expect(shown(page, en('app:triageMedicalConversation.failed'))).toBeVisible()
  // Prescription leads to the partner and the emergency numbers are plain calls, so both stay
  // without the availabilities. Nutrition depends on them and returns only after the retry.
  await expect(topic(page, en, 'prescription')).toBeVisible()
  await expect(button(page, en(`${EMERGENCY}.title`))).toBeVisible()
  await expect(topic(page, en, 'nutrition')).toBeHidden()
  await button(page, en('app:cta.retry')).click()
  await expect(topic(page, en, 'nutrition')).toBeVisible()
})

test('a member without a password hash is signed out, and told why', async ({ app, page }) => {
  await app.openAs(malik, { language: 'fr' })
  // Only the hash is removed here. The token is left for the app to drop, which the last check
  // looks at, and the reload makes the app start again from what is stored.
  await page.evaluate(() => localStorage.removeItem('secure:encryption.passwordHash.current'))
  await page.reload()
  await healthTab(page, fr).click()
  await expect(shown(page, fr('app:healthTab.logInAgain'))).toBeVisible()
  await expect(healthTab(page, fr)).toBeHidden()
  // The array makes the key one literal name. As plain text it would be read as a path.
  expect(await app.storage()).not.toHaveProperty(['@KivoMobile:token'])
})

test('staff who view an account have no hash, and stay', async ({ app, page }) => {
  // The inner await gives the answer to the request, the outer one its parsed body.
  const { link } = await (await post(page, 'admin-tokens', { user_id: malik.id })).json()
  await app.open({ country: 'fr', language: 'en', link })
  await button(page, en('app:loginAs.confirm')).click()
  await healthTab(page, en).click()
  await ask(page, en).click()
  // Nothing has stored a hash here either, yet the topics load and the session goes on, unlike in
  // the journey above.
  await expect(topic(page, en, 'nutrition')).toBeVisible()
})

import type { Page } from '@playwright/test'
import type { Session } from '../../local-server/common/clinic/booking/diary'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'
import { allHeld, answerNotification, control, quietly, write } from '../harness/clinic'
import { bank, paymentSheet } from '../harness/payments'

const nl = textsOf('be', 'nl')
const TRIAGE = 'app:healthTab.medicalChat.triage'
const KID = 'app:booking.careContinuityConsent.kid'

const healthTab = (page: Page) => page.getByRole('tab', { name: nl('app:tabIconLabelHealth') })
const activate = (page: Page) => button(page, nl('app:consent.shared.activateButton'), { exact: true })
const topic = (page: Page, key: string) => button(page, nl(`${TRIAGE}.topics.${key}`))
const privacyNotice = (page: Page) =>
  page.getByRole('dialog', { name: nl('app:consent.weValuePrivacyConsentNotice.title') })
const ownConversations = async (page: Page) =>
  (await allHeld(page)).filter(({ memberId }) => memberId === 2101)

async function ownSessions(page: Page) {
  const sessions: Session[] = await (await page.request.get('/local/clinic/bookings')).json()
  return sessions.filter(({ patientId }) => patientId === 2101)
}

async function open(app: Journey, { consent }: { consent: boolean }) {
  await quietly(app)
  if (consent) await app.page.request.post('/local/be/members/2101/consent')
  await app.openAs(member(2101), { language: 'nl' })
}

test('the notice clears the badge; a member consents, writes and opens the answer by its push', async ({
  app,
  page,
}) => {
  await open(app, { consent: false })
  await expect(healthTab(page)).toHaveAccessibleName(new RegExp(nl('app:tabHealthBadge.notice')))
  await healthTab(page).click()
  await expect(heading(page, nl('app:consent.healthConsentNotice.title'))).toBeVisible()
  await goBack(page)
  await expect(healthTab(page)).toHaveAccessibleName(nl('app:tabIconLabelHealth'))

  await button(page, nl('app:healthTab.medicalChat.cta.title')).click()
  await topic(page, 'skin').click()
  await expect(privacyNotice(page)).toBeVisible()
  await goBack(page)
  await expect(heading(page, nl(`${TRIAGE}.title`))).toBeVisible()

  await topic(page, 'skin').click()
  await app.fault({ method: 'POST', path: '/consent', status: 400, times: 1 })
  await activate(page).click()
  await expect(shown(page, nl('app:consent.shared.failed'))).toBeVisible()
  await activate(page).click()
  await expect(privacyNotice(page)).toBeHidden()
  await button(page, nl(`${TRIAGE}.chat.title`)).click()
  await write(page, nl, 'Ik heb uitslag op mijn arm.')
  await expect.poll(() => ownConversations(page)).toHaveLength(1)
  const { id, parts } = (await ownConversations(page))[0]!
  expect(parts).toMatchObject([{ body: null, text: 'Ik heb uitslag op mijn arm.' }])

  await follow(page, 'zadizizavedi://doktors')
  await expect(button(page, 'Ik heb uitslag')).toBeVisible()
  await control(page, `conversations/${id}/answer`, { text: 'Sinds wanneer?' })
  await pressNotification(page, answerNotification(id))
  await expect(page.getByRole('textbox')).toBeVisible()
  await expect(shown(page, 'Sinds wanneer?').last()).toBeVisible()
})

test('the survey asks for the consent, and gives one conversation although its save fails once', async ({
  app,
  page,
}) => {
  const choice = (key: string) => button(page, nl(`app:clinic.survey.${key}`))
  await open(app, { consent: false })
  await expect(healthTab(page)).toBeVisible()
  await pressNotification(page, {
    name: 'survey',
    redirect_screen: 'HealthInterestsSurvey',
    redirect_params: '{"healthInterest":"sleep"}',
  })
  await activate(page).click()
  await choice('sleep.concern.a').click()
  await goBack(page)
  await choice('sleep.concern.b').click()
  await choice('frequency.daily').click()

  app.expectFailure(/Failed to create and save the survey answers/)
  await app.fault({ method: 'POST', path: '/health_interest_survey_answer', status: 400, times: 1 })
  await choice('sleep.goal.b').click()
  await expect(shown(page, nl('app:clinic.toast.errorMessage'))).toBeVisible()
  await choice('sleep.goal.b').click()
  await button(page, nl('app:clinic.surveyFinished.button')).click()
  await expect(heading(page, nl('app:healthTab.conversations.title'))).toBeVisible()

  const [conversation, ...others] = await ownConversations(page)
  expect(others).toEqual([])
  expect(conversation?.parts).toHaveLength(1)
  expect(conversation?.parts[0]?.text).toContain(nl('app:clinic.survey.sleep.concern.b'))
  expect(conversation?.parts[0]?.text).not.toContain(nl('app:clinic.survey.sleep.concern.a'))
  expect(await (await page.request.get('/local/be/surveys')).json()).toMatchObject([
    { health_interest_name: 'sleep', medical_conversation_id: conversation?.id },
  ])
})

const itsmeButton = (page: Page) => button(page, nl('app:booking.itsme.button'))
const consentSwitch = (page: Page, name: string) =>
  page.getByRole('switch', { name: nl(`app:booking.careContinuityConsent.${name}`) })

async function chooseConsultation(app: Journey, forWhom: string) {
  const { page } = app
  await open(app, { consent: true })
  await button(page, nl('app:homeScreen.healthSpecialistsBanner.chatButton')).click()
  await topic(page, 'child').click()
  await expect(shown(page, nl(`${TRIAGE}.chat.doctorOnCall`))).toBeVisible()
  await button(page, nl('medicalChat:mobileClinicBooking.sessionType.consultation')).click()
  await button(page, 'Nederlands').click()
  await button(page, forWhom).click()
  await button(page, /^\d\d:\d\d$/).click()
}

async function answerAtItsme(page: Page, choice: 'Approve' | 'Refuse') {
  const [itsme] = await Promise.all([page.context().waitForEvent('page'), itsmeButton(page).click()])
  await itsme.getByRole('link', { name: choice }).dispatchEvent('click')
}

test('a consultation for a child takes her numbers, the consent and itsme, and then books by itself', async ({
  app,
  page,
}) => {
  const field = (name: string) =>
    page.getByRole('textbox', { name: nl(`${KID}.${name}Label`, { childName: 'Noor' }) })
  const confirm = button(page, nl(`${KID}.confirm`))
  await chooseConsultation(app, 'Noor Benali')
  await field('nrn').fill('15062112345')
  await field('eid').fill('610123456789')
  await expect(confirm).toBeDisabled()
  await consentSwitch(page, 'personalDataConsent').click()
  await confirm.click()
  await expect(itsmeButton(page)).toBeEnabled()

  await goBack(page)
  await expect(field('nrn')).toHaveValue('15.06.21-123.45')
  await consentSwitch(page, 'personalDataConsent').click()
  await confirm.click()
  await answerAtItsme(page, 'Approve')

  await button(page, nl('medicalChat:mobileClinicBooking.confirmation.confirm'), { exact: true }).click()
  await expect(heading(page, nl('app:healthTab.conversations.title'))).toBeVisible()
  expect(await ownSessions(page)).toMatchObject([
    {
      sessionType: 'consultation',
      bookedForUser: { appUserId: '2103', ssn: 'eID: 610-1234567-89 / NRN: 15.06.21-123.45' },
    },
  ])
})

test('a stranger’s answer and a refusal at itsme book nothing, and a second try does', async ({
  app,
  page,
}) => {
  const linked: string[] = []
  page.on('request', (request) => request.url().includes('link_itsme_user') && linked.push(request.url()))
  await chooseConsultation(app, nl('medicalChat:mobileClinicBooking.bookedForUserSelector.myself'))
  await consentSwitch(page, 'medicalFileConsent').click()
  await expect(itsmeButton(page)).toBeDisabled()
  await consentSwitch(page, 'personalDataConsent').click()

  await follow(page, 'zadizizavedi://itsme-continue-login?state=foreign&code=foreign')
  // Both answers come within the five seconds in which any other link would count as an echo.
  await page.clock.setFixedTime(await page.evaluate(() => Date.now()))
  await answerAtItsme(page, 'Refuse')
  await expect(shown(page, nl('app:booking.itsme.refused'))).toBeVisible()
  expect(linked).toEqual([])
  expect(await ownSessions(page)).toEqual([])

  await answerAtItsme(page, 'Approve')
  await expect(heading(page, nl('medicalChat:mobileClinicBooking.confirmation.title'))).toBeVisible()
  expect(await shown(page, nl('app:booking.itsme.refused')).count()).toBe(0)
  expect(await ownSessions(page)).toMatchObject([{ bookedForUser: null }])
})

test('an answer of itsme that finds the app restarted says that nothing is booked', async ({ app, page }) => {
  await chooseConsultation(app, nl('medicalChat:mobileClinicBooking.bookedForUserSelector.myself'))
  await expect(itsmeButton(page)).toBeVisible()
  await page.reload()
  await expect(healthTab(page)).toBeVisible()
  await follow(page, 'zadizizavedi://itsme-continue-login?state=any&code=any')
  await expect(heading(page, nl('app:booking.itsme.interrupted.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, nl('app:booking.itsme.interrupted.again')).click()
  await expect(button(page, 'Nederlands')).toBeVisible()
})

test('once her included sessions are used, she pays at the bank and returns by Belgium’s link', async ({
  app,
  page,
}) => {
  const BOOKING = 'medicalChat:mobileClinicBooking'
  const finish = () => button(page, nl(`${BOOKING}.confirmation.confirm`), { exact: true }).click()
  async function chooseHour() {
    await button(page, nl('app:healthTab.therapyxp.cta.title')).click()
    await button(page, 'Salomé Vidal').click()
    await button(page, nl('medicalChat:hpProfile.actions.listAvailabilities')).click()
    await button(page, '60 minuten').click()
    await button(page, /^\d\d:\d\d$/).click()
  }
  await open(app, { consent: true })
  await healthTab(page).click()
  for (let included = 4; included > 0; included -= 2) {
    await chooseHour()
    await button(page, nl(`${BOOKING}.summary.book`), { exact: true }).click()
    await finish()
  }

  app.expectFailure('/clinic/member_booking/therapists/*/book')
  await chooseHour()
  await button(page, /€\s90/).click()
  await paymentSheet(page).secureCard.click()
  await bank(page).leaveApp.click()
  await page.waitForURL('**/outside/bank/*')
  await button(page, 'Pay').click()
  await finish()
  expect((await ownSessions(page)).filter(({ stripeIntentId }) => stripeIntentId)).toHaveLength(1)

  await shown(page, nl(`${BOOKING}.sessions.seeAppointment`))
    .first()
    .click()
  await expect(healthTab(page)).toBeHidden()
  await expect(shown(page, 'Salomé Vidal').last()).toBeVisible()
})

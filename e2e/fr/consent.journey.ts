/*
 * Checks that the app acts on a consent only when the server has stored it, in the settings, in
 * front of a message, and in the sheet that asks for a renewal. `watch` records request bodies as
 * they leave and `app.fault` or `app.hold` decides how the server answers, so a test can compare
 * what was asked with what the switches and conversations show. The last test covers reminders
 * kept in the browser, up to their removal at the sign-out.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, member, shown, test, textsOf, type Texts } from '../harness'
import { browserBack } from '../harness/browserBack'
import {
  composer,
  conversationRow,
  healthTab,
  held,
  openFirstConversation,
  sendButton,
  untilListening,
} from '../harness/clinic'
import { signOut } from '../harness/session'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const camille = member(101)
const CLINIC = '/users/101/medical_chat_consent'
const SETTINGS = 'app:userConfidentialityAndSecurityScreen'
const WITHDRAW = 'consent:healthServicesConsentWithdrawModal.body'
const DETAILS = 'consent:healthServicesConsentModal'

/**
 * When several switches match the name, the last one in the document is taken.
 */
const toggle = (page: Page, name: string) => page.getByRole('switch', { name }).last()

/** The bodies of the requests whose path ends so, as they leave. */
function watch(page: Page, ending: RegExp) {
  // The returned array is live: the listener goes on filling it after the function returns. It has
  // to be set up before the action it should catch, and it also records requests that are later
  // held or refused.
  const bodies: unknown[] = []
  page.on('request', (request) => {
    if (request.method() === 'POST' && ending.test(request.url())) bodies.push(request.postDataJSON())
  })
  return bodies
}

async function openSettings(page: Page, t: Texts) {
  await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
  await button(page, t(`${SETTINGS}.title`)).click()
}

/**
 * Must run before the app is opened, so that the flag is there when the health tab asks for it. A
 * refused request throws at once.
 */
async function askToRenew(page: Page) {
  const data = { name: 'clinic_new_consent', metadata: { minDate: '2025-01-01' } }
  await page.request.post('/local/fr/members/101/flags', { data, failOnStatusCode: true })
}

test('after a withdrawal the chat asks again, and sends only once the consent is stored', async ({
  app,
  page,
}) => {
  const TEXT = 'La fièvre est tombée'
  const consents = watch(page, /medical_chat_consent$/)
  await app.signIn(camille)
  await openSettings(page, en)
  const clinic = toggle(page, en(`${SETTINGS}.body.clinic.enable`))
  await app.expectAccessible()
  await clinic.click()
  await button(page, en(`${WITHDRAW}.clinic.confirm`)).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(clinic).not.toBeChecked()
  // The delete switch was left alone, hence `false`; the settings test below presses it and gets
  // `true`.
  expect(consents).toEqual([{ accepted: false, delete_existing_datas: false }])

  await goBack(page)
  await openFirstConversation(page, en)
  await untilListening(page)
  const messages = watch(page, /\/reply$/)
  const field = composer(page, en)
  const sheet = page.getByRole('dialog', { name: en(`${DETAILS}.title`) })
  const confirm = button(page, en(`${DETAILS}.cta`))
  const agreement = toggle(page, en(`${DETAILS}.body.clinic.enable`))
  // Pressing send must open the sheet with the agreement off every time. This counts most after
  // the round in which it was switched on and the request failed: that choice must not carry over.
  async function send() {
    await sendButton(page, en).click()
    await expect(agreement).not.toBeChecked()
  }
  await field.fill(TEXT)

  // Each entry is one way to leave the sheet without a stored consent, and its key names the step.
  // The hurried press confirms with the agreement still off. All of them must end alike: sheet
  // closed, text still in the field.
  const refusals = {
    'the cross': () => goBack(page),
    'the backdrop': () => page.mouse.click(100, 10),
    Back: () => browserBack(page),
    async 'a swipe'() {
      await sheet.getByText(en(`${DETAILS}.body.paragraph.first`)).hover()
      await page.mouse.down()
      // Drags from the paragraph to 5 pixels above the bottom edge. The 8 steps produce moves in
      // between, so the sheet sees a swipe rather than a jump.
      await page.mouse.move(195, page.viewportSize()!.height - 5, { steps: 8 })
      await page.mouse.up()
    },
    'a hurried press': () => confirm.click(),
    async 'a request that fails'() {
      await agreement.click()
      // Here the agreement is given but not stored. The sheet stays open with the message, so
      // leaving it takes a separate step back.
      await app.fault({ path: CLINIC, status: 400, times: 1 })
      app.expectFailure(/Could not store a consent/)
      await confirm.click()
      await expect(shown(page, en('consent:updateFailed'))).toBeVisible()
      await goBack(page)
    },
  }
  for (const [way, refuse] of Object.entries(refusals)) {
    await test.step(`${way} keeps the message back`, async () => {
      await send()
      await refuse()
      await expect(sheet).toBeHidden()
      await expect(field).toHaveValue(TEXT)
    })
  }

  await send()
  await agreement.click()
  const release = await app.hold({ path: CLINIC })
  // Waiting begins before the click so the request can't be missed. Once it has left and is held,
  // the empty lists below mean something: neither the message nor a typing notice went ahead of
  // the consent.
  const asked = page.waitForRequest(/medical_chat_consent$/)
  await confirm.click()
  await asked
  await expect(sheet).toBeVisible()
  expect(messages).toEqual([])
  expect((await held(page)).heard, 'the typing notices').toEqual([])
  await release()
  await expect(field).toHaveValue('')
  // Send was pressed seven times, six of them refused, yet a single message may leave.
  await expect.poll(() => messages).toHaveLength(1)
  await expect.poll(async () => (await held(page)).parts.map(({ text }) => text)).toContain(TEXT)
})

test('the switches tell what the server holds, and deleted conversations leave the app', async ({
  app,
  page,
}) => {
  // Broader than the clinic's own path, so a request for another consent ending this way, such as
  // prevention, would be recorded too.
  const consents = watch(page, /_consent$/)
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, fr).click()
  // Seeing the conversation now is what makes its absence at the end a result of the deletion.
  await expect(conversationRow(page, fr)).toBeVisible()
  await openSettings(page, fr)

  const prevention = toggle(page, fr(`${SETTINGS}.body.prevention.enable`))
  await prevention.click()
  await expect(shown(page, fr(`${WITHDRAW}.prevention.paragraphWithChildren`))).toBeVisible()
  // Going back answers the question with no: the switch stays on and nothing is sent.
  await browserBack(page)
  await expect(prevention).toBeChecked()
  expect(consents).toEqual([])

  const clinic = toggle(page, fr(`${SETTINGS}.body.clinic.enable`))
  await clinic.click()
  await toggle(page, fr(`${WITHDRAW}.delete`)).click()
  await button(page, fr(`${WITHDRAW}.clinic.confirm`)).click()
  await expect(page.getByRole('dialog')).toBeHidden()

  await app.fault({ path: CLINIC, status: 400, times: 1 })
  app.expectFailure(/Could not store a consent/)
  await clinic.click()
  await expect(shown(page, fr('consent:updateFailed'))).toBeVisible()
  await expect(clinic).not.toBeChecked()
  // Two bodies, although the second was refused, because they are recorded on leaving. The switch
  // shows off all the same, as that is what the server still holds.
  expect(consents).toEqual([
    { accepted: false, delete_existing_datas: true },
    { accepted: true, delete_existing_datas: false },
  ])

  await goBack(page)
  await healthTab(page, fr).click()
  // The tab must be drawn first; a row also counts as hidden on a page that hasn't appeared yet.
  await expect(shown(page, fr('app:healthTab.title')).first()).toBeVisible()
  await expect(conversationRow(page, fr)).toBeHidden()
})

test('the health tab asks to renew an old consent, and again when that fails', async ({ app, page }) => {
  await askToRenew(page)
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, fr).click()
  const accept = button(page, fr('consent:clinicConsentBottomSheet.ok_by_me'))
  await expect(accept).toBeVisible()
  await app.expectAccessible()

  await app.fault({ path: CLINIC, status: 400, times: 1 })
  app.expectFailure(/Could not store a consent/)
  await accept.click()
  await expect(page.getByRole('dialog').getByText(fr('consent:updateFailed'))).toBeVisible()

  const stored = page.waitForResponse(/medical_chat_consent$/)
  await accept.click()
  expect((await stored).ok()).toBe(true)
  // A trial click runs Playwright's checks without clicking. It passes only if the row can receive
  // the click, so no sheet may still lie over it.
  await conversationRow(page, fr).click({ trial: true })
  await expect(accept).toBeHidden()
})

test('a refusal to renew sends nothing and is remembered', async ({ app, page }) => {
  const consents = watch(page, /_consent$/)
  await askToRenew(page)
  await app.openAs(camille, { language: 'en' })
  await healthTab(page, en).click()
  const sheet = page.getByRole('dialog', { name: en('consent:clinicConsentBottomSheet.title') })
  await sheet.getByTestId('back_button').click()
  await expect(sheet).toBeHidden()

  // Opens the app anew to see that the refusal was kept, and not just the sheet closed for this
  // visit.
  await app.open()
  await healthTab(page, en).click()
  await conversationRow(page, en).click({ trial: true })
  await expect(sheet).toBeHidden()
  expect(consents).toEqual([])
})

test('a reminder that is due shows once, and one that waits goes at the sign-out', async ({ app, page }) => {
  // `at` is a time in milliseconds: 0 is long past, so that reminder is due, while twice the
  // current time lies decades ahead, whenever the test runs.
  const reminder = (title: string, at: number) => ({
    id: title,
    title,
    at,
    body: '',
    data: { name: title, local: 'true' },
  })
  // Stored before the app opens, so the reminders are already there at its start.
  await app.store(
    'browser:reminders',
    JSON.stringify([reminder('Due', 0), reminder('Waiting', 2 * Date.now())]),
  )
  await app.openAs(camille, { language: 'en' })
  await button(page, 'Due').click()
  // The reminder that was shown is gone from the store and the waiting one remains; a leftover
  // "Due" would make the list too long to match.
  expect(JSON.parse((await app.storage())['browser:reminders']!)).toMatchObject([{ id: 'Waiting' }])

  await signOut(page, en)
  await expect.poll(() => app.storage()).not.toHaveProperty(['browser:reminders'])
})

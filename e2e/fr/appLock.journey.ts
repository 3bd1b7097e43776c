import type { Page } from '@playwright/test'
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
import { browserBack } from '../harness/browserBack'
import { control, held, openFirstConversation, quietly, untilListening } from '../harness/clinic'
import { paymentIntents, paymentSheet } from '../harness/payments'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const camille = member(101)
const CODE = '0742'
const SECRET = 'secure:appLockPinCode'
const LOCK = 'auth:pinCodeLockScreen'
const SUCCESS = 'auth:pinCodeCreateSuccessModal'
const SETTINGS = 'app:userConfidentialityAndSecurityScreen.title'

const lock = (page: Page) => page.getByRole('dialog', { name: 'Kivo', exact: true })
const key = (page: Page, digit: string) => button(page, digit, { exact: true })
const profileTab = (page: Page, t: Texts) => page.getByRole('tab', { name: t('app:tabs.profile') })
const emptyKeypad = (page: Page) => page.getByRole('img', { name: /^0 (of|chiffre)/ }).last()

async function type(page: Page, code: string) {
  await expect(emptyKeypad(page)).toBeVisible()
  for (const digit of code) await key(page, digit).click()
}

async function unlock(page: Page, code = CODE) {
  await expect(lock(page).getByRole('heading')).toBeVisible()
  await type(page, code)
  await expect(lock(page)).toBeHidden()
}

async function leaveAndReturn(page: Page) {
  for (const hidden of [true, false])
    await page.evaluate((isHidden) => {
      const values = { hidden: isHidden, visibilityState: isHidden ? 'hidden' : 'visible' }
      for (const [name, value] of Object.entries(values))
        Object.defineProperty(document, name, { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, hidden)
}

async function openSettings(page: Page, t: Texts) {
  await profileTab(page, t).click()
  await button(page, t(SETTINGS)).click()
}

async function openWithCode(app: Journey, language: string, link?: string) {
  const pinCode = { userId: camille.id, hasPinCode: true, hasMigrated: true }
  await app.store('frRoot', JSON.stringify({ version: 16, state: { pinCode } }))
  await app.store(SECRET, CODE)
  await app.openAs(camille, { language, link })
}

test('a member sets a code at the second try, allows biometrics, and finds her place again', async ({
  app,
  page,
}) => {
  test.slow()
  const sent: string[] = []
  page.on('request', (request) => sent.push(`${request.url()} ${request.postData()}`))
  const success = heading(page, fr(`${SUCCESS}.title`))
  const touchSensor = () => button(page, 'Toucher le capteur').click()
  await app.openAs(camille, { language: 'fr' })
  await openSettings(page, fr)
  await button(page, fr('app:securitySettings.activate.title')).click()
  await button(page, fr('auth:activatePinCodeScreen.cta.activate')).click()

  await test.step('setting it', async () => {
    const confirmation = heading(page, fr('auth:pinCodeConfirmScreen.title'))
    await type(page, '1111')
    await expect(confirmation).toBeVisible()
    await goBack(page)
    await type(page, CODE)
    await expect(confirmation).toBeVisible()
    await app.expectAccessible()
    await type(page, '1111')
    await expect(shown(page, fr('auth:pinCodeConfirmScreen.toast.message'))).toBeVisible()
    await type(page, CODE)
    await expect(success).toBeVisible()
    await browserBack(page)
    await button(page, fr(`${SUCCESS}.cta.accept.ios`)).click()
    await button(page, fr(`${SUCCESS}.prompt.cancel`)).click()
    await button(page, fr(`${SUCCESS}.cta.accept.ios`)).click()
    await touchSensor()
    await expect(success).toBeHidden()
  })

  const biometricsSwitch = page.getByRole('switch', { name: 'Déverrouiller avec' })
  await test.step('biometrics or the code lead back to the same screen', async () => {
    await leaveAndReturn(page)
    await button(page, fr(`${LOCK}.prompt.cancel`)).click()
    await expect(heading(page, 'Camille')).toBeVisible()
    await expect(biometricsSwitch).toBeHidden()
    await app.expectAccessible()
    await button(page, 'Déverrouiller avec').click()
    await touchSensor()
    await expect(biometricsSwitch).toBeChecked()
    await biometricsSwitch.click()
    await leaveAndReturn(page)
    await unlock(page)
    await expect(biometricsSwitch).not.toBeChecked()
  })

  const stored = Object.entries(await app.storage())
  const quoted = `"${CODE}"`
  expect(stored.filter(([, value]) => value === CODE || value.includes(quoted))).toEqual([[SECRET, CODE]])
  expect(sent.filter((request) => request.includes(quoted))).toEqual([])

  await test.step('changing it, then removing it', async () => {
    await button(page, fr('app:securitySettings.change')).click()
    await type(page, '9090')
    await type(page, '9090')
    await expect(shown(page, fr('auth:pinCodeConfirmScreen.toast.changed'))).toBeVisible()
    await leaveAndReturn(page)
    await unlock(page, '9090')
    await button(page, fr('app:securitySettings.remove')).click()
    await page
      .getByRole('alertdialog')
      .getByRole('button', { name: fr('app:securitySettings.remove') })
      .click()
    await leaveAndReturn(page)
    await expect(button(page, fr('app:securitySettings.activate.title'))).toBeVisible()
    expect(await app.storage()).not.toHaveProperty([SECRET])
  })
})

test('a code that can’t be stored is not reported as set', async ({ app, page }) => {
  app.expectFailure(/Could not store the lock/)
  await app.store('browser:biometrics', 'none')
  await app.openAs(camille, { language: 'en' })
  await openSettings(page, en)
  await button(page, en('app:securitySettings.activate.title')).click()
  await button(page, en('auth:activatePinCodeScreen.cta.activate')).click()
  await page.evaluate((secret) => {
    const { setItem } = Storage.prototype
    Storage.prototype.setItem = function (name, value) {
      if (name !== secret) return setItem.call(this, name, value)
      Storage.prototype.setItem = setItem
      throw new Error('full')
    }
  }, SECRET)
  await type(page, CODE)
  await type(page, CODE)
  await expect(shown(page, en('auth:pinCodeConfirmScreen.toast.notSaved'))).toBeVisible()
  await leaveAndReturn(page)

  await type(page, CODE)
  await button(page, en('app:cta.done')).click()
  await expect(button(page, en('app:securitySettings.change'))).toBeVisible()
})

test('a start is covered until the member is known, and its link waits for the code', async ({
  app,
  page,
}) => {
  const asked: string[] = []
  page.on('request', (request) => asked.push(request.url()))
  const release = await app.hold({ path: '/users/101' })
  await openWithCode(app, 'en', 'https://kivo.example/app/dashboard/care-event/9016')
  await expect(lock(page)).toBeVisible()
  await expect(page.getByRole('heading')).toHaveCount(0)
  await release()
  await expect(heading(page, 'Camille')).toBeVisible()
  await page.getByRole('tab', { includeHidden: true }).first().waitFor()
  expect(asked.filter((url) => url.includes('/9016'))).toEqual([])
  await unlock(page)
  await expect(heading(page, /Ost[eé]opath/, { level: 1 })).toBeVisible()
})

test('a link that doesn’t wait for the tabs still waits for the code', async ({ app, page }) => {
  await openWithCode(app, 'en', 'kivomobile://impersonate?user_id=140')
  await type(page, '1234')
  await expect(shown(page, en(`${LOCK}.wrongCode`))).toBeVisible()
  await expect(page.getByText(en('app:loginAs.explanation'))).toHaveCount(0)
  await unlock(page)
  await expect(shown(page, en('app:loginAs.explanation'))).toBeVisible()
})

test('nothing lies over the lock or is reached below it, and a notification waits for the code', async ({
  app,
  page,
}) => {
  await openWithCode(app, 'en')
  await unlock(page)
  await profileTab(page, en).click()
  await button(page, en('app:logoutSubmit')).click()
  await leaveAndReturn(page)

  await button(page, en(`${LOCK}.forgotCode`)).click()
  await browserBack(page)
  await expect(heading(page, 'Camille')).toBeVisible()
  await browserBack(page)
  for (const press of ['Escape', 'Escape', ...Array<string>(16).fill('Tab')]) {
    await page.keyboard.press(press)
    const isBelow = () => Boolean(document.activeElement?.closest('#root, .kivo-alert'))
    expect(await page.evaluate(isBelow)).toBe(false)
  }
  await unlock(page)
  await button(page, en('commonMobile:logoutPrompt.cancel')).click()

  await leaveAndReturn(page)
  const data = { name: 'reimbursement_push_notification', reimbursement_id: '7005' }
  await page.request.post('/local/notifications', { data: { title: 'Ding', data } })
  await button(page, 'Ding', { exact: true }).click()
  await unlock(page)
  await expect(heading(page, en('app:careEventDetailList.title'), { level: 1 })).toBeVisible()
})

test('behind the lock a voice note stops, and an answer stays unread', async ({ app, page }) => {
  const lastView = async () => (await held(page)).lastViewedByUser
  // On a loop it can't stop by reaching its end.
  await page.addInitScript(() =>
    Object.defineProperty(window, 'Audio', {
      value: class extends Audio {
        constructor(uri: string) {
          super(uri)
          this.loop = true
        }
      },
    }),
  )
  await quietly(app)
  await openWithCode(app, 'en')
  await unlock(page)
  await openFirstConversation(page, en)
  await untilListening(page)
  await control(page, 'conversations/mc-1/voice')
  const play = button(page, en('medicalChat:audioPlayer.play'))
  await play.click()
  await expect(play).toBeHidden()

  await leaveAndReturn(page)
  await expect(lock(page)).toBeVisible()
  const before = await lastView()
  await control(page, 'conversations/mc-1/answer', { text: 'Your results' })
  await page.getByText('Your results').first().waitFor({ state: 'attached' })
  await type(page, '1234')
  await expect(shown(page, en(`${LOCK}.wrongCode`))).toBeVisible()
  expect(await lastView()).toBe(before)

  await unlock(page)
  await expect(play).toBeVisible()
  await expect.poll(lastView).not.toBe(before)
})

test('a messenger that was still loading doesn’t open over the lock', async ({ app, page }) => {
  await page.request.post('/local/support/status', { data: { is_office_open: true } })
  await openWithCode(app, 'en', 'kivomobile://medical-chat?triage=health_insurance')
  await unlock(page)
  const liveChat = button(page, en('app:triageMedicalConversationHealthInsurance.body.chat.subtitleOpen'))
  await expect(liveChat).toBeEnabled()
  await page.route(
    '**/_expo/**',
    async (route) => {
      await leaveAndReturn(page)
      await route.continue()
    },
    { times: 1 },
  )
  await liveChat.click()
  await unlock(page)
  // When it has loaded only now, it opens by itself.
  await expect(async () => {
    if (!(await page.getByRole('textbox').isVisible())) await liveChat.click({ timeout: 1000 })
    await expect(page.getByRole('textbox')).toBeVisible({ timeout: 1000 })
  }).toPass()
})

test('wrong codes block the keypad for longer and longer, whatever a reload or the phone’s clock says', async ({
  app,
  page,
}) => {
  const isBlocked = () => expect(key(page, '1')).toBeDisabled()
  await page.clock.install()
  await openWithCode(app, 'en')
  for (let tries = 0; tries < 5; tries++) await type(page, '1234')
  await isBlocked()
  await expect(shown(page, en(`${LOCK}.wait.seconds`).replace(/\{.*/, ''))).toBeVisible()

  await page.clock.setSystemTime(Date.now() + 86_400_000)
  await page.clock.runFor(1000)
  await isBlocked()
  await page.reload()
  await isBlocked()
  await page.clock.runFor(31_000)
  await type(page, '1234')
  await page.clock.runFor(40_000)
  await isBlocked()
  await page.clock.runFor(21_000)
  await unlock(page)

  await leaveAndReturn(page)
  await type(page, '1234')
  await expect(shown(page, en(`${LOCK}.wrongCode`))).toBeVisible()
  await expect(key(page, '1')).toBeEnabled()
})

test('without the member’s record or a network, the app still locks and unlocks', async ({ app, page }) => {
  await app.fault({ path: '/users/101', status: 500 })
  await openWithCode(app, 'fr')
  await expect(heading(page, fr(`${LOCK}.title.unnamed`))).toBeVisible()
  await unlock(page)

  app.expectFailure(/^no answer|failed|Failed/)
  await page.context().setOffline(true)
  await leaveAndReturn(page)
  await unlock(page)
})

test('a forgotten code goes with the sign-in, and so does an alert below the lock', async ({ app, page }) => {
  await openWithCode(app, 'fr')
  await unlock(page)
  await openSettings(page, fr)
  await button(page, fr('app:securitySettings.remove')).click()
  await leaveAndReturn(page)
  await button(page, fr(`${LOCK}.forgotCode`)).click()
  await app.expectAccessible()
  await button(page, fr('auth:forgotPinCodeScreen.cta')).click()
  await expect(lock(page)).toBeHidden()
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await expect(profileTab(page, fr)).toBeHidden()
  expect(await app.storage()).not.toHaveProperty([SECRET])
})

test('a code outlasts its member’s sign-out, and never locks another member', async ({ app, page }) => {
  async function changeTo(id: number) {
    await profileTab(page, en).click()
    await button(page, en('app:logoutSubmit')).click()
    await page
      .getByRole('alertdialog')
      .getByRole('button', { name: en('app:logoutSubmit') })
      .click()
    await app.openSignIn('fr')
    await app.signIn(member(id))
    await expect(profileTab(page, en)).toBeVisible()
    await leaveAndReturn(page)
  }
  await openWithCode(app, 'en')
  await unlock(page)
  await changeTo(101)
  await unlock(page)
  await changeTo(140)
  await expect(profileTab(page, en)).toBeVisible()
  expect(await app.storage()).not.toHaveProperty([SECRET])
})

test('a lock that closes over the card sheet leaves one payment', async ({ app, page }) => {
  await openWithCode(app, 'en', 'kivomobile://insurance/overpayments')
  await unlock(page)
  await button(page, 'Pay back €24').click()
  await expect(paymentSheet(page).dialog).toBeVisible()
  await leaveAndReturn(page)
  await unlock(page)
  await paymentSheet(page).validCard.click()
  await expect(heading(page, en('app:overpayment.cardOverpaymentSuccessfulScreen.title'))).toBeVisible()
  expect(await paymentIntents(page)).toMatchObject([{ status: 'paid' }])
})

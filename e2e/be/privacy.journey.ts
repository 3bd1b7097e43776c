/*
 * Follows the privacy and security settings through their effect on the rest of the app: who sees
 * whose cares, the consent, and the code that locks the app. Refused and cut requests check that a
 * switch shows what the server really holds. The tests on the code also read the app's storage,
 * where a hash may stay but the code in plain form may not.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'

// Rows that are out of sight aren't on the page.
test.use({ locale: 'nl-BE', viewport: { width: 390, height: 1800 } })

const [lotte, karim] = [member(2101), member(2102)]
const nl = textsOf('be', 'nl')
const inDutch = { language: 'nl' }
const PRIVACY = 'userProfile:profile.privacySettings'
const CODE = '0742'

const tab = (page: Page, key: string) => page.getByRole('tab', { name: nl(key), exact: true })
const landing = (page: Page) => button(page, nl('commonMobile:landing.cta.start'))
const lock = (page: Page) => page.getByRole('dialog', { name: 'Kivo', exact: true })

async function openSettings(page: Page) {
  await tab(page, 'app:tabProfile').click()
  await button(page, nl('app:profile.privacy.title')).click()
}

/**
 * Waits for a row of empty places first, because the same keys serve for choosing, confirming and
 * unlocking, and digits pressed too early would land in the previous entry. The last image is
 * taken since an earlier screen may still be on the page.
 */
async function type(page: Page, code: string) {
  await expect(page.getByRole('img', { name: /^0 van/ }).last()).toBeVisible()
  for (const digit of code) await button(page, digit, { exact: true }).click()
}

test('Lotte forbids Karim to see her cares: his journal drops them, and his settings say so', async ({
  app,
  page,
}) => {
  const allowed = page.getByRole('switch', { name: 'Karim' })
  await app.openAs(lotte, inDutch)
  await expect(shown(page, '• Lotte').first()).toBeVisible()
  await openSettings(page)
  await button(page, nl(`${PRIVACY}.whoCanSeeMyCares.title`)).click()
  await expect(allowed).toBeChecked()
  await app.expectAccessible()

  await app.fault({ method: 'POST', path: '/privacy/2101', status: 400, times: 1 })
  await allowed.click()
  await expect(shown(page, nl(`${PRIVACY}.whoseCaresCanISee.error`))).toBeVisible()
  await expect(allowed).toBeChecked()
  // Told that this one failed too, she would press again and undo it.
  await app.fault({ method: 'POST', path: '/privacy/2101', cut: 'answer', times: 1 })
  await allowed.click()
  await expect(shown(page, nl(`${PRIVACY}.whoseCaresCanISee.success`))).toBeVisible()
  await expect(shown(page, nl(`${PRIVACY}.whoCanSeeMyCares.refused`))).toBeVisible()
  await goBack(page)
  await goBack(page)
  await button(page, nl('app:logoutSubmit')).click()
  await expect(landing(page)).toBeVisible()

  await app.openSignIn('be')
  await app.signIn(karim)
  // Rows of Karim and Noor come first, so that the absence of Lotte's can't be mistaken for a
  // journal that hasn't loaded.
  await expect(shown(page, '• Karim').first()).toBeVisible()
  await expect(shown(page, '• Noor').first()).toBeVisible()
  await expect(shown(page, '• Lotte')).toHaveCount(0)
  await openSettings(page)
  await app.fault({ path: '*/insurance_profile', status: 400, times: 1 })
  await button(page, nl(`${PRIVACY}.whoseCaresCanISee.title`)).click()
  await button(page, nl('app:cta.retry')).click()
  await expect(shown(page, nl(`${PRIVACY}.cantShow`))).toBeVisible()
  await expect(page.getByRole('switch', { name: 'Lotte' })).toBeHidden()
})

test('the consent changes with its switch, and a failed change says so and turns it back', async ({
  app,
  page,
}) => {
  const consent = page.getByRole('switch', { name: nl('app:consent.privacySettings.switch') })
  await app.openAs(lotte, inDutch)
  await openSettings(page)
  await app.expectAccessible()
  await app.fault({ method: 'POST', path: '/consent', status: 400, times: 1 })
  app.expectFailure(/Failed to save the exchange/)
  // Read rather than assumed, so the test holds whether the consent starts on or off. The refused
  // change must bring it back to this value, the accepted one to the opposite.
  const wasGiven = await consent.isChecked()
  await consent.click()
  await expect(shown(page, nl('app:consent.privacySettings.toast.errorMessage'))).toBeVisible()
  await expect(consent).toBeChecked({ checked: wasGiven })
  await consent.click()
  await expect(shown(page, nl('app:consent.privacySettings.toast.saveMessage'))).toBeVisible()
  // After a reload the switch can't lean on what the screen remembered, so this shows that the
  // change was kept.
  await page.reload()
  await openSettings(page)
  await expect(consent).toBeChecked({ checked: !wasGiven })
})

test('a code holds back the app and a link; forgetting it signs out and leaves none', async ({
  app,
  page,
}) => {
  test.slow()
  // The store is itself a string of JSON inside the storage, so it is parsed once more to reach
  // the code's state.
  const pinCode = async () => JSON.parse((await app.storage()).beRoot ?? '').state.pinCode
  await app.openAs(lotte, inDutch)
  await openSettings(page)
  await button(page, nl('app:securitySettings.activate.title')).click()
  await button(page, nl('auth:activatePinCodeScreen.cta.activate')).click()
  await type(page, CODE)
  await expect(heading(page, nl('auth:pinCodeConfirmScreen.title'))).toBeVisible()
  await type(page, CODE)
  await expect(heading(page, nl('auth:pinCodeCreateSuccessModal.title'))).toBeVisible()
  expect(await pinCode()).toMatchObject({ userId: 2101, codeHash: expect.stringMatching(/^\w{64}$/) })
  // Quotes inside that nested string are escaped when the whole is written out again. The optional
  // backslash finds the code in both forms, "0742" and "0742\".
  expect(JSON.stringify(await app.storage())).not.toMatch(/"0742\\?"/)

  await app.open({ link: 'zadizizavedi://coverage' })
  const coverage = page.getByText(nl('app:coverage.category.dental.title'), { exact: true })
  await expect(lock(page).getByRole('heading')).toContainText('Lotte')
  await expect(tab(page, 'app:tabProfile')).toBeHidden()
  await type(page, '0743')
  await expect(shown(page, nl('auth:pinCodeLockScreen.wrongCode'))).toBeVisible()
  // A wrong code must not let the linked screen through, not even behind the lock. The link is
  // kept meanwhile, for the right code opens it without a second call.
  await expect(coverage).toHaveCount(0)
  await type(page, CODE)
  await expect(coverage).toBeVisible()

  await app.open()
  await button(page, nl('auth:pinCodeLockScreen.forgotCode')).click()
  await button(page, nl('auth:forgotPinCodeScreen.cta')).click()
  await expect(landing(page)).toBeVisible()
  // Signing out must clear more than the flag: the hash, the salt and the member's id have to go
  // as well.
  expect(await pinCode()).toMatchObject({ hasPinCode: false })
  expect(JSON.stringify(await pinCode())).not.toMatch(/codeHash|codeSalt|2101/)
})

for (const [form, key, value] of [
  [
    'in the saved store',
    'beRoot',
    JSON.stringify({ version: 0, state: { pinCode: { userId: 2101, code: CODE } } }),
  ],
  ['among the secrets', 'secure:yakFlxhNkq2101', CODE],
] as const)
  test(`a code that an earlier version kept ${form} becomes a hash, and still unlocks`, async ({
    app,
    page,
  }) => {
    const stored = async () => JSON.stringify(await app.storage())
    // Stored before the app opens, so that it meets the plain code at its start.
    await app.store(key, value)
    await app.openAs(lotte, inDutch)
    // The hash is awaited before the plain code is checked for. The whole storage is searched,
    // which covers both places where the code may have been.
    await expect.poll(stored).toContain('codeHash')
    await expect.poll(stored).not.toMatch(/"0742\\?"/)
    await page.reload()
    await type(page, CODE)
    await expect(lock(page)).toBeHidden()
  })

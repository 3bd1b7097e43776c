/*
 * Takes a new employee through the first steps of signing up: name, social-security number, birth
 * date and address. stepsOf builds the locators for one language, and its giveName brings each
 * journey to the screen for the number, where they part: on to the terms, over to an account that
 * already has the number, or on with a temporary number and out. watchWrites gathers what was
 * sent, to show that lost answers and double presses lead to no extra writes. Faults are set just
 * before the press that they should meet.
 */
import type { Page } from '@playwright/test'
import { PASSWORD } from '../../local-server/people'
import { button, expect, heading, member, pressTwice, shown, test, textsOf, type Journey } from '../harness'
import { browserBack } from '../harness/browserBack'

const [ines, hugo] = [member(130), member(146)]
const [HER_NUMBER, HIS_NUMBER] = ['291027505678997', '193036912345605']
/** Stands for the hash that opens her encryption keys on this phone. */
const HER_KEY = 'ab'.repeat(32)

/** The bodies of the writes that reach the server, each with the end of its path. */
function watchWrites(page: Page) {
  const writes: [path: string, body: unknown][] = []
  page.on('request', (request) => {
    // Only the captured part is kept, so the id is dropped: a PATCH to /api/users/130 is listed as
    // "PATCH users/".
    const path = /api\/(users\/|insurance_profiles|addresses|migrate\w*)/.exec(request.url())
    // Reads are left out, and so are writes whose body mentions first_mobile_app. A request
    // without a body gives null, which is tested as empty text.
    if (path && request.method() !== 'GET' && !/first_mobile_app/.test(request.postData() ?? ''))
      writes.push([`${request.method()} ${path[1]}`, request.postDataJSON()])
  })
  return writes
}

function stepsOf({ page }: Journey, language: 'fr' | 'en') {
  const t = textsOf('fr', language)
  const step = (key: string) => t(`onboarding:${key}`)
  const form = (key: string) => t(`onboardingFeature:${key}`)
  // Where several fields bear the same name, the last in the document is taken, since Playwright
  // refuses to act on more than one match.
  const field = (name: string) => page.getByRole('textbox', { name, exact: true }).last()
  const next = button(page, form('cta.next'))
  const introduction = heading(page, step('onboardingIntroductionScreen.title'))
  // Locators look up their element at each use, so they can be built before the app is opened and
  // stay good after it is reopened.
  return {
    t,
    step,
    form,
    field,
    next,
    introduction,
    start: button(page, step('onboardingIntroductionScreen.cta')),
    number: field(t('app:updateSsnScreen.label.ssn')),
    born: button(page, form('employeeOnboardingBirthdateScreen.body.label.birthdate')),
    // Must begin at the introduction and ends on the screen for the number, having passed the scan
    // by.
    async giveName(firstName: string, lastName: string) {
      await expect(introduction).toBeVisible()
      await button(page, step('onboardingIntroductionScreen.cta')).click()
      await button(page, step('onboardingSSNScanScreen.cta')).click()
      await field(form('employeeOnboardingNameScreen.body.label.firstName')).fill(firstName)
      await field(form('employeeOnboardingNameScreen.body.label.lastName')).fill(lastName)
      await next.click()
    },
  }
}

test('a new employee gives her number, comes back and goes on to her address', async ({ app, page }) => {
  const { t, step, form, field, next, ...on } = stepsOf(app, 'fr')
  const writes = watchWrites(page)
  await app.openAs(ines, { language: 'fr' })
  await expect(on.introduction).toBeVisible()
  await app.expectAccessible()
  // giveName first waits for the introduction, so it also shows that going back here hasn't lost
  // it.
  await browserBack(page)
  await on.giveName('Inès', 'Faure')

  // The last two digits are a key: 97 less the remainder of the first thirteen divided by 97. Here
  // that remainder is 0 and the key 97, so an ending of 98 is wrong.
  await on.number.fill(HER_NUMBER.replace(/7$/, '8'))
  await next.click()
  await expect(shown(page, t('frShared:formError.ssnInvalidChecksum'))).toBeVisible()
  await on.number.fill(HER_NUMBER)
  await app.fault({ path: '/insurance_profiles', status: 429, kivocode: 429, times: 1 })
  await next.click()
  await expect(shown(page, t('frShared:apiError.tooManyAttempts'))).toBeVisible()
  await app.expectAccessible()
  // This time the number is sent but its answer is cut off, and the button is pressed twice. She
  // must still get to the birth date, with one more write and no others.
  await app.fault({ path: '/insurance_profiles', cut: 'after', times: 1 })
  await pressTwice(next)
  await expect(on.born).toBeVisible()

  // After reopening, the start leads straight to the birth date: her name and number aren't asked
  // for again.
  await app.open()
  await on.start.click()
  await expect(on.born).toBeVisible()
  await browserBack(page)
  await expect(on.number).toHaveValue('2 91 02 75 056 789 97')
  await next.click()

  await on.born.click()
  // Typed day first: 11021991 is sent as 1991-02-11.
  await page.getByRole('dialog').getByRole('textbox').fill('11021991')
  await page.getByRole('dialog').getByRole('textbox').press('Enter')
  await app.expectAccessible()
  await next.click()

  await field(step('onboardingAddress.street')).fill('12 rue des Lilas')
  // Four digits are too few for a French postal code, and the city is still empty; both errors
  // must show after one press.
  await field(step('onboardingAddress.postalCode')).fill('6900')
  await next.click()
  await expect(shown(page, step('onboardingAddress.error.postalCodeInvalid'))).toBeVisible()
  await expect(shown(page, step('onboardingAddress.error.cityInvalid'))).toBeVisible()
  await app.expectAccessible()
  await field(step('onboardingAddress.postalCode')).fill('69007')
  await field(step('onboardingAddress.city')).fill('Lyon')
  await next.click()
  await expect(heading(page, form('employeeOnboardingTermsScreen.title'))).toBeVisible()

  // The whole list is compared, so any further write fails. The number stands twice: once for the
  // attempt refused with 429, once for the one whose answer was cut. The wrong key, the second
  // press and the return to an unchanged number add nothing.
  expect(writes).toEqual([
    ['PATCH users/', { first_name: 'Inès', last_name: 'Faure' }],
    ['POST insurance_profiles', { user_id: 130, ssn: HER_NUMBER }],
    ['POST insurance_profiles', { user_id: 130, ssn: HER_NUMBER }],
    ['PATCH users/', { birth_date: '1991-02-11' }],
    ['POST addresses', { user_id: 130, street: '12 rue des Lilas', postal_code: '69007', city: 'Lyon' }],
  ])
  expect(JSON.stringify(await app.outside())).not.toContain(HER_NUMBER)
})

test('a number that has an account leads there, and nothing of the first account stays', async ({
  app,
  page,
}) => {
  const { t, step, next, ...on } = stepsOf(app, 'en')
  // A function, so that each poll and each check reads the storage afresh.
  const stored = async () => JSON.stringify(await app.storage())
  app.expectFailure(/insurance_profiles|migrate_existing/)
  await app.store('secure:encryption.passwordHash.used', HER_KEY)
  await app.openAs(ines, { language: 'en' })
  await on.giveName('Inès', 'Faure')
  // The snapshot below must be taken after her account is stored, or it would lack the tokens that
  // are later looked for as leftovers.
  await expect.poll(stored).toContain(ines.email)
  const before = await app.storage()

  await on.number.fill(HIS_NUMBER)
  await next.click()
  await expect(shown(page, '1 93 03 69 123 456 05')).toBeVisible()
  await app.expectAccessible()
  await button(page, step('employeeOnboardingKnownSSNScreen.cta')).click()
  await app.passwordField.fill('not-it')
  await app.passwordField.press('Enter')
  await expect(shown(page, step('migrationPasswordCheck.wrongPassword'))).toBeVisible()
  await expect(app.passwordField).toHaveValue('not-it')
  // A wrong password must leave her signed in: the token is the one from before.
  expect((await app.storage())['@KivoMobile:token']).toBe(before['@KivoMobile:token'])

  await app.passwordField.fill(PASSWORD)
  await button(page, t('commonMobile:login.submit')).click()
  // His partner covers him, so he is asked about that like anybody.
  await expect(page.getByRole('heading', { name: /already covered by/ })).toBeVisible()
  // His email shows that the accounts have changed over; reading the storage earlier could still
  // find hers.
  await expect.poll(stored).toContain(hugo.email)
  const after = await app.storage()
  expect(after['@KivoMobile:tokenPayload']).toContain('146')
  expect(after.DATA_OWNER).toBe('146')
  // Her key was put there by this test, the rest by the app; the change of account must clear them
  // all.
  const leftovers = [HER_KEY, ines.email, before['@KivoMobile:token']!, before['@KivoMobile:refreshToken']!]
  for (const leftover of leftovers) expect(await stored()).not.toContain(leftover)
  expect(JSON.stringify(await app.outside())).not.toMatch(new RegExp(`${HIS_NUMBER}|${PASSWORD}`))
})

test('somebody new to France gives a temporary number while other answers fail, and signs out', async ({
  app,
  page,
}) => {
  const { t, step, field, next, ...on } = stepsOf(app, 'en')
  const writes = watchWrites(page)
  // The refusals stop after three, so that the retry below can get through.
  await app.fault({ path: '/users/130/pending_onboardings', status: 503, times: 3 })
  await app.openAs(ines, { language: 'en' })
  await expect(heading(page, step('onboardingErrorScreen.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, t('app:cta.retry')).click()

  await on.giveName('Inès', 'Faure')
  await button(page, step('onboardingSSNScreen.temporary.cta')).click()
  await field(step('onboardingSSNScreen.temporary.label')).fill('2356000000ab12')
  // Turns on what is sent below as ntt_includes_siren.
  await page.getByRole('switch').click()
  await app.expectAccessible()
  // No number of times is given. The birth date must follow even though her states can't be read.
  await app.fault({ path: '/users/130/states', status: 503 })
  await next.click()
  await expect(on.born).toBeVisible()
  expect(writes.at(-1)).toEqual([
    'POST insurance_profiles',
    { user_id: 130, ntt: '2356000000ab12', ntt_includes_siren: true },
  ])

  await button(page, t('app:cta.help')).click()
  await button(page, t('app:cta.logout')).click()
  await page
    .getByRole('alertdialog')
    .getByRole('button', { name: t('app:logoutSubmit') })
    .click()
  await expect(heading(page, t('commonMobile:landing.headline'))).toBeVisible()
})

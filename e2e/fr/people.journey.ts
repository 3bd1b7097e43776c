import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Texts } from '../harness'
import { watchOutgoingLinks } from '../harness/outgoingLinks'
import { signOut, storedAtSignIn } from '../harness/session'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const camille = member(101)
const PROFILE = 'app:beneficiaryProfileScreen.body'
const EDIT = 'app:updateBeneficiaryProfileScreen.body'
const REMOVAL = 'app:beneficiaryAndDependentConfirmRemovalModal'
const PRIVACY = 'userProfile:profile.privacySettings'
const FORMS = 'userProfile:profile.personalInfo.update'
const IBAN = 'FR14 2004 1010 0505 0001 3M02 606'

const control = (page: Page, path: string, data = {}) =>
  page.request.post(`/local/fr/members/${path}`, { data, failOnStatusCode: true })
const openTab = (page: Page, t: Texts) => page.getByRole('tab', { name: t('app:tabs.profile') }).click()
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last()
const saveButton = (page: Page, t: Texts) => button(page, t(`${FORMS}.save`))
const edit = (page: Page, t: Texts) => button(page, t('app:cta.update'), { exact: true }).click()

async function openPerson(page: Page, t: Texts, name: string) {
  await openTab(page, t)
  await button(page, new RegExp(`^${name}`)).click()
  await expect(heading(page, name)).toBeVisible()
}

/** Asks the server directly, as that member. */
async function ask(
  page: Page,
  userId: number,
  path: string,
  options: { method?: string; data?: object } = {},
) {
  const token = (await storedAtSignIn(page.request, member(userId)))['@KivoMobile:token']
  return page.request.fetch(`/api${path}`, {
    ...options,
    headers: { Authorization: `Bearer ${token}`, 'X-APP-LOCALE': 'fr-FR' },
  })
}

test('the details of a partner whose name begins with a vowel have a French title', async ({ app, page }) => {
  await app.openAs(member(171), { language: 'fr' })
  await openPerson(page, fr, 'Élise Haddad')
  await edit(page, fr)
  await expect(heading(page, 'Informations d’Élise')).toBeVisible()
})

test('Camille corrects her address and her daughter’s details, but not her partner’s', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr', timezone: 'America/Toronto' })
  await openPerson(page, fr, 'Camille Moreau')
  await app.expectAccessible()
  await edit(page, fr)
  await button(page, fr(`${EDIT}.address.title`)).click()
  await field(page, fr(`${FORMS}.address.street`)).fill('3 quai Perrache')
  await saveButton(page, fr).click()
  await expect(shown(page, '3 quai Perrache, 69007 Lyon')).toBeVisible()

  await button(page, fr(`${EDIT}.birthdate.title`)).click()
  await page.locator('input[type=date]').fill('1987-11-14')
  await saveButton(page, fr).click()
  await expect(shown(page, fr('app:updateBirthDateScreen.error.ssnIssue'))).toBeVisible()
  await goBack(page)

  app.expectFailure('/users/101')
  app.expectFailure(/Could not update/)
  await field(page, fr(`${PROFILE}.info.email`)).fill(member(102).email)
  await saveButton(page, fr).click()
  await button(page, fr(`${FORMS}.email.check.yes`)).click()
  await expect(shown(page, fr('frShared:apiError.emailAlreadyExists'))).toBeVisible()
  await field(page, fr(`${PROFILE}.info.email`)).fill(camille.email)
  await field(page, fr(`${PROFILE}.info.phone`)).fill('06 12 34 56 78')
  await saveButton(page, fr).click()
  await expect(shown(page, '06 12 34 56 78')).toBeVisible()
  // The form lies over the profile until it has left, and its arrow would take the press.
  await expect(saveButton(page, fr)).toBeHidden()
  await goBack(page)

  await openPerson(page, fr, 'Zoé Moreau')
  await edit(page, fr)
  await button(page, fr(`${EDIT}.birthdate.title`)).click()
  await page.locator('input[type=date]').fill('2016-04-01')
  await app.fault({ path: '/users/103', method: 'PATCH', status: 400, times: 1 })
  await saveButton(page, fr).click()
  await expect(shown(page, fr('frShared:apiError.unknownError'))).toBeVisible()
  await saveButton(page, fr).click()
  await expect(button(page, /1(er)?\savril\s2016/)).toBeVisible()

  await button(page, fr(`${PROFILE}.info.iban`)).click()
  await field(page, 'IBAN').fill('FR1420041010050500013M02607')
  await field(page, 'IBAN').blur()
  await expect(shown(page, fr('onboarding:validationError.badIban'))).toBeVisible()
  await field(page, 'IBAN').fill(IBAN.toLowerCase())
  await saveButton(page, fr).click()
  await expect(button(page, /FR14 [* ]+ 606/)).toBeVisible()
  await goBack(page)
  await goBack(page)

  await openPerson(page, fr, 'Julien Moreau')
  await expect(button(page, fr('app:cta.update'), { exact: true })).toBeHidden()
  expect(JSON.stringify(await app.outside())).not.toMatch(/FR14|286116912304561/)
})

test('the prompt leads Chloé to her missing number, and then goes', async ({ app, page }) => {
  await app.openAs(member(141), { language: 'en' })
  const prompt = button(page, en('app:insuranceProfileWithoutSSNScreen.list.listItem.first.title'))
  await prompt.click()
  app.expectFailure('/insurance_profiles/242')
  app.expectFailure(/Could not update/)
  await app.fault({ path: '/insurance_profiles/242', method: 'PATCH', status: 400, kivocode: 311, times: 1 })
  for (const [number, message] of [
    ['286116912304562', 'frShared:formError.ssnInvalidChecksum'],
    ['286116912304561', 'onboarding:addBeneficiary.ssn.contradictsBirthDate'],
    ['299086912345632', 'frShared:apiError.ssnAlreadyExists'],
    ['299086912345632', 'app:updateSsnScreen.toast'],
  ] as const) {
    await field(page, en('app:updateSsnScreen.label.ssn')).fill(number)
    await page.keyboard.press('Enter')
    await expect(shown(page, en(message))).toBeVisible()
  }
  await expect(button(page, en(`${EDIT}.address.title`))).toBeVisible()
  await goBack(page)
  await expect(shown(page, '2 99 08 69 123 456 32')).toBeVisible()
  await goBack(page)
  await expect(button(page, en('app:insuranceActions.coverageTable.title'))).toBeVisible()
  await expect(prompt).toBeHidden()
})

const LINK = 'frShared:teletransmission'
const ALERTS: [status: string, text: string, action?: string][] = [
  ['pending', `${LINK}.activation.title`],
  ['overlapping', `${LINK}.overlapping.title`, `${PROFILE}.surco.alert.cta`],
  ['wrong_referent', `${LINK}.error.title`, `${LINK}.error.cta`],
  ['CMU', `${LINK}.cmu.paragraph.second`, `${LINK}.cmu.cta`],
  ['transposing', `${PROFILE}.teletransmission.transposing.first`],
  ['no_teletransmission', `${PROFILE}.teletransmission.inactive.title`],
  ['second-insurer', `${LINK}.surco.title`, `${LINK}.surco.link`],
]

for (const [status, text, action] of ALERTS) {
  test(`Zoé’s profile explains the link "${status}"`, async ({ app, page }) => {
    const hasOtherInsurer = status === 'second-insurer'
    if (hasOtherInsurer) await control(page, '103/switches/second-insurer')
    await control(page, '103/teletransmission', { status: hasOtherInsurer ? 'no_teletransmission' : status })
    await app.openAs(camille, { language: 'en' })
    await openPerson(page, en, 'Zoé Moreau')
    await expect(shown(page, en(text))).toBeVisible()
    if (!action) return
    await shown(page, en(action)).click()
    await expect(heading(page, 'Zoé Moreau')).toBeHidden()
    await goBack(page)
    await expect(heading(page, 'Zoé Moreau')).toBeVisible()
  })
}

test('alerts lead to the other insurer’s declaration and to a new IBAN', async ({ app, page }) => {
  await control(page, '102/switches/second-insurer-suspected')
  await control(page, '101/switches/invalid-iban')
  await app.openAs(camille, { language: 'fr' })
  await openPerson(page, fr, 'Julien Moreau')
  await button(page, fr(`${PROFILE}.surco.alert.cta`)).click()
  await expect(heading(page, 'Julien Moreau')).toBeHidden()
  await page.reload()

  await openPerson(page, fr, 'Camille Moreau')
  const replace = button(page, fr('frShared:ctaInvalidIban.alert.cta'))
  await replace.click()
  await field(page, 'IBAN').fill(IBAN)
  await saveButton(page, fr).click()
  await expect(shown(page, IBAN)).toBeVisible()
  await expect(replace).toBeHidden()
})

test('Camille removes Julien once, then keeps him after all', async ({ app, page }) => {
  const sent: unknown[] = []
  page.on(
    'request',
    (request) =>
      request.method() === 'PATCH' && /enrollments/.test(request.url()) && sent.push(request.postDataJSON()),
  )
  await app.openAs(camille, { language: 'en' })
  await openPerson(page, en, 'Julien Moreau')
  await button(page, en(`${PROFILE}.removal.remove`, { firstName: 'Julien' })).click()
  await page.getByRole('radio', { name: 'Madelin' }).click()
  await button(page, en(`${REMOVAL}.body.button.continue`)).click()
  // Only the answer is lost.
  app.expectFailure('PATCH */enrollments/302')
  const release = await app.hold({ path: '/enrollments/302', method: 'PATCH', cut: 'answer', times: 1 })
  await button(page, en(`${REMOVAL}.body.button.remove`)).dblclick()
  await release()
  await button(page, /^Julien Moreau.*Last day of cover/).click()
  await button(page, en(`${PROFILE}.removal.details`)).click()
  await expect(shown(page, /and then has a self-employed person’s contract/)).toBeVisible()
  await button(page, en(`${REMOVAL}.body.button.cancelRemoval`), { exact: true }).click()
  await expect(button(page, en(`${PROFILE}.removal.remove`, { firstName: 'Julien' }))).toBeVisible()

  expect(sent).toEqual([
    { end_date: expect.any(String), beneficiary_termination_reason: 'has_madelin_coverage' },
    { end_date: null, beneficiary_termination_reason: null },
  ])
  expect(await (await ask(page, 101, '/enrollments/302')).json()).toMatchObject({ end_date: null })
})

test('Bruno opens his certificate of cancellation, at the second try', async ({ app, page }) => {
  await app.fault({ path: '/policies/455/certificat_radiation/154', status: 400, times: 1 })
  await app.openAs(member(154), { language: 'fr' })
  await openTab(page, fr)
  const title = fr('app:userProfileTabScreen.body.listItem.certificateOfCancellation.documentTitle')
  await button(page, title).click()
  await expect(shown(page, fr('app:userProfileTabScreen.downloadFailed'))).toBeVisible()
  // His cover has ended, so nobody offers him a card to pay with.
  await expect(button(page, fr('app:kivoCards.kivoPaymentCard.tabTitle'))).toBeHidden()
  await button(page, title).click()
  await expect(heading(page, title)).toBeVisible()
})

test('Camille forbids Julien the address, and he hides his claims from her', async ({ app, page }) => {
  const openSettings = async (row: string) => {
    await openTab(page, en)
    await button(page, en('app:userConfidentialityAndSecurityScreen.title')).click()
    await button(page, en(row)).click()
  }
  const toTheTab = async () => (await goBack(page), goBack(page))

  const data = { subject_insurance_profile_id: 201, type: 'forbids_access_to_insurance_data', value: true }
  expect((await ask(page, 102, '/privacy/102', { method: 'POST', data })).ok()).toBe(true)
  const claims = await (await ask(page, 101, '/insurance_profiles/201/care_events_public')).json()
  expect(new Set(claims.map((one: { insurance_profile_id: number }) => one.insurance_profile_id))).toEqual(
    new Set([201, 203]),
  )
  expect((await ask(page, 101, '/insurance_profiles/202/remaining_usages')).status()).toBe(403)

  await app.signIn(camille)
  await openSettings(`${PRIVACY}.whoseCaresCanISee.title`)
  await expect(shown(page, en(`${PRIVACY}.cantShow`))).toBeVisible()
  await goBack(page)
  await button(page, en('privacySettings:whoCanEditAddress.title')).click()
  await page.getByRole('switch', { name: 'Julien' }).click()
  await expect(shown(page, en('privacySettings:whoCanEditAddress.notAllowedToEdit'))).toBeVisible()
  await toTheTab()
  await signOut(page, en)

  await app.openAs(member(102), { language: 'en' })
  await openSettings(`${PRIVACY}.whoCanSeeMyCares.title`)
  await expect(page.getByRole('switch', { name: 'Camille' })).not.toBeChecked()
  await toTheTab()
  await openPerson(page, en, 'Julien Moreau')
  await edit(page, en)
  await expect(shown(page, en(`${EDIT}.address.forbidden`))).toBeVisible()
  await expect(button(page, en(`${EDIT}.address.title`))).toBeHidden()
  const address = { street: '1 rue Neuve', postal_code: '69001', city: 'Lyon' }
  expect((await ask(page, 102, '/addresses/111', { method: 'PATCH', data: address })).status()).toBe(403)
})

test('the claims that Julien hides leave Camille’s list', async ({ app, page }) => {
  await app.signIn(member(102))
  await openTab(page, en)
  await button(page, en('app:userConfidentialityAndSecurityScreen.title')).click()
  await button(page, en(`${PRIVACY}.whoCanSeeMyCares.title`)).click()
  const stored = page.waitForResponse((one) => one.request().method() === 'POST' && /privacy/.test(one.url()))
  await page.getByRole('switch', { name: 'Camille' }).click()
  await stored
  await goBack(page)
  await goBack(page)
  await signOut(page, en)

  await app.openAs(camille, { language: 'en' })
  await expect(shown(page, /·\sZoé/).first()).toBeVisible()
  await expect(shown(page, /·\sJulien/)).toHaveCount(0)
})

test('Camille passes her referral link on, and opens a level that isn’t hidden', async ({ app, page }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  const opened = await watchOutgoingLinks(page)
  await app.openAs(camille, { language: 'fr' })
  await openTab(page, fr)
  await button(page, fr('app:userProfileTabScreen.body.listItem.shareTheLove.title')).click()
  await button(page, fr('app:newReferralScreen.copy')).click()
  await expect(shown(page, fr('app:newReferralScreen.alert'))).toBeVisible()
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe('https://example.test/r/101')
  await button(page, fr('app:newReferralScreen.email.cta')).click()
  await expect.poll(() => opened[0]).toMatch(/^mailto:\?subject=[^&]+&body=.*%2Fr%2F101$/)

  await expect(shown(page, 'Niveau 4')).toBeVisible()
  await expect(button(page, 'Niveau 4')).toBeHidden()
  await button(page, 'Niveau 2').click()
  await expect(shown(page, /Tom a rejoint Kivo/)).toBeVisible()
})

test('our letters follow the language that Camille chooses in her profile', async ({ app, page }) => {
  await app.openAs(camille, { language: 'fr' })
  await openTab(page, fr)
  await button(page, fr('commonMobile:profile.settings.language')).click()
  await page.getByRole('radio', { name: 'English' }).click()
  await expect(button(page, en('commonMobile:profile.settings.language'))).toBeVisible()
  await expect.poll(async () => (await (await ask(page, 101, '/users/101')).json()).lang).toBe('en')
})

test('a broken family row costs that row', async ({ app, page }) => {
  const family = await (await ask(page, 101, '/users/101/beneficiaries')).json()
  await app.fault({
    path: '/users/101/beneficiaries',
    body: [family[0], { ...family[1], id: null }, family[2]],
  })
  app.expectFailure(/beneficiaries/)
  await app.openAs(camille, { language: 'en' })
  await openTab(page, en)
  await expect(button(page, /^Zoé Moreau/)).toBeVisible()
  await expect(page.getByRole('alert').getByText(en('commonMobile:incompleteNotice'))).toBeVisible()
  await expect(button(page, /^Julien Moreau/)).toBeHidden()
})

test('a family that can’t be loaded says so, and leaves the way out', async ({ app, page }) => {
  await app.fault({ path: '/users/101/beneficiaries', status: 404 })
  await app.openAs(camille, { language: 'en' })
  await openTab(page, en)
  await expect(shown(page, en('commonMobile:sectionNotLoaded'))).toBeVisible()
  await signOut(page, en)
})

import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'

const [lotte, karim] = [member(2101), member(2102)]
const nl = textsOf('be', 'nl')
const inDutch = { language: 'nl' }
const VIEW = 'userProfile:profile.personalInfo.view'
const UPDATE = 'userProfile:profile.personalInfo.update'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last()
const field = (page: Page, key: string) => page.getByRole('textbox', { name: nl(key), exact: true })
const save = (page: Page) => button(page, nl(`${UPDATE}.save`))
const row = (page: Page, key: string) => button(page, new RegExp(`^${nl(`${VIEW}.${key}`)} `, 'i'))
const barcode = (page: Page, name: string) =>
  page.getByRole('img', { name: nl('app:cards.barcode', { name }) })

async function openFor(page: Page, firstName: string, key: string) {
  await tab(page, nl('app:tabProfile')).click()
  await tab(page, firstName).click()
  await expect(button(page, nl('app:cards.showDetails'))).toContainText(firstName)
  await button(page, nl(key)).click()
}
const openCard = (page: Page, firstName: string) => openFor(page, firstName, 'app:cards.showDetails')
const openInfo = (page: Page, firstName: string) =>
  openFor(page, firstName, 'userProfile:profile.tab.dependentPersonalInfo')

function countEdits(page: Page) {
  const edits: unknown[] = []
  page.on('request', (request) => request.url().endsWith('/profile') && edits.push(request.postDataJSON()))
  return edits
}

test('each person has a barcode of their own, and a failed one can be asked for again', async ({
  app,
  page,
}) => {
  async function pixelsOf(name: string) {
    await expect(barcode(page, name)).toHaveJSProperty('naturalWidth', 800)
    return barcode(page, name).evaluate(async (image: HTMLImageElement) =>
      new Uint8Array(await (await fetch(image.src)).arrayBuffer()).join(),
    )
  }
  await app.openAs(lotte, inDutch)
  await openCard(page, 'Lotte')
  const hers = await pixelsOf('Lotte Peeters')
  await app.expectAccessible()
  await tab(page, nl('app:cards.hospitalTabTitle')).click()
  await expect(shown(page, '412 087 365')).toBeVisible()
  await goBack(page)
  await app.expectAccessible()

  await app.fault({ path: '/users/*/assur_pharma_barcode', status: 500, times: 1 })
  app.expectFailure(/AssurPharma barcode/)
  await openCard(page, 'Noor')
  await expect(shown(page, nl('app:cards.barcodeNotLoaded'))).toBeVisible()
  await expect(shown(page, '9041 7720 160')).toBeVisible()
  await button(page, nl('app:cta.retry')).click()
  expect(await pixelsOf('Noor Benali')).not.toBe(hers)
})

test('a waiting period leaves no hospital card, and a cover to come no card to open', async ({
  app,
  page,
}) => {
  for (const name of ['waiting-period', 'baby-covered-later'])
    await page.request.post(`/local/be/members/2101/switches/${name}`)
  await app.openAs(lotte, inDutch)
  await openCard(page, 'Lotte')
  await expect(barcode(page, 'Lotte Peeters')).toBeVisible()
  await expect(tab(page, nl('app:cards.hospitalTabTitle'))).toBeHidden()
  await goBack(page)
  await tab(page, 'Lina').click()
  await expect(shown(page, /^Gedekt vanaf \d/)).toBeVisible()
  await expect(button(page, nl('app:cards.showDetails'))).toBeHidden()
})

test('a new address and IBAN show at once, and the attestation opens', async ({ app, page }) => {
  const edits = countEdits(page)
  await app.openAs(lotte, inDutch)
  await openInfo(page, 'Lotte')
  await row(page, 'address').click()
  await expect(save(page)).toBeDisabled()
  await field(page, `${UPDATE}.address.street`).fill('Meir 1')
  await app.expectAccessible()
  await save(page).click()
  await expect(row(page, 'address')).toContainText('Meir 1 2000 Antwerpen')
  await app.expectAccessible()

  await row(page, 'iban').click()
  const iban = field(page, `${UPDATE}.iban.label`)
  await iban.fill('BE62 5100 0754 7016')
  await iban.press('Enter')
  await expect(shown(page, nl(`${UPDATE}.iban.invalid`))).toBeVisible()
  await expect(save(page)).toBeDisabled()
  await iban.fill('be62 5100 0754 7061')
  await app.fault({ path: '/users/2101/profile', status: 400, times: 1 })
  app.expectFailure(/Could not update the IBAN/)
  await save(page).click()
  await expect(shown(page, nl(`${UPDATE}.iban.toast.error`))).toBeVisible()
  await save(page).click()
  await expect(row(page, 'iban')).toContainText('BE62 5100 0754 7061')
  expect(edits).toHaveLength(3)

  await goBack(page)
  await button(page, nl('app:profile.tab.insuranceCertificate')).click()
  const day = field(page, 'app:profile.attestation.date')
  app.expectFailure('/users/*/attestation')
  await day.fill('31/01/2022')
  await button(page, nl('app:profile.attestation.open')).click()
  await expect(shown(page, nl('app:profile.attestation.notCovered'))).toBeVisible()
  await day.fill('01/02/2022')
  await button(page, nl('app:profile.attestation.open')).click()
  await expect(page.locator('canvas:visible').first()).toBeVisible()
})

test('a taken e-mail address is named at its field; a failed name is kept, and then saved once', async ({
  app,
  page,
}) => {
  const edits = countEdits(page)
  app.expectFailure(/Could not update the|2102\/profile/)
  await app.openAs(lotte, inDutch)
  await openInfo(page, 'Karim')
  await row(page, 'email').click()
  const email = field(page, `${UPDATE}.email.label`)
  await email.fill(lotte.email)
  await save(page).click()
  await expect(email).toHaveAccessibleDescription(nl('app:errorEmailAlreadyTaken'))
  await email.fill('karim@example.test')
  // It is saved, and only the answer lost.
  await app.fault({ path: '/users/2102/profile', cut: 'answer', times: 1 })
  await save(page).click()
  await expect(row(page, 'email')).toContainText('karim@example.test')

  await row(page, 'fullname').click()
  const lastName = field(page, `${UPDATE}.name.lastName`)
  await lastName.fill('Peeters')
  await app.fault({ path: '/users/2102/profile', status: 400, times: 1 })
  await save(page).click()
  await expect(shown(page, nl('app:errorGeneric'))).toBeVisible()
  const release = await app.hold({ path: '/users/2102/profile' })
  await lastName.press('Enter')
  await lastName.press('Enter')
  await release()
  await expect(heading(page, 'Karim Peeters')).toBeVisible()
  // One address was taken, one answer lost and one name refused.
  expect(edits).toHaveLength(5)
})

test('Noor becomes Nora in the journal and the profile at once', async ({ app, page }) => {
  await app.openAs(lotte, inDutch)
  await expect(shown(page, '• Noor').first()).toBeVisible()
  await openInfo(page, 'Noor')
  await row(page, 'fullname').click()
  await field(page, `${UPDATE}.name.firstName`).fill('Nora')
  await save(page).click()
  await expect(heading(page, /^Nora\b/)).toBeVisible()
  await goBack(page)
  await expect(tab(page, 'Nora')).toBeVisible()
  await tab(page, nl('app:tabIconLabelHome')).click()
  await expect(shown(page, '• Nora').first()).toBeVisible()
  await expect(page.getByText('Noor')).toHaveCount(0)
})

test('a partner can edit only his own record', async ({ app, page }) => {
  await app.openAs(karim, inDutch)
  for (const firstName of ['Lotte', 'Noor']) {
    await openInfo(page, firstName)
    await expect(shown(page, 'BE68 5390 0754 7034')).toBeVisible()
    await expect(shown(page, nl(`${VIEW}.edit`), { exact: true })).toHaveCount(0)
    await goBack(page)
  }
  await expect(button(page, nl('app:profile.upgradeFamily.title'))).toBeHidden()
  await openInfo(page, 'Karim')
  await expect(shown(page, nl(`${VIEW}.edit`), { exact: true })).toHaveCount(3)
})

test('the family moves to the wider cover once, at the price that was shown', async ({ app, page }) => {
  const offer = button(page, nl('app:profile.upgradeFamily.title'))
  await app.openAs(lotte, inDutch)
  await tab(page, nl('app:tabProfile')).click()
  await offer.click()
  // The partner's half of 34 €, and the total: the employer pays for the others.
  await expect(shown(page, /€\s17\b/)).toHaveCount(2)
  // The plan is bought, and only the answer lost.
  await app.fault({ path: '/dependents/upgrade', cut: 'answer', times: 1 })
  await button(page, nl('app:profile.upgradeFamily.cta')).dblclick()
  await expect(heading(page, nl('app:profile.upgradeFamily.successTitle'))).toBeVisible()
  await button(page, nl('app:ctaClose')).click()
  await expect(button(page, nl('app:logoutSubmit'))).toBeVisible()
  await expect(offer).toBeHidden()
})

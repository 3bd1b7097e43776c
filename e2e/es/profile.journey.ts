import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { PASSWORD } from '../../local-server/people'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { pressEscape } from '../harness/keyboard'

test.use({ locale: 'es-ES', timezoneId: 'Europe/Madrid' })

const t = textsOf('es', 'es')
const tab = (page: Page, name: string) => page.getByRole('tab', { name })

const INFO = 'userProfile:profile.personalInfo'
const ADD = 'userProfile:profile.addDependent'
const PAPERS = 'app:personalInsuranceDocuments'
const inSpanish = { language: 'es' }

const openProfile = (page: Page) => button(page, t('app:topNavigation.profile')).click()
const field = (page: Page, key: string) => page.getByRole('textbox', { name: t(key) })
const row = (page: Page, name: string) => button(page, new RegExp(`^${t(`${INFO}.view.${name}`)}`))
const save = (page: Page) => button(page, t(`${INFO}.update.save`)).click()
const goOn = (page: Page) => button(page, t(`${ADD}.continueForm`)).click()
const addButton = (page: Page) => button(page, /^Añadir$/)

async function openInfo(page: Page, firstName: string) {
  await tab(page, firstName).click()
  await button(page, t('userProfile:profile.tab.dependentPersonalInfo')).click()
  await expect(heading(page, firstName)).toBeVisible()
}

async function giveName(page: Page, type: string, sex: string, firstName: string) {
  await button(page, t(`${ADD}.home.${type}`)).click()
  await button(page, t(`${ADD}.sex.${sex}`)).click()
  await field(page, `${ADD}.identity.firstName`).fill(firstName)
  await field(page, `${ADD}.identity.lastName`).fill('Molina')
  await goOn(page)
}

async function giveBirthDate(page: Page, date: string) {
  await field(page, `${ADD}.birthDate.label`).fill(date.split('-').reverse().join('/'))
  await goOn(page)
}

test('she changes her name, her address and her partner’s civil status', async ({ app, page }) => {
  app.expectFailure(/Could not update the|6101\/profile/)
  await app.openAs(member(6101), inSpanish)
  await openProfile(page)
  await openInfo(page, 'Marta')
  await app.expectAccessible()
  await row(page, 'fullname').click()
  await field(page, `${INFO}.update.name.lastName`).fill('Iglesias Mar')
  await app.fault({ path: '/users/6101/profile', status: 400, times: 1 })
  await save(page)
  await expect(shown(page, t('app:errorGeneric'))).toBeVisible()
  await save(page)
  await expect(row(page, 'fullname')).toContainText('Marta Iglesias Mar')

  await row(page, 'address').click()
  await field(page, `${INFO}.update.address.street`).fill('Gran Vía 1')
  await save(page)
  await expect(row(page, 'address')).toContainText('Gran Vía 1 28012 Madrid')

  await row(page, 'email').click()
  const email = field(page, `${INFO}.update.email.label`)
  await email.fill(member(6107).email)
  await save(page)
  await button(page, t(`${INFO}.update.email.check.yes`)).click()
  await expect(email).toHaveAccessibleDescription(t('app:errorEmailAlreadyTaken'))
  await expect(email).toHaveValue(member(6107).email)
  await goBack(page)
  await goBack(page)

  await openInfo(page, 'Andrés')
  await button(page, t('app:civilStatus.notMarried')).click()
  // It starts on what is stored, so there is nothing to save yet.
  await expect(button(page, t(`${INFO}.update.save`))).toBeDisabled()
  await page.getByRole('combobox').selectOption({ label: t('app:civilStatus.married') })
  await app.fault({ path: '/users/6102/civil_status', status: 400, times: 1 })
  await save(page)
  await expect(shown(page, t('app:errorGeneric'))).toBeVisible()
  await app.expectAccessible()
  await save(page)
  await expect(button(page, /Relación con Marta.*Matrimonio/)).toBeVisible()
})

test('her three papers open, also after a failed and an empty download', async ({ app, page }) => {
  const path = '/users/6101/download_insurance_certificate/6401'
  const pdf = page.locator('canvas:visible').first()
  const retry = button(page, t(`${PAPERS}.errorDownloadingRetry`))
  await app.openAs(member(6101), inSpanish)
  await openProfile(page)
  await button(page, t(`${PAPERS}.title`)).click()

  await app.fault({ path, status: 400 })
  await button(page, t(`${PAPERS}.insuranceCertificate`)).click()
  await expect(retry).toBeVisible()
  await app.fault({ path })
  await retry.click()
  await expect(pdf).toBeVisible()
  await goBack(page)

  const ipid = '**/download_ipid_document/6401'
  await page.route(ipid, (route) => route.fulfill({ body: '' }))
  await button(page, t(`${PAPERS}.IPID`)).click()
  await expect(retry).toBeVisible()
  await page.unroute(ipid)
  await retry.click()
  await expect(pdf).toBeVisible()
  await goBack(page)

  await button(page, t(`${PAPERS}.generalConditions`)).click()
  await expect(pdf).toBeVisible()
})

test('her partner edits only his own record, and adds nobody', async ({ app, page }) => {
  const edits = page.getByRole('button', { name: t(`${INFO}.view.edit`) })
  await app.openAs(member(6102), inSpanish)
  await openProfile(page)
  for (const [firstName, count] of [
    ['Andrés', 3],
    ['Marta', 0],
    ['Leo', 0],
  ] as const) {
    await openInfo(page, firstName)
    await expect(edits).toHaveCount(count)
    await goBack(page)
  }
  await expect(button(page, t('commonMobile:familyBar.add'))).toHaveCount(0)
})

test('she sees the price and adds a child once, whatever happens to the answers', async ({ app, page }) => {
  const path = '/users/6101/dependents'
  const add = button(page, t('commonMobile:familyBar.add'))
  await app.openAs(member(6101), inSpanish)
  await openProfile(page)
  await add.click()
  await expect(button(page, t(`${ADD}.home.alreadyInsured`))).toBeDisabled()
  await giveName(page, 'typeChild', 'girl', 'Vera')
  await giveBirthDate(page, day(-25 * 366))
  await expect(shown(page, t(`${ADD}.birthDate.errorBirthDateLessThan25`))).toBeVisible()
  await giveBirthDate(page, day(-30))
  await expect(heading(page, 'Añadir a Vera')).toBeVisible()
  await expect(shown(page, /24,45\s€ al mes/)).toBeVisible()
  await app.expectAccessible()

  await app.fault({ path, method: 'POST', status: 400, times: 1 })
  await addButton(page).click()
  await expect(shown(page, t('app:errorGeneric'))).toBeVisible()
  await app.fault({ path, method: 'GET', status: 403 })
  await addButton(page).dblclick()
  await expect(heading(page, '¡Vera ya está en tu póliza!')).toBeVisible()
  await pressEscape(page)
  await app.fault({ path, method: 'GET' })
  await button(page, t('app:cta.retry')).click()
  await expect(tab(page, 'Vera')).toHaveCount(1)

  await add.click()
  await giveName(page, 'typeChild', 'girl', 'Vera')
  await giveBirthDate(page, day(-30))
  await expect(shown(page, 'Vera ya está en tu póliza.')).toBeVisible()
  await expect(addButton(page)).toHaveCount(0)
})

test('she goes from the banner to adding a partner, reloads, and invites him, who signs in', async ({
  app,
  page,
}) => {
  app.expectFailure('/users/*/invite_dependent')
  await app.openAs(member(6107), inSpanish)
  await button(page, 'Tu cobertura empieza').click()
  await shown(page, t('app:coverage.notStarted.familySignUp')).click()
  await giveName(page, 'typePartner', 'male', 'Hugo')
  await giveBirthDate(page, '1992-03-04')
  const nif = field(page, 'app:profile.addDependent.nif.label')
  await nif.fill('12345678A')
  await goOn(page)
  await expect(nif).toHaveAccessibleDescription(t('app:profile.addDependent.nif.invalid'))
  await expect(nif).toHaveValue('12345678A')
  await nif.fill('12345678 z')
  await goOn(page)
  await button(page, t('app:civilStatus.addPartner.notMarried')).click()
  await addButton(page).click()
  await expect(heading(page, 'Invita a Hugo')).toBeVisible()
  await page.goBack()
  await expect(heading(page, 'Hugo estará asegurado desde')).toBeVisible()

  await page.reload()
  await openProfile(page)
  await expect(tab(page, 'Hugo')).toHaveCount(1)
  await button(page, 'Invitar a Hugo').click()
  const email = field(page, `${ADD}.invite.email`)
  await email.fill(member(6101).email)
  await button(page, t(`${ADD}.invite.buttonInvite`)).click()
  await expect(email).toHaveAccessibleDescription(t('app:errorEmailAlreadyTaken'))
  await email.fill('hugo@example.test')
  await button(page, t(`${ADD}.invite.buttonInvite`)).click()
  await expect(heading(page, t('userProfile:profile.inviteDependent.invited.title'))).toBeVisible()
  await pressEscape(page)
  await expect(button(page, 'Invitar a Hugo')).toHaveCount(0)
  await openInfo(page, 'Hugo')
  await expect(row(page, 'email')).toContainText('hugo@example.test')
  await expect(button(page, t('app:civilStatus.notMarried'))).toBeVisible()

  await goBack(page)
  await button(page, t('app:logoutSubmit')).click()
  await expect(button(page, t('app:logoutSubmit'))).toHaveCount(0)
  await page.goto('/local/mailbox')
  await page.getByRole('link', { name: 'hugo@example.test' }).click()
  await page.locator('input').fill(PASSWORD)
  await page.getByRole('button').click()
  await app.signIn({ ...member(6107), email: 'hugo@example.test' })
  await button(page, 'Tu cobertura empieza').click()
  await expect(shown(page, t('app:coverage.notStarted.meantimeOnlyChat'))).toBeVisible()
  await expect(shown(page, t('app:coverage.notStarted.familySignUp'))).toHaveCount(0)
})

test('a flow that began at the banner ends in the profile, with none of its steps below', async ({
  app,
  page,
}) => {
  await app.openAs(member(6107), inSpanish)
  await button(page, 'Tu cobertura empieza').click()
  await shown(page, t('app:coverage.notStarted.familySignUp')).click()
  await giveName(page, 'typeChild', 'boy', 'Teo')
  await giveBirthDate(page, day(-30))
  await addButton(page).click()
  await expect(heading(page, 'Teo estará asegurado desde')).toBeVisible()
  await pressEscape(page)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await goBack(page)
  await expect(heading(page, t('app:coverage.notStarted.title'))).toBeVisible()
})

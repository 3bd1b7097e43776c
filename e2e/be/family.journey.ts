import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { PASSWORD } from '../../local-server/people'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'

const nl = textsOf('be', 'nl')
const inDutch = { language: 'nl' }

const ADD = 'userProfile:profile.addDependent'
const OVERVIEW = 'app:flexben.dependentCoverageLinkingOverview'

const switchOn = (page: Page, name: string) =>
  page.request.post(`/local/be/members/2101/switches/${name}`, { failOnStatusCode: true })
const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const openProfile = (page: Page) => tab(page, nl('app:tabProfile')).click()
const field = (page: Page, key: string) => page.getByRole('textbox', { name: nl(`${ADD}.${key}`) })
const goOn = (page: Page) => button(page, nl(`${ADD}.continueForm`)).click()
const failure = (page: Page) => shown(page, nl('app:errorGeneric'))
const submit = (page: Page, firstName: string) =>
  button(page, nl('app:profile.addDependent.confirm.submit', { firstName }))

async function giveName(page: Page, firstName: string) {
  await field(page, 'identity.firstName').fill(firstName)
  await field(page, 'identity.lastName').fill('Peeters')
  await goOn(page)
}

async function giveBirthDate(page: Page, date: string) {
  await field(page, 'birthDate.label').fill(date.split('-').reverse().join('/'))
  await goOn(page)
}

async function chooseGirl(page: Page) {
  await button(page, nl(`${ADD}.home.typeChild`)).click()
  await goOn(page)
  await button(page, nl(`${ADD}.sex.girl`)).click()
}

test('she leaves at the name, starts again by the link, and adds a child once', async ({ app, page }) => {
  await app.openAs(member(2101), inDutch)
  await openProfile(page)
  await button(page, nl('commonMobile:familyBar.add')).click()
  await expect(button(page, nl(`${ADD}.home.alreadyInsured`))).toBeDisabled()
  await chooseGirl(page)
  await field(page, 'identity.firstName').fill('Mi')

  await follow(page, 'zadizizavedi://add-dependent')
  await chooseGirl(page)
  await expect(field(page, 'identity.firstName')).toHaveValue('')
  await giveName(page, 'Noor')
  await button(page, 'Noor Benali').click()
  await expect(shown(page, nl('app:profile.addDependent.confirm.alreadyInsured'))).toBeVisible()
  await goBack(page)
  await giveName(page, 'Mila')
  await giveBirthDate(page, day(2))
  await expect(shown(page, nl(`${ADD}.birthDate.errorBirthDateInvalid`))).toBeVisible()
  await giveBirthDate(page, '2022-05-04')
  await expect(page.getByTestId('contribution_total')).toContainText(/€\s13 per/)
  await app.expectAccessible()

  const request = { path: '/users/2101/dependents', method: 'POST' }
  await app.fault({ ...request, status: 400, times: 1 })
  await submit(page, 'Mila').click()
  await expect(failure(page)).toBeVisible()
  await app.fault({ ...request, cut: 'answer', times: 1 })
  await submit(page, 'Mila').dblclick()
  await expect(heading(page, nl(`${ADD}.complete.title`, { dependentName: 'Mila' }))).toBeVisible()
  await expect(shown(page, 'Scheldestraat 18, 2000 Antwerpen')).toBeVisible()
  await goBack(page)
  await expect(tab(page, 'Mila')).toHaveCount(1)
})

test('a single member adds a partner on the wider cover, and invites her, who signs in', async ({
  app,
  page,
}) => {
  await app.openAs(member(2110), inDutch)
  await button(page, nl(`${ADD}.notification.button`)).click()
  await button(page, nl(`${ADD}.home.typePartner`)).click()
  await page.getByRole('radio', { name: 'tandzorg' }).click()
  await app.expectAccessible()
  await goOn(page)
  await button(page, nl(`${ADD}.sex.female`)).click()
  await giveName(page, 'Eva')
  await giveBirthDate(page, day(-365 * 17))
  await expect(shown(page, nl(`${ADD}.birthDate.errorBirthDateMoreThan18`))).toBeVisible()
  await giveBirthDate(page, '1995-02-01')
  await expect(page.getByTestId('contribution_total')).toContainText(/€\s17 per/)
  await submit(page, 'Eva').click()
  await button(page, nl(`${ADD}.invite.buttonDoNotInvite`)).click()
  await expect(heading(page, nl(`${ADD}.complete.title`, { dependentName: 'Eva' }))).toBeVisible()
  await goBack(page)
  await button(page, 'Eva uitnodigen').click()
  await field(page, 'invite.email').fill('eva@example.test')
  await button(page, nl(`${ADD}.invite.buttonInvite`)).click()
  await expect(heading(page, nl('userProfile:profile.inviteDependent.invited.title'))).toBeVisible()
  await goBack(page)
  await button(page, nl('app:logoutSubmit')).click()
  await expect(button(page, nl('app:logoutSubmit'))).toHaveCount(0)

  await page.goto('/local/mailbox')
  await page.getByRole('link', { name: 'eva@example.test' }).click()
  await page.locator('input').fill(PASSWORD)
  await page.getByRole('button').click()
  await app.signIn({ ...member(2110), email: 'eva@example.test' })
  await tab(page, nl('app:tabIconLabelHealth')).click()
  await button(page, 'Activeren').click()
  await expect(shown(page, 'Nog geen gesprekken')).toBeVisible()
  await openProfile(page)
  await expect(tab(page, 'Eva')).toHaveAttribute('aria-selected', 'true')
  await expect(button(page, nl('app:profile.privacy.title'))).toBeVisible()
  await expect(button(page, nl('commonMobile:familyBar.add'))).toHaveCount(0)
})

test('a partner without an address is invited from the profile', async ({ app, page }) => {
  await switchOn(page, 'partner-without-email')
  await app.openAs(member(2101), inDutch)
  await openProfile(page)
  await button(page, 'Karim uitnodigen').click()
  const send = button(page, nl(`${ADD}.invite.buttonInvite`))
  await expect(send).toBeDisabled()

  app.expectFailure(/invite_dependent|status of 400/)
  await field(page, 'invite.email').fill(member(2110).email)
  await send.click()
  await expect(shown(page, nl('app:errorEmailAlreadyTaken'))).toBeVisible()
  await expect(field(page, 'invite.email')).toHaveValue(member(2110).email)

  await field(page, 'invite.email').fill('karim@example.test')
  await app.fault({ path: '/users/2101/invite_dependent', cut: 'answer', times: 1 })
  await send.dblclick()
  const notice = heading(page, nl('userProfile:profile.inviteDependent.invited.title'))
  await expect(notice).toBeVisible()
  await expect(shown(page, 'karim@example.test')).toBeVisible()
  await expect(shown(page, 'Karim uitnodigen')).toHaveCount(0)
  await goBack(page)
  await expect(notice).toBeHidden()
})

test('a child of almost 25: a failed removal says so, and the next takes him off the profile', async ({
  app,
  page,
}) => {
  async function remove() {
    await button(page, nl('app:premiumIncreaseNotice.remove', { dependentName: 'Jonas' })).click()
    await button(page, nl('app:confirmDependentRemoval.button')).dblclick()
  }
  await switchOn(page, 'child-of-almost-25')
  await app.openAs(member(2101), inDutch)
  app.expectFailure(/Error while calling removeDependent/)
  await app.fault({ path: '/users/2101/remove_dependent', status: 400, times: 1 })
  await remove()
  await expect(failure(page)).toBeVisible()
  await openProfile(page)
  await expect(tab(page, 'Jonas')).toBeVisible()

  await page.reload()
  await app.fault({ path: '/users/2101/remove_dependent', cut: 'answer', times: 1 })
  await remove()
  await expect(shown(page, nl('app:confirmDependentRemoval.done', { dependentName: 'Jonas' }))).toBeVisible()
  await openProfile(page)
  await expect(tab(page, 'Noor')).toBeVisible()
  await expect(tab(page, 'Jonas')).toBeHidden()
})

test('a child who is kept is not asked about again', async ({ app, page }) => {
  await switchOn(page, 'child-of-almost-25')
  await app.openAs(member(2101), inDutch)
  const keep = button(page, nl('app:premiumIncreaseNotice.keep', { dependentName: 'Jonas' }))
  await keep.click()

  // Adding somebody reloads the family's list, which is checked anew.
  await switchOn(page, 'affiliation-delay')
  await openProfile(page)
  await button(page, nl('commonMobile:familyBar.add')).click()
  await chooseGirl(page)
  await giveName(page, 'Mila')
  await giveBirthDate(page, '2022-05-04')
  await expect(shown(page, nl('app:profile.affiliationDelay.alert.title'))).toBeVisible()
  await submit(page, 'Mila').click()
  await expect(heading(page, /^Mila .*vanaf \d/)).toBeVisible()
  await goBack(page)
  await expect(tab(page, 'Jonas')).toBeVisible()
  await expect(keep).toBeHidden()
})

test('flexible benefits: an assignment outlasts a reload, and nobody gets two covers', async ({
  app,
  page,
}) => {
  const free = page.getByRole('button', {
    name: nl(`${OVERVIEW}.coverageItem.subtitle.dependentNotAssigned`),
  })
  const confirm = button(page, nl(`${OVERVIEW}.confirm`))
  await switchOn(page, 'flexible-benefits')
  await app.openAs(member(2101), inDutch)
  await free.first().click()
  await button(page, 'Karim Benali').click()
  await expect(free).toHaveCount(2)
  await expect(confirm).toBeDisabled()

  await page.reload()
  await expect(free).toHaveCount(2)
  await app.expectAccessible()
  await free.first().click()
  await expect(shown(page, nl('app:flexben.dependentSelectionBottomSheetModal.ctaAssign'))).toBeVisible()
  await button(page, nl('app:flexben.dependentSelectionBottomSheetModal.ctaAdd.adult')).click()
  await expect(button(page, nl(`${ADD}.home.typePartner`))).toBeDisabled()
  await button(page, nl(`${ADD}.home.typeChildOver25`)).click()
  await button(page, nl(`${ADD}.sex.boy`)).click()
  await giveName(page, 'Bram')
  await field(page, 'birthDate.label').fill('01/01/1999')
  await button(page, nl(`${ADD}.birthDate.buttonAdd`, { firstName: 'Bram' })).click()
  await expect(free).toHaveCount(1)
  await free.click()
  await button(page, 'Elias').click()
  await expect(free).toHaveCount(0)
  await button(page, 'Elias').click()
  await button(page, nl('app:flexben.dependentRemoveBottomSheetModal.cta.yes')).click()
  await free.click()
  await button(page, 'Noor Benali').click()

  await app.fault({ path: '/users/2101/flexben/link_dependents', cut: 'answer', times: 1 })
  await confirm.click()
  await expect(shown(page, 'Bram staat nu op je verzekering')).toBeVisible()
  await button(page, nl('app:flexben.dependentLinkingSuccessBottomSheetModal.ctaClose')).click()
  await expect(confirm).toBeHidden()
  await page.reload()
  await openProfile(page)
  await expect(tab(page, 'Bram')).toBeVisible()
  await expect(confirm).toBeHidden()
})

test('her partner is held until she has linked the covers', async ({ app, page }) => {
  await switchOn(page, 'flexible-benefits')
  await app.openAs(member(2102), inDutch)
  const notice = heading(
    page,
    nl('app:flexben.pendingCoverageLinkingNotice.title', { primaryFirstName: 'Lotte' }),
  )
  await expect(notice).toBeVisible()
  await page.goBack()
  await expect(notice).toBeVisible()
})

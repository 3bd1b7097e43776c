/*
 * Drives the app through the end of an individual contract, once where it is possible and once
 * where the contract is too young. Both journeys reach the same button through openProfile, and
 * what follows depends on the state that the local server holds for member 160. The first one also
 * reads the server's list of endings between its tries, so that what the screens say is compared
 * with what was recorded.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const FORM = 'app:individualTerminationScreen'
const NOT_ALLOWED = 'app:individualTerminationNotAllowedScreen.body'
const ENDING = '/contracts/561/terminate_individual'

const endings = async (page: Page) => (await page.request.get('/local/fr/endings')).json()
const openProfile = async (page: Page) => {
  await page.getByRole('tab', { name: /^Profil/ }).click()
  await button(page, /^Paul Marchand/).click()
}
const confirm = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name }).click()

test('Paul ends his contract once, and his profile shows the last day', async ({ app, page }) => {
  await app.openAs(member(160), { language: 'en' })
  await openProfile(page)
  await button(page, en('app:beneficiaryProfileScreen.body.endContract')).click()
  const end = button(page, en(`${FORM}.cta`))
  await expect(end).toBeDisabled()
  await page.getByRole('radio', { name: en(`${FORM}.reasons.kivo_too_expensive`) }).click()
  await page.getByRole('textbox', { name: en(`${FORM}.details`) }).fill('I found a cheaper one')
  await app.expectAccessible()

  // Two quick presses must open one dialog, not two. Keeping the contract closes it and leaves the
  // form ready for the next press.
  await end.dblclick()
  await expect(page.getByRole('alertdialog')).toHaveCount(1)
  await confirm(page, en(`${FORM}.confirmation.keep`))
  await expect(page.getByRole('alertdialog')).toHaveCount(0)
  await app.fault({ path: ENDING, status: 400, times: 1 })
  await end.click()
  await confirm(page, en(`${FORM}.confirmation.end`))
  await expect(shown(page, en('frShared:apiError.invalidData'))).toBeVisible()
  // The 400 must leave nothing behind. It applies to one request only, so the next try meets the
  // second fault instead.
  expect(await endings(page)).toEqual([])

  // The contract ends, but the answer is lost.
  await app.fault({ path: ENDING, cut: 'after', times: 1 })
  // The reason and the details were entered once, before the first dialog. They have to outlast
  // the kept contract and the refusal, since nothing fills them in again.
  await end.click()
  await confirm(page, en(`${FORM}.confirmation.end`))
  await expect(heading(page, en('app:individualTerminationSuccessScreen.title'))).toBeVisible()
  await expect(shown(page, /^Your contract ends on \w+\s\d+, \d{4}/)).toBeVisible()
  await goBack(page)
  await expect(shown(page, en('app:beneficiaryProfileScreen.body.inactive.title'))).toBeVisible()
  await expect(button(page, en('app:beneficiaryProfileScreen.body.endContract'))).toBeHidden()
  // The whole list is compared, so a second ending from a repeated request would fail here.
  expect(await endings(page)).toEqual([
    {
      contractId: 561,
      contract_termination_type: 'kivo_too_expensive',
      contract_termination_details: 'I found a cheaper one',
    },
  ])
})

test('a contract under a year old can’t be ended, unless he has a reason to write to us', async ({
  app,
  page,
}) => {
  // Has to come before openAs, so that the app loads a contract that is already new. A refused
  // switch stops the journey here, not later at a missing heading.
  await page.request.post('/local/fr/members/160/switches/new-contract', { failOnStatusCode: true })
  await app.openAs(member(160), { language: 'fr' })
  await openProfile(page)
  await button(page, fr('app:beneficiaryProfileScreen.body.endContract')).click()
  await expect(heading(page, fr(`${NOT_ALLOWED}.header.first`))).toBeVisible()
  await expect(shown(page, fr(`${NOT_ALLOWED}.hasCancellationException.listItem.second`))).toBeVisible()
  await app.expectAccessible()
  await page.getByRole('link', { name: fr(`${NOT_ALLOWED}.footer.paragraph.second`) }).click()
  await button(page, fr('app:contactCareScreen.body.async.title')).click()
  // The chat opens with the message already written, in the member's language.
  await expect(page.locator('textarea:visible')).toHaveValue(fr(`${NOT_ALLOWED}.footer.careMessage`))
})

/*
 * Four browser journeys take members through the exemption screens: signing, sending a proof
 * photo, being led to the website, and reading why no dashboard opens. They plant failures and
 * flags first, press the buttons a member would press, then wait for the text that proves the step
 * is done. Where the stored result matters, proofOf asks the local server once the page has
 * confirmed the step. A fault or flag has to be set before the action that meets it, and the fr or
 * en texts must match the language the app was opened in.
 */
import type { Page } from '@playwright/test'
import type { Exemption } from '../../src/api-sdk/fr/records/company'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { watchOutgoingLinks } from '../harness/outgoingLinks'
import { pickPhoto, samplePicture, sendPreview } from '../harness/papers'
import { signingPage } from '../harness/signing'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const [LUCIE, HUGO, CLARA, VICTOR] = [member(145), member(146), member(147), member(148)]
const PROOF = 'onboarding:employeeExemptionJustificationScreen'
const FINISHED = 'onboarding:employeeExemptionFinishedScreen'
const INSURED = 'onboarding:insuredAndExemptedEmployeeExemptionFinishedScreen'

async function proofOf(page: Page, id: number) {
  // Asks the server, not the page, so a screen that merely claims success is caught. An id absent
  // from the list gives undefined, while a listed exemption without proof can give null; the last
  // check in Hugo's journey depends on that difference.
  const exemptions: Exemption[] = await (await page.request.get('/local/fr/exemptions')).json()
  return exemptions.find((exemption) => exemption.id === id)?.currentJustification
}

test('Lucie cancels, comes back, signs once and sends her proof', async ({ app, page }) => {
  // Planted before the app opens, so the very first load meets it. With times at 1, the press on
  // retry gets through.
  await app.fault({ path: '/users/145/pending_onboardings', status: 400, times: 1 })
  await app.openAs(LUCIE, { language: 'fr' })
  await expect(heading(page, fr('onboarding:employeeExemption.failed.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('app:cta.retry')).click()

  await signingPage(page).cancel.click()
  await expect(heading(page, fr('app:loadingDashboard.unfinished.title'))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('app:cta.refresh')).click()
  // The double click stands for an impatient second press; the flow must still arrive at the one
  // exemption text below.
  await signingPage(page).sign.dblclick()

  await expect(shown(page, /dispense chez Atelier Lumen/)).toBeVisible()
  // Starting again shows that the text does not depend on what the page still held in memory.
  await app.open()
  await expect(shown(page, /dispense chez Atelier Lumen/)).toBeVisible()
  await app.expectAccessible()
  const photo = await samplePicture(page)
  await app.fault({ path: '/exemptions/951/upload-justification', status: 400, times: 1 })
  // The single fault is used up by the first upload, so the order of the two outcomes matters:
  // round one ends with the not-sent message, round two with the finished title. Both rounds
  // repeat the whole path from the button through photo and preview.
  for (const outcome of [shown(page, fr(`${PROOF}.notSent`)), heading(page, fr(`${FINISHED}.title`))]) {
    await button(page, fr(`${PROOF}.cta`)).click()
    await pickPhoto(page, photo)
    await sendPreview(page)
    await expect(outcome).toBeVisible()
  }
  await app.expectAccessible()
  expect(await proofOf(page, 951)).toMatchObject({ status: 'pending_validation' })

  // She reads it in peace: what the account may open now shows only at the next start.
  await page.getByRole('link', { name: 'Écrivez-nous' }).click()
  await expect(heading(page, fr('app:contactCareScreen.body.header'))).toBeVisible()
  await goBack(page)
  await expect(heading(page, fr(`${FINISHED}.title`))).toBeVisible()
  await app.open()
  await expect(shown(page, /Vous avez une dispense chez Atelier Lumen/)).toBeVisible()
  await app.expectAccessible()
})

test('Hugo, whom we cover, signs and needs no proof of his own', async ({ app, page }) => {
  await app.openAs(HUGO, { language: 'en' })
  // Set after opening but before signing, because the justification is asked for once he has
  // signed. The retry then succeeds.
  await app.fault({ path: '/exemptions/952/generate_justification', status: 400, times: 1 })
  await signingPage(page).sign.click()
  await expect(shown(page, en(`${INSURED}.failed`))).toBeVisible()
  await app.expectAccessible()
  await button(page, en('app:cta.retry')).click()
  await button(page, en(`${INSURED}.cta`)).click()
  await expect(page.getByRole('tab', { name: en('app:tabs.insurance') })).toBeVisible()
  expect(await proofOf(page, 952)).toMatchObject({ status: 'validated' })
  // toBeNull refuses undefined, so this also proves that exemption 953 is in the list and not
  // merely missing.
  expect(await proofOf(page, 953)).toBeNull()
})

test('with the steps switched off, Lucie is led to the website', async ({ app, page }) => {
  const opened = await watchOutgoingLinks(page)
  const data = { name: 'kill_mobile_app_exemption_onboarding' }
  // Playwright does not throw on an error status by default. Without failOnStatusCode a refused
  // flag would surface much later, as a puzzling missing button.
  await page.request.post('/local/fr/members/145/flags', { data, failOnStatusCode: true })
  await app.openAs(LUCIE, { language: 'en' })
  await button(page, en('onboarding:finishExemptingOnWeb.resumeExempting')).click()
  // The poll rereads the same array until it matches. Its length counts too, so a link opened
  // twice would fail.
  await expect.poll(() => opened).toEqual([expect.stringMatching(/\/outside\/web\/login$/)])
  await app.expectAccessible()
})

test('without a dashboard, Clara and Victor read why, reach support and sign out', async ({ app, page }) => {
  await app.openAs(CLARA, { language: 'fr' })
  await expect(shown(page, /Votre dispense chez Atelier Lumen a pris fin/)).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('app:endedExemptedScreen.join.cta')).click()
  await expect(heading(page, fr('app:contactCareScreen.body.header'))).toBeVisible()
  await goBack(page)
  await pressNotification(page, { name: 'mfa_operation_pending_push_notification', operation_id: 'web' })
  await expect(heading(page, fr('app:mfaPendingOperation.title'))).toBeVisible()
  await button(page, fr('app:mfaPendingOperation.understood')).click()
  await button(page, fr('app:cta.logout')).click()

  // Victor signs in on the page Clara has just left, so her logout has to be complete first.
  await app.openSignIn('fr')
  await app.signIn(VICTOR)
  await expect(heading(page, fr('app:invalidAccount.noAccess'))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('app:invalidAccount.help.cta')).click()
  const chat = page.getByRole('dialog')
  await chat.getByRole('button', { name: 'Fermer' }).click()
  await button(page, fr('app:cta.logout')).click()
  await expect(heading(page, fr('commonMobile:landing.headline'))).toBeVisible()
})

/*
 * Two browser journeys take the same member through his list of months, in French. The first comes
 * in by a link to a blocked claim and sends a photographed proof by hand; the second comes in by a
 * notification and lets an agency's embedded page supply the proof. Months are found by labels
 * computed from today, and each journey ends back at the list to check that the month's status has
 * followed. Failures are planted just before the step that should meet them.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { pickPhoto, samplePicture, sendPreview } from '../harness/papers'

const fr = textsOf('fr', 'fr')
const AGENCY = 'app:poleEmploiFlow'
const PROOF = 'app:aniJustificationItem'
const REMI = member(158)

const nameOfMonth = (monthsAgo: number) => {
  const day = new Date()
  // The day goes to the 1st before the month moves, because setMonth keeps the day: on 31 May, one
  // month back would be 31 April, which rolls over to 1 May and gives the wrong name. A negative
  // month rolls into the year before.
  day.setDate(1)
  day.setMonth(day.getMonth() - monthsAgo)
  return new RegExp(`^${day.toLocaleDateString('fr', { month: 'long', year: 'numeric' })}`, 'i')
}
const month = (page: Page, monthsAgo: number) => button(page, nameOfMonth(monthsAgo))

/**
 * Starts from the connect button each time, so a refusal and a failure must both leave that button
 * on the screen for the next call.
 */
async function answerAgency(page: Page, decision: 'Share' | 'Refuse') {
  await button(page, fr(`${AGENCY}.connect`)).click()
  await page.frameLocator('iframe').getByRole('button', { name: decision }).click()
}

test('a blocked claim leads Rémi to his proofs, and he sends an old one', async ({ app, page }) => {
  await app.openAs(REMI, {
    language: 'fr',
    link: 'https://kivo.example/app/dashboard/care-event/9031',
  })
  await button(page, /en attente/).click()
  await button(page, fr('app:outOfPocketMissingJustifications.cta')).click()
  await expect(shown(page, fr('app:aniDashboardScreen.blocked.title'))).toBeVisible()
  await expect(month(page, 0)).toBeHidden()
  await app.expectAccessible()

  await month(page, 2).click()
  await expect(shown(page, fr('frShared:aniRejectionReasonDetails.documentType.situation'))).toBeVisible()
  await app.expectAccessible()
  await page.getByRole('link', { name: 'Voir les documents acceptés' }).click()
  await expect(heading(page, 'Quels justificatifs pour ma portabilité ?')).toBeVisible()
  await goBack(page)
  await goBack(page)

  await month(page, 3).click()
  const photo = await samplePicture(page)
  // The fault lasts for one request, so the first round of the loop meets the error and the second
  // gets through. The two outcomes below must stay in that order.
  await app.fault({ path: '/ani_justifications', status: 400, times: 1 })
  for (const outcome of [
    shown(page, fr('app:monthlyAniJustificationItem.toast.error')),
    shown(page, fr(`${PROOF}.tag.unchecked`)),
  ]) {
    await button(page, fr('app:manualUploadFlow.cta.uploadProof')).click()
    await pickPhoto(page, photo)
    await sendPreview(page)
    await expect(outcome).toBeVisible()
  }
  await button(page, fr(`${PROOF}.listItem.title`, { index: 1 })).click()
  await expect(page.locator('canvas:visible').first()).toBeVisible()
  await goBack(page)
  await goBack(page)
  await expect(month(page, 3)).toContainText(fr('app:aniMonthItem.displayStatus.unchecked'))
})

test('the agency gives last month’s proof, once he lets it', async ({ app, page }) => {
  await app.openAs(REMI, { language: 'fr' })
  await expect(page.getByRole('tab', { name: /^Profil/ })).toBeVisible()
  await pressNotification(page, { name: 'news', redirect_screen: 'AniDashboard' })
  await month(page, 1).click()
  await app.expectAccessible()

  await answerAgency(page, 'Refuse')
  await expect(shown(page, fr(`${AGENCY}.refused`))).toBeVisible()
  await expect(page.getByRole('link', { name: 'Envoyez-la-nous' })).toBeVisible()

  await app.fault({ path: '/pole-emploi/unemployment-proof', status: 400, times: 1 })
  await answerAgency(page, 'Share')
  await expect(shown(page, fr(`${AGENCY}.failed`))).toBeVisible()

  await answerAgency(page, 'Share')
  await expect(shown(page, fr(`${PROOF}.tag.valid`))).toBeVisible()
  // A proof that came from the agency shows as valid, but offers no file to open and asks for no
  // further document.
  await expect(button(page, fr(`${PROOF}.listItem.title`, { index: 1 }))).toBeHidden()
  await expect(shown(page, fr('app:manualUploadFlow.cta.addAnotherDocument'))).toBeHidden()
  await goBack(page)
  await expect(month(page, 1)).toContainText(fr('app:aniMonthItem.displayStatus.valid'))
  // The code is a credential: neither the disk nor any service may learn it.
  const kept = JSON.stringify([await app.storage(), await app.outside()])
  expect(kept).not.toMatch(/code=|poleEmploiAuthUrl|employment-agency/)
})

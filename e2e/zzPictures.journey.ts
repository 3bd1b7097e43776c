/*
 * Photographs what a member sees after a request fails, in three countries' apps and in several
 * languages. Each test makes the server answer 500, sends something, then loads the app anew and
 * looks for what was kept of it. The steps depend on each other, as later pictures show what the
 * earlier failure left behind. Picture names hold country, language and step, so a new run
 * overwrites the last one.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, member, shown, test, textsOf } from './harness'
import { pressNotification } from './harness/arrivals'
import { pickFile, samplePdf } from './harness/papers'

test.use({ viewport: { width: 390, height: 844 } })
const OUT = '/tmp/p36-pictures'
/**
 * The pause is needed because a click returns before the next screen has settled, and several
 * pictures follow a click directly.
 */
const snap = async (page: Page, name: string) => {
  await page.waitForTimeout(700)
  await page.screenshot({ path: `${OUT}/${name}.png` })
}

for (const lang of ['fr', 'en']) {
  // Buttons are found by their translated text, so this language has to be the one given to
  // `openAs`.
  const t = textsOf('fr', lang)
  test(`fr ${lang}`, async ({ app, page }) => {
    // The pattern matches any text, since the failures below are provoked.
    app.expectFailure(/.*/)
    await app.openAs(member(101), { language: lang })
    await pressNotification(page, { name: 'news', redirect_screen: 'AsyncContactForm' })
    await page.getByRole('textbox', { name: t('commonMobile:asyncContactForm.message') }).fill('Ma facture du dentiste est-elle complète ?')
    // Set up before the click, so that the request stays pending while `goBack` leaves the form.
    // The 500 arrives only at `release()`, when the member is already on another screen.
    const release = await app.hold({ path: '/users/101/send_async_message_to_intercom', status: 500 })
    await button(page, t('commonMobile:asyncContactForm.send')).click()
    await goBack(page)
    await release()
    await expect(shown(page, t('commonMobile:unsentRequest.kept'))).toBeVisible()
    await snap(page, `fr-${lang}-message-dialog`)
    await button(page, t('commonMobile:unsentRequest.later')).click()
    // A full page load: the text found afterwards can't come from the memory of the previous page.
    await page.goto('/app')
    await pressNotification(page, { name: 'news', redirect_screen: 'AsyncContactForm' })
    await expect(shown(page, 'Ma facture du dentiste')).toBeVisible()
    await snap(page, `fr-${lang}-message-waits`)
    await page.goto('/app?link=kivomobile://app/dashboard/care-event/9003')
    await app.fault({ path: '/insurance_documents', method: 'POST', status: 500 })
    // Either button will do. `first()` is needed because Playwright refuses to click a locator
    // that matches two elements.
    await button(page, t('app:careEventDetail.documents.add')).or(button(page, /Envoyer la facture|Send the invoice/)).first().click()
    await snap(page, `fr-${lang}-missing`)
    await page.goto('/app')
    await page.getByRole('tab', { name: t('app:tabs.profile') }).click()
    // Logging out comes last, since the steps before it need the session.
    await button(page, t('app:logoutSubmit')).click()
    await snap(page, `fr-${lang}-logout`)
  })
}

for (const lang of ['nl', 'fr', 'en']) {
  const t = textsOf('be', lang)
  test(`be ${lang}`, async ({ app, page }) => {
    app.expectFailure(/.*/)
    await app.openAs(member(2101), { language: lang })
    await button(page, t('app:homeScreen.getReimbursed.button')).click()
    // `\W*` lets symbols stand before the name and `$` lets nothing follow: "👧 Lotte" matches,
    // "Lotte Maria" doesn't.
    await button(page, /^\W*Lotte$/u).click()
    // Open at the end, so the label may go on after the title.
    await button(page, new RegExp(`^${t('app:coverage.category.hospitalization.title')}`)).click()
    await button(page, new RegExp(`^\\W*${t('app:postCare.reimbursementReasons.hospitalization')}$`, 'u')).click()
    await button(page, t('app:postCare.hospitalizationReason.other')).click()
    await button(page, new RegExp(`^${t('app:postCare.getReimbursed.invoiceButton')}`)).click()
    // Tabs of the same name may be on the page, and `last()` takes the one latest in the document.
    await page.getByRole('tab', { name: t('commonMobile:documentPicker.document.tab') }).last().click()
    await pickFile(page, await samplePdf(), new RegExp(t('commonMobile:documentPicker.document.choose')))
    await button(page, t('app:documentUpload.confirmButton')).click()
    // From here on sending fails; the steps before it ran without this fault.
    await app.fault({ path: '/users/2101/reimbursement_request_with_documents', status: 500 })
    await button(page, t('app:postCare.getReimbursed.send')).click()
    await expect(shown(page, t('app:errorGeneric'))).toBeVisible()
    await snap(page, `be-${lang}-claim-failed`)
    await page.goto('/app')
    await page.getByRole('tab', { name: t('app:homeScreen.tab.documentsJournal') }).click()
    // After the reload, the failed claim has to be listed among the documents.
    const row = button(page, new RegExp(t('app:userDocument.documentStatus.upload_failed.title')))
    await expect(row).toBeVisible()
    await snap(page, `be-${lang}-documents`)
    await row.click()
    await snap(page, `be-${lang}-waits`)
    await page.goto('/app')
    await page.getByRole('tab', { name: t('app:tabProfile') }).click()
    await button(page, t('app:logoutSubmit')).click()
    await snap(page, `be-${lang}-logout`)
  })
}

for (const lang of ['es', 'en']) {
  const t = textsOf('es', lang)
  test(`es ${lang}`, async ({ app, page }) => {
    app.expectFailure(/.*/)
    await app.openAs(member(6101), { language: lang })
    await page.getByRole('tab', { name: t('app:tabIconLabelReimbursement') }).last().click()
    await button(page, t('app:payments.newRequest')).click()
    // Anchored at the end only, so the label may start with something else.
    await button(page, new RegExp(`${t('app:postCare.reimbursementSpecialty.specialties.dental')}$`)).click()
    await button(page, 'Leo Molina').click()
    await button(page, t('app:postCare.getReimbursed.invoice')).click()
    await page.getByRole('tab', { name: t('commonMobile:documentPicker.document.tab') }).last().click()
    await pickFile(page, await samplePdf(), new RegExp(t('commonMobile:documentPicker.document.choose')))
    await button(page, t('app:documentUpload.confirmButton')).click()
    await app.fault({ path: '/reimbursement_requests', status: 500 })
    // Exact, to leave out buttons whose longer label merely contains this text.
    await button(page, t('app:postCare.getReimbursed.send'), { exact: true }).click()
    await expect(shown(page, t('app:errorGeneric'))).toBeVisible()
    await snap(page, `es-${lang}-claim-failed`)
    await page.goto('/app')
    await page.getByRole('tab', { name: t('app:tabIconLabelReimbursement') }).last().click()
    await button(page, t('app:payments.newRequest')).click()
    // Starting a new request after the reload has to bring back the one for Leo.
    await expect(shown(page, '· Leo')).toBeVisible()
    await snap(page, `es-${lang}-waits`)
    await page.goto('/app?link=kivomobile://profile')
    await snap(page, `es-${lang}-profile`)
  })
}

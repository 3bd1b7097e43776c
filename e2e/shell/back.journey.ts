import { button, expect, member, shown, test, textsOf } from '../harness'
import { browserBack } from '../harness/browserBack'
import { pickFile, samplePdf } from '../harness/papers'

const t = textsOf('fr', 'en')

test('Back closes one thing at a time, leaves no trace in the history, and at last leaves the app', async ({
  app,
  page,
}) => {
  const profile = page.getByRole('tab', { name: 'Profile' })
  await page.goto('/local/mailbox')
  await app.openAs(member(101), { language: 'en', link: 'kivomobile://coverage?coverageSearchQuery=implant' })
  await button(page, /^Implant/).click()
  await expect(page.getByRole('searchbox')).toBeHidden()
  await browserBack(page)
  await expect(page.getByRole('searchbox')).toHaveValue('implant')
  await browserBack(page)
  await expect(page.getByRole('searchbox')).toHaveValue('')
  await browserBack(page)

  await profile.click()
  await button(page, t('app:logoutSubmit')).click()
  await expect(page.getByRole('alertdialog')).toBeVisible()
  await browserBack(page)
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await expect(profile).toHaveAttribute('aria-selected', 'true')
  await browserBack(page)
  await expect(profile).toHaveAttribute('aria-selected', 'false')

  const devTools = await page.context().newCDPSession(page)
  const { entries } = await devTools.send('Page.getNavigationHistory')
  expect(entries.slice(-3).map(({ url }) => url.replace(/^.*:\d+/, ''))).toEqual([
    '/local/mailbox',
    '/app',
    '/app',
  ])
  await page.goBack()
  await expect(page).toHaveURL('/local/mailbox')
})

test('Back lets a flow ask first', async ({ app, page }) => {
  const words = (key: string) => t(`frShared:postCareActionsScreenV2.${key}`)
  const check = button(page, words('summaryUploadDoc.button.validateDocument'))
  await app.openAs(member(140), { language: 'en' })
  await button(page, /Send\s+an invoice/).click()
  await pickFile(page, await samplePdf())
  await expect(check).toBeVisible()

  await browserBack(page)
  await expect(shown(page, words('cancelRequest.text'))).toBeVisible()
  await browserBack(page)
  await expect(shown(page, words('cancelRequest.text'))).toBeHidden()
  await expect(check).toBeVisible()
})

test('Back closes a sheet and not the screen below it', async ({ app, page }) => {
  await app.openSignIn('ca')
  await button(page, 'Canada').click()
  await expect(page.getByRole('dialog')).toBeVisible()
  await browserBack(page)
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(app.passwordField).toBeVisible()
  await browserBack(page)
  await expect(app.passwordField).toBeHidden()
})

test('a covered screen stays where it was scrolled to', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'en' })
  const oldClaim = button(page, /^Dermatologist/)
  await page.mouse.move(195, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 200)
    await expect(oldClaim).toBeInViewport({ timeout: 300 })
  }).toPass({ intervals: [0] })
  await oldClaim.click()
  await expect(oldClaim).toBeHidden()
  await browserBack(page)
  await expect(oldClaim).toBeInViewport()

  await page.getByRole('tab', { name: 'Profile' }).click()
  await expect(oldClaim).toBeHidden()
  await page.getByRole('tab', { name: 'Insurance' }).click()
  await expect(oldClaim).toBeInViewport()
})

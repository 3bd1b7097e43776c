import { PASSWORD } from '../../local-server/people'
import { button, expect, goBack, heading, member, test, textsOf } from '../harness'

const t = textsOf('fr', 'fr')
const question = 'app:notificationPermissionScreen.generic'

test('whoever signs in is asked about notifications, once, and after the link that led there', async ({
  app,
  page,
}) => {
  const ask = heading(page, t(`${question}.title`))
  const tabs = page.getByRole('tab', { name: t('app:tabs.insurance'), selected: true })
  const { email } = member(101)

  await app.open({ country: 'fr', language: 'fr', link: 'kivomobile://notifications' })
  await app.submitSignIn(email, PASSWORD, { isAskedAboutNotifications: true })
  await expect(heading(page, t('app:notifications.title'))).toBeVisible()
  await expect(ask).toBeHidden()
  await goBack(page)

  await expect(ask).toBeVisible()
  await app.expectAccessible()
  await button(page, t(`${question}.cta`)).click()
  await expect(tabs).toBeVisible()
  await expect.poll(async () => (await app.storage()).frRoot).not.toContain('"login"')

  await app.open()
  await expect(tabs).toBeVisible()
  await expect(ask).toBeHidden()
})

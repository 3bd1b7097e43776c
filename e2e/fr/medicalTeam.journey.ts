import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Texts } from '../harness'
import { FEVER, openFirstConversation } from '../harness/clinic'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const TEAM = '/clinic/medical_admins/'

const avatar = (page: Page, t: Texts) =>
  button(page, t('medicalChat:conversation.aboutAuthor', { name: 'Dr Agnès Fabre' })).last()

async function openConversation(page: Page, t: Texts) {
  await openFirstConversation(page, t)
  await expect(avatar(page, t)).toBeVisible()
}

test('an avatar opens the doctor’s profile, without a chat button', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'fr' })
  await openConversation(page, fr)
  await avatar(page, fr).click()
  await expect(shown(page, 'Parle français, néerlandais et anglais')).toBeVisible()
  await expect(heading(page, 'Dr Agnès Fabre')).toBeVisible()
  await expect(button(page, fr('medicalChat:hpProfile.actions.chat'))).toBeHidden()
  await app.expectAccessible()

  await goBack(page)
  await expect(shown(page, FEVER)).toBeVisible()
})

test('a psychologist’s profile leads to the emergency numbers, and back', async ({ app, page }) => {
  const emergency = button(page, en('medicalChat:mobileClinicBooking.emergency.titlePsychological'))
  await app.openAs(member(101), { language: 'en', link: 'kivomobile://clinic/presentation' })
  await button(page, 'Marc').click()
  await emergency.click()
  await expect(button(page, 'Call 3114')).toBeVisible()
  await goBack(page)
  await expect(emergency).toBeVisible()
})

test('a failed refresh keeps the profile, and a professional who has left the list shows a toast', async ({
  app,
  page,
}) => {
  app.expectFailure(/Medical admin ma-1 not found/)
  await app.openAs(member(101), { language: 'en' })
  await openConversation(page, en)
  // The profile asks for the team again once the conversation's copy is old.
  await page.clock.setSystemTime(Date.now() + 60_000)

  await app.fault({ path: TEAM, status: 403, times: 1 })
  const refused = page.waitForResponse((response) => response.url().includes(TEAM))
  await avatar(page, en).click()
  await refused
  await expect(shown(page, 'Speaks French, Dutch and English')).toBeVisible()
  await goBack(page)
  await expect(shown(page, FEVER)).toBeVisible()
  await expect(shown(page, en('medicalChat:hpProfile.notFound'))).toBeHidden()

  await app.fault({ path: TEAM, body: [] })
  await avatar(page, en).click()
  await expect(shown(page, en('medicalChat:hpProfile.notFound'))).toBeVisible()
  await expect(shown(page, FEVER)).toBeVisible()
})

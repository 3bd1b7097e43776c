/*
 * Drives the booking journey in a browser, from the therapist list through filters, session length
 * and slot to the summary, on an app that the harness opens at a deep link as a chosen member.
 * Labels are looked up by translation key, and the small helpers find days and hours by the shape
 * of their names. Where a load has to fail, the fault is set before the app opens, and the test
 * then checks the message and what the member can still do.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'

const en = textsOf('fr', 'en')
const t = (key: string, values?: Record<string, string | number>) =>
  en(`medicalChat:mobileClinicBooking.${key}`, values)

const THERAPISTS = 'kivomobile://therapists'
const SALOME = 'kivomobile://therapist?therapistId=ma-3'
const ORIENTATION = 'kivomobile://therapy/orientation'
/**
 * The slots of the therapist whom the links call ma-3 are requested under t3, so a fault on them
 * has to use that second id.
 */
const slotsOf = (therapistId: string) => `/clinic/member_booking/therapists/${therapistId}/availabilities`

const hours = (page: Page) => page.getByRole('button', { name: /^\d\d:\d\d$/ })
/**
 * Matches a label such as "Thu 4 January". The anchors keep out longer labels, and \w takes no
 * accented letters, so this suits the English screens only.
 */
const days = (page: Page) => page.getByRole('button', { name: /^\w{3} \d+ \w+$/ })
const retry = (page: Page) => button(page, en('app:cta.retry'))

async function chooseLength(page: Page) {
  await button(page, en('medicalChat:hpProfile.actions.listAvailabilities')).click()
  await button(page, /^45\sminutes/).click()
}

/** Gives the pattern of "January 4". The third day is a whole one, at whatever hour the journey runs. */
async function chooseThirdDay(page: Page) {
  await days(page).nth(2).click()
  // Builds regular expression source, not plain text: "Thu 4 January" becomes "January\s4", and \s
  // also accepts a no-break space. The day is read after the click, from the same third button.
  return (await days(page).nth(2).getAttribute('aria-label'))!.replace(/^\w+ (\d+) (\w+)$/, '$2\\s$1')
}

async function expectSummary(page: Page, day: string, hour: string) {
  // The day goes in unescaped because it is already a pattern. Anything may stand between it and
  // the hour, as long as a space comes right before the hour.
  await expect(shown(page, new RegExp(`${day}.* ${hour}`))).toBeVisible()
}

test('a member filters by language, and chooses a therapist, a length and a slot', async ({ app, page }) => {
  const languages = button(page, t('therapistList.language'))
  const english = page.getByRole('checkbox', { name: 'English' })
  await app.openAs(member(101), { language: 'en', link: THERAPISTS, timezone: 'Europe/Paris' })
  await expect(button(page, 'Marc Roussel')).toBeVisible()
  await app.expectAccessible()

  // A sheet that is closed changes nothing.
  await languages.click()
  await english.click()
  // Leaves the sheet without pressing its button, so the tick on English must be dropped. The list
  // still shows Marc Roussel, and the box is unticked when the sheet opens again.
  await goBack(page)
  await expect(english).toBeHidden()
  await expect(button(page, 'Marc Roussel')).toBeVisible()

  await languages.click()
  await expect(page.getByRole('checkbox')).toHaveText(['English', 'French', 'Spanish'])
  await expect(english).not.toBeChecked()
  await english.click()
  await app.expectAccessible()
  await button(page, t('therapistList.seeTheXPsy')).click()
  await expect(english).toBeHidden()
  await expect(button(page, 'Marc Roussel')).toBeHidden()

  await button(page, 'Salomé Vidal').click()
  await expect(shown(page, t('therapist.freeSessions_one', { number: 1 }))).toBeVisible()
  await button(page, en('medicalChat:hpProfile.actions.listAvailabilities')).click()
  await expect(button(page, /^60\sminutes/)).toContainText('90')
  await expect(button(page, /^45\sminutes/)).toContainText(t('sessionDuration.credits_one', { count: 1 }))
  await button(page, /^45\sminutes/).click()

  const day = await chooseThirdDay(page)
  // Given a list, toHaveText checks the number and the order of the hours as well as their text.
  await expect(hours(page)).toHaveText(['09:00', '10:00', '14:00', '17:30'])
  await app.expectAccessible()
  await button(page, en('commonMobile:dateSelector.laterDays')).click()
  await expect(button(page, en('commonMobile:dateSelector.earlierDays'))).toBeEnabled()
  await button(page, '14:00').click()
  await expectSummary(page, day, '14:00')
})

test('failed therapists are loaded again, and filters that leave nobody can be removed', async ({
  app,
  page,
}) => {
  await app.fault({ path: '/clinic/medical_admins/', status: 400 })
  await app.openAs(member(101), { language: 'en', link: THERAPISTS })
  await expect(heading(page, t('professionals.failed'))).toBeVisible()
  // The fault has no count, so it has to be lifted before the retry, which would otherwise fail in
  // the same way.
  await page.request.delete('/local/faults')
  await retry(page).click()

  for (const [filter, value] of [
    [t('therapistList.methods'), 'CBT'],
    [en('medicalChat:hpProfile.therapySpecialties'), 'Couples'],
  ] as const) {
    await button(page, filter).click()
    await page.getByRole('checkbox', { name: value }).click()
    await button(page, t('therapistList.seeTheXPsy')).click()
    // The next filter can only be opened once this sheet has gone.
    await expect(page.getByRole('dialog')).toBeHidden()
  }
  await expect(shown(page, t('therapistList.noMatch'))).toBeVisible()
  await button(page, t('therapistList.removeFilters')).click()
  await expect(button(page, /Salomé Vidal|Marc Roussel/)).toBeVisible()
})

test('a member without a phone number gives one, and finds her slot on the summary', async ({
  app,
  page,
}) => {
  await app.openAs(member(151), { language: 'en', link: SALOME, timezone: 'Indian/Reunion' })
  await chooseLength(page)
  const day = await chooseThirdDay(page)
  const hour = await hours(page).last().innerText()
  // Réunion is at UTC+4 all year, while Paris changes between UTC+1 and UTC+2. The 17:30 slot in
  // Paris is therefore 20:30 there in winter and 19:30 in summer.
  expect(hour).toMatch(/^(19|20):30$/)
  await hours(page).last().click()

  await page.getByRole('textbox', { name: t('phone.number') }).fill('06 12 34 56 78')
  await button(page, t('phone.save')).click()
  await expectSummary(page, day, hour)

  // She isn't asked again.
  await goBack(page)
  const other = await hours(page).first().innerText()
  await hours(page).first().click()
  await expectSummary(page, day, other)
})

test('when one therapist’s slots can’t be loaded, those of the other still show', async ({ app, page }) => {
  app.expectFailure(/Error when retrieving availabilities/)
  // Only one therapist's slots fail. The hour chosen below must then belong to Marc Roussel, whose
  // name the summary shows.
  await app.fault({ path: slotsOf('t3'), status: 403 })
  // In the language that both speak.
  const fr = textsOf('fr', 'fr')
  await app.openAs(member(101), { language: 'fr', link: ORIENTATION })
  await button(page, fr('medicalChat:mobileClinicBooking.orientation.chooseSlot')).click()
  await expect(shown(page, fr('medicalChat:mobileClinicBooking.availabilities.incomplete'))).toBeVisible()
  await hours(page).first().click()
  await expect(shown(page, 'Marc Roussel')).toBeVisible()
})

test('slots that can’t be loaded at all say so, and come with a retry', async ({ app, page }) => {
  app.expectFailure(/Error when retrieving availabilities/)
  // The count ends the fault by itself, so the retry below finds slots without the faults being
  // deleted.
  await app.fault({ path: slotsOf('t3'), status: 403, times: 4 })
  await app.openAs(member(101), { language: 'en', link: SALOME })
  await chooseLength(page)
  await expect(heading(page, t('availabilities.failed'))).toBeVisible()
  await retry(page).click()
  await expect(hours(page).first()).toBeVisible()
})

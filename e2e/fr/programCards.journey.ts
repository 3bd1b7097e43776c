/*
 * Checks how the health tab and programme links treat three members: one with a day under way, one
 * who already follows "back-pain" and one who is new to it. The same link therefore ends on
 * different pages, and it is followed only once the sign-in and the member's progress are both
 * there.
 */
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { healthTab } from '../harness/clinic'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const [camille, malik, sofia] = [member(101), member(140), member(151)]
const link = (slug: string) => `kivomobile://health-program?program=${slug}`

test('the health tab shows today’s task, which goes back to its space, and what else would do good', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, fr).click()
  const task = button(page, /Jour 3 • Mon dos.*Relâcher.*4 min/s)
  const discover = button(page, fr('healthProgram:programPromotionalCard.cta'))
  await expect(task).toBeVisible()
  await expect(heading(page, 'Des nuits plus calmes, Camille ?')).toBeVisible()
  await expect(discover).toHaveCount(1)
  await app.expectAccessible()
  // Each count may be sent as a number or as a string. The word boundary lets 1 pass, but not 10
  // or 12.
  await expect
    .poll(async () => JSON.stringify(await app.outside('segment')))
    .toMatch(/"enrolled_programs_count":"?1\b.*"recommended_programs_count":"?1\b/)

  await task.click()
  await expect(heading(page, 'Relâcher', { level: 1 })).toBeVisible()
  // The task was opened from the tab, yet the way back passes through its space first; the second
  // step back returns to the tab.
  await goBack(page)
  await expect(heading(page, 'Mal de dos', { level: 1 })).toBeVisible()
  await expect(heading(page, 'Jour 3 sur 5')).toBeVisible()
  await expect(button(page, /^Relâcher/)).toBeVisible()
  await app.expectAccessible()
  await goBack(page)

  await button(page, /Mieux dormir/).click()
  await expect(discover).toBeHidden()
  await expect(task).toBeVisible()
})

test('a link waits for the sign-in and for the member’s progress', async ({ app, page }) => {
  await test.step('on a new phone, whoever follows the programme goes on with it', async () => {
    await app.open({ country: 'fr', language: 'en', link: link('back-pain') })
    // The hold has to stand before the sign-in, or the sync could be answered too soon. While it
    // lasts the member sees the health tab, and the programme opens only after the release.
    const release = await app.hold({ path: '/health_programs/sync' })
    await app.signIn(sofia)
    await expect(heading(page, en('app:healthTab.title'), { level: 1 })).toBeVisible()
    await release()
    await expect(heading(page, 'Untie the knots', { level: 1 })).toBeVisible()
  })
  await test.step('one that does not exist says so', async () => {
    app.expectFailure(/No healthProgram/)
    await app.open({ link: link('gone') })
    await expect(shown(page, en('app:healthTab.programs.unknown'))).toBeVisible()
    await expect(healthTab(page, en)).toBeVisible()
  })
})

test('the same link presents the programme to everybody else', async ({ app, page }) => {
  await app.open({ country: 'fr', language: 'fr', link: link('back-pain') })
  await app.signIn(malik)
  await expect(heading(page, 'Un dos plus souple en cinq jours', { level: 1 })).toBeVisible()
})

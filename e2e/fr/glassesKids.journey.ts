/*
 * Follows a link that opens the store on the children's tab with an age already chosen, then
 * checks how long another choice lasts. The steps share one page and build on each other: the link
 * sets teenagers, she picks young adults, opens a frame and comes back, and the same link sets
 * teenagers again. The number of cards tells which list is shown, so it relies on the tall
 * viewport set below.
 */
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { frameCard, frameCards } from '../harness/glasses'
import { watchOutgoingLinks } from '../harness/outgoingLinks'

const fr = textsOf('fr', 'fr')
const TEENAGERS = 'kivomobile://eyewear?tab=kids&feature=age_teen'

/** Today, or the nearest day on which frames are sent home. */
function weekday() {
  const day = new Date()
  // Sunday is 0 and gets one day more, which makes Monday; Saturday is 6 and gets one less, which
  // makes Friday. Other days find no entry and stay. A Saturday the 1st becomes day 0, which Date
  // turns into the last day of the month before.
  day.setDate(day.getDate() + ({ 0: 1, 6: -1 }[day.getDay()] ?? 0))
  return day
}

// Tall enough for the list to draw all frames.
test.use({ viewport: { width: 390, height: 4000 } })

test('a link opens the store on teenagers; what she chooses then stays until the link comes again', async ({
  app,
  page,
}) => {
  const opened = await watchOutgoingLinks(page)
  // Set before the app opens, so that the offer to try frames at home doesn't depend on the day
  // the test runs.
  await page.clock.setSystemTime(weekday())
  await app.openAs(member(101), { language: 'fr', link: TEENAGERS })
  const age = (name: string) => page.getByRole('tab', { name: fr(`eyewear:kids.${name}`) })
  const tryAtHome = button(page, fr('eyewear:tryAtHomeCTA.title'))

  await test.step('two frames', async () => {
    await expect(frameCard(page, 'Comète', 'Violet')).toBeVisible()
    await expect(frameCards(page)).toHaveCount(2)
    await expect(age('age_teen')).toHaveAttribute('aria-selected', 'true')
    await expect(tryAtHome).toBeHidden()
    await app.expectAccessible()
  })
  await test.step('young adults wear adults’ frames, and may try some at home', async () => {
    await age('age_young_adult').click()
    await expect(frameCards(page)).toHaveCount(20)
    await tryAtHome.click()
    // The list fills up after the click, hence the poll. Comparing the whole list also shows that
    // nothing else was opened before.
    await expect.poll(() => opened).toEqual([expect.stringContaining('try-at-home')])
  })
  await test.step('her own allowance doesn’t matter, and her choice is there when she comes back', async () => {
    await frameCard(page, 'Rivage', 'Vert olive').click()
    await expect(heading(page, 'Rivage', { level: 1 })).toBeVisible()
    await expect(button(page, fr('eyewear:product.orderFrameButton'))).toBeEnabled()
    await expect(shown(page, /forfait lunettes est déjà utilisé/)).toBeHidden()
    await goBack(page)
    await expect(age('age_young_adult')).toHaveAttribute('aria-selected', 'true')
    await expect(frameCards(page)).toHaveCount(20)
  })
  await follow(page, TEENAGERS)
  await expect(age('age_teen')).toHaveAttribute('aria-selected', 'true')
  await expect(frameCards(page)).toHaveCount(2)
})

import { backButton, button, expect, heading, member, test, textsOf } from '../harness'
import { pressByKeyboard } from '../harness/keyboard'

const fr = textsOf('fr', 'fr')

test('berries wait until they have been seen, and are then counted', async ({ app, page }) => {
  const marks: string[] = []
  page.on('request', (request) => request.url().endsWith('/mark_as_viewed') && marks.push(request.url()))
  const berries = button(page, fr('walkingChallenge:gauge.tooltip'))
  const won = heading(page, /^100\sbaies gagnées$/, { level: 1 })
  await app.store('browser:stepAccess', 'granted')
  await app.openAs(member(101), { language: 'fr', link: 'kivomobile://walk/steps' })
  await expect(button(page, '640 baies')).toBeVisible()
  await expect(berries).toBeVisible()

  await test.step('opened by mistake and left at once, by the keyboard', async () => {
    await page.clock.install()
    await page.clock.pauseAt(Date.now() + 10_000)
    await berries.click()
    await expect(won).toBeVisible()
    await pressByKeyboard(backButton(page))
    await expect(won).toBeHidden()
    await page.clock.resume()
    await page.clock.runFor(2000)
    expect(marks).toEqual([])
  })
  await test.step('seen, they are hers, and the page leaves by itself', async () => {
    await berries.click()
    await expect(won).toBeVisible()
    await app.expectAccessible()
    await page.clock.runFor(5000)
    await expect(won).toBeHidden()
    await expect(button(page, '740 baies')).toBeVisible()
    await expect(berries).toBeHidden()
    expect(marks).toHaveLength(1)
  })
})

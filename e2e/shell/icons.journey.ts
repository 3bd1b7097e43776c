import { laterGlyphs } from '../../src/design-system/icon/laterGlyphs.generated'
import { expect, member, test } from '../harness'

const { line } = laterGlyphs.Wrench

for (const person of [member(101), member(2101), member(6101), member(601)])
  test(`the icons that no first screen shows come once one is needed (${person.country})`, async ({
    app,
    page,
  }) => {
    async function haveCome() {
      await page.waitForLoadState('networkidle')
      const files = await page.evaluate(() =>
        performance.getEntriesByType('resource').map(({ name }) => name),
      )
      const scripts = files.filter((name) => name.endsWith('.js'))
      const code = await Promise.all(scripts.map(async (name) => (await page.request.get(name)).text()))
      return code.join().includes(line)
    }
    await app.openSignIn(person.country)
    expect(await haveCome()).toBe(false)
    await app.openAs(person)
    expect(await haveCome()).toBe(false)
    await app.open({ showcase: 'icon' })
    await expect(page.locator(`path[d="${line}"]`).first()).toBeVisible()
    expect(await haveCome()).toBe(true)
  })

test('icons that didn’t arrive come once the line is back', async ({ app, page }) => {
  app.expectFailure(/no answer|Failed to fetch/)
  await app.openAs(member(101))
  await page.waitForLoadState('networkidle')
  let isCut = true
  await page.route(/\.js$/, async (route) => {
    const response = await route.fetch()
    const isLost = isCut && (await response.text()).includes(line)
    return isLost ? route.abort() : route.fulfill({ response })
  })
  await page.getByRole('tab', { name: 'Profile' }).click()
  const missing = page.locator('path[d=""]')
  await expect(missing).not.toHaveCount(0)
  await page.waitForLoadState('networkidle')
  await expect(missing).not.toHaveCount(0)
  isCut = false
  await expect(missing).toHaveCount(0)
})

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

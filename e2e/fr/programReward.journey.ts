/*
 * Follows one member from the end of a programme to the app icon earned by it, then checks that
 * the icon lasts. The programme is completed through the debug entry in the settings, after the
 * dogfood link has been opened. Faults are set just before the tap they should hit: a refused
 * collection, a lost answer and a refused icon. The icon in use is read from the page's icon link,
 * and a second browser context stands for another phone.
 */
import type { Page } from '@playwright/test'
import { button, expect, heading, Journey, member, shown, test, textsOf } from '../harness'

const t = textsOf('fr', 'fr')
const SPACE = 'kivomobile://space?space=back-pain'
const ACHIEVEMENTS = '/gamification/achievements'

const pageIcon = (page: Page) => page.locator('link[rel=icon]').getAttribute('href')
const goOn = (page: Page) => button(page, t('healthProgram:offBoarding.next'))

test('who ends a programme looks back on it, and earns an icon that stays theirs', async ({
  app,
  page,
  browser,
}) => {
  await app.stayInToday()
  await app.openAs(member(160), { language: 'fr', link: 'kivomobile://dogfood-on' })
  await app.open({ link: SPACE })
  await button(page, t('ondrel:NavButton.settings')).click()
  await button(page, t('healthProgram:debug.complete')).click()

  const collect = button(page, t('healthProgram:reward.card.cta'))
  await collect.dblclick()
  await test.step('the look back says what it came to', async () => {
    // The figures come one to a screen, in this order; after the third, `goOn` leads to the
    // slider.
    for (const figure of ['10 jours', '47 minutes', '12 exercices']) {
      await expect(shown(page, figure)).toBeVisible()
      await app.expectAccessible()
      await goOn(page).click()
    }
    await page.getByRole('slider', { name: 'Votre dos maintenant' }).press('Home')
    await expect(shown(page, t('healthProgram:offBoarding.rating.healed'))).toBeVisible()
    await app.expectAccessible()
    await button(page, t('healthProgram:offBoarding.finish')).dblclick()
  })

  const turn = button(page, t('healthProgram:reward.turn'))
  await test.step('a reward that could not be collected is offered again', async () => {
    await app.fault({ path: ACHIEVEMENTS, method: 'POST', status: 400, times: 1 })
    await turn.click()
    await expect(shown(page, t('healthProgram:reward.card.notCollected'))).toBeVisible()
  })
  await test.step('when only the answer is lost, it is his all the same', async () => {
    // The request is handled and its reply cut. The next step uses the icon without another tap on
    // `turn`, so the app has to find out that the reward was collected.
    await app.fault({ path: ACHIEVEMENTS, method: 'POST', cut: 'answer', times: 1 })
    await turn.click()
  })

  await test.step('an icon that is refused says so, and can be tried again', async () => {
    const use = button(page, t('healthProgram:reward.useIcon'))
    app.expectFailure('/app-icons/')
    // Holds until the unroute below. The same button must then work, so a refusal may not leave
    // the screen stuck.
    await page.route('**/app-icons/*', (route) => route.fulfill({ status: 503 }))
    await use.click()
    await expect(shown(page, t('commonMobile:changeAppIconModal.refused'))).toBeVisible()
    await page.unroute('**/app-icons/*')
    await use.click()
    await expect(heading(page, 'Mal de dos', { level: 1 })).toBeVisible()
    // `pageIcon` reads the link once, without retrying, so the wait for the heading has to come
    // first.
    expect(await pageIcon(page)).toMatch(/MoveBetter/)
    await expect(collect).toBeHidden()
  })

  const icons = (phone: Page) => phone.getByRole('radio')
  const openPicker = async (phone: Page) => {
    await phone.getByRole('tab', { name: t('app:tabs.profile') }).click()
    await button(phone, t('app:userProfileTabScreen.body.listItem.changeAppIcon.title')).click()
  }
  await test.step('it outlasts a restart, until he takes the first one back', async () => {
    await app.open()
    expect(await pageIcon(page)).toMatch(/MoveBetter/)
    await openPicker(page)
    await expect(icons(page).filter({ hasText: 'Bouger mieux' })).toBeChecked()
    await app.expectAccessible()
    await icons(page).first().click()
    await expect(icons(page).first()).toBeChecked()
    expect(await pageIcon(page)).toMatch(/logo/)
  })

  await test.step('a phone that isn’t a tester’s offers what he has earned, and no more', async () => {
    const context = await browser.newContext()
    // A new context starts with empty storage. It gets the cookies, but the dogfood link isn't
    // opened in it, so the tester's wider choice should be gone.
    await context.addCookies(await page.context().cookies())
    const own = new Journey(await context.newPage())
    await own.openAs(member(160), { language: 'fr' })
    await openPicker(own.page)
    // Given an array, toHaveText also checks number and order, so a third icon would fail here.
    await expect(icons(own.page)).toHaveText(['Kivo', 'Bouger mieux'])
    await context.close()
  })
})

/*
 * Plays exercises to their end and checks what is counted afterwards, on one phone and then across
 * two. The first test drives the player with keys and a dragged pointer and reads the result from
 * the page's video element. The second signs the same member in on two browser contexts, records
 * the requests of the first one and then lets another member sign in there, so that progress is
 * seen to follow the member and not the phone.
 */
import type { Browser, Page } from '@playwright/test'
import { button, expect, goBack, heading, Journey, member, shown, test, textsOf } from '../harness'
import { healthTab } from '../harness/clinic'
import { signOut } from '../harness/session'

const t = textsOf('fr', 'fr')
const [camille, malik] = [member(101), member(140)]
const PROGRAM = 'kivomobile://health-program?program=back-pain'

const title = (page: Page, name: string) => heading(page, name, { level: 1 })
const endOfDay = (page: Page) => shown(page, t('healthProgram:postExercise.coach.thanks'))
const finish = (page: Page) => button(page, t('healthProgram:exerciseSession.completeCta'))
const bar = (page: Page) => page.getByRole('slider', { name: t('player:position') })

/**
 * Evaluating needs exactly one match, so two video elements at the same time would make this fail.
 * The values are copied out of the page, which is why each poll has to read them anew.
 */
const film = (page: Page) =>
  page
    .locator('video')
    .evaluate(({ src, currentTime, paused }: HTMLVideoElement) => ({ src, currentTime, paused }))

test('a day ends with its film, and the next one plays two in a row', async ({ app, page }) => {
  await app.openAs(malik, { language: 'fr', link: PROGRAM })
  await test.step('the questions lead to the first day, and the way back leads past them', async () => {
    await button(page, t('healthProgram:presentation.startCta'), { exact: true }).click()
    const next = button(page, t('healthProgram:survey.nextCta'))
    await expect(page.getByRole('slider')).toBeVisible()
    await next.click()
    await button(page, 'Bas du dos').click()
    await next.click()
    await button(page, 'Voir mon programme').click()
    await expect.poll(async () => (await film(page)).paused).toBe(false)
    await app.expectAccessible()
    await goBack(page)
    await expect(title(page, 'Premiers gestes')).toBeVisible()
    await goBack(page)
    await expect(title(page, 'Mal de dos')).toBeVisible()
  })

  await test.step('after a restart the day is still under way, and two presses end it once', async () => {
    await app.open({ link: PROGRAM })
    await expect(button(page, 'J’ai terminé')).toBeVisible()
    await button(page, t('healthProgram:task.startExercise'), { exact: true }).click()
    // A page that has just been loaded may not play with sound before somebody has pressed something.
    await expect.poll(async () => (await film(page)).paused).toBe(false)
    await bar(page).press('End')
    await expect(finish(page)).toBeVisible()
    await app.expectAccessible()
    await finish(page).dblclick()
    await expect(endOfDay(page)).toBeVisible()
    // One piece more than there are matches: 2 stands for a single completed day, 3 would mean
    // that both presses counted.
    await expect
      .poll(
        async () => JSON.stringify(await app.outside('segment')).split('health_program_day_completed').length,
      )
      .toBe(2)
  })

  await goBack(page)
  await button(page, /^Assouplir/).click()
  await expect(title(page, 'Assouplir')).toBeVisible()
  await button(page, t('healthProgram:task.startExercise'), { exact: true }).click()
  await test.step('the bar leads into the second film, and shows the place under the finger', async () => {
    await expect.poll(async () => (await film(page)).paused).toBe(false)
    // The controls stay as long as the session waits.
    await button(page, t('player:pause'), { exact: true }).press('Enter')
    await expect(button(page, t('player:play'), { exact: true })).toBeVisible()
    const { x, y, width } = (await bar(page).boundingBox())!
    const height = y + 22
    // The films take 95 and 120 parts of it.
    const middleOfSecond = x + 4 + ((width - 4) * (95 + 60)) / 215
    await page.mouse.move(x + 10, height)
    await page.mouse.down()
    // The pointer first runs almost to the end and then comes back, so the player has to follow it
    // in both directions and must not end the session on the way.
    await page.mouse.move(x + width - 5, height, { steps: 10 })
    await page.mouse.move(middleOfSecond, height, { steps: 10 })
    await expect
      .poll(async () => {
        const { src, currentTime, paused } = await film(page)
        // Rounds to steps of 0.2 seconds, so that a seek needn't land exactly: 9.93 becomes 10,
        // while 9.8 stays 9.8 and fails.
        return [src.split('/').at(-1), Math.round(currentTime * 5) / 5, paused]
      })
      .toEqual(['px-2.mp4', 10, true])
    await page.mouse.up()
    await expect.poll(async () => (await film(page)).paused).toBe(false)
  })
  await expect(finish(page)).toBeVisible()
  await finish(page).click()
  await expect(endOfDay(page)).toBeVisible()
  await goBack(page)
  await expect(title(page, 'Mal de dos')).toBeVisible()

  await test.step('an exercise that is played from the space alone leads back there by itself', async () => {
    await button(page, /^Terminé Chat et vache/).click()
    await expect.poll(async () => (await film(page)).paused).toBe(false)
    await bar(page).press('End')
    // Nothing is pressed to finish here: reaching the end closes the player, unlike in a day,
    // which waits for its button.
    await expect(title(page, 'Chat et vache')).toBeHidden()
    await expect(title(page, 'Mal de dos')).toBeVisible()
  })
})

/** Another phone, with the same server behind it. */
async function anotherPhone(browser: Browser, page: Page) {
  // A context has storage of its own. The cookies are copied once, so what changes later on either
  // phone doesn't reach the other this way.
  const context = await browser.newContext()
  await context.addCookies(await page.context().cookies())
  return new Journey(await context.newPage())
}

async function comeBack(page: Page) {
  for (const visibility of ['hidden', 'visible'])
    await page.evaluate((value) => {
      // This property hides the browser's own value. Without "configurable" the second round could
      // not define it again and would throw. The event comes afterwards, so that listeners read
      // the new state.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, visibility)
}

test('a day that was done on a slow clock stays done, on each phone of its member and for nobody else', async ({
  app,
  page,
  browser,
}) => {
  const today = (phone: Page) => button(phone, /Jour 3 • Mon dos/)
  const opensTomorrow = (phone: Page) => shown(phone, /^Jour 4 dans/)
  const checkup = heading(page, 'Où en êtes-vous')
  const sent: string[] = []
  page.on('request', (request) => {
    if (request.url().includes('/health_programs/')) sent.push(`${request.method()} ${request.url()}`)
  })

  await app.stayInToday()
  const second = await anotherPhone(browser, page)
  // Ten minutes later than on the first one.
  await second.page.clock.setSystemTime(new Date().setHours(0, 10, 0, 0))
  await second.openAs(camille, { language: 'fr' })
  await healthTab(second.page, t).click()
  await expect(today(second.page)).toBeVisible()

  await test.step('she breathes to the end', async () => {
    await app.openAs(camille, { language: 'fr', link: PROGRAM })
    await expect(title(page, 'Relâcher')).toBeVisible()
    await button(page, t('healthProgram:task.startExercise'), { exact: true }).click()
    await expect(title(page, 'Respiration carrée')).toBeVisible()
    await page.clock.runFor(245_000)
    await expect(endOfDay(page)).toBeVisible()
    await goBack(page)
    await expect(title(page, 'Mal de dos')).toBeVisible()
    // The second phone learns of the day through the server, so a request must have gone out
    // before it looks.
    await expect.poll(() => sent.filter((one) => one.startsWith('POST')).length).toBeGreaterThan(0)
  })
  await test.step('her second phone shows it, too, and the next day for tomorrow', async () => {
    await comeBack(second.page)
    await expect(opensTomorrow(second.page)).toBeVisible()
    await expect(today(second.page)).toBeHidden()
  })

  await test.step('another member finds none of it on her first phone, and sends nothing', async () => {
    await app.open()
    await healthTab(page, t).click()
    await expect(checkup).toBeVisible()
    await signOut(page, t)
    // Emptied in place, because the listener keeps writing to this same array. What Camille has
    // sent must not count as Malik's.
    sent.length = 0
    await app.openSignIn('fr')
    await app.signIn(malik)
    await healthTab(page, t).click()
    await expect(shown(page, 'Faites le point sur vos habitudes')).toBeVisible()
    await expect(shown(page, /Jour \d/)).toHaveCount(0)
    await signOut(page, t)
    // Checked after signing out, so that a request sent on leaving counts, too. Other methods than
    // POST are let through.
    expect(sent.filter((one) => one.startsWith('POST'))).toEqual([])
  })

  await app.openSignIn('fr')
  await app.signIn(camille)
  await healthTab(page, t).click()
  await expect(checkup).toBeVisible()
  // This phone was made inside the test, so what went wrong on it is asked for here.
  expect(second.unexpected()).toEqual([])
})

/*
 * Walks through single days of a programme: skipping, finishing, waiting for midnight, jumping to
 * a day as a tester, and ending one without a coach. The locators at the top are shared, and
 * `endOfDay` is the screen that proves a coached day was finished. Buttons that lead on are often
 * tapped twice, and the screen expected next shows that the second tap did no harm. To cross
 * midnight, the page's clock is moved and `lookAway` then makes the app read the day again.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { browserBack } from '../harness/browserBack'
import { untilFocused } from '../harness/keyboard'
import { allHeld } from '../harness/clinic'

const fr = textsOf('fr', 'fr')
const SPACE = 'kivomobile://space?space=back-pain'

const title = (page: Page, name: string) => heading(page, name, { level: 1 })
const start = (page: Page) => button(page, fr('healthProgram:task.startExercise'), { exact: true })
const complete = (page: Page) => button(page, 'J’ai terminé')
const endOfDay = (page: Page) => shown(page, fr('healthProgram:postExercise.coach.thanks'))

/** The app reads the day anew on each return. */
const lookAway = (page: Page) =>
  page.evaluate(() => {
    // Hidden comes first so that visible counts as a return. `configurable` lets the second round
    // define the property again; without it defineProperty would throw.
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })

test('who skips a day goes on with the next one at once', async ({ app, page }) => {
  await app.stayInToday()
  await app.openAs(member(151), { language: 'fr', link: SPACE })

  await button(page, 'Dénouer').click()
  await expect(title(page, 'Dénouer')).toBeVisible()
  const skip = button(page, 'Passer cette journée')
  await skip.click()
  await app.expectAccessible()
  // Resuming must close the question and leave the day as it was, so that the skip can be asked
  // for again.
  await button(page, fr('healthProgram:taskSkipModal.cta.resume')).dblclick()
  await expect(title(page, 'Dénouer')).toBeVisible()
  await skip.click()
  await button(page, fr('healthProgram:taskSkipModal.cta.skip'), { exact: true }).click()

  // The day after the skipped one opens without the clock being moved, unlike the finished day in
  // the next test.
  await button(page, /^Comprendre Article/).click()
  await expect(shown(page, /Un dos qui fait mal/)).toBeVisible()
  await start(page).click()
  await complete(page).dblclick()
  await expect(endOfDay(page)).toBeVisible()

  await test.step('before her first message to the clinic, she is asked for her consent', async () => {
    await page.getByRole('slider').press('Home')
    await button(page, fr('healthProgram:postExercise.effectiveness.cta'), { exact: true }).click()
    await page.getByRole('textbox').fill('J’ai mal')
    const send = button(page, fr('healthProgram:postExercise.talkToHp.sendToCoach', { coachName: 'Noé' }))
    await send.click()
    const agree = button(page, fr('consent:healthServicesConsentModal.cta'))
    await expect(agree).toBeVisible()
    // Turning back from the consent must keep the draft. The text isn't typed again, so the
    // message checked below comes from what was kept.
    await goBack(page)
    await expect(page.getByRole('textbox')).toHaveValue('J’ai mal')
    await send.click()
    await agree.click()
    // toMatchObject compares the length of arrays too, so the newest message must have exactly one
    // part.
    await expect
      .poll(async () => (await allHeld(page)).at(-1))
      .toMatchObject({ specialty: 'physiotherapy', parts: [{ text: 'J’ai mal' }] })
  })
  await goBack(page)
  await expect(title(page, 'Mal de dos')).toBeVisible()
})

test('a finished day opens the next one at midnight, and testers go to any day', async ({ app, page }) => {
  await app.stayInToday()
  await app.openAs(member(160), { language: 'fr', link: 'kivomobile://dogfood-on' })
  await app.open({ link: SPACE })
  await button(page, 'Les bons gestes').click()

  // Slides are named from 1, while the events below count positions from 0.
  const slide = (number: number) =>
    button(page, fr('healthProgram:task.slide', { number, count: 2 }), { exact: true })
  await page.getByRole('group', { name: /Deux gestes/ }).press('ArrowRight')
  await expect(slide(2)).toHaveAttribute('aria-current', 'true')
  await slide(1).click()
  await expect(slide(1)).toHaveAttribute('aria-current', 'true')
  // Going to slide 2 and back to slide 1 must give 1, then 0, with one event for each move.
  await expect
    .poll(async () =>
      (await app.outside('segment'))
        .map(({ body }) => body as { event?: string; properties?: { carousel_position: number } })
        .filter(({ event }) => event === 'carousel_scrolled')
        .map(({ properties }) => properties?.carousel_position),
    )
    .toEqual([1, 0])
  await start(page).click()
  await complete(page).click()

  await expect(endOfDay(page)).toBeVisible()
  await page.getByRole('slider').press('End')
  await button(page, fr('healthProgram:postExercise.effectiveness.cta'), { exact: true }).click()
  await button(page, fr('healthProgram:reminderTimeModal.noReminder')).click()
  await expect(title(page, 'Un mot de Noé')).toBeVisible()
  await button(page, fr('healthProgram:postExercise.event.watch')).click()
  const film = page.locator('video')
  await expect.poll(() => film.evaluate(({ paused }: HTMLVideoElement) => paused)).toBe(false)
  // Jumps to the end of the film instead of waiting for it. The title of the next day has to stay
  // hidden until it is revealed.
  await page.getByRole('slider', { name: fr('player:position') }).press('End')
  await expect(shown(page, 'Lâcher prise')).toBeHidden()
  await button(page, fr('healthProgram:postExercise.reveal')).click()
  await expect(button(page, fr('healthProgram:postExercise.seeYouTomorrow'))).toBeVisible()
  await expect(shown(page, 'Lâcher prise')).toBeVisible()
  await expect(shown(page, /^Dans \d\d:\d\d:\d\d$/)).toBeVisible()
  await app.expectAccessible()
  // Hour 24 rolls over, so this is one second past the coming midnight. The open page must
  // announce the day by itself; the button to start it is expected after `lookAway`.
  await page.clock.setSystemTime(new Date().setHours(24, 0, 1, 0))
  await expect(shown(page, fr('healthProgram:postExercise.nextDayAvailableNow'))).toBeVisible()
  await lookAway(page)
  await expect(button(page, fr('healthProgram:postExercise.startExercise'))).toBeVisible()
  await goBack(page)

  const goToDay = async (day: number) => {
    await button(page, fr('ondrel:NavButton.settings')).click()
    await app.expectAccessible()
    const days = page.getByRole('combobox', { name: fr('healthProgram:debug.day') })
    // Options are counted from 0: day 1 is index 0 and day 8 is index 7.
    await days.selectOption({ index: day - 1 })
    await goBack(page)
  }
  await test.step('the question after the first day leads on, even when it is closed', async () => {
    // The first day puts a question before the end of the day. Going back out of it must still
    // lead there, not to the exercise.
    await goToDay(1)
    await button(page, 'Réveiller le dos').click()
    await complete(page).dblclick()
    await expect(title(page, 'Comment était ce premier jour')).toBeVisible()
    await untilFocused(page)
    await browserBack(page)
    await expect(endOfDay(page)).toBeVisible()
    await goBack(page)
  })

  await goToDay(8)
  await button(page, 'Comprendre pourquoi').click()
  await start(page).click()
  await expect(shown(page, /Un muscle qui bouge/)).toBeVisible()
  // An article read this way is finished with its own button, not with the one that `complete`
  // finds.
  await button(page, 'J’ai lu').dblclick()
  await expect(endOfDay(page)).toBeVisible()
  await goBack(page)
  await expect(title(page, 'Mal de dos')).toBeVisible()
})

test('a programme without a coach ends a day plainly, and goes on at once', async ({ app, page }) => {
  await app.openAs(member(140), { language: 'fr', link: 'kivomobile://health-program?program=better-sleep' })
  await button(page, fr('healthProgram:presentation.startCta'), { exact: true }).click()
  await button(page, 'Une ou deux').click()
  await button(page, fr('healthProgram:survey.nextCta')).click()
  await button(page, 'Commencer le premier soir').click()
  await expect(title(page, 'Ralentir')).toBeVisible()
  await start(page).click()
  await expect(title(page, 'Lâcher prise')).toBeVisible()
  // The exercise has its own screen above the day; the button that finishes the day is used after
  // returning from it.
  await goBack(page)
  await complete(page).dblclick()
  await expect(title(page, fr('healthProgram:taskCompleted.title', { day: 1 }))).toBeVisible()
  await button(page, fr('healthProgram:taskCompleted.dayCompleted.tapToFlip')).click()
  // The coached programme shows a countdown at this point. Here the second day can be started
  // without moving the clock.
  await expect(shown(page, fr('healthProgram:postExercise.nextDayAvailableNow'))).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('healthProgram:taskCompleted.startNext', { day: 2 })).click()
  await expect(title(page, 'Respirer')).toBeVisible()
})

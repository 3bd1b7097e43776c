/*
 * Drives the reminder settings of the back-pain programme for one French-speaking member, in a
 * single journey whose steps build on one another. The page's clock is first put on a Monday at
 * ten, so the expected weekdays don't depend on the day of the run. After a change, `planned`
 * reads what segment has received and reduces it to short strings. That list grows through the
 * test, and later steps cut off the entries already checked, so leaving out or reordering a step
 * shifts their offsets.
 */
import type { Page } from '@playwright/test'
import { button, expect, heading, member, test, textsOf, type Journey } from '../harness'

const fr = textsOf('fr', 'fr')
const SPACE = 'kivomobile://space?space=back-pain'

const space = (page: Page) => heading(page, 'Mal de dos', { level: 1 })
const weekday = (page: Page, name: string) => button(page, name, { exact: true })

async function openSettings(page: Page, item: 'reminders' | 'quitProgram') {
  await button(page, fr('healthProgram:spaceHome.section.seeProgramCta')).click()
  await button(page, fr('ondrel:NavButton.settings')).click()
  // The second tap must miss what opens: it could end the programme.
  await button(page, fr(`healthProgram:settingsModal.${item}`)).dblclick()
}

interface ProgramEvent {
  event?: string
  properties: { day?: number; feedbackId?: string; notifications?: { body: string; sendAt: string }[] }
}

/** What the service that sends the reminders was told: "day 2: Tue 18:30, Thu 18:30", or "none". */
async function planned(app: Journey) {
  const events = (await app.outside('segment')).map(({ body }) => body as ProgramEvent)
  // Other events yield an empty list, which flatMap drops, so schedules and cancellations remain
  // in the order they were received.
  return events.flatMap(({ event, properties }) => {
    if (event === 'health_program_reminders_cancelled') return ['none']
    if (event !== 'health_program_reminders_scheduled') return []
    // Shortens a Date text such as `Tue … 18:30:00 …` to `Tue 18:30`, in the time zone of the test
    // process. The pattern demands zero seconds: a time like 18:30:12 stays unshortened and fails
    // the comparison.
    const times = properties.notifications?.map(({ sendAt }) =>
      new Date(sendAt).toString().replace(/^(\w+) .* (\d\d:\d\d):00 .*$/, '$1 $2'),
    )
    return [`day ${properties.day}: ${times?.join(', ')}`]
  })
}

test('the reminders come on the chosen weekdays, and end when the member leaves the programme', async ({
  app,
  page,
}) => {
  await app.outside() // the samples are dated by the real day
  const monday = new Date()
  // Days to the next Monday, or none on a Monday: Sunday gives (8 - 0) % 7 = 1, Monday 7 % 7 = 0,
  // Saturday 2.
  monday.setDate(monday.getDate() + ((8 - monday.getDay()) % 7))
  await page.clock.setSystemTime(monday.setHours(10, 0, 0, 0))
  await app.openAs(member(151), { language: 'fr', link: SPACE })

  await test.step('Tuesdays and Thursdays at half past six', async () => {
    await openSettings(page, 'reminders')
    await expect(weekday(page, 'lundi')).toHaveText('L')
    // These clicks switch days off, which leaves mardi and jeudi; a later step reads this back
    // from the pressed states.
    for (const name of ['lundi', 'mercredi', 'vendredi', 'samedi', 'dimanche'])
      await weekday(page, name).click()
    await page.getByLabel(fr('healthProgram:notificationTime.time'), { exact: true }).fill('18:30')
    await app.expectAccessible()
    await button(page, fr('healthProgram:reminderTimeModal.save')).dblclick()
    // Two weekdays give three sends, the last in the following week. A single entry is expected
    // although the save button is tapped twice.
    await expect.poll(() => planned(app)).toEqual(['day 2: Tue 18:30, Thu 18:30, Tue 18:30'])
  })
  await test.step('without notifications they would not arrive', async () => {
    await expect(heading(page, fr('healthProgram:notificationDeactivatedModal.title'))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('healthProgram:notificationDeactivatedModal.cta')).click()
  })
  await test.step('a skipped day moves them to the next one', async () => {
    await app.open({ link: SPACE })
    await button(page, 'Dénouer').click()
    await button(page, 'Passer cette journée').click()
    await button(page, fr('healthProgram:taskSkipModal.cta.skip'), { exact: true }).click()
    // Entry 0 is the schedule of the first step. The skip must add one for day 3 at the same
    // times, with no cancellation in between.
    await expect
      .poll(async () => (await planned(app)).slice(1))
      .toEqual(['day 3: Tue 18:30, Thu 18:30, Tue 18:30'])
  })
  await test.step('she wants none any more', async () => {
    await expect(space(page)).toBeVisible()
    await openSettings(page, 'reminders')
    await expect(weekday(page, 'mardi')).toHaveAttribute('aria-pressed', 'true')
    await expect(weekday(page, 'lundi')).toHaveAttribute('aria-pressed', 'false')
    await button(page, fr('healthProgram:reminderTimeModal.noReminder')).click()
    await expect.poll(async () => (await planned(app)).slice(2)).toEqual(['none'])
  })
  await test.step('she leaves the programme, once, and may begin it anew', async () => {
    await app.open({ link: SPACE })
    await openSettings(page, 'quitProgram')
    await app.expectAccessible()
    await button(page, 'Je n’ai pas le temps').dblclick()
    await expect(space(page)).toBeVisible()
    await expect(button(page, fr('healthProgram:programStartCard.cta'))).toBeVisible()
    // The reason was tapped twice, yet a single quit event may arrive, carrying that reason as its
    // feedbackId.
    await expect
      .poll(async () =>
        (await app.outside('segment'))
          .map(({ body }) => body as ProgramEvent)
          .filter(({ event }) => event === 'health_program_quit')
          .map(({ properties }) => properties.feedbackId),
      )
      .toEqual(['no_time'])
  })
})

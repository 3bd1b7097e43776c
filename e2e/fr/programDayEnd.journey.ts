/*
 * Plays a day and the next morning of a member whose exercise is followed by a rating, a message
 * to her coach and his questions. Faults on the reply route make sending fail in different ways,
 * and the conversation is read back from the server to see that each text arrived once. The steps
 * build on each other: the questions left open on the first day are what the morning begins with.
 */
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { held, quietly } from '../harness/clinic'

const fr = textsOf('fr', 'fr')
const SPACE = 'kivomobile://space?space=back-pain'
const REPLY = '/clinic/member_conversations/mc-2/reply'

test('after a bad day she writes to her coach, and his questions come before the next one', async ({
  app,
  page,
}) => {
  const said = (key: string, values?: Record<string, string>) =>
    fr(`healthProgram:postExercise.${key}`, values)
  const title = (name: string) => heading(page, name, { level: 1 })
  const slider = page.getByRole('slider')
  const goOn = button(page, said('effectiveness.cta'), { exact: true })
  const answer = button(page, said('event.answer', { coachName: 'Noé' }))
  // Cuts off the parts that were there at the start, so that only new texts count. "before" is set
  // further down, once the app is open; calling this any earlier would throw.
  const textsSentToCoach = async () => (await held(page, 'mc-2')).parts.slice(before).map(({ text }) => text)

  app.expectFailure(/Error sending message to program conversation/)
  await app.stayInToday()
  await quietly(app)
  await app.openAs(member(101), { language: 'fr', link: SPACE })
  const before = (await held(page, 'mc-2')).parts.length
  await button(page, /^Relâcher/).click()
  await button(page, fr('healthProgram:task.startExercise'), { exact: true }).click()
  await expect(title('Respiration carrée')).toBeVisible()
  // 245 seconds are 4 minutes and 5 seconds of page time. The page's timers run through them
  // without a real wait.
  await page.clock.runFor(245_000)

  await test.step('she rates the day once', async () => {
    await expect(goOn).toBeDisabled()
    await slider.press('ArrowLeft')
    await slider.press('ArrowLeft')
    await expect(slider).toHaveAttribute('aria-valuetext', said('effectiveness.label.worse'))
    await app.expectAccessible()
    await goOn.dblclick()
    await expect(title('Une question après cette journée')).toBeVisible()
    // Splitting at a word gives one piece more than the word occurs, so 2 means that the double
    // press sent a single rating.
    await expect
      .poll(async () => JSON.stringify(await app.outside('segment')).split('task_effectiveness').length)
      .toBe(2)
  })
  await test.step('her words leave as typed, though the first try fails', async () => {
    await app.fault({ path: REPLY, status: 400, times: 1 })
    await page.getByRole('textbox').fill('{{ merci }}')
    await app.expectAccessible()
    await button(page, said('talkToHp.sendToCoach', { coachName: 'Noé' })).dblclick()
    // This device doesn't know on which weekdays she wants to be reminded.
    await button(page, fr('healthProgram:reminderTimeModal.noReminder')).click()
    await expect(title('Où en êtes-vous')).toBeVisible()
    await button(page, said('talkToHp.sendAgain')).click()
    await expect.poll(textsSentToCoach).toEqual(['{{ merci }}'])
    const { parts } = await held(page, 'mc-2')
    expect(JSON.stringify(parts.at(-1)!.internalEncryptedBody)).not.toContain('merci')
  })
  await test.step('she leaves his questions half way, and sees what they keep closed', async () => {
    await answer.click()
    await slider.press('Home')
    await goOn.click()
    await expect(button(page, 'C’est trop')).toBeVisible()
    await goBack(page)
    // Home put the slider at 0 in the first question, and that answer is still there after coming
    // back from the second.
    await expect(slider).toHaveAttribute('aria-valuenow', '0')
    await goBack(page)
    await button(page, said('event.later')).click()
    await button(page, said('reveal')).click()
    await expect(shown(page, 'Comprendre')).toBeVisible()
    await expect(shown(page, said('opensAfterCheckup'))).toBeVisible()
    await app.expectAccessible()
    await expect(shown(page, said('coach.rest'))).toBeVisible()
    await button(page, said('backToHome')).click()
    await expect(title('Mal de dos')).toBeVisible()
  })

  // An app that is still open would renew its session right when it is closed.
  await page.goto('about:blank')
  // Hour 32 runs over into the next day: 24 hours and 8 more make 8:00 tomorrow morning.
  await page.clock.setSystemTime(new Date().setHours(32, 0, 0, 0))
  await app.open({ link: SPACE })
  await test.step('the next morning his questions still wait, and a lost response sends them once', async () => {
    await answer.click()
    // The 0 from the day before is not kept: one step left from the starting place gives the "5
    // sur 10" in the message below.
    await slider.press('ArrowLeft')
    await goOn.click()
    await button(page, 'C’est trop').click()
    await page.getByRole('textbox').fill('Moins vite, {{ name }}')
    await app.expectAccessible()
    await app.fault({ path: REPLY, cut: 'after' })
    await button(page, 'Envoyer').click()
    await expect(shown(page, fr('commonMobile:noAnswer'))).toBeVisible()
    await expect(page.getByRole('textbox')).toHaveValue('Moins vite, {{ name }}')
    await app.fault({ path: REPLY, delay: 1 })
    await button(page, 'Envoyer').dblclick()
    await expect(button(page, /^Comprendre/)).toBeVisible()
    await expect(answer).toBeHidden()
    // The first text is the message from the day before. The answers were sent by a press whose
    // response was lost and then by a double press, and still stand there once.
    const [, checkup, ...others] = await textsSentToCoach()
    expect(checkup).toMatch(/Comment va votre dos.*5 sur 10.*C’est trop\nMoins vite, {{ name }}$/s)
    expect(others).toEqual([])
  })
})

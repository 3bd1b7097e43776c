/*
 * Plays the distance set-up of an eye test in French, first by hand with heel-to-toe steps, then
 * by camera. The first test goes from a link through a shoe size to the letter E, has five
 * attempts refused on the way, and comes back to see what was remembered for whom. The second
 * starts from a debug page, plays the walking person with a slider and follows the course through
 * analytics events. Both call hurryEyeTest before the app opens, and both count on lists that grow
 * over the whole test: uploads in one, events in the other.
 */
import type { Page } from '@playwright/test'
import { button, expect, heading, member, shown, test, textsOf, type Journey } from '../harness'
import { answerUntil, hurryEyeTest, judge, uploads } from '../harness/eyeTest'
import { signOut } from '../harness/session'

const fr = textsOf('fr', 'fr')
const LINK = 'kivomobile://eyecare/acuity'

const shoeSize = (page: Page) => page.getByRole('combobox', { name: fr('eyecare:setupShoeSize.fieldLabel') })

/** From the page on glasses, or the one after it, to the choice of how to measure. */
async function chooseHeelToToe(page: Page) {
  await button(page, fr('eyecare:prepareRotatingTest.continue')).click()
  // The heading is awaited first, because a count of zero would also hold while the page is still
  // on its way.
  await expect(heading(page, fr('eyecare:chooseDistanceSetupFlow.title'))).toBeVisible()
  // Both are by hand: nobody is sent before the camera.
  await expect(
    page
      .getByRole('main')
      .last()
      .getByRole('button', { name: /appareil photo/i }),
  ).toHaveCount(0)
  await button(page, fr('eyecare:chooseDistanceSetupFlow.heelToToe.title')).click()
}

test('her feet measure the way, and a phone that does not understand her lets her begin again', async ({
  app,
  page,
}) => {
  await hurryEyeTest(page)
  const data = { name: 'eyecare_acuity_story_heel_to_toe' }
  // Set before the app opens, and for member 101 alone, which is why member 102 gets the page on
  // shoes further down. Without failOnStatusCode a refusal by the server would pass unnoticed
  // here.
  await page.request.post('/local/fr/members/101/flags', { data, failOnStatusCode: true })
  await app.openAs(member(101), { language: 'fr', link: LINK })
  await button(page, fr('eyecare:introduction.start')).click()
  await button(page, fr('eyecare:setupGlasses.continue')).click()
  await chooseHeelToToe(page)

  await test.step('a story with a film takes the place of the page on shoes', async () => {
    await expect(shown(page, fr('eyecare:heelToToeStory.phone'))).toBeVisible()
    await app.expectAccessible()
    await button(page, fr('ondrel:StorySlideshow.next')).click()
    await expect(shown(page, fr('eyecare:heelToToeStory.shoes'))).toBeVisible()
    await button(page, fr('ondrel:StorySlideshow.next')).click()
    await expect(page.locator('video')).toBeVisible()
    // Its end leads on.
    await expect(heading(page, fr('eyecare:setupShoeSize.title'))).toBeVisible()
  })

  // A locator looks the button up anew on each use, so this constant still serves after the app
  // has been reopened for another member.
  const next = button(page, fr('eyecare:setupShoeSize.continue'))
  await expect(next).toBeDisabled()
  await shoeSize(page).click()
  await page.getByRole('option', { name: '42' }).click()
  await next.click()
  // The verdict has to stand before the phone is set up, as the attempts that follow are to be
  // refused.
  await judge(page, false)
  await button(page, fr('eyecare:setupPhoneVertical.continue')).click()
  await expect(shown(page, fr('eyecare:setupDistanceManual.heelToToe', { steps: 11 }))).toBeVisible()
  await app.expectAccessible()

  await answerUntil(page, fr('eyecare:setupDistanceManual.timeoutModal.title'))
  // Five refused attempts of kind ready bring up the window. The list isn't emptied afterwards:
  // one more attempt, now accepted, makes it 6 below.
  expect((await uploads(page)).map(({ kind }) => kind)).toEqual(Array(5).fill('ready'))
  // Changed while the window is still open, so that the next attempt is already accepted.
  await judge(page, true)
  await button(page, fr('eyecare:setupDistanceManual.timeoutModal.button')).click()
  await answerUntil(page, page.getByRole('img', { name: fr('eyecare:testFlow.letterE'), exact: true }))
  expect(await uploads(page)).toHaveLength(6)

  await test.step('her size is there on the next visit, but not for another member', async () => {
    await app.open({ link: LINK })
    await button(page, fr('eyecare:introduction.start')).click()
    await button(page, fr('eyecare:setupGlasses.continue')).click()
    await chooseHeelToToe(page)
    await button(page, fr('eyecare:eyecareAcuityStory.skip')).click()
    await expect(shoeSize(page)).toHaveText('42')

    await app.open()
    await signOut(page, fr)
    await app.open({ link: LINK })
    await app.signIn(member(102))
    await button(page, fr('eyecare:introduction.start')).click()
    await button(page, fr('eyecare:surveyEyesight.none')).click()
    await button(page, fr('eyecare:surveyNeedFollowUp.none')).click()
    await button(page, fr('eyecare:surveyDiabetes.none')).click()
    await chooseHeelToToe(page)
    await button(page, fr('eyecare:setupRemoveShoes.continue')).click()
    // The field reads 35 although she has picked nothing, so its text alone doesn't enable the
    // button. The 42 of member 101 isn't taken over either.
    await expect(next).toBeDisabled()
    await expect(shoeSize(page)).toHaveText('35')
  })
})

/** What the member was led through, as analytics got it. */
async function stepsSeen(app: Journey) {
  const events = (await app.outside('segment')).map(({ body }) => body) as {
    event?: string
    properties?: { content?: string }
  }[]
  // Shortens the screens of the automatic set-up: AcuitySetupDistanceAutomatic_MoveBack becomes
  // MoveBack. Other screens keep their whole name, which is why testBegins is written out in full.
  return events.flatMap(({ event, properties }) =>
    event === 'screen_viewed' ? [properties?.content?.replace('AcuitySetupDistanceAutomatic_', '')] : [],
  )
}

test('staff are brought to the right distance by the camera, and sent back when they move', async ({
  app,
  page,
}) => {
  await hurryEyeTest(page)
  await app.openAs(member(101), { language: 'fr', link: 'kivomobile://dogfood-on' })
  // Takes the distance as text, since fill wants a string. The last slider is the one on the page
  // in front.
  const stand = (metres: string) =>
    page
      .getByRole('slider', { name: fr('eyecare:setupDistanceAutomatic.distance') })
      .last()
      .fill(metres)
  // Waits for an exact count, not a minimum. Events add up from the start of the test, also across
  // app.open, so a second visit to a step is awaited with times = 2.
  const reach = (step: string, times = 1) =>
    expect
      .poll(async () => (await stepsSeen(app)).filter((one) => one === step).length, { message: step })
      .toBe(times)
  // Starts from the tabs, so the app must have been opened afresh before a second call.
  async function openSetup() {
    await page.getByRole('tab', { name: fr('app:tabs.profile') }).click()
    await button(page, 'Acuity Distance Debugger').click()
    await button(page, 'Set-up by camera').click()
    await button(page, fr('eyecare:prepareDistanceAutomatic.continue')).click()
  }
  const testBegins = 'AcuityRotatingTestFlow_Countdown'

  await test.step('without a camera, the set-up by hand is offered', async () => {
    await openSetup()
    await button(page, fr('eyecare:setupDistanceAutomatic.measureByHand')).click()
    await expect(shown(page, fr('eyecare:setupDistanceManual.metres'))).toBeVisible()
  })

  // Granted only after the step above, which needs the camera to be missing.
  await page.context().grantPermissions(['camera'])
  await app.open()
  await openSetup()
  await expect(shown(page, fr('eyecare:testFlow.setVertically'))).toBeVisible()
  // At 2.9 she passes from MoveBack to DontMove. Going to 2 gives YouMoved and a second MoveBack,
  // and the return to 2.9 a second DontMove, from which the countdown follows.
  await stand('2.9')
  await page.clock.runFor(3000)
  await reach('MoveBack')
  await reach('DontMove')
  await stand('2')
  await reach('YouMoved')
  await reach('MoveBack', 2)
  await stand('2.9')
  await reach('DontMove', 2)
  await reach(testBegins)

  await test.step('switched to manual, the test begins nine seconds later', async () => {
    await app.open()
    await openSetup()
    // At 1 she is too near for the camera to let the test begin, so the link to manual mode has
    // time to appear.
    await stand('1')
    await page.clock.runFor(3000)
    const link = page.getByRole('link', { name: fr('eyecare:setupDistanceAutomatic.manualModeQuestion') })
    await expect(link).toBeVisible()
    await app.expectAccessible()
    await link.click()
    await button(page, fr('eyecare:setupDistanceAutomatic.manualModeModal.button')).click()
    const waiting = shown(page, fr('eyecare:setupDistanceAutomatic.manualModeStandBack'))
    await expect(waiting).toBeVisible()
    // Nine seconds in two parts: after 5 she is still being told to stand back, and the 4 that
    // follow bring the countdown, the second one in this test.
    await page.clock.runFor(5000)
    await expect(waiting).toBeVisible()
    await page.clock.runFor(4000)
    await reach(testBegins, 2)
  })
})

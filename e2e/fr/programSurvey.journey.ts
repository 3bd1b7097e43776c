/*
 * Takes a member through the presentation of a programme, its survey and the start of its first
 * day. The screens are driven through the page, while `held` asks the server what was really
 * stored, so an answer that is shown but not saved is noticed. Those reads are mostly polled,
 * because saving may end after the next screen has appeared. The last tests come from one loop and
 * differ in whether the content delivered to the app still names its animation.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Journey } from '../harness'

const fr = textsOf('fr', 'fr')
const malik = member(140)

const programLink = (slug: string) => `kivomobile://health-program?program=${slug}`
const title = (page: Page, name: string) => heading(page, name, { level: 1 })
const start = (page: Page) => button(page, fr('healthProgram:presentation.startCta'), { exact: true })
const goOn = (page: Page) => button(page, fr('healthProgram:survey.nextCta'), { exact: true })
const area = (page: Page, name: string) => page.getByRole('checkbox', { name })

/** Asks the server as the member of the page. */
async function held(app: Journey, path: string) {
  // The token is read from the app's storage at the time of the call, so the member must be signed
  // in by then. An error status throws, rather than handing back a body to compare.
  const headers = { Authorization: `Bearer ${(await app.storage())['@KivoMobile:token']}` }
  return (await app.page.request.get(`/api${path}`, { headers, failOnStatusCode: true })).json()
}

test('the answers decide which days follow, and are asked for only with both consents', async ({
  app,
  page,
}) => {
  await app.openAs(malik, { language: 'fr' })
  await app.open({ link: 'kivomobile://space?space=back-pain' })
  await button(page, fr('healthProgram:programStartCard.cta')).click()
  await expect(title(page, 'Un dos plus souple en cinq jours')).toBeVisible()
  await app.expectAccessible()

  await button(page, /Mon dos, en bref/).click()
  await expect(shown(page, 'Inspirez quand le soleil grandit.')).toBeVisible()
  await button(page, fr('player:close'), { exact: true }).press('Enter')

  await test.step('a consent that is not stored can be given again', async () => {
    // Hits the first tap alone; the double tap that follows must store the consent and open the
    // survey.
    await app.fault({ path: '/users/140/medical_chat_consent', status: 400, times: 1 })
    app.expectFailure(/Could not store a consent/)
    await start(page).click()
    await expect(shown(page, fr('consent:updateFailed'))).toBeVisible()
    await start(page).dblclick()
  })
  const pain = page.getByRole('slider', { name: 'À combien estimez-vous votre douleur ?' })
  await expect(pain).toHaveAttribute('aria-valuetext', '5')
  // Read once, without polling: by the time the first question shows, both consents must already
  // be stored.
  expect(await held(app, '/users/140')).toMatchObject({
    has_given_consent_for_prevention: true,
    has_given_consent_for_clinic_at: expect.any(String),
  })

  // The slider starts at 5, so three steps give 8, the value expected as `pain_level` below.
  for (let step = 0; step < 3; step++) await pain.press('ArrowRight')
  await expect(pain).toHaveAttribute('aria-valuetext', '8')
  await goOn(page).click()
  // A choice has no starting value, so the button waits for one. A slider can be passed untouched,
  // as the next test shows.
  await expect(goOn(page)).toBeDisabled()
  await button(page, 'Nuque').click()
  await app.expectAccessible()
  await goOn(page).click()
  await expect(title(page, 'Merci Malik, votre programme est prêt.')).toBeVisible()
  // Returns to the question about the area to replace Nuque. The exact list below proves that the
  // first choice isn't stored beside the second.
  await goBack(page)
  await button(page, 'Bas du dos').click()
  await goOn(page).click()
  await button(page, 'Voir mon programme').dblclick()

  await expect(title(page, 'Chat et vache')).toBeAttached()
  const answers = async () =>
    (await held(app, '/medical_profile/collected_traits')).map(
      (one: { trait: string; properties: { value: unknown } }) => [one.trait, one.properties.value],
    )
  await expect.poll(answers).toEqual([
    ['pain_level', 8],
    ['pain_area', 'lower_back'],
  ])
  // Five tasks match the five days that the presentation promised. Polled, since the enrolment may
  // reach the server after the first day is on screen.
  await expect
    .poll(async () => (await held(app, '/health_programs/sync'))[0])
    .toMatchObject({ program_slug: 'back-pain', program_status: 'enrolled', tasks: { length: 5 } })

  await button(page, fr('player:close'), { exact: true }).press('Enter')
  await expect(title(page, 'Premiers gestes')).toBeVisible()
  await goBack(page)
  await expect(title(page, 'Mal de dos')).toBeVisible()
})

test('a slider that is left alone counts, and the level that it stands for is shown', async ({
  app,
  page,
}) => {
  await app.openAs(malik, { language: 'fr' })
  await app.open({ link: programLink('move-better') })
  await start(page).click()
  await button(page, 'Quelques jours').click()
  await goOn(page).click()
  await expect(page.getByRole('slider', { name: /aujourd’hui/ })).toHaveAttribute('aria-valuetext', '5')
  await goOn(page).click()
  await expect(shown(page, 'Noé Garnier')).toBeVisible()
  await goOn(page).click()

  await area(page, fr('healthProgram:survey.backArea.neck')).press('Space')
  await area(page, fr('healthProgram:survey.backArea.left_hip')).click()
  await app.expectAccessible()
  await goOn(page).click()
  await expect(title(page, 'Votre dos a besoin de bouger')).toBeVisible()
  await app.expectAccessible()
  // Several areas end up in one value, joined by a comma, so a search in the serialized traits
  // finds the pair.
  await expect
    .poll(async () => JSON.stringify(await held(app, '/medical_profile/collected_traits')))
    .toContain('neck,left_hip')
})

for (const canPlay of [true, false])
  test(`a programme in the dark starts after its animation, which ${canPlay ? 'plays' : 'cannot be loaded'}`, async ({
    app,
    page,
  }) => {
    let hasNoFile = false
    // Has to be in place before the app is opened, or the content could be loaded without passing
    // through here.
    await page.route('**/content', async (route) => {
      const response = await route.fetch()
      const body = await response.text()
      // Remembers that the animation was there to be taken out. Otherwise the replacement could
      // match nothing and the failing case would pass with the animation playing.
      hasNoFile ||= !canPlay && body.includes('stars.riv')
      // The pattern takes the whole quoted string that ends in `stars.riv`, quotes included, so
      // the body stays valid JSON.
      await route.fulfill({ response, body: canPlay ? body : body.replace(/"[^"]*stars\.riv"/g, '""') })
    })
    app.expectFailure(/Rive error/)
    await app.openAs(malik, { language: 'fr' })
    await app.open({ link: programLink('better-sleep') })
    await expect(title(page, 'Mieux dormir')).toHaveCSS('color', 'rgba(255, 255, 255, 0.7)')
    await expect(start(page)).toBeVisible()
    await app.expectAccessible()
    expect(hasNoFile).toBe(!canPlay)

    await start(page).click()
    await expect(title(page, 'Combien de nuits difficiles par semaine ?')).toBeVisible()
  })

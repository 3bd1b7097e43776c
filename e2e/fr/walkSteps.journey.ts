import { button, expect, heading, member, shown, test, textsOf } from '../harness'
import { stepsToday } from '../harness/walk'

const fr = textsOf('fr', 'fr')
const STEPS = 'kivomobile://walk/steps'
const HISTORY = '/gamification/walking_history'

test('past days go to the server once, and only from a phone that shares its steps', async ({
  app,
  page,
}) => {
  await app.stayInToday()
  const sent: unknown[] = []
  page.on('request', (request) => {
    if (request.method() === 'PATCH' && request.url().endsWith(HISTORY)) sent.push(request.postDataJSON())
  })
  const answer = async (choice: 'buttonPositive' | 'buttonNegative') => {
    await button(page, fr('walkingChallenge:authorizationScreen.cta')).click()
    const name = fr(`walkingChallenge:authorizationRationale.${choice}`)
    await page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click()
  }

  await app.openAs(member(101), { language: 'fr', link: STEPS })
  await expect(heading(page, fr('walkingChallenge:authorizationScreen.title'))).toBeVisible()
  await app.expectAccessible()
  await answer('buttonNegative')
  await expect(shown(page, fr('walkingChallenge:stepsScreen.unableToAccessSteps'))).toBeVisible()
  await page.waitForLoadState('networkidle')
  expect(sent).toEqual([])

  await app.open({ link: STEPS })
  await answer('buttonPositive')
  await expect(stepsToday(page, '6 240')).toBeVisible()
  await expect.poll(() => sent).toMatchObject([{ days: [{ steps: 11_020 }, { steps: 7433 }] }])

  await test.step('a step on the page "Phone" counts, and the next start has nothing to send', async () => {
    const phone = await page.context().newPage()
    await phone.goto('/local/phone')
    await phone.getByRole('button', { name: 'Walk 100 steps' }).click()
    await expect(phone.getByText('You have walked 100 steps.')).toBeVisible()
    await phone.close()
    await app.open({ link: STEPS })
    await expect(stepsToday(page, '6 340')).toBeVisible()
    await page.waitForLoadState('networkidle')
    expect(sent).toHaveLength(1)
  })
})

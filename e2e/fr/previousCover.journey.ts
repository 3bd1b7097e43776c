/*
 * Follows new employees who still have cover from elsewhere: Romain through a former employer,
 * Manon through her partner. Switches on the local server set up each situation, the app opens at
 * the introduction, and the tests check which screen comes before the name step. Those who join go
 * through join(), after which the tests look at the resulting cover or policy.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'

const fr = textsOf('fr', 'fr')
const STILL = 'onboarding:employeeStillCovered'
const [ROMAIN, MANON] = [member(132), member(133)]

const start = (page: Page) => button(page, fr('onboarding:onboardingIntroductionScreen.cta')).click()
const nameStep = (page: Page) =>
  page.getByRole('textbox', {
    name: fr('onboardingFeature:employeeOnboardingNameScreen.body.label.firstName'),
  })
/**
 * Changes the member's situation on the server, for Romain unless another member is given. A
 * switch that is refused fails the test at once.
 */
const flip = (page: Page, name: string, { id } = ROMAIN) =>
  page.request.post(`/local/fr/members/${id}/switches/${name}`, { failOnStatusCode: true })

/** From the name, which is known like all that follows, to the policy. */
async function join(page: Page) {
  // Each step is already filled in, so pressing next is enough. Waiting for every title in turn
  // keeps the next press from landing on the step before.
  for (const title of [
    fr('onboarding:onboardingSSNScreen.title'),
    fr('onboardingFeature:employeeOnboardingBirthdateScreen.title'),
    fr('onboarding:onboardingAddress.title'),
    fr('onboardingFeature:employeeOnboardingTermsScreen.title'),
  ]) {
    await button(page, fr('onboardingFeature:cta.next')).click()
    await expect(heading(page, title)).toBeVisible()
  }
  await button(page, fr('onboardingFeature:employeeOnboardingTermsScreen.cta')).click()
  await page.getByRole('textbox', { name: 'IBAN' }).last().fill('FR1420041010050500013M02606')
  await button(page, fr('onboardingFeature:cta.next')).click()
  await expect(heading(page, fr('onboarding:onboardingFinishedScreen.titleNext'))).toBeVisible()
}

test('Romain, still insured by a former employer, asks for help and goes on once it is settled', async ({
  app,
  page,
}) => {
  await app.openAs(ROMAIN, { language: 'fr' })
  await start(page)
  await expect(heading(page, 'Vous êtes encore couvert par Studio Caravelle')).toBeVisible()
  await app.expectAccessible()
  await button(page, fr(`${STILL}.insured.endsEarlier`)).click()
  await expect(heading(page, fr('app:coverageEndedHelpScreen.title.running'))).toBeVisible()
  await goBack(page)

  const ask = button(page, fr(`${STILL}.cta`))
  // The first request for help fails, and the button must remain usable after the error.
  await app.fault({ path: '/users/132/ask_help_with_coverage', status: 400, times: 1 })
  await ask.click()
  await expect(shown(page, fr('frShared:apiError.invalidData'))).toBeVisible()
  await pressTwice(ask)
  await expect(shown(page, fr(`${STILL}.asked.title`))).toBeVisible()
  await app.expectAccessible()
  const overlaps = await page.request.get('/local/fr/overlaps')
  // One entry after three presses: the failed one left nothing behind, and the double press was
  // counted once.
  expect(await overlaps.json()).toEqual([{ userId: 132, employments: [732, 932] }])

  // The situation is settled while the app is open. Hiding and showing the page makes the app ask
  // again, and it must move on to the name step without a press.
  await flip(page, 'left-in-time')
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
  await expect(nameStep(page)).toHaveValue('Romain')
})

test('an exemption that goes on elsewhere is told as one, and he can sign out', async ({ app, page }) => {
  // Set before the app opens, so the first answer already tells of an exemption instead of a
  // cover.
  await flip(page, 'exempted-before')
  await app.openAs(ROMAIN, { language: 'fr' })
  await start(page)
  await expect(heading(page, 'Vous avez encore une dispense chez Studio Caravelle')).toBeVisible()
  await expect(shown(page, fr(`${STILL}.exempted.withoutEnd`))).toBeVisible()
  await button(page, fr('app:cta.logout')).click()
  await page.getByRole('alertdialog').getByText(fr('app:logoutSubmit')).click()
  await expect(heading(page, fr(`${STILL}.exempted.title`))).toBeHidden()
})

test('Manon compares her partner’s cover with the new one, joins, and stays covered until it begins', async ({
  app,
  page,
}) => {
  await app.store('browser:notificationPermission', 'granted')
  // The first loading has to use up all three failures, since the press on retry must bring the
  // new price.
  await app.fault({ path: '/contracts/501/for_eligible_user', status: 503, times: 3 })
  await app.openAs(MANON, { language: 'fr' })
  await start(page)
  await expect(heading(page, 'Vous êtes déjà couverte par Denis')).toBeVisible()
  // The partner's present policy: 29,60 for Denis and 54,00 for Manon make 83,60. The new price is
  // still missing, which is why retry is offered.
  await expect(shown(page, /83,60\s€ par mois.*29,60\s€ pour Denis, 54,00\s€ pour vous/)).toBeVisible()
  await button(page, fr('app:cta.retry')).click()
  // In the new policy the roles are swapped: 24,80 for Manon and 54,00 for Denis make 78,80.
  await expect(shown(page, /78,80\s€ par mois.*24,80\s€ pour vous, 54,00\s€ pour Denis/)).toBeVisible()
  await app.expectAccessible()

  await button(page, 'Rejoindre Atelier Lumen').click()
  await expect(nameStep(page)).toHaveValue('Manon')
  await join(page)
  await button(page, fr('onboarding:onboardingFinishedScreen.cta')).click()
  await page.getByRole('tab', { name: fr('app:tabs.profile') }).click()
  await button(page, fr('app:userProfileTabScreen.body.listItem.coverage.title')).click()
  // Having joined doesn't end the present cover: until the new policy begins, the profile still
  // shows the partner's.
  await expect(heading(page, 'Vous êtes couverte par l’entreprise de Denis')).toBeVisible()
  await expect(shown(page, fr('app:cta.retry'))).toBeHidden()
})

/**
 * The same outcome is expected from two situations. isLeaving adds the second switch, and also
 * tells that no choice comes before the name step.
 */
const SAME_COMPANY = [
  { who: MANON, name: 'whose partner already works for the same company', isLeaving: false },
  { who: ROMAIN, name: 'hired again by a company that he has not left yet', isLeaving: true },
]
for (const { who, name, isLeaving } of SAME_COMPANY) {
  test(`${who.firstName}, ${name}, gets a policy of their own`, async ({ app, page }) => {
    await flip(page, 'same-company', who)
    if (isLeaving) await flip(page, 'leaves-soon', who)
    await app.store('browser:notificationPermission', 'granted')
    await app.openAs(who, { language: 'fr' })
    await start(page)
    // Manon has a partner's cover to weigh against the new one, so she must choose to join; Romain
    // gets to the name directly.
    if (!isLeaving) await button(page, 'Rejoindre Atelier Lumen').click()
    await expect(nameStep(page)).toHaveValue(who.firstName)
    await join(page)
    const policies = await page.request.get('/local/fr/new-policies')
    // Exactly one policy must exist, owned by the new employee and not by the partner, and not
    // merged into an earlier one.
    expect(await policies.json()).toMatchObject([{ owner: who.id, policy: { contractId: 501 } }])
  })
}

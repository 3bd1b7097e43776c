import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { watchOutgoingLinks } from '../harness/outgoingLinks'

const fr = textsOf('fr', 'fr')
const CHOICE = 'app:adminSelfCoverageChoiceScreen'
const INSURE = '/users/134/admin_self_insure'

test('Odile, who runs two companies, chooses one and begins its onboarding', async ({ app, page }) => {
  const opened = await watchOutgoingLinks(page)
  const sent: unknown[] = []
  page.on('request', (request) => request.url().endsWith(INSURE) && sent.push(request.postDataJSON()))
  const choose = (placeholder: string, label: string) =>
    page.getByRole('combobox', { name: fr(placeholder) }).selectOption({ label })

  await app.openAs(member(134), { language: 'fr' })
  await expect(heading(page, fr('app:adminDashboardScreen.title'))).toBeVisible()
  await app.expectAccessible()
  await page.getByRole('link', { name: 'Écrivez-nous' }).click()
  await expect(heading(page, fr('app:contactCareScreen.body.header'))).toBeVisible()
  await goBack(page)

  await button(page, fr('app:adminDashboardScreen.cta')).click()
  await button(page, fr(`${CHOICE}.individual.cta`)).click()
  await expect.poll(() => opened).toEqual([expect.stringMatching(/\/fr-fr\/assurance-sante\/tns$/)])

  const join = button(page, fr(`${CHOICE}.company.cta`))
  await choose('app:companySelector.placeholder', 'Studio Caravelle')
  await expect(join).toBeEnabled()
  await choose('app:companySelector.placeholder', 'Atelier Lumen')
  await expect(join).toBeDisabled()
  await choose('app:populationSelector.placeholder.selectACCN', 'Commerce de détail')
  await choose('app:populationSelector.placeholder.selectACategory', 'Non-cadres')
  await expect(join).toBeDisabled()
  await choose('app:populationSelector.placeholder.selectACCN', 'Commerce de détail')
  await app.expectAccessible()

  await app.fault({ path: INSURE, status: 400, times: 1 })
  app.expectFailure(/^error: .*400/)
  await join.click()
  await expect(shown(page, fr('frShared:apiError.invalidData'))).toBeVisible()
  await pressTwice(join)
  await expect(heading(page, fr('onboarding:onboardingIntroductionScreen.title'))).toBeVisible()
  const company = { company_id: 801, company_contract: true }
  const population = { professional_category: 'non_cadres', ccn_code: '2216' }
  expect(sent).toEqual([{ company_contract: false }, ...Array(2).fill({ ...company, ...population })])

  await app.open()
  await expect(heading(page, fr('onboarding:onboardingIntroductionScreen.title'))).toBeVisible()
})

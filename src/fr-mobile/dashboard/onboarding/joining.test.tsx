import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { PASSWORD } from '@local-server/people'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { passwordHashes } from '@/encryption/passwordHashes'
import * as dates from '@/foundation/dates'
import { lockGate } from '@/platform/lockGate'
import { openLink } from '@/shared/common-mobile/deep-links/openLink'
import { openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'
import { noteSignature } from '../../signing/signed'

jest.setTimeout(90_000)
const server = withLocalServer()
const slowly = { timeout: 25_000 }
const settled = () => waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
const route = () => rootNavigation.getCurrentRoute()?.name
const arrives = (name: string | RegExp) => waitFor(() => expect(route()).toMatch(name), slowly)
const memberOf = (id: number) => server.world.state(frMembers).byId(id)!
async function press(name: string | RegExp) {
  const button = await screen.findByRole('button', { name }, slowly)
  await act(async () => fireEvent.press(button))
}
async function openOnboarding(id: number) {
  server.signIn(id)
  await renderApp(FrApp)
  await arrives(/^EmployeeOnboarding/)
  await settled()
}

/** A newcomer proves that the account with this number is theirs. */
async function joinAccount(newcomer: number, ssn: string) {
  await openOnboarding(newcomer)
  act(() => rootNavigation.navigate('EmployeeOnboardingKnownSSNPassword', { ssn }))
  fireEvent.changeText(await screen.findByLabelText(/^Password/, {}, slowly), PASSWORD)
  await settled()
  await press('Log in')
}

test('on unpaid leave, whoever joins with an older account reads the whole price, and is asked for the mandate', async () => {
  Object.assign(memberOf(150).states[0]!, period(day()))
  await joinAccount(150, '193036912345605')
  await screen.findByText('€62 a month', {}, slowly)
  await press(/^Join /)
  for (const step of ['Name', 'SSN', 'Birthday', 'Address']) {
    await arrives(`EmployeeOnboarding${step}`)
    await press('Next')
  }
  await arrives('EmployeeOnboardingTerms')
  await press('Yes, I confirm')
  const price = /^We’ll take your premium .+ is €62 a month.+ covers two months: €124\.$/
  expect(await screen.findByText(price, {}, slowly)).toBeVisible()

  // What was confirmed stays so after a restart.
  cleanup()
  await renderApp(FrApp)
  await arrives('EmployeeOnboardingIntroduction')
  await settled()
  await press('Get started')
  await arrives('EmployeeOnboardingBillingIban')
})

test.each([
  ['moves', '4 quai Perrache', 200],
  ['keeps the address', '2 place Jean-Macé', 200],
  ['keeps it, at the second try,', '2 place Jean-Macé', 500],
  ['may not change the address', '2 place Jean-Macé', 403],
])('a new employee who %s moves nobody whom they were covered with before', async (_, street, status) => {
  const home = memberOf(146).user.address!
  if (status !== 200) server.fault({ path: '/addresses', status, times: 2 })
  await joinAccount(150, '193036912345605')
  await arrives('BeneficiaryAndInvitedSumUp')
  await settled()
  act(() => rootNavigation.navigate('EmployeeOnboardingAddress'))
  fireEvent.changeText(await screen.findByLabelText(/^Street/, {}, slowly), street)
  await press('Next')
  if (status === 500) {
    await screen.findByText(/^Kivo didn’t answer/, {}, slowly)
    await press('Next')
  }
  await arrives('EmployeeOnboardingTerms')
  expect(home.street).toBe('2 place Jean-Macé')
  expect(memberOf(146).user.address!.street).toBe(street)
  // Their own from now on, so that no later move of either takes the other along.
  expect(memberOf(146).user.address !== home).toBe(status !== 403)
})

test('nobody is offered to keep a relative’s cover that ends', async () => {
  memberOf(133).states.find(({ type }) => type === 'beneficiary')!.endDate = day(40)
  await openOnboarding(133)
  await press('Get started')
  expect(await screen.findByText(/^This cover lasts until/, {}, slowly)).toBeVisible()
  expect(screen.queryByText(/exemption may be possible/)).toBeNull()
})

test('after a restart, the sign-up goes on before a health check is offered', async () => {
  await joinAccount(150, '193036912345605')
  await arrives('BeneficiaryAndInvitedSumUp')
  await settled()
  cleanup()
  await renderApp(FrApp)
  await waitFor(() => expect(route()).not.toBe('InsuranceTab'), slowly)
  expect(route()).toMatch(/^EmployeeOnboarding/)
})

test('when the answer is lost, the newcomer reads which account has the invitation now', async () => {
  server.fault({ path: '/migrate_existing_ssn_to_employee', cut: 'after', times: 1 })
  await joinAccount(150, '193036912345605')
  expect(await screen.findByText(/^Your sign-up is waiting/, {}, slowly)).toBeVisible()
  expect(route()).toBe('Landing')
})

test('whoever is still insured by another company is told, and keeps that cover', async () => {
  await joinAccount(130, '290056912304560')
  await arrives('EmployeeStillInsuredInPreviousCompany')
  expect(memberOf(170).states[0]).toMatchObject({ policyId: 471, endDate: null })
  await press('Go to my account')
  await settled()
  // What follows a sign-up may already lie on top.
  const open = rootNavigation.getRootState()!.routes.map(({ name }) => name)
  expect(open).not.toContain('EmployeeOnboarding')
})

test('a second employer takes neither the card nor the account from an insured member', async () => {
  await openOnboarding(132)
  await screen.findByText('Activate your new health insurance', {}, slowly)
  await press('Get started')
  await screen.findByText(/You’re still covered by/, {}, slowly)
  act(() => void openLink('kivomobile://tp-card', 'fr'))
  await arrives('KivoCard')
  act(() => rootNavigation.goBack())
  await press('Go to my account')
  await arrives('InsuranceTab')
  act(() => rootNavigation.navigate('KivoCard'))
  await arrives('KivoCard')
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(route()).toBe('InsuranceTab'), slowly)
})

test('whoever has asked for help with two covers isn’t told to ask again the next day', async () => {
  await openOnboarding(132)
  await press('Get started')
  await press('Ask for help')
  await screen.findByText('We have your request', {}, slowly)
  cleanup()
  await renderApp(FrApp)
  await press('Get started')
  await screen.findByText('We have your request', {}, slowly)
  expect(screen.queryByText('Ask for help')).toBeNull()
})

test('the onboarding opens although the first answer about the account has failed', async () => {
  server.fault({ path: '/users/150/capabilities', status: 503, times: 3 })
  server.signIn(150)
  await renderApp(FrApp)
  await arrives('InsuranceTab')
  await waitFor(() => expect(route()).toMatch(/^EmployeeOnboarding/), slowly)
})

test('between two jobs, the next cover can wait, but only for a day', async () => {
  await server.control('/fr/members/132/switches/leaves-soon')
  await openOnboarding(132)
  await press('Go to my account')
  await arrives('InsuranceTab')
  act(() => rootNavigation.navigate('KivoCard'))
  await arrives('KivoCard')
  const clock = jest.spyOn(dates, 'readToday').mockReturnValue(day(1))
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(route()).toMatch(/^EmployeeOnboarding/), slowly)

  // Once more, after a night on the same page. Then it is finished on the website.
  clock.mockReturnValue(day(2))
  await press('Go to my account')
  await settled()
  expect(route()).toBe('InsuranceTab')
  clock.mockRestore()
  memberOf(132).capabilities.employeeOnboarding = false
  await act(() => queryClient.invalidateQueries())
  await settled()
  act(() => void openLink('kivomobile://tp-card', 'fr'))
  await arrives('KivoCard')
})

test('what a notification leads to comes before the next cover, also behind the lock', async () => {
  // Without one, the health tab signs the member out.
  jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })
  const space = { redirectTo: 'healthSpace', redirectToParams: { spaceSlug: 'sleep' } }
  server.signIn(132)
  openWhenReady('HealthTab', space)
  await renderApp(FrApp)
  act(() => lockGate.setClosed(true))
  await screen.findByText('Profile', {}, slowly)
  await settled()
  act(() => lockGate.setClosed(false))
  await arrives('SpaceScreen')
  act(() => rootNavigation.goBack())
  await arrives(/^EmployeeOnboarding/)
})

test('while the onboarding can’t be loaded, whoever has a cover can go back to it', async () => {
  server.fault({ path: '/users/132/pending_onboardings', status: 500 })
  server.signIn(132)
  await renderApp(FrApp)
  await arrives('EmployeeOnboarding')
  await press('Close')
  await waitFor(() => expect(route()).toBe('InsuranceTab'), slowly)
})

test('a link to the tabs leaves a newcomer in their onboarding until its end', async () => {
  await openOnboarding(130)
  act(() => void openLink('kivomobile://app', 'fr'))
  act(() => rootNavigation.navigate('EmployeeOnboardingReimbursement'))
  await arrives('EmployeeOnboardingReimbursement')
  Object.assign(memberOf(130).capabilities, { employeeOnboarding: false, dashboard: true })
  await act(() => queryClient.invalidateQueries())
  await settled()
  expect(route()).toBe('EmployeeOnboardingReimbursement')
})

test('without a connection, the next cover keeps nobody from their card', async () => {
  await openOnboarding(132)
  cleanup()
  server.offline = true
  await queryClient.invalidateQueries({ refetchType: 'none' })
  await renderApp(FrApp)
  await waitFor(() => expect(route()).toBe('InsuranceTab'), slowly)
})

test('an invitation that was withdrawn leads nobody into its questions', async () => {
  await openOnboarding(132)
  await press('Get started')
  await screen.findByText(/You’re still covered by/, {}, slowly)
  const member = memberOf(132)
  member.capabilities.employeeOnboarding = false
  member.states = member.states.filter(({ type }) => type !== 'invited')
  await act(() => queryClient.invalidateQueries())
  await arrives('InsuranceTab')
})

test('whoever has just signed for an unpaid leave isn’t asked for the mandate again', async () => {
  noteSignature({ purpose: 'unpaidLeave-950' })
  await openOnboarding(150)
  act(() => rootNavigation.navigate('EmployeeOnboardingBillingIban'))
  expect(await screen.findByText(/^We’re waiting for your signature/, {}, slowly)).toBeVisible()
})

test('whoever has just signed an exemption goes on with its proof', async () => {
  noteSignature({ purpose: 'exemption-951' })
  server.signIn(145)
  await renderApp(FrApp)
  await waitFor(() => expect(route()).toBe('EmployeeExemptionJustification'), slowly)
})

test('an exemption that was finished on the website isn’t to be signed again', async () => {
  server.signIn(145)
  await renderApp(FrApp)
  await arrives('EmployeeExemptionSign')
  Object.assign(memberOf(145).capabilities, { exemptionOnboarding: false, activeExemption: true })
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(route()).toBe('Exempted'), slowly)
})

test('whoever has no tabs comes back from the support to how their account stands', async () => {
  server.signIn(147)
  await renderApp(FrApp)
  await arrives('EndedExempted')
  act(() => rootNavigation.navigate('CallbackSuccessView', { userId: '147' }))
  await arrives('CallbackSuccessView')
  await press('Close')
  await waitFor(() => expect(route()).toBe('EndedExempted'), slowly)
})

test('an account without any cover goes on once an employer has invited it', async () => {
  server.signIn(148)
  await renderApp(FrApp)
  await screen.findByText('You don’t have any cover', {}, slowly)
  memberOf(148).capabilities.employeeOnboarding = true
  await act(() => queryClient.invalidateQueries())
  await arrives(/^EmployeeOnboarding/)
})

test('whoever has gone back to their account is told when they couldn’t be insured', async () => {
  await server.control('/fr/members/132/switches/leaves-soon')
  await openOnboarding(132)
  act(() => rootNavigation.navigate('EmployeeOnboardingReimbursement'))
  fireEvent.changeText(await screen.findByLabelText(/^IBAN/, {}, slowly), 'FR1420041010050500013M02606')
  server.fault({ path: '/ibans/132/set_user_iban', hold: 'account' })
  server.fault({ path: '/policies', status: 400 })
  await press('Next')
  await waitFor(() => expect(server.requests).toContain('POST /ibans/132/set_user_iban'), slowly)
  act(() => void openLink('kivomobile://app', 'fr'))
  await arrives('InsuranceTab')
  await server.control('/release/account')
  await screen.findByText('Your sign-up isn’t finished', {}, slowly)
})

test('between two jobs, whoever adds a relative reads that today’s cover is about to end', async () => {
  await server.control('/fr/members/132/switches/leaves-soon')
  await openOnboarding(132)
  act(() => rootNavigation.navigate('EmployeeOnboardingReimbursement'))
  fireEvent.changeText(await screen.findByLabelText(/^IBAN/, {}, slowly), 'FR1420041010050500013M02606')
  await press('Next')
  await waitFor(() => expect(memberOf(132).capabilities.employeeOnboarding).toBe(false), slowly)
  await settled()
  act(() => rootNavigation.navigate('EmployeeOnboardingFinished'))
  await press('Open my account')
  await arrives('InsuranceTab')
  act(() => rootNavigation.navigate('AddBeneficiaryHome'))
  await screen.findByText(/^Your cover changes on/, {}, slowly)
  expect(screen.getByRole('button', { name: 'A child' })).toBeVisible()
})

import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { day } from '@local-server/http'
import {
  addAccount,
  comeBack,
  families,
  hideCare,
  isAt,
  JONAS,
  KARIM,
  LOTTE,
  NOOR,
  open,
  pause,
  person,
  press,
  see,
  server,
  slowly,
  start,
  texts,
  turnOn,
  WOUT,
} from '@test/beFamily'
import { fakeDate } from '@test/fakeDate'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { payments } from '@/platform/payments'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import { repaymentOf } from '../../member/useFamilyBalance'

jest.setTimeout(90_000)

test('whoever comes back from the bank after the end of the app sees the debt that they were paying', async () => {
  jest.spyOn(payments, 'readState').mockResolvedValue('processing')
  await start(LOTTE)
  await unfinishedPayments.keep(repaymentOf(KARIM), {
    amount: 1860,
    account: { publishableKey: 'sample', urlScheme: 'kivo' },
    intent: { paymentIntentClientSecret: 'sample', customerId: '', customerEphemeralKeySecret: '' },
    madeAt: Date.now(),
    since: Date.now(),
  })
  await open('RepaymentReturn')
  await waitFor(() => expect(texts().join()).toMatch(/We don’t know yet whether your payment went through/))
  expect(rootNavigation.getCurrentRoute()).toMatchObject({
    name: 'OverpaymentDetails',
    params: { userId: KARIM },
  })
})

test.each([
  ['', 'This amount is hidden'],
  [', nor while that isn’t known', 'Try again'],
])('whoever can’t see Karim’s care isn’t told that he owes nothing%s', async (unknown, shown) => {
  hideCare(KARIM, LOTTE)
  if (unknown) server.fault({ path: `/users/${LOTTE}/dependents`, status: 400 })
  await start(LOTTE)
  await open('OverpaymentDetails', { userId: KARIM })
  await see(shown)
  expect(texts()).not.toContain('Nothing to pay')
})

test.each([
  [
    'whoever adds somebody who would be covered only after that reads so',
    true,
    /Your cover ends on .* Mila’s would only start after/,
  ],
  ['whoever adds somebody reads of it', false, /Your cover ends on .*, and Mila’s ends with it/],
])('before the last day of the family’s cover, %s', async (_, isDelayed, words) => {
  if (isDelayed) await turnOn(LOTTE, 'affiliation-delay')
  // Nor does it take the status of the flexible benefits to add somebody.
  else server.fault({ path: '*/flexben_status', status: 400 })
  person(LOTTE).policy.coverage.coverageEndDate = day(30)
  await start(LOTTE)
  await open('AddDependentHome')
  fireEvent.press(await screen.findByTestId('add_child_button', {}, slowly))
  await press('Continue')
  await press('Girl')
  fireEvent.changeText(await screen.findByPlaceholderText('Her first name', {}, slowly), 'Mila')
  fireEvent.changeText(await screen.findByPlaceholderText('Her last name', {}, slowly), 'Peeters')
  await press('Continue')
  fireEvent.changeText(await screen.findByLabelText('Date of birth', {}, slowly), '01/02/2020')
  await press(/^(Continue|Add Mila)$/)
  await waitFor(() => expect(texts().join()).toMatch(words), slowly)
  expect(texts()).toContain('Add Mila')
  await open('UpgradeFamilyCoverage')
  await waitFor(
    () => expect(texts().join()).toMatch(/Your cover ends on .*, and Karim, Noor and Elias’s ends/),
    slowly,
  )
})

test('whoever is held until benefits are linked still reaches their card', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  server.signIn(KARIM)
  await renderApp(BeApp)
  await isAt('PendingCoverageLinkingNotice')
  await press('Show the card')
  await see('9041 7720 159')
  act(() => rootNavigation.goBack())
  await isAt('PendingCoverageLinkingNotice')
  await open('Home')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('PendingCoverageLinkingNotice')
  // A stay that was declared from the card ends there.
  await press('Show the card')
  await open('Home')
  await isAt('Home')
})

test.each([
  [null, 'PremiumIncreaseNotice'],
  [day(20), 'PremiumIncreaseNotice'],
  [day(5), 'Home'],
  [day(-10), 'Home'],
])('a child of almost 25 can stay insured, unless the cover ends before, as on %s', async (lastDay, page) => {
  await turnOn(LOTTE, 'child-of-almost-25')
  // Nor does it take the status of the flexible benefits.
  if (lastDay) server.fault({ path: '*/flexben_status', status: 400 })
  person(LOTTE).policy.coverage.coverageEndDate = lastDay
  await start(LOTTE)
  await act(() => new Promise((resolve) => setTimeout(resolve, 2000)))
  expect(rootNavigation.getCurrentRoute()?.name).toBe(page)
})

test('that a child turns 25 is told once the page on the flexible benefits is closed', async () => {
  await turnOn(LOTTE, 'child-of-almost-25')
  await turnOn(LOTTE, 'flexible-benefits')
  await start(LOTTE)
  await isAt('DependentCoverageLinkingOverview')
  await pause()
  await isAt('DependentCoverageLinkingOverview')
  fireEvent.press(await screen.findByLabelText(/^(Close|Back)/, {}, slowly))
  await isAt('PremiumIncreaseNotice')
})

test('last year’s choice for whom a benefit is doesn’t answer for this year’s', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  const plan = person(LOTTE).policy.flexben!
  await start(LOTTE)
  await press('Nobody linked yet')
  await press(/^Noor/)
  expect(texts()).toContain('Noor Benali')
  for (const isNeeded of [false, true]) {
    cleanup()
    plan.flexbenChoiceLinkingNeeded = isNeeded
    await renderApp(BeApp)
    await see(isNeeded ? 'Who is each cover for?' : 'Your care')
    await pause()
  }
  expect(texts()).not.toContain('Noor Benali')
})

test('before the chosen covers are confirmed, the page names who gets none', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  const { chosenCoverages } = person(LOTTE).policy.flexben!
  chosenCoverages.adults = []
  chosenCoverages.children = chosenCoverages.children.slice(0, 1)
  await start(LOTTE)
  const leftOut = 'None of these covers is for Karim, Elias: that may end their insurance.'
  expect(texts()).not.toContain(leftOut)
  await press('Nobody linked yet')
  await press(/^Noor/)
  await see(leftOut)
})

test('without a line, a choice of benefits that waits keeps nobody from their cards', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  await start(LOTTE)
  await isAt('DependentCoverageLinkingOverview')
  server.offline = true
  comeBack()
  fireEvent.press(await screen.findByLabelText(/^(Close|Back)/, {}, slowly))
  await isAt('Home')
  cleanup()
  await renderApp(BeApp)
  await see('Your care')
  await act(() => new Promise((resolve) => setTimeout(resolve, 2500)))
  server.offline = false
  await isAt('Home')
})

test('whoever puts off their choice of benefits is asked again the next day, and no sooner', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  await start(LOTTE)
  await isAt('DependentCoverageLinkingOverview')
  fireEvent.press(await screen.findByLabelText(/^(Close|Back)/, {}, slowly))
  await isAt('Home')
  comeBack()
  await pause()
  await isAt('Home')
  fakeDate(Date.now() + 24 * 60 * 60_000)
  comeBack()
  await isAt('DependentCoverageLinkingOverview')
  jest.useRealTimers()
})

test('whoever once closed the invitation reads it again when their child didn’t come along to a new cover', async () => {
  const invitation = 'Insure your family too'
  // For "no flexible benefits".
  server.fault({ path: '*/flexben_status', status: 404 })
  await start(WOUT)
  await see(invitation)
  fireEvent.press(screen.getByLabelText(/^Close/))
  await turnOn(WOUT, 'baby-covered-later')
  comeBack()
  await pause()
  expect(texts()).not.toContain(invitation)
  families().people.pop()
  comeBack()
  await waitFor(() => expect(texts()).toContain(invitation), slowly)
})

test('a grown-up child acts for themselves alone, and is asked nothing about the policy', async () => {
  await turnOn(LOTTE, 'child-of-almost-25')
  await turnOn(LOTTE, 'partner-without-email')
  addAccount(JONAS)
  // His father's.
  families().illnesses.find(({ id }) => id === 3401)!.endDate = day(20)
  await start(JONAS)
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Home')
  await see('In progress')
  expect(texts()).not.toContain('Renew soon')
  await open('Profile')
  await see('Jonas Peeters')
  expect(texts().join()).not.toMatch(/Invite/)
  await open('GetReimbursedFlow')
  await see('What was the care for?')
  await open('SevereIllnessDetails', { severeIllnessId: 3401 })
  await see('Diabetes')
  expect(texts()).not.toContain('Send a document')
  await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3302 })
  await see('Declaration received')
  expect(texts()).not.toContain('Send the additions')
  // It would declare a stay of their own.
  await open('CoverageSearchCategoryDetail', { coverageCategory: 'hospitalization', beneficiaryId: LOTTE })
  await see('Room costs')
  expect(texts()).not.toContain('Declare a hospital stay')
})

test('a member of whom no bank account is known can give one', async () => {
  for (const one of families().people) one.iban = null
  await start(LOTTE)
  await press('Add an account')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('UpdateIban')
  cleanup()
  await start(WOUT)
  await open('UserPersonalInfo', { userId: WOUT })
  await press('Bank account')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('UpdateIban')
})

test('whoever changes a partner’s email address reads that it is the partner’s login', async () => {
  const login = /^Karim logs in with this address/
  await start(LOTTE)
  await open('UpdateEmail', { userId: KARIM })
  await screen.findByText(login, {}, slowly)
  cleanup()
  await start(KARIM)
  await open('UpdateEmail', { userId: KARIM })
  await screen.findByDisplayValue(person(KARIM).user.email!, {}, slowly)
  expect(screen.queryByText(login)).toBeNull()
})

test('an account that is changed on a child’s page is the child’s', async () => {
  const lottes = person(LOTTE).iban
  await start(LOTTE)
  await open('UpdateIban', { userId: NOOR })
  expect(texts().join()).toMatch(/into this account for: Noor\./)
  fireEvent.changeText(await screen.findByDisplayValue(/BE68/, {}, slowly), 'BE62510007547061')
  await press(/^Save/)
  expect([person(LOTTE).iban, person(NOOR).iban]).toEqual([lottes, 'BE62510007547061'])
})

test('a member in Lille keeps a postal code of five digits', async () => {
  person(LOTTE).policy.address = { street: 'Rue Nationale 1', postalCode: '59000', city: 'Lille' }
  await start(LOTTE)
  await open('UpdateAddress', { userId: LOTTE })
  fireEvent.changeText(await screen.findByDisplayValue('Rue Nationale 1', {}, slowly), 'Rue Nationale 2')
  await press(/^Save/)
  expect(person(LOTTE).policy.address).toMatchObject({ street: 'Rue Nationale 2', postalCode: '59000' })
})

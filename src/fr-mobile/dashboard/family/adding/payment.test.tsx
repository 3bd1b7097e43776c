import { initPaymentSheet, presentPaymentSheet, retrievePaymentIntent } from '@stripe/stripe-react-native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frBank } from '@local-server/fr/billing/bank'
import { frUnpaidLeaves } from '@local-server/fr/leaving/unpaidLeaves'
import { frNewcomers } from '@local-server/fr/family/newcomers'
import { frMembers } from '@local-server/fr/members'
import { day, dayOfMonth } from '@local-server/http'
import { CardAccount } from '@local-server/outside/cardService'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { localOrigin } from '@/platform/settings'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import FrApp from '../../../FrApp'
import { noteAccountChange } from '../../../signing/signed'

const server = withLocalServer()
const ACCOUNT = 'FR7630004000031234567890143'

beforeEach(() => void jest.mocked(presentPaymentSheet).mockReset())

async function press(name: string | RegExp) {
  await waitFor(() => expect(screen.getAllByRole('button', { name }).at(-1)).toBeEnabled())
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!)
}

/** Adds a partner, up to the choice of the first day. */
async function addPartner(holder: number, hasRelatives = false) {
  server.signIn(holder)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AddBeneficiary'))
  if (!hasRelatives) {
    await screen.findByText('Do you have a partner?')
    for (const radio of screen.getAllByRole('radio', { name: 'Yes' })) fireEvent.press(radio)
    await press('Continue')
  }
  await press('My partner')
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Sam')
  fireEvent.changeText(screen.getByLabelText('Last name'), 'Petit')
  fireEvent.changeText(screen.getByLabelText('Date of birth'), '03/02/1991')
  await press('Continue')
  await screen.findByText(/cover start/)
}

/** Chooses a first day that lies in a later month than today. */
async function chooseDay() {
  fireEvent.press(screen.getAllByRole('radio')[1]!)
  await press('Continue')
}

async function confirm(button: RegExp) {
  await screen.findByText('Is everything right?')
  screen.getByText(/^Sam stays on the contract for at least 12 months/)
  fireEvent.press(screen.getByRole('checkbox'))
  await press(button)
}

/** Pays for a partner, and closes the sheet while the bank still waits for the member. */
async function leavePaymentAtBank() {
  await addPartner(170)
  await chooseDay()
  await press('Next')
  jest
    .mocked(retrievePaymentIntent)
    .mockResolvedValue({ paymentIntent: { status: 'RequiresAction' } } as never)
  jest.mocked(presentPaymentSheet).mockResolvedValue({ error: { code: 'Canceled' } } as never)
  await confirm(/^Pay/)
  await waitFor(() => expect(screen.getByRole('button', { name: /^Pay/ })).toBeEnabled())
}

/** The card's bank accepts the payment that the sheet was opened for. */
async function approve() {
  const secret = jest.mocked(initPaymentSheet).mock.lastCall?.[0].paymentIntentClientSecret
  const body = JSON.stringify({ key: CardAccount.health, secret, method: 'card' })
  await fetch(`${localOrigin}/outside/cards/confirm`, { method: 'POST', body })
  return {} as never
}

function findSam() {
  const members = server.world.state(frMembers)
  return members.household(members.byId(170)!).find(({ user }) => user.firstName === 'Sam')
}

test('a relative who joins after the free months is paid for', async () => {
  await server.control('/fr/members/170/free-months', { startDate: dayOfMonth(0), endDate: dayOfMonth(1, 0) })
  await addPartner(170)
  await chooseDay()
  await screen.findByText('You pay this premium yourself')
  await press('Next')
  jest.mocked(presentPaymentSheet).mockImplementation(approve)
  await confirm(/^Pay .* and add Sam/)
  await screen.findByText('We’re finishing up')
  screen.getByText(/^The first month is paid/)
  await waitFor(() => expect(findSam()).toBeDefined())
  await screen.findByText(/^Sam’s cover starts on/)
})

test.each([{ status: 404 }, { body: null }])(
  'whoever has no account on file can add a relative, also where %j tells so',
  async (answer) => {
    server.fault({ path: '*/payment_method', ...answer })
    await addPartner(170)
    await chooseDay()
    await screen.findByText('You pay this premium yourself')
  },
)

test('a relative who joins in a free month costs nothing, though today isn’t one', async () => {
  await server.control('/fr/members/170/free-months', { startDate: dayOfMonth(1), endDate: dayOfMonth(4) })
  // Of a fixed-term job the end is known, and until then the commitment holds all the same.
  server.world.state(frMembers).byId(170)!.profile!.currentPolicy!.endDate = day(300)
  await addPartner(170)
  await chooseDay()
  await confirm(/^Add Sam/)
  await waitFor(() => expect(findSam()).toBeDefined())
  expect(presentPaymentSheet).not.toHaveBeenCalled()
})

test('a partner joins at prices that name the end of the free months and the option to come, and is paid on the holder’s account', async () => {
  await server.control('/fr/members/140/free-months', { startDate: dayOfMonth(0), endDate: dayOfMonth(4, 0) })
  const members = server.world.state(frMembers)
  const malik = members.byId(140)!
  const optionContract = { id: 1, optionNumber: 2, startDate: dayOfMonth(1) }
  Object.assign(malik.profile!.currentPolicy!, { hasOption: true, optionContract })
  await addPartner(140)
  fireEvent.press(screen.getByRole('radio', { name: /^Another date/ }))
  fireEvent.changeText(screen.getByLabelText('Start date'), day().split('-').reverse().join('/'))
  await press('Continue')
  await screen.findByRole('checkbox', { name: /then it is €17 a month.* then it is €71 a month/ })
  await confirm(/^Add Sam/)
  const findPartner = () => members.household(malik).find(({ user }) => user.firstName === 'Sam')
  await waitFor(() => expect(findPartner()).toBeDefined())
  const { iban } = malik.user.currentSettlementIban!
  expect(findPartner()!.user.currentSettlementIban).toMatchObject({ iban })
})

test('during an unpaid leave, a relative costs the whole price', async () => {
  await addPartner(157)
  await chooseDay()
  await screen.findByText('Is everything right?')
  expect(screen.queryByText('Your employer pays')).toBeNull()
})

test.each([
  ['is signed for', true, 'Is everything right?'],
  ['may never be signed for', false, 'You pay this premium yourself'],
])('who pays for a relative that joins during an unpaid leave which %s', async (_, isSigned, title) => {
  const { profile, states } = server.world.state(frMembers).byId(170)!
  server.world.state(frUnpaidLeaves).all.push({
    id: 970,
    employmentId: states[0]!.employmentId!,
    startDate: day(1),
    contract: isSigned ? { id: 1, isSigned, policyId: profile!.currentPolicy!.id } : null,
  })
  await addPartner(170)
  await chooseDay()
  await screen.findByText(title)
})

test('an account without a signed mandate is signed for before anybody is added to it', async () => {
  server.world.state(frBank).addAccount(160, ACCOUNT, true)
  await addPartner(160)
  act(() => noteAccountChange(ACCOUNT))
  await chooseDay()
  await screen.findByRole('button', { name: 'Sign the mandate' })
})

test('what is corrected while a payment waits at the bank is saved before that same payment goes on', async () => {
  await leavePaymentAtBank()

  act(() => rootNavigation.navigate('AddBeneficiaryIdentity'))
  fireEvent.changeText(await screen.findByLabelText('Last name'), 'Petitjean')
  await press('Continue')
  await screen.findByText(/cover start/)
  await chooseDay()
  await press('Next')
  await screen.findByText('Is everything right?')
  fireEvent.press(screen.getByRole('radio', { name: 'To another account' }))
  fireEvent.changeText(screen.getByLabelText('IBAN'), ACCOUNT)
  fireEvent.press(screen.getByRole('checkbox'))
  jest.mocked(presentPaymentSheet).mockImplementation(approve)
  await press(/^Pay/)
  await waitFor(() => expect(findSam()?.user.currentSettlementIban).toMatchObject({ iban: ACCOUNT }))
  expect(findSam()?.user.lastName).toBe('Petitjean')
  expect(server.requests.filter((line) => /payment_intent/.test(line))).toHaveLength(1)
})

test('while a payment of another sum waits at the bank, no second one begins', async () => {
  await leavePaymentAtBank()

  const purpose = `first-premium-${server.world.state(frMembers).byId(170)!.profile!.currentPolicy!.id}`
  const earlier = await unfinishedPayments.find(purpose)
  await unfinishedPayments.keep(purpose, { ...earlier!, amount: earlier!.amount + 100 })
  await press(/^Pay/)
  await screen.findByText(/still waiting at your bank/)
  expect(server.requests.filter((line) => /payment_intent/.test(line))).toHaveLength(1)
})

test('who was paid for isn’t paid for again when somebody else leaves before they have joined', async () => {
  const newcomers = server.world.state(frNewcomers)
  const child = { type: 'child', firstName: 'Léo', lastName: 'Petit', birthDate: '2018-03-02' } as const
  const holder = server.world.state(frMembers).byId(170)!
  const leo = newcomers.add(holder, { ...child, startDate: day(-40), lang: 'fr', referentSsns: [] })
  newcomers.noteReadOfFamily = () => undefined
  await addPartner(170, true)
  await chooseDay()
  await press('Next')
  jest.mocked(presentPaymentSheet).mockImplementation(approve)
  await confirm(/^Pay/)
  await screen.findByText('We’re finishing up')

  leo.enrollment.endDate = day(-1)
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  act(() => rootNavigation.goBack())
  await press('Continue')
  await screen.findByText('We’re finishing up')
})

test('a payment that couldn’t begin is never offered again away from its page', async () => {
  await addPartner(170)
  await chooseDay()
  await press('Next')
  server.fault({ path: '/policy/*/add_beneficiary_form', method: 'POST', hold: 'form', cut: 'before' })
  await confirm(/^Pay/)
  await waitFor(() => expect(server.requests.at(-1)).toMatch(/add_beneficiary_form/))
  act(() => rootNavigation.navigate('KivoCard'))
  server.offline = true
  await server.control('/release/form')
  await screen.findByText(/^Kivo didn’t answer. Try/)
  expect(screen.queryByText('Try again')).toBeNull()
})

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frRights } from '@local-server/fr/family/privacy'
import { period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import * as dates from '@/foundation/dates'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }
const settled = () => waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
const memberOf = (id: number) => server.world.state(frMembers).byId(id)!
async function open(id: number, name: string) {
  server.signIn(id)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate(name))
}

test('a partner’s temporary number stands where the wrong one was, and nobody else’s', async () => {
  Object.assign(memberOf(102).profile!, { ssn: null, ntt: '1356000000ab12' })
  await open(101, 'KivoCard')
  await screen.findByText('1356000000ab12', {}, slowly)
  // Camille's own, and Zoé's, who is covered under it.
  expect(screen.getAllByText('2 86 11 69 123 045 61')).toHaveLength(2)
})

test('a partner who is registered under somebody else’s number can show it', async () => {
  Object.assign(memberOf(102).profile!, { ssn: null, referentSsns: ['291027505678997'] })
  await open(101, 'KivoCard')
  await screen.findByText('2 91 02 75 056 789 97', {}, slowly)
})

test('on the first day of a cover, an answer from before it names the person on the card', async () => {
  const julien = memberOf(102)
  Object.assign(julien.profile!, { ssn: null, ntt: '1356000000ab12' })
  julien.enrollment.startDate = day(1)
  const clock = jest.spyOn(dates, 'readToday').mockReturnValue(day(1))
  await open(101, 'KivoCard')
  await screen.findByText('1356000000ab12', {}, slowly)
  clock.mockRestore()
})

test('on the first day of a next job’s cover, an answer from before it doesn’t say that there is none', async () => {
  const { profile, states } = memberOf(140)
  profile!.currentPolicy!.endDate = states[0]!.endDate = day()
  states.push({ ...states[0]!, ...period(day(1)), id: 999, policyId: 999 })
  const clock = jest.spyOn(dates, 'readToday').mockReturnValue(day(1))
  await open(140, 'KivoCard')
  await screen.findByText(/^Your new cover started on/, {}, slowly)
  act(() => rootNavigation.navigate('InsuranceTab'))
  await waitFor(() => expect(screen.getByRole('button', { name: /^My Kivo\scard/ })).toBeEnabled(), slowly)
  await settled()
  expect(screen.queryByText(/^Your cover ended on/)).toBeNull()
  clock.mockRestore()
})

test('the card of a partner who has left a policy that runs on isn’t valid', async () => {
  const julien = memberOf(102)
  julien.enrollment.endDate = day(-1)
  julien.profile!.currentEnrollmentType = null
  for (const state of julien.states) Object.assign(state, period(state.startDate, day(-1)))
  await open(102, 'KivoCard')
  await screen.findByText(/This card isn’t valid/, {}, slowly)
  expect(screen.queryByText('People covered')).toBeNull()
  act(() => rootNavigation.navigate('KivoCards'))
  await screen.findByRole('heading', { name: 'My cards' }, slowly)
  await settled()
  expect(screen.queryByRole('button', { name: 'Get my card' })).toBeNull()
  act(() => rootNavigation.navigate('InsuranceTab'))
  await screen.findByText(/^Your cover ended on/, {}, slowly)
  expect(screen.getByRole('button', { name: /^My Kivo\scard/ })).toBeDisabled()
  act(() => rootNavigation.navigate('UserProfileTab'))
  await screen.findByText('Those of your former contract', {}, slowly)
})

test('a partner who left and came back has a valid card', async () => {
  const julien = memberOf(102)
  const [startDate, endDate] = ['2022-01-01', day(-200)]
  server.world.state(frMembers).all.unshift({ ...julien, enrollment: { startDate, endDate } })
  julien.states.unshift({ ...julien.states[0]!, ...period(startDate, endDate), id: 999 })
  await open(102, 'KivoCard')
  await screen.findByText('People covered', {}, slowly)
  expect(screen.queryByText(/This card isn’t valid/)).toBeNull()
  act(() => rootNavigation.navigate('InsuranceTab'))
  await waitFor(() => expect(screen.getByRole('button', { name: /^My Kivo\scard/ })).toBeEnabled(), slowly)
  expect(screen.queryByText(/^Your cover ended on/)).toBeNull()
  act(() => rootNavigation.navigate('UserProfileTab'))
  expect(await screen.findAllByText(/\(you\)/i, {}, slowly)).toHaveLength(1)
})

test('a partner who may not change the address gets a new card at that address', async () => {
  server.world.state(frRights).set(memberOf(101), 'forbids_address_edition', memberOf(102), true)
  await open(102, 'RequestNewKivoCard')
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm my request' }, slowly))
  await waitFor(() => expect(server.requests).toContain('POST /tp_cards/resend_tp_card'), slowly)
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).not.toBe('RequestNewKivoCard'))
})

test('a grown-up child who orders a card to a new home moves nobody else', async () => {
  const [parent, child] = [101, 102].map(memberOf)
  const { street } = parent!.user.address!
  Object.assign(child!.profile!, { currentEnrollmentType: 'child', lastEnrollmentType: 'child' })
  await open(102, 'RequestNewKivoCard')
  fireEvent.changeText(await screen.findByLabelText(/^Number and street/, {}, slowly), '4 quai Perrache')
  fireEvent.press(screen.getByRole('button', { name: 'Confirm my request' }))
  await waitFor(() => expect(server.requests).toContain('POST /tp_cards/resend_tp_card'), slowly)
  expect(child!.user.address!.street).toBe('4 quai Perrache')
  expect(parent!.user.address!.street).toBe(street)
})

test('a card that has left isn’t said to have gone to the address of today', async () => {
  await open(101, 'KivoCardStatus')
  expect(await screen.findByText('Your current address', {}, slowly)).toBeVisible()
  expect(screen.queryByText('Delivery address')).toBeNull()
})

test('next year’s card isn’t announced to whoever wants none, and a request for one is confirmed', async () => {
  const { user, profile } = memberOf(101)
  user.visibleNotifications![0]!.parameters = { isInRenewalPeriod: true }
  await open(101, 'KivoCard')
  fireEvent.press(await screen.findByText('Track my card', {}, slowly))
  await screen.findByText(/^Delivery expected/, {}, slowly)
  fireEvent.press(screen.getByText('Ask for a new card'))
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm my request' }, slowly))
  await screen.findByText('We have your request.', {}, slowly)
  profile!.hasOptedOutPhysicalTpCardOn = day()
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(screen.queryByText(/^Delivery expected/)).toBeNull(), slowly)
})

test('a new card goes to the home that shows, also after a move', async () => {
  await open(101, 'RequestNewKivoCard')
  const confirm = await screen.findByRole('button', { name: 'Confirm my request' }, slowly)
  const address = memberOf(101).user.address!
  Object.assign(address, { street: '1 quai de la Fosse', postalCode: '44000', city: 'Nantes' })
  await act(() => queryClient.invalidateQueries())
  await screen.findByDisplayValue('Nantes', {}, slowly)
  fireEvent.press(confirm)
  await waitFor(() => expect(server.requests).toContain('POST /tp_cards/resend_tp_card'), slowly)
  expect(address.city).toBe('Nantes')
})

test('the code on the card is that of the new cover as soon as its client number is', async () => {
  const codes = () => server.requests.filter((line) => line === 'GET /users/101/datamatrix').length
  await open(101, 'KivoCard')
  await waitFor(() => expect(codes()).toBe(1), slowly)
  memberOf(101).user.tpCardIdentifier = '104559999'
  await act(() => queryClient.invalidateQueries())
  // On the card, and among what a pharmacy types.
  expect(await screen.findAllByText('104559999', {}, slowly)).toHaveLength(2)
  await waitFor(() => expect(codes()).toBe(2), slowly)
})

test('without a client number, nobody reads that the numbers on the card will do', async () => {
  memberOf(101).user.tpCardIdentifier = null
  await open(101, 'KivoCard')
  expect(await screen.findByText(/If you’re asked to pay, send us the invoice/, {}, slowly)).toBeVisible()
})

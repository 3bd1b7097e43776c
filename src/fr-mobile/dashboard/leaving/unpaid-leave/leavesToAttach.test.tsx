import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frUnpaidLeaves } from '@local-server/fr/leaving/unpaidLeaves'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { unconfirmed } from '@/foundation/unconfirmed'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { LEAVE_TO_ATTACH, REFUSED } from './toAttach'

jest.setTimeout(60_000)
const server = withLocalServer()
const AFFILIATION = '/unpaid_leaves/962/affiliate_to_health_coverage'

/** Starts the app of a member who had signed for her leave before she closed it. */
async function startApp(note?: string) {
  const leave = server.world.state(frUnpaidLeaves).all.find(({ id }) => id === 962)!
  leave.contract = { id: 1901, isSigned: true, policyId: null }
  unconfirmed.note(LEAVE_TO_ATTACH, leave.employmentId, note)
  server.signIn(157)
  await renderApp(FrApp)
  return leave
}

test.each([
  ['was signed for before the app was closed', undefined],
  ['was refused last time', REFUSED],
])('a leave that %s is attached at the next start', async (_, note) => {
  const leave = await startApp(note)
  await waitFor(() => expect(leave.contract?.policyId).toBeTruthy(), { timeout: 30_000 })
  await waitFor(() => expect(unconfirmed.read(LEAVE_TO_ATTACH, leave.employmentId)).toBeUndefined())
})

test('a leave that the server refuses to attach is tried once, and its member reads what to do', async () => {
  server.fault({ path: AFFILIATION, status: 400 })
  const { employmentId } = await startApp()
  fireEvent.press(await screen.findByText('What to do', {}, { timeout: 30_000 }))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('UnpaidLeaveInfo'))
  expect(unconfirmed.read(LEAVE_TO_ATTACH, employmentId)).toBe(REFUSED)
  expect(server.requests.filter((line) => line === `POST ${AFFILIATION}`)).toHaveLength(1)

  fireEvent.press(await screen.findByText('Continue'))
  await screen.findByText(/^Your mandate is signed, but/)
  expect(server.requests.filter((line) => line === `POST ${AFFILIATION}`)).toHaveLength(2)
})

test('once the mandate is signed, going back leads to no choice of another account', async () => {
  server.signIn(157)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, { timeout: 20_000 })
  const inFront = () => rootNavigation.getCurrentRoute()?.name
  const steps = ['Info', 'BillingIban', 'Summary', 'WaitingHellosign'].map((step) => `UnpaidLeave${step}`)
  for (const step of steps) {
    act(() => rootNavigation.navigate(step))
    await waitFor(() => expect(inFront()).toBe(step), { timeout: 20_000 })
  }
  await screen.findByRole('heading', { name: /^We’re waiting/ })
  act(() => rootNavigation.goBack())
  expect(inFront()).toBe('UnpaidLeaveSummary')
  act(() => rootNavigation.goBack())
  expect(inFront()).toBe('UnpaidLeaveInfo')
})

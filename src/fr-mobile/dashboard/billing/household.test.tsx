import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frInvalidIbans } from '@local-server/fr/family/details'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

async function open(id: number, name: string) {
  server.signIn(id)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate(name))
}

test('a partner without an account for reimbursements is led to one from the bank details', async () => {
  await open(102, 'UpdateBankingInfo')
  fireEvent.press(await screen.findByRole('button', { name: 'Add an IBAN' }, slowly))
  await screen.findByText('IBAN for Julien’s reimbursements', {}, slowly)
})

test('without an answer about the card, both accounts can be changed all the same', async () => {
  server.fault({ path: '*/current_payment_card', status: 500 })
  await open(101, 'UpdateBankingInfo')
  await screen.findByText('Account for reimbursements', {}, slowly)
  screen.getByText('Account we debit')
})

test('an account that has sent a transfer back doesn’t look as if it were right', async () => {
  server.world.state(frInvalidIbans).add(101)
  await open(101, 'UpdateBankingInfo')
  await screen.findByText('We need your IBAN', {}, slowly)
})

test('a former partner is asked for their own debt alone, which no reimbursement to come settles', async () => {
  const { enrollment, states } = server.world.state(frMembers).byId(102)!
  for (const one of [enrollment, ...states]) one.endDate = day(-1)
  await open(102, 'OverpaymentDetails')
  await screen.findAllByText('We overpaid you', {}, slowly)
  fireEvent.press(screen.getByRole('button', { name: 'See what is left to pay back' }))
  await screen.findByText('€115 to pay back for Julien', {}, slowly)
  screen.getByText('Your cover has ended: pay what is left by card.')
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
  expect(screen.queryByText(/to pay back for (Camille|Zoé)/)).toBeNull()
})

test('nobody is asked for the debt of a former partner, who has an account of their own', async () => {
  server.world.state(frMembers).byId(102)!.enrollment.endDate = day(-1)
  await open(101, 'Overpayment')
  await screen.findByText('€24 to pay back for Camille', {}, slowly)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
  expect(screen.queryByText(/Julien/)).toBeNull()
})

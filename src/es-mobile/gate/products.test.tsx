import { act, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { formatDate, readToday } from '@/foundation/dates'
import { storage } from '@/foundation/storage'
import { openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { newAttempt } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { transactionWindow } from '../dashboard/payments/transactions/transactions'
import EsApp from '../EsApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
const rest = () => waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)

async function start(member: number, types: string[], contract: object = {}) {
  const options = { options: [], company_name: 'Librería Faro', price: 4890, children_participation: 50 }
  server.fault({ path: `/users/${member}/enrollments`, body: types.map((type, id) => ({ id, type })) })
  server.fault({ path: `/users/${member}/contract_info`, body: { ...options, ...contract } })
  server.signIn(member)
  await renderApp(EsApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), slowly)
  await screen.findAllByText('Cards', {}, slowly)
  await rest()
}

async function open(name: string, params?: object) {
  act(() => openWhenReady(name, params))
  await rest()
  return rootNavigation.getCurrentRoute()?.name
}

const toCome = { coverage_start_date: '2031-03-01' }

test.each([
  [['food'], false],
  [['food', 'kivo_tirvela'], true],
])('with %j, a cover that starts later and a place in it for a child are offered: %s', async (types, has) => {
  await start(6109, types, toCome)
  expect(screen.queryAllByText(/^Your cover starts/).length > 0).toBe(has)
  expect((await open('AddDependentHome')) === 'AddDependentHome').toBe(has)
})

test('whoever has nothing left reads so, and still opens an old payment', async () => {
  server.fault({ path: '/users/6109/payment_card', body: null })
  await start(6109, [])
  await screen.findByText('You don’t have a card at the moment', {}, slowly)
  expect(await open('TransactionDetails', { ref: 'tx-6691', benefitType: 'food' })).toBe('TransactionDetails')
})

test('a payment’s page tells what became of it since the phone last saved it', async () => {
  const [from, to] = Object.values(transactionWindow(readToday())).map((day) => formatDate(day, 'yyyy-mm-dd'))
  const paid = {
    ref: 'tx-6692',
    name: 'la huerta',
    amount: 1390,
    status: 'accepted',
    effectiveAt: readToday(),
  }
  await start(6109, ['food', 'kivo_tirvela'])
  queryClient.setQueryData(['UserTransactions', 6109, from, to], [paid], { updatedAt: 1 })
  await open('TransactionDetails', { ref: 'tx-6692', benefitType: 'food' })
  await screen.findByText('Refund', {}, slowly)
})

test('appointments outlast the cover, but no doctor is offered', async () => {
  await start(6101, [])
  expect(await open('Health')).toBe('Health')
  await screen.findAllByText(/Elena Ortega Ruiz/, {}, slowly)
  expect(screen.queryByText('Ask for an authorisation')).toBeNull()
})

test('so does a video session, without any visit', async () => {
  server.fault({ path: '/users/6101/bookings', body: [] })
  await start(6101, [])
  expect(await open('Health')).toBe('Health')
  await screen.findAllByText(/Marc Roussel/, {}, slowly)
})

test('claims outlast the option that paid them, but no new one is offered', async () => {
  await start(6101, ['kivo_tirvela'])
  expect(await open('Payments')).toBe('Payments')
  await screen.findByText(/^Your cover doesn’t pay anything back/, {}, slowly)
  expect(screen.queryByText('Request a reimbursement')).toBeNull()
})

test('a claim that the end of the app cut short waits among the claims, also once nothing is paid back', async () => {
  const claim = {
    ...newAttempt(),
    kind: 'claim',
    subject: 'Alba',
    path: '/reimbursement_requests',
    fields: { specialty_name: 'Dental' },
    papers: [],
  }
  storage.setObject('esRoot', { state: { fileUploads: [claim] } })
  await start(6109, ['kivo_tirvela'])
  await open('Payments')
  await screen.findByText('Dental care · Alba', {}, slowly)
})

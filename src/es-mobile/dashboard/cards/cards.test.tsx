import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import EsApp from '../../EsApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
const number = '40 512 345 601'

async function start() {
  server.signIn(6101)
  await renderApp(EsApp)
  await screen.findAllByText('Cards', {}, slowly)
}
const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false }, slowly))
const openCards = () => act(() => rootNavigation.navigate('Cards'))

test('the insurance card is there without a line, though nobody has looked at it before', async () => {
  await start()
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
  server.offline = true
  openCards()
  await screen.findByText(number, {}, slowly)
})

test('it doesn’t wait for the payment card', async () => {
  server.fault({ path: '/users/6101/payment_card', hold: 'card' })
  await start()
  openCards()
  await screen.findByText(number, {}, slowly)
  expect(screen.queryByText(/payment card/)).toBeNull()
  await server.control('/release/card')
})

test('nor for the contract, which can’t be loaded', async () => {
  server.fault({ path: '/users/6101/contract_info', status: 500 })
  await start()
  openCards()
  await screen.findByText(number, {}, slowly)
})

test('whoever has no payment card isn’t told that it couldn’t be checked', async () => {
  server.fault({ path: '/users/6101/payment_card', status: 404 })
  await start()
  openCards()
  await screen.findByText(number, {}, slowly)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
  expect(screen.queryByText(/payment card/)).toBeNull()
})

test('a card whose record tells little can be locked and unlocked, and its PIN shown', async () => {
  const path = '/users/6109/payment_card'
  server.fault({ path, body: { id: 'card-6109', last_four_digits: '4444' } })
  server.signIn(6109)
  await renderApp(EsApp)
  await screen.findAllByText('Cards', {}, slowly)
  openCards()
  await screen.findByText('Show my PIN', {}, slowly)
  await press('Lock')
  await press('Lock the card')
  await waitFor(() => expect(screen.queryByText('Lock your card?')).toBeNull(), slowly)
  await press('Unlock')
  await waitFor(() => expect(server.requests).toContain('POST /users/6109/unlock_payment_card/card-6109'))
  expect(screen.queryByText(/We couldn’t/)).toBeNull()
})

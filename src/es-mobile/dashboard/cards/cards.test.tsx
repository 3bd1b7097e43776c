import { act, screen, waitFor } from '@testing-library/react-native'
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

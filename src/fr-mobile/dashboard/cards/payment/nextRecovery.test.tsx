import { act, screen } from '@testing-library/react-native'
import { cardHolders } from '@local-server/fr/cards/paymentCard'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()

test('whoever gets more back than they paid with the card reads of no debit', async () => {
  server.world.state(cardHolders).set(171, [
    { id: 2, date: day(-1), merchantName: 'Refund', amountInCents: 5000 },
    { id: 1, date: day(-2), merchantName: 'Pharmacy', amountInCents: -2400 },
  ])
  server.signIn(171)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, { timeout: 20_000 })
  act(() => rootNavigation.navigate('KivoCards'))
  await screen.findByText('No direct debit to come', {}, { timeout: 20_000 })
})

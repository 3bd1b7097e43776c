import { act, fireEvent, screen } from '@testing-library/react-native'
import { frAccounts } from '@local-server/fr/billing/accounts'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

test('a member whose premiums are debited isn’t told to save another card for the next one', async () => {
  const { payments } = server.world.state(frAccounts).find(({ owner }) => owner === 160)!
  const refused = payments.at(-1)!
  Object.assign(refused, { type: 'payment_card', status: 'failed', failureReason: 'expired_card' })
  server.signIn(160)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('Payments'))
  fireEvent.press(await screen.findByText('Card expired', {}, slowly))
  await screen.findByText('Your card was refused, so this payment wasn’t made.', {}, slowly)
  expect(screen.queryByText(/Save another one/)).toBeNull()
})

import { initPaymentSheet, presentPaymentSheet } from '@stripe/stripe-react-native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frAccounts } from '@local-server/fr/billing/accounts'
import { frClaims } from '@local-server/fr/claims/claims'
import { day } from '@local-server/http'
import { CardAccount } from '@local-server/outside/cardService'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { localOrigin } from '@/platform/settings'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 25_000 }

test('a claim that unpaid premiums held back is asked for anew once they are paid', async () => {
  const bill = { owner: 160, contractId: 561, contractType: 'health', premium: 7900, daysAgo: 12 }
  await server.control('/fr/bills', { ...bill, isRejected: true })
  // The next debit takes this one by itself.
  const account = server.world.state(frAccounts).find(({ contractId }) => contractId === 561)!
  account.invoices.push({ ...account.invoices[0]!, id: 56199, paid: 0, eventDate: day(), issuedDate: day() })
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9031)!
  const { publicStatus } = claim
  Object.assign(claim, { insuranceProfileId: 261, publicStatus: 'benefits_suspended_for_contract' })
  jest.mocked(presentPaymentSheet).mockImplementation(async () => {
    const secret = jest.mocked(initPaymentSheet).mock.lastCall?.[0].paymentIntentClientSecret
    const body = JSON.stringify({ key: CardAccount.health, secret, method: 'card' })
    await fetch(`${localOrigin}/outside/cards/confirm`, { method: 'POST', body })
    claim.publicStatus = publicStatus
    return {} as never
  })
  server.signIn(160)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('CareEventDetail', { careEventId: 9031 }))
  fireEvent.press(await screen.findByText('See what is still to be paid', {}, slowly))
  fireEvent.press(await screen.findByText('Pay €79 by card', {}, slowly))
  await screen.findByText('You have nothing to pay', {}, slowly)
  expect(account.balance).toBe(7900)
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(screen.queryByText('See what is still to be paid')).toBeNull(), slowly)
})

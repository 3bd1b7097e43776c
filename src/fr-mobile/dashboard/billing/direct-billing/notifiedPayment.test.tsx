import { act, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { directBilling } from './feature'

const server = withLocalServer()
const PENDING = /your payment is being processed/
const contract = { contractId: 451, contractType: 'policy_direct_billing' }

test.each([
  [
    'a notification of a pending payment',
    'CardHealthPaymentSuccessful',
    { body: { status: 'pending' } },
    PENDING,
  ],
  ['one of a failed payment', 'CardHealthPaymentSuccessful', { body: { status: 'failed' } }, 'What is due'],
  ['a payment that isn’t on record yet', 'DirectBillingFirstPaymentSuccess', { status: 404 }, PENDING],
])('%s leads from "%s" to its words', async (_, name, answer, words) => {
  server.signIn(101)
  server.fault({ path: '*/payments/last', ...answer })
  const routes = { BillingRecovery: { load: screenSaying('What is due') } }
  await renderApp(testApp([directBilling, { routes }]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate(name, contract))
  await screen.findByText(words)
})

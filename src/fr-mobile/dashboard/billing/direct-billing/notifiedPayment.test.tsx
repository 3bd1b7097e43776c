import { act, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { directBilling } from './feature'

const server = withLocalServer()
const contract = { contractId: 451, contractType: 'policy_direct_billing' }

test.each([
  ['pending', /your payment is being processed/],
  ['failed', 'What is due'],
])('a notification of a payment that is "%s" leads to "%s"', async (status, words) => {
  server.signIn(101)
  server.fault({ path: '*/payments/last', body: { status } })
  const routes = { BillingRecovery: { load: screenSaying('What is due') } }
  await renderApp(testApp([directBilling, { routes }]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('CardHealthPaymentSuccessful', contract))
  await screen.findByText(words)
})

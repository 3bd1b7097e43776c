import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { cards } from '../../feature'

jest.mock('@/foundation/usePolling', () => ({ usePolling: () => ({ hasGivenUp: true }) }))
const server = withLocalServer()
const slowly = { timeout: 20_000 }

test('a card that keeps waiting may lack a confirmed phone number, and its page leads there', async () => {
  server.fault({ path: '/kivo_pay/onboarding/status', body: { kivo_pay_profile_status: 'pending' } })
  server.signIn(101)
  await renderApp(testApp([cards]))
  act(() => rootNavigation.navigate('KivoPaymentCardOnboardingSignatureCallback'))
  fireEvent.press(await screen.findByRole('button', { name: 'Your mobile number' }, slowly))
  await waitFor(() =>
    expect(rootNavigation.getCurrentRoute()?.name).toBe('KivoPaymentCardOnboardingPhoneNumberVerification'),
  )
})

import { act, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { KivoFrApps } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { callPermissions } from '@/platform/callPermissions'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { ClinicConfigurationContext } from '../../ClinicConfiguration'
import { clinicFeatures } from '../../features'

const server = withLocalServer()
const clinic = {
  app: KivoFrApps.KivoInsurance,
  urlScheme: 'kivomobile://',
  isOrientationEnabled: true,
  navigateToPrivacyPolicy() {},
}

const ClinicBooking = () => (
  <ClinicConfigurationContext value={clinic}>
    <Stack />
  </ClinicConfigurationContext>
)

afterEach(() => jest.useRealTimers())

test('whoever came too early isn’t told that their network failed once the session opens', async () => {
  jest.spyOn(Logger, 'error').mockImplementation(() => {})
  jest.spyOn(Logger, 'warn').mockImplementation(() => {})
  jest.spyOn(callPermissions, 'check').mockResolvedValue('granted')
  server.signIn(101)
  await server.control('/clinic/bookings/s1/move', { inMinutes: 6 })
  const routes = { ClinicBooking: screenOf(ClinicBooking) }
  await renderApp(testApp([{ routes }, ...clinicFeatures], { locales: ['en-FR'] }))
  await screen.findByText('Dashboard')

  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] })
  act(() => rootNavigation.navigate('ClinicMobileVideoSessionContainer', { sessionId: 's1' }))
  await screen.findByText('This session isn’t open')
  await act(() => jest.advanceTimersByTime(2 * 60_000))
  expect(screen.getByText('This session isn’t open')).toBeOnTheScreen()
})

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import type { ReactNode } from 'react'
import { KivoFrApps } from '@/api-sdk/core'
import { stepCounter } from '@/platform/stepCounter'
import { ClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { walkFeatures } from '../features'

const server = withLocalServer()
const clinic = { app: KivoFrApps.KivoInsurance, navigateToPrivacyPolicy() {} } as never
const Provider = ({ children }: { children: ReactNode }) => (
  <ClinicConfigurationContext value={clinic}>{children}</ClinicConfigurationContext>
)
const inFront = () => rootNavigation.getCurrentRoute()?.name

const STEPS = 'WalkingChallengeStepsScreen'
const SHEET = 'WalkingChallengeAuthorizationModal'
const openSteps = () => act(() => rootNavigation.navigate(STEPS))

test('the question of the steps comes until it is answered, and not again on a phone that forgets a refusal', async () => {
  jest.mocked(stepCounter.authorizationStatus).mockResolvedValue('unknown')
  jest.mocked(stepCounter.requestAuthorization).mockResolvedValue('denied')
  server.signIn(101)
  await renderApp(testApp([...walkFeatures], { locales: ['en-FR'], Provider }))
  await screen.findByText('Dashboard')
  openSteps()
  await screen.findByText('Share my steps')

  // A notification leads to the steps screen, which takes the sheet away unanswered.
  openSteps()
  await waitFor(() => expect(inFront()).toBe(SHEET))
  await waitFor(() => expect(screen.getByRole('button', { name: 'Share my steps' })).toBeEnabled())
  fireEvent.press(screen.getByText('Share my steps'))
  await waitFor(() => expect(inFront()).toBe(STEPS))

  act(() => rootNavigation.goBack())
  openSteps()
  await screen.findByText('Today’s challenge')
  expect(inFront()).toBe(STEPS)
})

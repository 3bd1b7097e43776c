import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ClinicProvider } from '@test/clinic'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { healthConsent } from '@/shared/clinic/consent/feature'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { healthProgramReducer } from '../../state/healthPrograms'
import { StartSurveyButton } from './StartSurveyButton'

jest.setTimeout(60_000)
const server = withLocalServer()
const onPress = jest.fn()
const Presentation = () => (
  <StartSurveyButton
    program={{ startSurveyCta: 'Begin', theme: null }}
    openConsentSheet={(params) => rootNavigation.navigate('HealthServicesConsentModal', params)}
    onPress={onPress}
  />
)

const press = async (text: string) => void fireEvent.press(await screen.findByText(text))
const toggle = async (name: RegExp, checked: boolean) =>
  void fireEvent.press(await screen.findByRole('switch', { name, checked }))
const consents = () => server.requests.filter((line) => line.endsWith('_consent'))

test('after a refusal the button asks, and begins only with an explicit yes', async () => {
  server.signIn(140)
  openLater('Presentation')
  const app = testApp([healthConsent, { routes: { Presentation: screenOf(Presentation) } }])
  await renderApp({
    ...app,
    store: { ...app.store, reducers: { ...app.store.reducers, healthPrograms: healthProgramReducer } },
    Provider: ClinicProvider,
  })
  await press('choose my consents')
  await toggle(/^Prevention/, true)
  await toggle(/^Medical chat/, true)
  await press('Confirm my choices')
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('Presentation'))
  expect(screen.queryByText('choose my consents')).toBeNull()
  const count = consents().length

  await press('Begin')
  await screen.findByRole('switch', { name: /^Prevention/, checked: false })
  act(() => rootNavigation.goBack())
  expect(consents()).toHaveLength(count)
  expect(onPress).not.toHaveBeenCalled()

  await press('Begin')
  await toggle(/^Prevention/, false)
  await press('Confirm my choices')
  await waitFor(() => expect(onPress).toHaveBeenCalledTimes(1))
  expect(consents().slice(count)).toEqual(['POST /users/140/prevention_consent'])
})

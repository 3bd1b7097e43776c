import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '@/fr-mobile/FrApp'
import { useHealthActions } from './useHealthActions'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }

function Caller() {
  const { askForPreventionConsentIfNeeded, goToEmergency } = useHealthActions()
  const [answers, setAnswers] = useState<boolean[]>([])
  return (
    <>
      <Text onPress={() => askForPreventionConsentIfNeeded((one) => setAnswers((all) => [...all, one]))}>
        Ask
      </Text>
      <Text onPress={() => goToEmergency()}>Emergency</Text>
      <Text onPress={() => goToEmergency({ navigationType: 'replace' })}>Emergency instead</Text>
      <Text>{`Answers: ${answers}`}</Text>
    </>
  )
}

const press = async (text: string) =>
  act(async () => fireEvent.press(await screen.findByText(text, {}, slowly)))
const goBack = () => act(() => rootNavigation.goBack())
const showing = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)

test('a member is asked once for the consent, and the emergency numbers open on top or instead', async () => {
  server.signIn(140)
  await renderApp({ ...FrApp, features: [...FrApp.features, { routes: { Caller: screenOf(Caller) } }] })
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('Caller'))

  await press('Ask')
  await showing('HealthServicesConsentModal')
  goBack()
  await screen.findByText('Answers: ')
  await press('Ask')
  await press('Confirm my choices')
  await screen.findByText('Answers: true', {}, slowly)
  await press('Ask')
  await screen.findByText('Answers: true,true')

  await press('Emergency')
  await showing('EmergencyResources')
  goBack()
  await showing('Caller')
  await press('Emergency instead')
  await showing('EmergencyResources')
  goBack()
  await showing('InsuranceTab')
})

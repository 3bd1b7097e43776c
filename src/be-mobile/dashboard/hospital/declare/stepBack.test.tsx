import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

const server = withLocalServer()
const soon = { timeout: 10_000 }
const press = async (text: string) => fireEvent.press(await screen.findByText(text, undefined, soon))

test('what is written about a stay outlasts a step back', async () => {
  server.signIn(2102)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' }, soon)
  act(() => rootNavigation.navigate('Hospitalization'))
  await press('Accident')
  await press('Karim')
  await press('One night or more')
  fireEvent.changeText(await screen.findByPlaceholderText(/broken wrist/, undefined, soon), 'Broken leg')
  act(() => rootNavigation.goBack())
  await press('One night or more')
  expect(await screen.findByDisplayValue('Broken leg', undefined, soon)).toBeOnTheScreen()
}, 60_000)

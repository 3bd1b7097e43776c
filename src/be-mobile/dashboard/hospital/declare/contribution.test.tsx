/*
 * Walks through the app against a local server, from the choice of a care type to the choice of a
 * room, and expects the member's own contribution to be named there.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

const server = withLocalServer()
const soon = { timeout: 10_000 }
const press = async (text: string) => fireEvent.press(await screen.findByText(text, undefined, soon))

test('whoever asks for approval can declare a stay, and reads what a single room costs them', async () => {
  server.signIn(2101)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' }, soon)
  act(() => rootNavigation.navigate('PreCareTypeChoice'))
  await press('Declare a stay')
  await press('Accident')
  await press('Karim')
  await press('One night or more')
  fireEvent.changeText(await screen.findByPlaceholderText(/broken wrist/, undefined, soon), 'Broken leg')
  await press('Next')
  // The day lies far ahead, so the rule against days too long ago lets it through.
  fireEvent.changeText(await screen.findByPlaceholderText('dd/mm/yyyy', undefined, soon), '01/02/2040')
  // Earlier steps can stay mounted under the current one, so "Next" may be found more than once.
  // The last one belongs to the step on top.
  fireEvent.press(screen.getAllByText('Next').at(-1)!)
  expect(await screen.findByText(/own contribution of €125/, undefined, soon)).toBeOnTheScreen()
}, 60_000)

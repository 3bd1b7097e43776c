/*
 * Runs the app against a local server to check the step where the stay is described. One test
 * leaves that step and returns, and expects the text to be there and no place to be chosen. The
 * other expects the question about complications after a childbirth for which a longer stay was
 * announced.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

const server = withLocalServer()
const soon = { timeout: 10_000 }
const press = async (text: string) => fireEvent.press(await screen.findByText(text, undefined, soon))

test('what is written about a stay outlasts a step back, and a look at the places chooses none', async () => {
  server.signIn(2102)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' }, soon)
  act(() => rootNavigation.navigate('Hospitalization'))
  await press('Accident')
  await press('Karim')
  await press('One night or more')
  fireEvent.changeText(await screen.findByPlaceholderText(/broken wrist/, undefined, soon), 'Broken leg')
  // This leaves without pressing "Next", so the text can only come back if it was kept outside
  // goOn.
  act(() => rootNavigation.goBack())
  // The same person and reason still stand, so withAnswer doesn't drop the description.
  await press('One night or more')
  expect(await screen.findByDisplayValue('Broken leg', undefined, soon)).toBeOnTheScreen()
  const places = { name: 'Where did the accident happen?' }
  fireEvent.press(screen.getByRole('combobox', places))
  fireEvent.press(await screen.findByLabelText('Dismiss the panel'))
  // Looked up again, as the props have to be those from after the panel was dismissed.
  const { props } = await screen.findByRole('combobox', places, soon)
  expect(props.accessibilityValue).toEqual({ text: 'Choose a place (optional)' })
}, 60_000)

test('whoever expects complications at a birth is asked to write which, since nothing else tells the insurer', async () => {
  server.signIn(2101)
  await renderApp(BeApp)
  await screen.findByRole('tab', { name: 'Profile' }, soon)
  act(() => rootNavigation.navigate('Hospitalization'))
  await press('Childbirth')
  await press('Lotte')
  // This question comes up only because the reason is childbirth; stepAfter skips it for the
  // others.
  await press('Yes, the stay may be longer')
  await press('One night or more')
  expect(await screen.findByText(/which complications/, undefined, soon)).toBeOnTheScreen()
}, 60_000)

/*
 * Runs the whole app against a local server and follows a search from the first press to the
 * screen it leads to. Each test signs in before it renders, then waits for texts as the screens
 * arrive, so the tests depend on the English wording.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import EsApp from '../../../EsApp'

// Twice the longest single wait below, so that one step that never comes fails with its own
// message before the whole test times out.
jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
/**
 * `findByText` wants exactly one match, so a text that stands on the screen twice needs
 * `findAllByText`.
 */
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text, {}, slowly))

test('where the network has no emergency room, the way on is a call, not a message', async () => {
  server.signIn(6101)
  await renderApp(EsApp)
  await press('Emergency care')
  await press('Emergency rooms nearby')
  fireEvent.changeText(
    await screen.findByPlaceholderText('Town, district or address', {}, slowly),
    'Valencia',
  )
  await press('Valencia')
  await screen.findByText(/nearest public hospital/, {}, slowly)
  // `queryByText` doesn't wait. Before the awaited text above, it would find nothing on a screen
  // not drawn yet, and the test would pass for no reason.
  expect(screen.queryByText('Ask for help')).toBeNull()
  // Pressed here, it would hide the rooms that there are.
  expect(screen.queryByText('Online booking')).toBeNull()
})

test('a specialty is found by its Spanish name too, as a doctor writes it', async () => {
  server.signIn(6101)
  await renderApp(EsApp)
  await press('Specialty, clinic or doctor')
  const field = await screen.findByPlaceholderText('Specialty, clinic or doctor', {}, slowly)
  fireEvent.changeText(field, 'pediatra')
  await screen.findByText('Paediatrics', {}, slowly)
})

test('emergency rooms are searched where the member is now, not at the place of an earlier search', async () => {
  server.signIn(6101)
  await renderApp(EsApp)
  await screen.findAllByText('Emergency care', {}, slowly)
  act(() => rootNavigation.navigate('MedicalNetworkSearch'))
  const choosePlace = 'Town, district or address'
  await press('Ophthalmology')
  fireEvent.changeText(await screen.findByPlaceholderText(choosePlace, {}, slowly), 'Valencia')
  await press('Valencia')
  // The first search has to reach its list, and so have its place stored, before the second one
  // starts. Otherwise the place field at the end would prove nothing.
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('DoctorsList'), slowly)
  act(() => rootNavigation.navigate('MedicalNetworkSearch'))
  fireEvent.press((await screen.findAllByText('Emergency care', {}, slowly)).at(-1)!)
  await press('Emergency rooms nearby')
  await screen.findByPlaceholderText(choosePlace, {}, slowly)
})

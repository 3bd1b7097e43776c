import { fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import EsApp from '../../../EsApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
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
  expect(screen.queryByText('Ask for help')).toBeNull()
  // Pressed here, it would hide the rooms that there are.
  expect(screen.queryByText('Online booking')).toBeNull()
})

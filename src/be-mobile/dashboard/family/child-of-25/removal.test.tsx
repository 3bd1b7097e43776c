import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 30_000 }

test('the page names whom it removes, also after it was open for somebody else', async () => {
  server.signIn(2101)
  await renderApp(BeApp)
  await screen.findAllByText('Profile', {}, slowly)
  for (const [dependentUserId, name] of [
    [2102, 'Karim'],
    [2103, 'Noor'],
  ] as const) {
    await act(async () => rootNavigation.navigate('ConfirmDependentRemoval', { dependentUserId }))
    await screen.findByRole('heading', { name: new RegExp(name) }, slowly)
  }
})

test('whoever removed a child by mistake is one press from a message that says so', async () => {
  server.signIn(2101)
  await renderApp(BeApp)
  await screen.findAllByText('Profile', {}, slowly)
  await act(async () => rootNavigation.navigate('ConfirmDependentRemoval', { dependentUserId: 2103 }))
  fireEvent.press(await screen.findByText('Yes, remove', {}, slowly))
  // The page that removed her is gone by then.
  fireEvent.press(await screen.findByText('Send us a message', {}, slowly))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('AsyncContactForm'), slowly)
  expect(rootNavigation.getCurrentRoute()?.params).toEqual({
    initialMessage: expect.stringContaining('Noor'),
  })
})

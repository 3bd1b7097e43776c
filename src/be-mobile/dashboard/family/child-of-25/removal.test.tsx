import { act, screen } from '@testing-library/react-native'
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

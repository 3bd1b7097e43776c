import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core/cache/persistedQueryClient'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../../FrApp'

const server = withLocalServer()

test('what is typed stays while a limit that has failed is asked for again', async () => {
  const CONTRACT = /^GET \/policies\/\d+\/contract$/
  const timesAsked = () => server.requests.filter((line) => CONTRACT.test(line)).length
  server.fault({ path: '/policies/*/contract', status: 400 })
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AddBeneficiary'))
  fireEvent.press(await screen.findByRole('button', { name: 'A child' }))
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Tom')

  const before = timesAsked()
  server.fault({ path: '/policies/*/contract', hold: 'limit' })
  // As on each return to the app, such as from the one that shows the child's number.
  act(() => void queryClient.invalidateQueries())
  await waitFor(() => expect(timesAsked()).toBeGreaterThan(before))
  expect(screen.getByLabelText('First name')).toHaveProp('value', 'Tom')
  await server.control('/release/limit')
})

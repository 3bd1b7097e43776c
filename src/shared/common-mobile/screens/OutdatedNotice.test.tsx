import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { query, queryClient, url } from '@/api-sdk/core'
import { Screen } from '@/design-system'
import { openLater } from '../navigation/openLater'

const server = withLocalServer(({ api }) => api.get('/visit', (c) => c.json('at 15:30')))
const useVisit = query(() => ({ key: ['visit'], get: url<string>`/visit`, shape: 'string' }))
const Visit = () => (
  <>
    <Screen.Nav />
    <Text>{useVisit().data}</Text>
  </>
)
const MINUTE = 60_000

async function openWithAnswerOf(age: number) {
  queryClient.setQueryData(['visit'], 'at 11:00', { updatedAt: Date.now() - age })
  server.signIn(101)
  server.fault({ path: '/visit', status: 503, times: 3 })
  openLater('Visit')
  await renderApp(testApp([{ routes: { Visit: screenOf(Visit) } }]))
  await screen.findByText('at 11:00')
  await waitFor(() => expect(queryClient.getQueryState(['visit'])?.status).toBe('error'))
}

test('a page whose saved answer can’t be refreshed says so until it is', async () => {
  await openWithAnswerOf(24 * 60 * MINUTE)
  fireEvent.press(await screen.findByText(/may be out of date/))
  await screen.findByText('at 15:30')
  await waitFor(() => expect(screen.queryByText(/may be out of date/)).toBeNull())
})

test('an answer of a minute ago passes for today’s', async () => {
  await openWithAnswerOf(MINUTE)
  expect(screen.queryByText(/may be out of date/)).toBeNull()
})

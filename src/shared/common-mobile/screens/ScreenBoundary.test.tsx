import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { query, queryClient, url } from '@/api-sdk/core'
import { openLater } from '../navigation/openLater'

const server = withLocalServer(({ api }) => api.get('/claims', (c) => c.json(['Dentist'])))
const useClaims = query(() => ({ key: ['claims'], get: url<string[]>`/claims`, shape: ['string'] }))
const Claims = () => <Text>{useClaims().data?.join()}</Text>

test('trying a crashed screen again drops the answer that crashed it, and no other', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  queryClient.setQueryData(['claims'], { not: 'a list' })
  queryClient.setQueryData(['card'], 'for use without a network')
  server.signIn(101)
  openLater('Claims')
  await renderApp(testApp([{ routes: { Claims: screenOf(Claims) } }]))

  fireEvent.press(await screen.findByText('Try again'))
  await screen.findByText('Dentist')
  expect(queryClient.getQueryData(['card'])).toBeDefined()
})

import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { query, url } from '@/api-sdk/core'
import { openLater } from '../navigation/openLater'
import { ErrorScreen, type PageErrorProps } from './ErrorScreen'
import { PendingPage } from './PendingPage'

const server = withLocalServer(({ api }) => api.get('/claims', (c) => c.json(['Dentist', 'Surgeon'])))
const useClaims = query(() => ({ key: ['claims'], get: url<string[]>`/claims`, shape: ['string'] }))

function Claim({ route }: { route: { params: { name: string } } }) {
  const claims = useClaims()
  const claim = claims.data?.find((name) => name === route.params.name)
  return claim ? <Text>{claim}</Text> : <PendingPage queries={[claims]} mayBeGone />
}
/** The list is already known when the claim is drawn. */
function KnownClaims(props: Parameters<typeof Claim>[0]) {
  const claims = useClaims()
  return claims.data ? <Claim {...props} /> : <PendingPage queries={[claims]} />
}
const OwnErrorScreen = (props: PageErrorProps) => (
  <ErrorScreen leftItem={<Text>Back</Text>} message="No connection" buttonLabel="Try again" {...props} />
)
async function open(name: string, Page = Claim) {
  server.signIn(101)
  openLater('Claim', { name })
  await renderApp(testApp([{ routes: { Claim: screenOf(Page) } }], { ErrorScreen: OwnErrorScreen }))
}

test.each([
  ['a failure', 400, Claim],
  ['a refusal of the member’s own list', 403, KnownClaims],
])('%s can be tried again, and leads to the page', async (_, status, Page) => {
  server.fault({ path: '/claims', status, times: 1 })
  await open('Dentist', Page)
  expect(await screen.findByText('No connection')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Try again'))
  expect(await screen.findByText('Dentist')).toBeOnTheScreen()
})

test.each([
  ['refused', 403, 'Dentist'],
  ['deleted', 410, 'Dentist'],
  ['in nobody’s list', undefined, 'Optician'],
])('what is %s is said to be gone, without a retry that can’t help', async (_, status, name) => {
  if (status) server.fault({ path: '/claims', status })
  await open(name)
  expect(await screen.findByText(/no longer exists, or it belongs to another account/)).toBeOnTheScreen()
  expect(screen.getByText('Back')).toBeOnTheScreen()
  expect(screen.queryByText('Try again')).toBeNull()
})

test('what came after the last answer is found', async () => {
  server.fault({ path: '/claims', body: ['Dentist'], times: 1 })
  await open('Surgeon', KnownClaims)
  expect(await screen.findByText('Surgeon')).toBeOnTheScreen()
})

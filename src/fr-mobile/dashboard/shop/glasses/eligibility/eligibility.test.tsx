import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { EyewearEligibilityBanner } from './EyewearEligibilityBanner'
import { EyewearEligibilityInfo } from './EyewearEligibilityInfo'
import { glassesEligibility } from './feature'

const server = withLocalServer()

const Params = ({ route }: { route: { name: string; params: { beneficiary: { id: number } } } }) => (
  <Text>{`${route.name} ${route.params.beneficiary.id}`}</Text>
)
async function open(userId: number) {
  server.signIn(userId)
  openLater('Store')
  const Store = () => (
    <>
      <EyewearEligibilityBanner />
      <EyewearEligibilityInfo />
    </>
  )
  const routes = {
    Store: screenOf(Store),
    RemainingUsages: screenOf(Params),
    SSAttestationUpload: screenOf(Params),
    SightHasChanged: screenSaying('Send us both prescriptions'),
    PolicyEndedHelp: screenSaying('Your cover can go on'),
  }
  await renderApp(testApp([glassesEligibility, { routes }]))
}

test.each([
  [101, 'See what you have left', 'RemainingUsages 301'],
  [101, 'Ask for an early renewal', 'Send us both prescriptions'],
  [141, 'Send my certificate of entitlement', 'SSAttestationUpload 342'],
  [154, 'See what you can do', 'Your cover can go on'],
])('what stands in the way of %i is said twice, and leads to their own record', async (id, way, page) => {
  await open(id)
  const links = await screen.findAllByRole('link', { name: way })
  expect(links).toHaveLength(2)
  fireEvent.press(links[0]!)
  await screen.findByText(page)
})

test('whoever has a first insurer isn’t asked to bring the statements here', async () => {
  await server.control('/fr/members/141/switches/second-insurer')
  await open(141)
  expect(await screen.findAllByText(/^Your other insurer pays first/)).toHaveLength(2)
  expect(screen.queryByRole('link')).toBeNull()
})

test('without the member’s own record, nothing leads to a page that needs it', async () => {
  server.fault({ path: '/users/101/beneficiaries', body: [] })
  await open(101)
  expect(await screen.findAllByText(/See what you have left/)).not.toHaveLength(0)
  expect(server.requests).toContain('GET /users/101/beneficiaries')
  expect(screen.queryByRole('link', { name: 'See what you have left' })).toBeNull()
})

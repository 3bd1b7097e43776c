import { act, screen } from '@testing-library/react-native'
import { frProofs } from '@local-server/fr/leaving/proofs'
import { dayOfMonth } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

const server = withLocalServer()

async function openProofs(userId: number) {
  await server.control('/fr/members/101/switches/portability-begins')
  server.signIn(userId)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AniDashboard'))
  await screen.findByText('Your portability')
}

test('a proof that was sent in the very first month shows with its refusal', async () => {
  server.world.state(frProofs).add({
    policyId: 401,
    type: 'unemployment_proof',
    month: dayOfMonth(0).slice(0, 7),
    status: 'invalid',
    rejectionReason: 'unreadable',
  })
  await openProofs(101)
  await screen.findByText(/^Refused/)
})

test('a partner with an account of his own reads that her proofs count for him too', async () => {
  await openProofs(102)
  await screen.findByText(/^Camille sends the proof/)
})

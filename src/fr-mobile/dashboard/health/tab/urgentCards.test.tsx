import { act, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { passwordHashes } from '@/encryption/passwordHashes'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(120_000)
const slowly = { timeout: 60_000 }
const server = withLocalServer()
// Without one, the health tab signs the member out.
jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })
// The rest of the tab stays held back, however slow the machine is.
jest.mock('@/shared/common-mobile/screens/useHoldBack', () => ({
  useHoldBack: (isAwaited: boolean) => isAwaited,
}))

test('what is urgent shows before the rest of the tab has arrived', async () => {
  server.signIn(101)
  server.fault({ path: '/gamification/walking_challenge/eligibility', hold: 'walk' })
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('HealthTab'))
  await screen.findByText('Flu vaccine', {}, slowly)
  expect(screen.queryByText('Find a practitioner')).toBeNull()

  await server.control('/release/walk')
  await screen.findByText('Find a practitioner', {}, slowly)
})

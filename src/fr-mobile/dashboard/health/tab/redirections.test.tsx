import { act, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { passwordHashes } from '@/encryption/passwordHashes'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { useStoredPlan } from '../screening/survey/useStoredPlan'

jest.setTimeout(120_000)
const slowly = { timeout: 60_000 }
const server = withLocalServer()
// Without one, the health tab signs the member out.
jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })

const Elsewhere = () => <Text>{useStoredPlan() ? 'The plan is known' : 'Elsewhere'}</Text>

const plan = { redirectTo: 'lifestyleScreeningActionPlan', redirectToParams: {} }

const showing = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)

async function openApp() {
  await renderApp({ ...FrApp, features: [...FrApp.features, { routes: { Elsewhere: screenOf(Elsewhere) } }] })
  await screen.findByText('Profile', {}, slowly)
}

async function goElsewhere() {
  act(() => rootNavigation.navigate('Elsewhere'))
  await screen.findByText('Elsewhere', {}, slowly)
}

test('an action plan that had to wait opens over the tab, not over what the member reads by then', async () => {
  server.signIn(101)
  server.fault({ path: '/medical_profile/collected_traits', hold: 'answers' })
  await openApp()
  act(() => rootNavigation.navigate('HealthTab', plan))
  await screen.findAllByText('Health', {}, slowly)
  await goElsewhere()

  await server.control('/release/answers')
  await screen.findByText('The plan is known', {}, slowly)
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Elsewhere')
  act(() => rootNavigation.goBack())
  await showing('LifestyleScreeningActionPlan')
  act(() => rootNavigation.goBack())
  await showing('HealthTab')
})

test('a link to a plan that the member doesn’t have says so, and leads back to what they were doing', async () => {
  server.signIn(140)
  await openApp()
  await goElsewhere()
  act(() => rootNavigation.navigate('HealthRedirection', plan))
  await screen.findByText('This no longer exists, or it belongs to another account.', {}, slowly)
  act(() => rootNavigation.goBack())
  await showing('Elsewhere')

  act(() => rootNavigation.navigate('HealthTab', plan))
  await showing('HealthRedirection')
  act(() => rootNavigation.goBack())
  await showing('HealthTab')
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({ redirectTo: undefined })
})

test('a doctor’s message opens above what the member does, also where its conversation lies below', async () => {
  server.signIn(101)
  await openApp()
  const conversation = { medicalConversationId: 'mc-1' }
  const message = { redirectTo: 'medicalConversation', redirectToParams: conversation }
  const opened = () => rootNavigation.getRootState()?.routes.map(({ name }) => name)
  act(() => rootNavigation.navigate('MedicalConversation', conversation))
  await goElsewhere()
  // Two notifications that have waited behind the lock open together.
  act(() => {
    rootNavigation.navigate('HealthRedirection', message)
    rootNavigation.navigate('Referral')
  })
  await showing('Referral')
  act(() => rootNavigation.goBack())
  await showing('MedicalConversation')
  await waitFor(() => expect(opened()).toEqual(['Dashboard', 'Elsewhere', 'MedicalConversation']), slowly)
})

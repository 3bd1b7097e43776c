import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 25_000 }

test('a partner isn’t asked for the proof that only the policy’s holder has, nor while nobody knows who that is', async () => {
  const path = '/users/102/beneficiaries'
  server.fault({ path, status: 400 })
  await server.control('/fr/members/101/switches/portability-begins')
  const policy = server.world.state(frMembers).byId(101)!.profile!.currentPolicy!
  policy.aniJustificationRequirement = 'missing'
  server.signIn(102)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('EyewearCheckout', { frameId: 851 }))
  await screen.findByText('Try again', {}, slowly)
  expect(screen.queryByText('Send proof')).toBeNull()
  server.fault({ path })
  fireEvent.press(screen.getByText('Try again'))
  expect(await screen.findByText(/^Camille has to send us their proof/, {}, slowly)).toBeVisible()
})

test('whoever has used their own allowance orders an adult’s frame for a daughter of 17', async () => {
  server.world.state(frMembers).byId(103)!.user.birthDate = '2009-03-21'
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('EyewearProductModal', { frameId: 805 }))
  await waitFor(() => expect(screen.getByRole('button', { name: 'Order' })).toBeEnabled(), slowly)
  fireEvent.press(screen.getByRole('button', { name: 'Order' }))
  await screen.findByText('Who are they for?', {}, slowly)
  // Her own date isn't the last word.
  expect(screen.getByText('Has your sight changed?')).toBeVisible()
  fireEvent.press(screen.getByText('Zoé'))
  fireEvent.press(await screen.findByText('No thanks', {}, slowly))
  await screen.findByText('A sun clip?', {}, slowly)
})

test('a parent with one child isn’t asked for whom: the prescription’s page says whose it wants', async () => {
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('EyewearCheckout', { frameId: 851 }))
  fireEvent.press(await screen.findByText('No thanks', {}, slowly))
  expect(await screen.findByText('Zoé’s prescription', {}, slowly)).toBeVisible()
})

test('a partner whose own insurer pays first isn’t shown as lacking a link, which would lead to taking it from them', async () => {
  await server.control('/fr/members/102/switches/second-insurer')
  await server.control('/fr/members/102/teletransmission', { status: 'no_teletransmission' })
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('EyewearCheckout', { frameId: 802 }))
  expect(await screen.findByText('Another insurer pays first', {}, slowly)).toBeVisible()
})

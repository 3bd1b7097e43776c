import { act, fireEvent, screen } from '@testing-library/react-native'
import { useEffect, useState, type PropsWithChildren } from 'react'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { queryClient } from '@/api-sdk/core'
import { useAddressQuery, useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { optics } from '../feature'
import { CheckoutDeliveryForm, type Delivery } from './CheckoutDeliveryForm'

const server = withLocalServer()
const Gate = ({ children }: PropsWithChildren) => (useCurrentUserQuery().data ? children : null)

let checkout: Delivery
let leaveOrReturn: () => void
function Flow() {
  const [known, setKnown] = useState<Delivery>({})
  const [isLeft, setIsLeft] = useState(false)
  useEffect(() => {
    checkout = known
    leaveOrReturn = () => setIsLeft(!isLeft)
  })
  const flow = {
    checkout: known,
    updateCheckout: (changes: Delivery) => setKnown((old) => ({ ...old, ...changes })),
  }
  if (isLeft) return null
  return <CheckoutDeliveryForm service="eyewear" description="" flow={flow} onDone={() => {}} />
}

async function open() {
  server.signIn(140)
  openLater('Flow')
  const routes = { Flow: screenOf(Flow) }
  await renderApp(testApp([optics, { routes }], { Provider: Gate, useFlagsQuery: useFeatureFlagsQuery }))
}

test('what was typed outlasts a step back, and a number overseas gets its code', async () => {
  await open()
  fireEvent.changeText(await screen.findByLabelText('Phone number'), '0692 12 34 56')
  fireEvent.changeText(screen.getByLabelText('Number and street'), '1 place Bellecour')
  act(() => leaveOrReturn())
  act(() => leaveOrReturn())
  expect(screen.getByDisplayValue('1 place Bellecour')).toBeTruthy()
  await act(async () => fireEvent.press(screen.getByText('Continue')))
  expect(checkout).toMatchObject({ address: { street: '1 place Bellecour' }, phone: '+262692123456' })
})

test('a home abroad isn’t filled in as one in France', async () => {
  const { user } = server.world.state(frMembers).byId(140)!
  user.address = { ...user.address!, postalCode: '66111', city: 'Saarbrücken', country: 'DE' }
  await open()
  await screen.findByLabelText('Town or city')
  expect(screen.queryByDisplayValue('Saarbrücken')).toBeNull()
})

test('the parcel isn’t offered to the home from before a move', async () => {
  const { address } = server.world.state(frMembers).byId(140)!.user
  queryClient.setQueryData(useAddressQuery.getKey(140), { ...address!, street: '3 rue Crébillon' })
  await open()
  expect(await screen.findByDisplayValue(address!.street)).toBeTruthy()
})

import { act, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { frDocuments } from '@local-server/fr/documents/documents'
import { frGlassesOrders } from '@local-server/fr/glasses/orders'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useEyewearFrameQuery } from '@/api-sdk/fr/glasses'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { GlassesCheckoutProvider } from './context'
import { usePlaceOrder } from './usePlaceOrder'

const server = withLocalServer()
const [CAMILLE, JULIEN, CHILDS_FRAME, PHOTO] = [101, 102, 851, 1207]
const julien = { userId: JULIEN, firstName: 'Julien', type: 'partner', canSubmitOrder: true }
const zoe = { userId: 103, firstName: 'Zoé', type: 'child', canSubmitOrder: true }
const order = {
  frameId: CHILDS_FRAME,
  blueFilterSelected: false,
  clipOnSelected: false,
  prescriptionId: PHOTO,
  address: {
    recipientName: 'Camille Moreau',
    street: '1 quai',
    postalCode: '69007',
    city: 'Lyon',
    country: 'France',
  },
  contact: { phone: '+33612345678' },
}

const flowFor = (wearer: typeof zoe) =>
  function Flow({ children }: PropsWithChildren) {
    const user = useCurrentUserQuery().data
    const frame = useEyewearFrameQuery(CHILDS_FRAME).data
    if (!user || !frame) return null
    return (
      <GlassesCheckoutProvider
        forKid
        grownUpIds={[]}
        frame={frame}
        start="EyewearCheckoutPrescription"
        beneficiary={wearer}
      >
        {children}
      </GlassesCheckoutProvider>
    )
  }

test.each([
  ['a child’s glasses', CAMILLE, zoe, 203],
  ['the member’s own', JULIEN, julien, 202],
])('%s aren’t ordered again by a new flow after a lost answer', async (_, member, wearer, profileId) => {
  const onPlaced = jest.fn()
  const provider = flowFor(wearer)
  const wanted = { ...order, beneficiaryUserId: wearer.userId }
  const ordered = () => server.world.state(frGlassesOrders).filter((one) => one.wearer === wearer.userId)
  const begin = async () => {
    const { result } = renderApiHook(server, () => usePlaceOrder(onPlaced), { as: member, provider })
    await waitFor(() => expect(result.current).toBeTruthy())
    return result
  }
  const photo = server.world.state(frDocuments).all.get(PHOTO)!
  photo.record.beneficiariesInsuranceProfileIds = [profileId]
  const before = ordered().length
  const first = await begin()
  server.fault({ path: '/eyewear/orders', method: 'POST', delay: 200, cut: 'after', times: 1 })
  let pressed: Promise<unknown> | undefined
  act(() => void (pressed = first.current.placeOrder(wanted)))
  await waitFor(() => expect(server.requests).toContain('POST /eyewear/orders'))
  server.offline = true
  await act(async () => pressed)
  server.offline = false
  // The server may name the member too.
  ordered()[0]!.firstName = wearer.firstName

  const second = await begin()
  await act(() => second.current.placeOrder(wanted))
  expect(onPlaced).toHaveBeenCalledTimes(1)
  expect(ordered()).toHaveLength(before + 1)
})

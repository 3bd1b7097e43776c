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
const [CAMILLE, ZOE, CHILDS_FRAME, PHOTO] = [101, 103, 851, 1207]
const zoe = { userId: ZOE, firstName: 'Zoé', type: 'child', canSubmitOrder: true }
const order = {
  frameId: CHILDS_FRAME,
  beneficiaryUserId: ZOE,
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

function Flow({ children }: PropsWithChildren) {
  const user = useCurrentUserQuery().data
  const frame = useEyewearFrameQuery(CHILDS_FRAME).data
  if (!user || !frame) return null
  return (
    <GlassesCheckoutProvider forKid frame={frame} start="EyewearCheckoutPrescription" beneficiary={zoe}>
      {children}
    </GlassesCheckoutProvider>
  )
}

test('a child’s glasses whose order was lost aren’t ordered again by a flow that is begun anew', async () => {
  const onPlaced = jest.fn()
  const begin = async () => {
    const { result } = renderApiHook(server, () => usePlaceOrder(onPlaced), { as: CAMILLE, provider: Flow })
    await waitFor(() => expect(result.current).toBeTruthy())
    return result
  }
  const photo = server.world.state(frDocuments).all.get(PHOTO)!
  photo.record.beneficiariesInsuranceProfileIds = [203]
  const first = await begin()
  server.fault({ path: '/eyewear/orders', method: 'POST', delay: 200, cut: 'after', times: 1 })
  let pressed: Promise<unknown> | undefined
  act(() => void (pressed = first.current.placeOrder(order)))
  await waitFor(() => expect(server.requests).toContain('POST /eyewear/orders'))
  server.offline = true
  await act(async () => pressed)
  server.offline = false

  const second = await begin()
  await act(() => second.current.placeOrder(order))
  expect(onPlaced).toHaveBeenCalledTimes(1)
  expect(server.world.state(frGlassesOrders).filter(({ wearer }) => wearer === ZOE)).toHaveLength(2)
})

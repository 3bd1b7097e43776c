import * as kit from '@stripe/stripe-react-native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import type { Fault } from '@local-server/faults'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { unconfirmed } from '@/foundation/unconfirmed'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { PAID } from '@/shared/common-mobile/payments/takePayment'
import { getConfig } from '../../../../config'
import { contactLenses as contactLensStore } from '../../../../shopping/contactLenses'
import { optics } from '../../optics/feature'
import { lensCheckout } from '../checkout/feature'
import { contactLenses } from '../feature'
import { lensProduct } from '../product/feature'
import { lensOrders } from './feature'

const server = withLocalServer()
const CANCEL = '/eyewear/contact_lens/orders/8502/cancel'

/** As the gate does, it draws nothing before the member is known. */
const Gate = ({ children }: PropsWithChildren) => (useCurrentUserQuery().data ? children : null)

async function open(page: string, as = 143) {
  server.signIn(as)
  openLater(page, { orderId: 8502 })
  await renderApp(
    testApp([contactLenses, lensProduct, lensCheckout, lensOrders, optics], {
      getConfig,
      Provider: Gate,
      useFlagsQuery: useFeatureFlagsQuery,
    }),
  )
}
async function openUnpaid(page = 'ContactLensOrder') {
  await server.control('/fr/lenses/orders/8502', { status: 'unpaid' })
  await open(page)
}
const cancelButton = () => screen.findByText('Cancel the order')
async function cancelWith(fault: Omit<Fault, 'path'>) {
  await openUnpaid()
  const cancel = await cancelButton()
  server.fault({ path: CANCEL, times: 1, ...fault })
  fireEvent.press(cancel)
}
const failure = () => screen.findByText(/We couldn’t cancel/)

test('an order that couldn’t be cancelled can still be paid, and says that the store delivers late', async () => {
  const metadata = { title: 'Lenses are late', description: 'They take a week more.' }
  await server.control('/fr/members/143/flags', { name: 'contact_lenses_disruption', metadata })
  await cancelWith({ status: 400 })
  await failure()
  expect(screen.getByText('Pay €12.90')).toBeTruthy()
  expect(screen.getByText('Lenses are late')).toBeTruthy()
})

test('the list of orders asks for no money that the member has paid', async () => {
  await server.control('/fr/lenses/orders/8502', { status: 'unpaid' })
  const { result } = renderApiHook(server, () => contactLensStore.useOrders!({ enabled: true }), { as: 143 })
  const tag = () => result.current.rows.find(({ id }) => id === '8502')?.tag?.color
  await waitFor(() => expect(tag()).toBe('negative'))
  act(() => unconfirmed.note(PAID, 'lens-order-8502', 1290))
  expect(tag()).toBe('pink')
})

test('a cancelled order is no failure, though the answer was lost', async () => {
  await cancelWith({ cut: 'after' })
  await screen.findByText('Order cancelled')
  await expect(failure()).rejects.toThrow('Unable to find')
})

test.each([
  ['canceled_by_user', 'Order cancelled', 0],
  ['canceled_by_optician', 'Order cancelled', 1],
  ['returned', 'Your return is registered', 1],
])('an order that is %s names no sum but what may have been paid', async (status, title, count) => {
  await server.control('/fr/lenses/orders/8502', { status })
  await open('ContactLensOrder')
  await screen.findByText(title)
  expect(screen.queryAllByText(/^If you paid €12.90/)).toHaveLength(count)
  expect(screen.queryByText(/^(Total|Paid):/)).toBeNull()
})

test('an order isn’t cancelled whose payment was approved after its sheet was closed, or still can be', async () => {
  await openUnpaid()
  fireEvent.press(await screen.findByText('Pay €12.90'))
  await waitFor(() => expect(kit.presentPaymentSheet).toHaveBeenCalled())
  const cancel = await cancelButton()
  const answer = jest.mocked(kit.retrievePaymentIntent)
  answer.mockResolvedValueOnce({ error: { type: 'api_connection_error' } } as never)
  fireEvent.press(cancel)
  await failure()
  // The line may also fail between two questions.
  answer.mockResolvedValueOnce({ paymentIntent: { status: 'RequiresAction' } } as never)
  answer.mockResolvedValueOnce({ error: { type: 'api_connection_error' } } as never)
  fireEvent.press(cancel)
  await screen.findByText(/still waiting at your bank/)
  answer.mockReset()
  answer.mockResolvedValue({ paymentIntent: { status: 'Succeeded' } } as never)
  fireEvent.press(cancel)
  await screen.findByText('Paid: €12.90')
  expect(server.requests).not.toContain(`POST ${CANCEL}`)
})

test('a cart that costs more because of an unpaid order leads to it, unless that order is from an earlier year', async () => {
  const { sdk } = renderApiHook(server, () => null, { as: 143 })
  const { post } = sdk.camelCaseApi
  const addBoxes = (quantity: number) =>
    post('/eyewear/contact_lens/cart/items', {
      items: [{ sku: '8201/-2.25/8.6/14.2', type: 'left_eye', quantity }],
    })
  await addBoxes(3)
  await openUnpaid('ContactLensCart')
  await screen.findByText('Order for €24.50')
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  expect(screen.queryByText(/of your allowance/)).toBeNull()

  await post('/eyewear/contact_lens/orders', {
    address: {
      recipient_name: 'Margaux',
      street: '1 quai',
      postal_code: '69007',
      city: 'Lyon',
      country: 'France',
    },
    contact: { phone: '+33612345678' },
    gender: 'F',
    first_name: '',
    last_name: '',
    prescription_id: 1221,
  })
  await addBoxes(1)
  await act(() => queryClient.invalidateQueries())
  await screen.findByText(/is using €100 of your allowance/)
  fireEvent.press(screen.getByText('See my order'))
  await cancelButton()
})

test('whoever orders before their cover begins reads in the cart that the allowance starts with it', async () => {
  const { sdk } = renderApiHook(server, () => null, { as: 142 })
  const items = [{ sku: '8201/-2.25/8.6/14.2', type: 'left_eye', quantity: 1 }]
  await sdk.camelCaseApi.post('/eyewear/contact_lens/cart/items', { items })
  await open('ContactLensCart', 142)
  await screen.findByText('Order for €24.90')
  await screen.findByText(/allowance starts with your cover/)
})

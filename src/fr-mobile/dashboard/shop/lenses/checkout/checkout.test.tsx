import * as kit from '@stripe/stripe-react-native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { authHelpers } from '@/api-sdk/core'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { localOrigin } from '@/platform/settings'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { getConfig } from '../../../../config'
import { customUpload } from '../../../papers/pages/feature'
import { optics } from '../../optics/feature'
import { contactLenses } from '../feature'
import { lensOrders } from '../orders/feature'
import { lensProduct } from '../product/feature'
import { lensCheckout } from './feature'
import { isThankedFor } from './steps'

const server = withLocalServer()
const LENSES = '/eyewear/contact_lens'
const sentTo = (path: string) => server.requests.filter((request) => request === `POST ${path}`).length

/** As the gate does, it draws nothing before the member is known. */
const Gate = ({ children }: PropsWithChildren) => (useCurrentUserQuery().data ? children : null)

/** As from another phone. */
const addToCart = (sku: string, type: string) =>
  fetch(`${localOrigin}/api${LENSES}/cart/items`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${authHelpers.get('token')}` },
    body: JSON.stringify({ items: [{ sku, type, quantity: 1 }] }),
  })

const sums = { total_amount: 0, covered_amount: 0, out_of_pocket: 0 }
const underWay = { id: 1, status: 'shipped', created_at: '2026-01-01T10:00:00Z', items: [], ...sums }

const features = [contactLenses, lensProduct, lensCheckout, lensOrders, optics, customUpload]

/** Malik has a bottle of solution in his cart, for which nobody needs a prescription. */
async function openCheckout() {
  server.signIn(140)
  await addToCart('SOL-360', 'solution')
  openLater('ContactLensCheckout')
  await renderApp(testApp(features, { getConfig, Provider: Gate }))
  fireEvent.changeText(await screen.findByLabelText('Phone number'), '06 12 34 56 78')
  fireEvent.press(screen.getByText('Continue'))
  return screen.findByText('Order and pay €12.90')
}

/** The member pays by a card that is accepted. */
function payBy(sheet: jest.MockedFunction<typeof kit.initPaymentSheet>) {
  jest.mocked(kit.presentPaymentSheet).mockImplementation(async () => {
    const secret = sheet.mock.lastCall?.[0].paymentIntentClientSecret
    await fetch(`${localOrigin}/outside/cards/confirm`, {
      method: 'POST',
      body: JSON.stringify({ key: 'pk_test_local_optics', secret, method: 'card' }),
    })
    return {} as never
  })
}

test('two presses and a lost answer make one order and one payment, which the insurer confirms', async () => {
  payBy(jest.mocked(kit.initPaymentSheet))
  const order = await openCheckout()
  server.fault({ path: `${LENSES}/orders`, method: 'POST', cut: 'after', times: 1 })
  fireEvent.press(order)
  fireEvent.press(order)
  await screen.findByText('Thank you for your order', {}, { timeout: 5000 })
  expect([sentTo(`${LENSES}/orders`), sentTo(`${LENSES}/stripe/intent`)]).toEqual([1, 1])

  fireEvent.press(screen.getByText('See my order'))
  await screen.findByText('Your order is being prepared')
})

/** The order is made, and neither its answer nor the list of orders arrives. */
async function orderUnseen() {
  const order = await openCheckout()
  server.fault({ path: `${LENSES}/orders`, method: 'POST', delay: 1000, cut: 'after', times: 1 })
  fireEvent.press(order)
  await waitFor(() => expect(sentTo(`${LENSES}/orders`)).toBe(1))
  server.offline = true
  await screen.findByText(/nothing will be done twice/, {}, { timeout: 5000 })
  server.offline = false
}

test('an order that was made unseen is found again, though the member went back to correct the address', async () => {
  payBy(jest.mocked(kit.initPaymentSheet))
  await orderUnseen()
  fireEvent.press(screen.getAllByLabelText('Go back').at(-1)!)
  await waitFor(() => expect(screen.queryByText('Check your order')).toBeNull())
  fireEvent.changeText(screen.getByLabelText('Number and street'), '2 rue Juste')
  fireEvent.press(screen.getByText('Continue'))
  await screen.findByText(/It stands, without anything you’ve changed since/)
  fireEvent.press(await screen.findByText('Pay €12.90'))
  await screen.findByText('Thank you for your order', {}, { timeout: 5000 })
  expect(sentTo(`${LENSES}/orders`)).toBe(1)
})

test('an order that was made unseen isn’t paid in place of what the member orders later', async () => {
  await orderUnseen()
  await act(async () => rootNavigation.navigate('Dashboard'))
  await addToCart('SOL-360', 'solution')
  await addToCart('SOL-360', 'solution')
  await act(async () => rootNavigation.navigate('ContactLensCheckout'))
  fireEvent.changeText(await screen.findByLabelText('Phone number'), '06 12 34 56 78')
  fireEvent.press(screen.getByText('Continue'))
  fireEvent.press(await screen.findByText('Order and pay €25.80'))
  await screen.findByText(/Your first order had gone through/)
  await screen.findByText('Pay €12.90')
  expect([sentTo(`${LENSES}/orders`), sentTo(`${LENSES}/stripe/intent`)]).toEqual([1, 0])
})

test('a payment that the insurer does not hear of can be neither made again nor taken back', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] })
  jest.mocked(kit.presentPaymentSheet).mockResolvedValue({} as never)
  fireEvent.press(await openCheckout())
  await screen.findByText(/its confirmation is taking longer/, {}, { timeout: 60_000 })
  expect(screen.getByText('Paid: €12.90')).toBeTruthy()
  expect(screen.queryByText('Pay €12.90')).toBeNull()
  expect(screen.queryByText('Cancel the order')).toBeNull()
  jest.useRealTimers()
})

test('whoever takes the last thing out has nothing left to order', async () => {
  await openCheckout()
  fireEvent.press(screen.getByLabelText(/Remove from cart: Solution Claire/))
  await waitFor(() => expect(screen.queryByText('Check your order')).toBeNull())
  expect(screen.getByText('Dashboard')).toBeTruthy()
  expect(sentTo(`${LENSES}/orders`)).toBe(0)
})

test('a removal that fails leaves the member where they are', async () => {
  await openCheckout()
  server.fault({ path: `${LENSES}/cart/items/*`, method: 'DELETE', status: 400, delay: 200, times: 1 })
  fireEvent.press(screen.getByLabelText(/Remove from cart: Solution Claire/))
  await waitFor(() => expect(screen.queryByText('Solution Claire')).toBeNull())
  await screen.findByText('Solution Claire')
  expect(screen.getByText('Check your order')).toBeTruthy()
})

test('nothing is ordered that was put into the cart elsewhere, before it was seen and has its prescription', async () => {
  fireEvent.press(
    await openCheckout().then(async (order) => {
      await addToCart('8201/-2.25/8.6/14.2', 'left_eye')
      return order
    }),
  )
  await screen.findByText(/Your cart has changed/)
  expect(sentTo(`${LENSES}/orders`)).toBe(0)
  await screen.findByText('Azur 1-Day')
  fireEvent.press(screen.getByText('Order and pay €12.90'))
  await screen.findByText(
    'Here you order lenses for yourself alone, with your own contact lens prescription.',
  )
})

test('an order that another one holds up says so', async () => {
  const order = await openCheckout()
  server.fault({ path: `${LENSES}/orders`, method: 'POST', status: 400, times: 1 })
  server.fault({ path: `${LENSES}/orders`, method: 'GET', body: [underWay] })
  fireEvent.press(order)
  await screen.findByText(/already have an order under way/)
})

test('an order of another phone isn’t taken for that of a try that was refused here', async () => {
  const order = await openCheckout()
  server.fault({ path: `${LENSES}/orders`, method: 'POST', status: 400, times: 1 })
  fireEvent.press(order)
  await screen.findByText(/couldn’t confirm your order/)
  const unpaid = { ...underWay, status: 'unpaid', out_of_pocket: 1290 }
  server.fault({ path: `${LENSES}/orders`, method: 'GET', body: [unpaid] })
  fireEvent.press(screen.getByLabelText(/Remove from cart: Solution Claire/))
  await waitFor(() => expect(screen.queryByText('Check your order')).toBeNull())
  expect(sentTo(`${LENSES}/stripe/intent`)).toBe(0)
  expect(screen.getByText('Dashboard')).toBeTruthy()
})

test('an order that came back cancelled gets no thanks', () => {
  const thanked = ['unpaid', 'paid', 'submitted', 'canceled_by_kivo'].filter((status) =>
    isThankedFor({ status }),
  )
  expect(thanked).toEqual(['paid', 'submitted'])
})

test('a link to a tab closes no prescription that isn’t sent yet', async () => {
  await openCheckout()
  const file = { fileUri: 'file:///prescription.pdf', mimeType: 'application/pdf' }
  await act(async () => rootNavigation.navigate('ContactLensCheckoutPrescriptionPreview', { file }))
  await screen.findByText('Confirm this document')
  await act(async () => rootNavigation.navigate('Dashboard'))
  await screen.findByText('Leave anyway')
  expect(screen.getByText('Confirm this document')).toBeTruthy()
})

test('what was copied from the prescription is still there after a look at the paper', async () => {
  await openCheckout()
  const copy = () => act(async () => rootNavigation.navigate('ContactLensCheckoutPrescriptionChecker'))
  await copy()
  fireEvent.changeText(await screen.findByLabelText('Right eye (OD), Sphere'), '-2,25')
  fireEvent.changeText(screen.getByLabelText('Addition'), '2')
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(screen.queryByLabelText('Addition')).toBeNull())
  await copy()
  expect(await screen.findByLabelText('Right eye (OD), Sphere')).toHaveDisplayValue('-2.25')
  expect(screen.getByLabelText('Addition')).toHaveDisplayValue('+2')
})

test('a member goes on with a paper that the opticians take for another kind, unless more is wrong with it', async () => {
  const doubt = (...types: string[]) =>
    server.fault({ path: '/eyewear/prescriptions/check', body: types.map((type) => ({ type })) })
  const check = async () => fireEvent.press(await screen.findByText('Check'))
  server.signIn(143)
  openLater('ContactLensCheckout')
  await renderApp(testApp(features, { getConfig, Provider: Gate }))
  fireEvent.press(await screen.findByText('Use a prescription from your documents'))
  fireEvent.press(await screen.findByText('Continue'))
  doubt('type')
  await check()
  fireEvent.press(await screen.findByText('Go on with this document'))
  doubt('type', 'date')
  await check()
  await screen.findByText('Find an ophthalmologist')
  expect(screen.queryByText('Go on with this document')).toBeNull()
  fireEvent.press(screen.getByText('Correct the values'))
  doubt('type')
  await check()
  await screen.findByLabelText('Phone number')
})

test('the insurer alone decides whether the allowance pays while reimbursements wait', async () => {
  server.signIn(158)
  await addToCart('8201/-1.75/8.6/14.2', 'right_eye')
  openLater('ContactLensCart')
  await renderApp(testApp(features, { getConfig, Provider: Gate }))
  await screen.findByRole('button', { name: 'Order for €0', disabled: false })
})

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { frGlassesOrders } from '@local-server/fr/glasses/orders'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { storeReview } from '@/platform/storeReview'
import { openLater, openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import { getConfig } from '../../../../config'
import { frStore } from '../../../../store/frStore'
import { optics } from '../../optics/feature'
import { glassesCheckout } from '../checkout/feature'
import { glasses } from '../feature'
import { glassesHelp } from '../help/feature'
import { glassesOrders } from './feature'
import { shownItems } from './shownItems'

const NOW = new Date('2026-06-30T12:00:00Z')
const delivered = { status: 'delivered', isInvoiced: false, isPartOfTestProgram: false }
const shownOf = (...order: Parameters<typeof shownItems>) =>
  Object.entries(shownItems(...order)).flatMap(([name, isShown]) => (isShown ? name : []))

describe('what the page of an order offers', () => {
  beforeEach(() => jest.useFakeTimers({ now: NOW }))
  afterEach(() => jest.useRealTimers())

  const early = { ...delivered, deliveredAt: '2026-05-31T12:00:00Z' }
  const late = { ...delivered, deliveredAt: '2026-05-30T12:00:00Z' }
  // prettier-ignore
  test.each<[string, Parameters<typeof shownItems>, string[]]>([
    ['on its way', [{ ...delivered, status: 'shipped' }], ['status']],
    ['of a status that is new', [{ ...delivered, status: 'in_customs' }], ['status']],
    ['30 days after the delivery', [early], ['rating', 'advice', 'optician', 'return']],
    ['31 days after it, where none are set', [late, 0], ['rating', 'optician', 'return']],
    ['31 days after it, where 31 are set', [late, 31], ['rating', 'advice', 'optician', 'return']],
    ['rated with no star', [{ ...late, testimonial: { rating: 0 } }], ['rating', 'optician', 'return']],
    ['rated, and invoiced', [{ ...late, testimonial: { rating: 1 }, isInvoiced: true }], ['optician']],
    ['of a test', [{ ...late, isPartOfTestProgram: true, isInvoiced: true }], ['testProgram', 'rating', 'optician']],
    ['of a test, returned', [{ ...late, status: 'returned', isPartOfTestProgram: true }], ['status']],
  ])('%s', (_, order, shown) => {
    expect(shownOf(...order)).toEqual(shown)
  })
})

const server = withLocalServer()

/** As the gate does, it draws nothing before the member is known. */
const Gate = ({ children }: PropsWithChildren) => (useCurrentUserQuery().data ? children : null)
const open = () =>
  renderApp(
    testApp([glasses, glassesOrders, glassesCheckout, glassesHelp, optics], {
      getConfig,
      store: frStore,
      Provider: Gate,
    }),
  )

test('the latest order that has arrived is the member’s own, and opens though its frame is gone', async () => {
  server.signIn(101)
  openLater('EyewearOrderRouter')
  await open()
  await screen.findByText('Delivery address')
  expect(screen.getByText('Amber')).toBeTruthy()
})

test('without a page, the way to the glasses tells their story, which can be closed', async () => {
  server.signIn(101)
  openLater('EyewearJourney')
  await open()
  await screen.findByText('Your glasses for €0')
  fireEvent.press(screen.getByLabelText('Close'))
  await waitFor(() => expect(screen.queryByText('Your glasses for €0')).toBeNull())
  expect(screen.getByText('Dashboard')).toBeTruthy()
})

test('who has no glasses yet is told so', async () => {
  server.signIn(102)
  openLater('EyewearOrderRouter')
  await open()
  expect(await screen.findByText('See my orders')).toBeTruthy()
})

test('five stars are sent once and ask for a review, and nobody asks for them again', async () => {
  const review = jest.spyOn(storeReview, 'request').mockResolvedValue()
  server.signIn(101)
  openLater('EyewearOrder', { orderId: '8102' })
  await open()
  fireEvent.press(await screen.findByLabelText('5 stars out of 5'))
  fireEvent.changeText(await screen.findByLabelText(/Tell us more/), 'Elle ne les quitte plus.')
  server.fault({ path: '/eyewear/orders/8102', method: 'PATCH', status: 400, times: 1 })
  const send = screen.getByText('Send my feedback')
  fireEvent.press(send)
  await screen.findByText(/hasn’t been sent/)
  expect(review).not.toHaveBeenCalled()
  fireEvent.press(send)
  fireEvent.press(send)
  await screen.findByText('Delivery address')
  await waitFor(() => expect(screen.queryByLabelText('5 stars out of 5')).toBeNull())
  expect(review).toHaveBeenCalledTimes(1)
  expect(server.requests.filter((one) => one.startsWith('PATCH'))).toHaveLength(2)
  const order = server.world.state(frGlassesOrders).find(({ id }) => id === 8102)
  expect(order?.testimonial).toEqual({ rating: 5, feedback: 'Elle ne les quitte plus.' })
})

test('an order to an island says there too that it takes longer', async () => {
  server.signIn(101)
  const [order] = server.world.state(frGlassesOrders)
  Object.assign(order!, { status: 'submitted', address: { ...order!.address, postalCode: '97200' } })
  openLater('EyewearOrder', { orderId: order!.id })
  await open()
  expect(await screen.findByText(/^Delivery to this address takes more than ten days/)).toBeVisible()
})

test('an opinion that is being written stays with its own glasses', async () => {
  server.signIn(101)
  const orders = server.world.state(frGlassesOrders)
  for (const order of orders) order.status = 'delivered'
  openLater('EyewearOrderFeedback', { orderId: 8102, rating: 2 })
  await open()
  fireEvent.changeText(await screen.findByLabelText(/Tell us more/), 'Zoé les perd.')
  await act(async () => openWhenReady('EyewearOrderFeedback', { orderId: 8103, rating: 5 }))
  fireEvent.press(screen.getByText('Send my feedback'))
  await waitFor(() =>
    expect(orders.map(({ testimonial }) => testimonial)).toEqual([
      { rating: 5, feedback: '' },
      null,
      { rating: 4 },
    ]),
  )
})

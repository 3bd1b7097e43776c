import { screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { shop } from '../feature'
import { lensOrders } from '../lenses/orders/feature'
import { optics } from '../optics/feature'
import { shopOrders } from './feature'

const server = withLocalServer()

test.each([
  ['12.80', 1],
  ['0.00', 0],
])('a cancelled order for €%s, of which nothing came back, says what to do: %i', async (price, count) => {
  const order = {
    id: '1',
    created_at: '2026-01-01T10:00:00Z',
    cancelled_at: '2026-01-02T10:00:00Z',
    fulfillments: [],
    total_price: price,
    total_refunded: null,
    // The storefront may leave out the rest of an address.
    shipping_address: { name: 'Camille Moreau', address1: '3 quai Fulchiron', city: 'Lyon' },
  }
  server.fault({ path: '/shop/shopify_orders', method: 'GET', body: [order] })
  server.signIn(101)
  openLater('ShopOrderScreen', { orderId: '1' })
  await renderApp(testApp([shop, optics, lensOrders, shopOrders]))
  await screen.findByText('Order cancelled')
  screen.getByText('Camille Moreau\n3 quai Fulchiron\nLyon')
  expect(screen.queryAllByText(/^If you paid €12.80 for it/)).toHaveLength(count)
  expect(screen.getAllByText('write to us')).toHaveLength(1 + count)
})

import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useShopifyOrders } from '@/api-sdk/fr/shop'
import { orderAnswer } from './orderAnswer'

const server = withLocalServer()

test.each([
  ['closed to the member has no orders', 403, false],
  ['that fails may have some', 400, true],
])('a store %s', async (_, status, hasFailed) => {
  server.fault({ path: '/shop/shopify_orders', status })
  const { result } = renderApiHook(server, () => orderAnswer(useShopifyOrders()), { as: 101 })
  await waitFor(() => expect(result.current).toMatchObject({ isFetched: true, hasFailed }))
})

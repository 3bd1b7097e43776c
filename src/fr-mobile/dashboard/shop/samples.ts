import { sampleRoutes } from '@test/routes/samples'
import { shopHelp } from './help/feature'
import { shopOrders } from './orders/feature'
import { shopProducts } from './products/feature'
import { shopProductPage } from './products/page/feature'

export const samples = {
  ...sampleRoutes(shopHelp, { KivoShopChatTriage: { context: 'eyewear' } }),
  ...sampleRoutes(shopOrders, { ShopOrderScreen: { orderId: '5501' } }),
  ...sampleRoutes(shopProducts, {
    ShopCollectionScreen: { collectionId: 'gid://shopify/Collection/1' },
  }),
  ...sampleRoutes(shopProductPage, { ShopProductScreen: { productId: 'gid://shopify/Product/11' } }),
}

import { sampleRoutes } from '@test/routes/samples'
import { glassesCheckout } from './glasses/checkout/feature'
import { glassesOrders } from './glasses/orders/feature'
import { glassesReturns } from './glasses/returns/feature'
import { glassesProduct } from './glasses/product/feature'
import { tryOn } from './glasses/try-on/feature'
import { shopHelp } from './help/feature'
import { lensCheckout } from './lenses/checkout/feature'
import { lensOrders } from './lenses/orders/feature'
import { lensProduct } from './lenses/product/feature'
import { optics } from './optics/feature'
import { shopOrders } from './orders/feature'
import { shopProducts } from './products/feature'
import { shopProductPage } from './products/page/feature'

export const samples = {
  ...sampleRoutes(
    glassesCheckout,
    {
      EyewearCheckout: { frameId: 802 },
      EyewearCheckoutDocumentPreview: {
        file: { fileUri: 'file:///proof.pdf', mimeType: 'application/pdf' },
      },
      EyewearCheckoutPrescriptionPreview: {
        file: { fileUri: 'file:///prescription.pdf', mimeType: 'application/pdf' },
      },
    },
    { member: 102 },
  ),
  ...sampleRoutes(glassesOrders, {
    EyewearOrder: { orderId: 8103 },
    EyewearOrderFeedback: { orderId: 8102 },
  }),
  ...sampleRoutes(glassesReturns, {
    EyewearReturnSurvey: { orderId: 8102 },
    KivoShopOrderReturnModal: { orderId: 8102 },
  }),
  ...sampleRoutes(glassesProduct, { EyewearProductModal: { frameId: 801 } }),
  ...sampleRoutes(tryOn, { EyewearVTOModal: { frameId: 801 } }),
  ...sampleRoutes(lensProduct, { ContactLensProduct: { productId: 8201 } }),
  ...sampleRoutes(
    lensCheckout,
    {
      ContactLensCheckoutPrescriptionPreview: {
        file: { fileUri: 'file:///prescription.pdf', mimeType: 'application/pdf' },
      },
    },
    // Her cart holds lenses already.
    { member: 143 },
  ),
  ...sampleRoutes(lensOrders, {
    ContactLensOrder: { orderId: 8501 },
    ContactLensOrderFeedback: { orderId: 8501 },
  }),
  ...sampleRoutes(optics, {
    EyewearCatalogFeedback: { context: 'glasses_catalog' },
    ContactLensCatalogFeedback: { context: 'contact_lens_catalog' },
    KivoShopOrderRatingModal: { orderId: 8501, type: 'contactLenses' },
  }),
  ...sampleRoutes(shopHelp, { KivoShopChatTriage: { context: 'eyewear' } }),
  ...sampleRoutes(shopOrders, { ShopOrderScreen: { orderId: '5501' } }),
  ...sampleRoutes(shopProducts, {
    ShopCollectionScreen: { collectionId: 'gid://shopify/Collection/1' },
  }),
  ...sampleRoutes(shopProductPage, { ShopProductScreen: { productId: 'gid://shopify/Product/11' } }),
}

import type { ShopProduct } from '@/api-sdk/storefront/records'
import { Text, VStack } from '@/design-system'
import { useShopMetadata } from '../../../../shopping/catalogue'
import { useT } from '../../../../typed'
import { SectionTitle } from './SectionTitle'

export function DeliverySection({ product }: { product: ShopProduct }) {
  const t = useT()
  const feesText = useShopMetadata().data?.deliveryFees?.productText
  const [min, max] = product.infos.brand.deliveryEstimation
  return (
    <VStack gap="$px16">
      <SectionTitle title={t('shop:shopProductScreen.delivery.title')} visual="TransportationBus" />
      <VStack gap="$px4">
        <Text>{t('shop:shopProductScreen.delivery.homeDelivery', { min, max })}</Text>
        {feesText ? <Text color="grey700">{feesText}</Text> : null}
      </VStack>
    </VStack>
  )
}

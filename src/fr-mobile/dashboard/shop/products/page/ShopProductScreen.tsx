import { useRef, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import {
  isCareProduct,
  isNutritionProduct,
  isTechProduct,
  type ShopProduct,
  type ShopVariant,
} from '@/api-sdk/storefront/records'
import { Screen, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useProduct } from '../../../../shopping/catalogue'
import { useStores } from '../../../../shopping/useStores'
import { useT, type FrScreen } from '../../../../typed'
import { TalkToDietitianCTA } from '../../../service-buttons/TalkToDietitianCTA'
import { AboutSection } from './AboutSection'
import { CompositionSection } from './CompositionSection'
import { DeliverySection } from './DeliverySection'
import { HowToUseSection } from './HowToUseSection'
import { InfosSection } from './InfosSection'
import { ProductFoot } from './ProductFoot'
import { ProductHeader } from './ProductHeader'
import { picturesOf, pictureSizeIn } from './pictures'
import { ProductVisuals, type VisualsHandle } from './ProductVisuals'
import { SpecificationsSection } from './SpecificationsSection'
import { UnsoldProduct } from './UnsoldProduct'

export default function ShopProductScreen({ route }: FrScreen<'ShopProductScreen'>) {
  const query = useProduct(route.params)
  if (query.data) return <ProductPage product={query.data} />
  // What the cache knew may be out of date: it is in stock again.
  if (query.data === null && !query.isFetching) return <UnsoldProduct />
  return <PendingPage queries={[query]} />
}

function ProductPage({ product }: { product: ShopProduct }) {
  const t = useT()
  // A notification or a link may bring somebody who has no access to the shop.
  const access = useStores('wellbeing')
  const pictureSize = pictureSizeIn(useWindowDimensions())
  const pictures = picturesOf(product)
  const visuals = useRef<VisualsHandle>(null)
  const [selectedId, setSelectedId] = useState(product.variants[0]?.id)
  // When it is sold out meanwhile, no other size or colour may take its place unasked.
  const variant = selectedId ? product.variants.find(({ id }) => id === selectedId) : product.variants[0]

  function select({ id, image }: ShopVariant) {
    setSelectedId(id)
    visuals.current?.show(pictures.findIndex(({ url }) => url === image.url))
  }

  return (
    <Screen.Container backgroundColor="white">
      <ProductHeader title={product.title} pictureHeight={pictureSize.height} />
      <Screen.ScrollView edges={[]}>
        <ProductVisuals
          ref={visuals}
          title={product.title}
          pictures={pictures.map(({ url }) => (
            <Image key={url} source={url} style={{ flex: 1 }} />
          ))}
          size={pictureSize}
        />
        <VStack gap="$px32" sx={{ paddingHorizontal: '$px16', paddingVertical: '$px24' }}>
          <InfosSection product={product} selectedVariant={variant} onVariantSelected={select} />
          {isCareProduct(product) && (
            <>
              <HowToUseSection product={product} />
              <CompositionSection product={product} />
            </>
          )}
          {isTechProduct(product) && (
            <>
              <AboutSection product={product} />
              <SpecificationsSection product={product} />
            </>
          )}
          <DeliverySection product={product} />
          {isNutritionProduct(product) && (
            <TalkToDietitianCTA
              type="serviceButton"
              title={t('shop:dietitianCTA.titleProductDetails')}
              subtitle={t('shop:dietitianCTA.subtitleProductDetails')}
            />
          )}
        </VStack>
      </Screen.ScrollView>
      {access.isShown({ type: 'wellbeing' }) && (
        <ProductFoot variant={variant} isSold={product.variants.length > 0} />
      )}
      {access.hasFailed && (
        <Screen.FixedActionArea>
          <IncompleteNotice message={t('commonMobile:sectionNotLoaded')} onRetry={access.refetch} />
        </Screen.FixedActionArea>
      )}
    </Screen.Container>
  )
}

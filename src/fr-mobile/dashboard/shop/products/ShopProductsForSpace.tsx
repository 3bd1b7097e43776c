import { Screen } from '@/design-system'
import { Section, SectionTitle } from '@/features/programs/cards/Section'
import { useSpaceProducts } from '../../../shopping/catalogue'
import { useRedirectToShop } from '../../../shopping/useRedirectToShop'
import { useCanOpenStore } from '../../../shopping/useStores'
import { useT } from '../../../typed'
import { HorizontalProductListing } from './HorizontalProductListing'
import { ShopProductCard } from './ShopProductCard'
import { ShopSeeAllCard } from './ShopSeeAllCard'
import { useShopDestinations } from './useShopDestinations'

const TITLED = ['mind', 'back-pain', 'sleep', 'nutrition', 'skin', 'sex', 'baby', 'woman'] as const

/** What the shop sells on the topic of a health space. Nothing while there is nothing to show. */
export function ShopProductsForSpace({ spaceSlug }: { spaceSlug: string }) {
  const t = useT()
  const redirectToShop = useRedirectToShop()
  const { showProduct } = useShopDestinations()
  const products = useSpaceProducts({ spaceSlug }, { enabled: useCanOpenStore('wellbeing') }).data
  if (!products?.length) return null

  const titled = TITLED.find((slug) => slug === spaceSlug)
  return (
    <Section>
      <Screen.Wrapper unwrap>
        <HorizontalProductListing
          title={titled && <SectionTitle title={t(`shop:shopProductsForSpace.space.${titled}`)} />}
          products={products}
          maxProducts={products.length}
          getProductId={({ id }) => id}
          renderProduct={(product) => <ShopProductCard product={product} onPress={showProduct} />}
          renderSeeAllCard={() => (
            <ShopSeeAllCard
              title={t('shop:shopProductsForSpace.cta')}
              onPress={() => redirectToShop({ storeType: 'wellbeing' })}
            />
          )}
        />
      </Screen.Wrapper>
    </Section>
  )
}

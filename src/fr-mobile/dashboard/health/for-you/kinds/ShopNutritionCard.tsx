/*
 * Offers the shop's nutrition products and a dietitian on one card, for members who can open the
 * wellbeing store. The outer component checks that right, and the inner one waits for the shop's
 * collections before it draws. A press on the card or on its first button takes the same path:
 * track, go to the store, then open the collection if it was found.
 */
import { Button, HStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useShopCollections } from '../../../../shopping/catalogue'
import { useRedirectToShop } from '../../../../shopping/useRedirectToShop'
import { useCanOpenStore } from '../../../../shopping/useStores'
import { useFrNavigation, useT } from '../../../../typed'
import { TalkToDietitianCTA } from '../../../service-buttons/TalkToDietitianCTA'
import { ctasOf } from '../actions'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { RichCardBase2 } from '../bases/RichCardBase2'
import { images } from '../images/images'

/** So the storefront calls it, in every language. */
const COLLECTION = 'Nutrition'

/** What to eat: the shop's products for it, and somebody to ask. */
export function ShopNutritionCard(props: ForYouCardProps) {
  // Being a component of its own lets Nutrition use its hooks, the collections query among them,
  // only where the store is open. The false that comes out otherwise draws nothing.
  return useCanOpenStore('wellbeing') && <Nutrition {...props} />
}

function Nutrition({ item, shadow }: ForYouCardProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const redirectToShop = useRedirectToShop()
  const { trackEvent } = useTracking()
  const { data, isFetched } = useShopCollections()
  // Pressed sooner, it would end at the store's first page.
  if (!isFetched) return null
  // An exact match, capital letter included. If none is found, or no data came, the press still
  // leads to the store.
  const collection = data?.find(({ title }) => title === COLLECTION)

  function openShop() {
    trackEvent({ name: 'banner_clicked', properties: { name: 'for_you_shop_nutrition' } })
    redirectToShop({ storeType: 'wellbeing' })
    // Comes after the redirect, so that the collection is the last place asked for.
    if (collection) navigation.navigate('ShopCollectionScreen', { collectionId: collection.id })
  }

  // The item's own call to action is taken out because the children below bring the buttons; its
  // title is still read from the untouched item for the first of them.
  return (
    <RichCardBase2
      item={{ ...item, cta: undefined }}
      shadow={shadow}
      backgroundImage={images.shop_nutrition}
      onPress={openShop}
    >
      <HStack gap="$px8" sx={{ flexWrap: 'wrap', justifyContent: 'center' }}>
        <Button size="sm" onPress={openShop}>
          {ctasOf(item)[0]?.title ?? t('shop:shopExtract.card.cta')}
        </Button>
        <TalkToDietitianCTA
          type="button"
          size="sm"
          variant="secondary"
          title={t('shop:dietitianCTA.titleNutritionCard')}
        />
      </HStack>
    </RichCardBase2>
  )
}

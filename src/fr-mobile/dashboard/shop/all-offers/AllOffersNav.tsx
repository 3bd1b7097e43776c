import { Box, Screen } from '@/design-system'
import { ScreenFlatList } from '@/design-system/screen/lists'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { stores, type OfferRow, type StoreType } from '../../../shopping/stores'
import { useRedirectToShop } from '../../../shopping/useRedirectToShop'
import { useOpen, useT } from '../../../typed'
import { BaseProductCard } from '../products/BaseProductCard'
import { HorizontalProductListing } from '../products/HorizontalProductListing'
import { ShopSeeAllCard } from '../products/ShopSeeAllCard'
import { LoadingStore } from '../tab/StoreContent'
import { useStoreTabs } from '../tab/useStoreTabs'

const MAX_PRODUCTS = 10

/** A little of each store, in the order of their tabs. */
export default function AllOffersNav() {
  const t = useT()
  const { selling } = useStoreTabs()
  const offers = stores.map((store) => {
    const tab = selling.find((one) => one.store === store)
    return { type: store.type, tab, rows: store.useOffers({ enabled: tab !== undefined }) }
  })
  // Or rows would push away what the member already looks at.
  if (offers.some(({ tab, rows }) => tab && !rows && !tab.catalogue.hasFailed)) return <LoadingStore />

  const failed = selling.filter(({ catalogue }) => catalogue.hasFailed)
  const rows = offers.flatMap(({ tab, type, rows: own = [] }) =>
    tab ? own.map((row) => ({ ...row, type })) : [],
  )
  return (
    <ScreenFlatList
      data={rows}
      keyExtractor={({ type, id }) => `${type} ${id}`}
      // A store may hold fifty collections.
      initialNumToRender={3}
      windowSize={3}
      contentContainerStyle={{ paddingVertical: 16 }}
      ListHeaderComponent={
        failed.length > 0 ? (
          <Screen.Wrapper style={{ marginBottom: GAP }}>
            <IncompleteNotice
              message={t('commonMobile:sectionNotLoaded')}
              onRetry={() => Promise.all(failed.map(({ catalogue }) => catalogue.refetch()))}
            />
          </Screen.Wrapper>
        ) : null
      }
      renderItem={({ item }) => <Offers {...item} />}
    />
  )
}

const GAP = 24

function Offers({ type, title, tags, products }: OfferRow & { type: StoreType }) {
  const open = useOpen()
  const redirectToShop = useRedirectToShop()
  const seeAll = () => redirectToShop({ storeType: type })
  return (
    <Box sx={{ marginBottom: GAP }}>
      <HorizontalProductListing
        {...{ title, tags, products }}
        maxProducts={MAX_PRODUCTS}
        onSeeAll={seeAll}
        getProductId={({ id }) => id}
        renderProduct={({ target, card }) => (
          <BaseProductCard {...card} onPress={open(target.name, target.params)} />
        )}
        renderSeeAllCard={() => <ShopSeeAllCard onPress={seeAll} />}
      />
    </Box>
  )
}

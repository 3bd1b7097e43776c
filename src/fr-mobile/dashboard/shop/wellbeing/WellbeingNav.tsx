import { useDeferredValue, useEffect, useMemo, useState } from 'react'
import { Box, Screen, Text, VStack } from '@/design-system'
import { ScreenFlatList } from '@/design-system/screen/lists'
import { useStoredBoolean } from '@/foundation/stored'
import { useShopCollections } from '../../../shopping/catalogue'
import { VISITED_KEY } from '../../../shopping/wellbeing'
import { useT } from '../../../typed'
import { BerriesCard } from '../berries/BerriesCard'
import { SearchLine } from '../products/SearchLine'
import { ShopCollectionSelection } from '../products/ShopCollectionSelection'
import { searchProducts } from '../products/useFilteredProducts'
import { useShopDestinations } from '../products/useShopDestinations'

/** The wellbeing store: a row for each collection, which a search narrows. */
export default function WellbeingNav() {
  const t = useT()
  const collections = useShopCollections().data
  const [search, setSearch] = useState('')
  // The next key may come while the rows change.
  const searchQuery = useDeferredValue(search)
  const isFound = useMemo(
    () =>
      !searchQuery || collections?.some(({ products }) => searchProducts(products, searchQuery).length > 0),
    [collections, searchQuery],
  )
  const { seeAll, showProduct } = useShopDestinations()

  const [hasVisited, setHasVisited] = useStoredBoolean(VISITED_KEY)
  useEffect(() => {
    if (!hasVisited) setHasVisited(true)
  }, [hasVisited, setHasVisited])

  return (
    <ScreenFlatList
      data={collections}
      extraData={searchQuery}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      // A store may hold fifty collections.
      initialNumToRender={3}
      windowSize={3}
      contentContainerStyle={{ paddingVertical: 16 }}
      ListHeaderComponent={
        <Screen.Wrapper style={{ marginBottom: GAP }}>
          <SearchLine onSearch={setSearch} />
          <Box role="status">
            {isFound === false && (
              <Text color="grey700" sx={{ marginTop: '$px16' }}>
                {t('shop:common.nothingFound')}
              </Text>
            )}
          </Box>
        </Screen.Wrapper>
      }
      renderItem={({ item }) => (
        <VStack sx={{ marginBottom: GAP }}>
          <ShopCollectionSelection
            collection={item}
            maxProducts={5}
            searchQuery={searchQuery}
            onSeeAll={seeAll}
            onShowProduct={showProduct}
          />
        </VStack>
      )}
      ListFooterComponent={
        <Screen.Wrapper>
          <BerriesCard size="lg" />
        </Screen.Wrapper>
      }
    />
  )
}

const GAP = 24

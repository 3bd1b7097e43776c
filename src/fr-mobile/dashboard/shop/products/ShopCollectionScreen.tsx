import { useWindowDimensions } from 'react-native'
import type { ShopCollection } from '@/api-sdk/storefront/records'
import { Box, Screen, screenHorizontalPadding, Spacer } from '@/design-system'
import { ScreenFlatList } from '@/design-system/screen/lists'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useCollectionById } from '../../../shopping/catalogue'
import type { FrScreen } from '../../../typed'
import { CartIcon } from '../tab/CartIcon'
import { ShopProductCard } from './ShopProductCard'
import { ShopTagListView } from './ShopTagListView'
import { useShopDestinations } from './useShopDestinations'

export default function ShopCollectionScreen({ route }: FrScreen<'ShopCollectionScreen'>) {
  const query = useCollectionById(route.params.collectionId)
  return query.data ? <Collection collection={query.data} /> : <PendingPage queries={[query]} mayBeGone />
}

const GAP = 12

function Collection({ collection: { title, tags, products } }: { collection: ShopCollection }) {
  const { showProduct } = useShopDestinations()
  const width = (useWindowDimensions().width - 2 * screenHorizontalPadding - GAP) / 2
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} rightItem={<CartIcon />} />
      <ScreenFlatList
        data={products}
        keyExtractor={({ id }) => id}
        numColumns={2}
        columnWrapperStyle={{ gap: GAP, paddingHorizontal: screenHorizontalPadding }}
        ItemSeparatorComponent={() => <Spacer size="$px24" />}
        ListHeaderComponent={
          <Screen.Title
            title={title}
            footer={
              tags.length > 0 && (
                <Box sx={{ marginTop: '$px8' }}>
                  <ShopTagListView tags={tags} />
                </Box>
              )
            }
          />
        }
        renderItem={({ item }) => (
          <ShopProductCard product={item} imgWidth={width} imgHeight={width} onPress={showProduct} />
        )}
      />
    </Screen.Container>
  )
}

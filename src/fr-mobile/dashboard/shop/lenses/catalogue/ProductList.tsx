import { useCallback, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { Screen, screenHorizontalPadding } from '@/design-system'
import { useFrNavigation } from '../../../../typed'
import { useMemberCartAndRemainingForfait } from '../../../../shopping/lenses/prices'
import { ContactLensCatalogProduct } from './ContactLensCatalogProduct'

interface Props {
  products: readonly ContactLensProduct[]
  /** They scroll with the products. */
  header?: ReactElement
  footer?: ReactElement
}

/** Products under one another, each at what it costs the member. It recycles its rows. */
export function ProductList({ products, header, footer }: Props) {
  const navigation = useFrNavigation()
  const { currentRemainingForfaitAmount: allowance } = useMemberCartAndRemainingForfait()
  const open = useCallback(
    ({ id }: ContactLensProduct) => navigation.navigate('ContactLensProduct', { productId: id }),
    [navigation],
  )
  return (
    <Screen.FlashList
      data={products}
      extraData={allowance}
      keyExtractor={({ id }) => String(id)}
      keyboardShouldPersistTaps="handled"
      // A browser would keep twice as many rows in the page as the screen shows.
      drawDistance={200}
      maxItemsInRecyclePool={3}
      maintainVisibleContentPosition={STAYS_PUT}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <ContactLensCatalogProduct product={item} allowance={allowance} onPress={open} />
        </View>
      )}
    />
  )
}

// Or the list would scroll away from what a filter brings back above its rows.
const STAYS_PUT = { disabled: true }

const styles = StyleSheet.create({
  row: { paddingHorizontal: screenHorizontalPadding, paddingBottom: 16 },
})

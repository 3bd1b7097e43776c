import { useWindowDimensions } from 'react-native'
import { Box, Button, EmptyPlaceholder, Plimsy, Screen } from '@/design-system'
import { useFrNavigation, useT } from '../../../typed'

/** Fills what its page leaves free. */
export function EmptyCartPlaceholder() {
  const t = useT()
  const navigation = useFrNavigation()
  const { width } = useWindowDimensions()
  return (
    <Screen.ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between' }}>
      <EmptyPlaceholder
        icon={{ visual: 'StoreBasket' }}
        title={t('kivoShop:cart.empty.title')}
        subtitle={t('kivoShop:cart.empty.subtitle')}
        style={{ flexGrow: 1 }}
      >
        {/* Without parameters, so that the shop stays on the store where the member was. */}
        <Button variant="secondary" onPress={() => navigation.navigate('ShopTab')}>
          {t('kivoShop:cart.backToShopping')}
        </Button>
      </EmptyPlaceholder>
      <Box sx={{ alignItems: 'center', overflow: 'hidden' }}>
        <Plimsy expression="sleeping" size={Math.min(width, 400) / 2} />
      </Box>
    </Screen.ScrollView>
  )
}

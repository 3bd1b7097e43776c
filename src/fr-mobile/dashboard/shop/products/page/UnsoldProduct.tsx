import { Button, EmptyPlaceholder, Screen } from '@/design-system'
import { useRedirectToShop } from '../../../../shopping/useRedirectToShop'
import { useCanOpenStore } from '../../../../shopping/useStores'
import { useT } from '../../../../typed'

/** In place of a product that is sold out, has left the shop, or never was in it: the storefront doesn't tell which. */
export function UnsoldProduct() {
  const t = useT()
  const redirectToShop = useRedirectToShop()
  const canOpenShop = useCanOpenStore('wellbeing')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <EmptyPlaceholder
          icon={{ visual: 'StoreBasket' }}
          title={t('shop:shopProductScreen.unsold.title')}
          subtitle={t('shop:shopProductScreen.unsold.subtitle')}
        >
          {canOpenShop && (
            <Button onPress={() => redirectToShop({ storeType: 'wellbeing' })}>
              {t('shop:shopProductScreen.unsold.cta')}
            </Button>
          )}
        </EmptyPlaceholder>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

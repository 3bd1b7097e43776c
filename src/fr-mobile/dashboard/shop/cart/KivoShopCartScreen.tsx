import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { Alert, Icon, Screen, VStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useShopCarts } from '../../../shopping/useShopCarts'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { NoProducts } from '../tab/NoProducts'
import { EmptyCartPlaceholder } from './EmptyCartPlaceholder'
import { StoreCart } from './StoreCart'

/** The carts of several stores, each with its own way to pay. */
export default function KivoShopCartScreen({ navigation }: FrScreen<'KivoShopCart'>) {
  const t = useT()
  const open = useOpen()
  const { only, fullStores, isCartFetched, hasFailed, refetch, redirectToCart } = useShopCarts()
  const title = t('kivoShop:cart.title')

  // A single cart has a page of its own: it opens for a member who came before the carts were known. One who has seen
  // several here has just emptied the others.
  const [hasShownSeveral, setHasShownSeveral] = useState(false)
  if (fullStores.length > 1 && !hasShownSeveral) setHasShownSeveral(true)
  const leave = useLatest(() => (hasShownSeveral ? navigation.goBack() : redirectToCart({ replace: true })))
  const isNeeded = only === undefined
  useFocusEffect(
    useCallback(() => {
      if (!isNeeded) leave.current()
    }, [isNeeded, leave]),
  )

  if (!isCartFetched || !isNeeded) return <LoadingScreenContainer title={title} />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} title={title} />
      {fullStores.length === 0 ? (
        <>
          <Screen.Title title={title} />
          {hasFailed ? <NoProducts reason="failed" onRetry={refetch} /> : <EmptyCartPlaceholder />}
        </>
      ) : (
        <Screen.ScrollView>
          <Screen.Title title={title} />
          <Screen.Wrapper>
            <VStack gap="$px32">
              {hasFailed && (
                <IncompleteNotice message={t('commonMobile:sectionNotLoaded')} onRetry={refetch} />
              )}
              {fullStores.map(
                ({ type, cart }) =>
                  cart && (
                    <StoreCart key={type} cart={cart} onPress={open(cart.target.name, cart.target.params)} />
                  ),
              )}
              {fullStores.length > 1 && (
                <Alert
                  icon={<Icon visual="RoundedHelp" />}
                  title={t('kivoShop:cart.alert.title')}
                  description={t('kivoShop:cart.alert.message')}
                />
              )}
            </VStack>
          </Screen.Wrapper>
        </Screen.ScrollView>
      )}
    </Screen.Container>
  )
}

import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, HStack, Screen, TabList } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useLogScreen } from '@/shared/common-mobile/tracking/useTrackRoute'
import { useShopCarts } from '../../../shopping/useShopCarts'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { usePaidCart } from '../checkout/usePaidCart'
import { ChatTriageButton } from '../help/triage/ChatTriageButton'
import { CartIcon } from './CartIcon'
import { HeaderIcon } from './HeaderIcon'
import { KivoShopFinalizeOrderModal } from './KivoShopFinalizeOrderModal'
import { NoProducts } from './NoProducts'
import { OrdersIcon } from './OrdersIcon'
import { LoadingStore, StoreContent } from './StoreContent'
import { useChosenStore } from './useChosenStore'
import { useFinalizeOrder } from './useFinalizeOrder'
import { useStoreTabs } from './useStoreTabs'

/** Kept free until the stores are known, so that their tabs push nothing down. */
const TABS_HEIGHT = 49

export default function ShopTabScreen({ navigation, route }: FrScreen<'ShopTab'>) {
  const t = useT()
  const open = useOpen()
  const { top } = useSafeAreaInsets()
  const banner = usePolicyBanner()
  const { chosen, choose, visit } = useChosenStore(route.params)
  const { access, hasAccess, tabs } = useStoreTabs()
  const selected = tabs.find(({ store }) => store.type === chosen?.storeType) ?? tabs[0]

  const logScreen = useLogScreen()
  const trackedAs = selected?.store.trackedAs
  useFocusEffect(
    useCallback(() => {
      if (trackedAs) logScreen(trackedAs)
    }, [trackedAs, logScreen]),
  )

  const { only, redirectToCart } = useShopCarts()
  const { isAsking, stopAsking } = useFinalizeOrder(navigation, only)

  function content() {
    if (selected?.catalogue.hasFailed)
      return <NoProducts reason="failed" onRetry={selected.catalogue.refetch} />
    if (selected?.catalogue.isFetched) {
      const { type } = selected.store
      const storeFeature = chosen?.storeType === type ? chosen.storeFeature : undefined
      return <StoreContent key={type} {...{ type, storeFeature, visit }} />
    }
    if (selected || !access.isEligibilityFetched) return <LoadingStore />
    if (access.hasFailed) return <NoProducts reason="failed" onRetry={access.refetch} />
    return <NoProducts reason={hasAccess ? 'noProducts' : 'noAccess'} />
  }

  return (
    <Screen.Container>
      <Screen.Gradient variant="orange-to-purple-header" animated maxHeightWhenCollapsed={top + 72} />
      <Screen.Nav
        isRoot
        title={t('kivoShop:mainTitle.shop')}
        banner={banner}
        rightItem={
          <HStack gap="$px20">
            <OrdersIcon onPress={open('KivoShopOrders')} />
            <CartIcon />
            <HeaderIcon
              visual="RoundedInfoLine"
              label={t('kivoShop:header.help')}
              onPress={open('KivoShopHelp')}
            />
          </HStack>
        }
      />
      {!access.isEligibilityFetched && <Box sx={{ height: TABS_HEIGHT }} />}
      {tabs.length > 0 && (
        <TabList
          aria-label={t('kivoShop:mainTitle.shop')}
          items={tabs.map(({ store, isNew }) => ({ title: t(store.title), withBadge: isNew }))}
          contentContainerStyle={{ paddingHorizontal: 4 }}
          selectedIndex={tabs.findIndex((tab) => tab === selected)}
          onPress={(index) => choose({ storeType: tabs[index]?.store.type })}
        />
      )}
      {access.hasFailed && tabs.length > 0 && (
        <Screen.Wrapper style={{ paddingTop: 16 }}>
          <IncompleteNotice message={t('commonMobile:sectionNotLoaded')} onRetry={access.refetch} />
        </Screen.Wrapper>
      )}
      {content()}
      <PaidUnseen />
      {selected?.store.chat && <ChatTriageButton context={selected.store.chat} />}
      <KivoShopFinalizeOrderModal
        isVisible={isAsking}
        store={only}
        onClose={stopAsking}
        onPress={() => {
          stopAsking()
          redirectToCart()
        }}
      />
    </Screen.Container>
  )
}

/** A member whose app was closed while they paid looks for their order here: its cart has no page any more. */
function PaidUnseen() {
  usePaidCart()
  return null
}

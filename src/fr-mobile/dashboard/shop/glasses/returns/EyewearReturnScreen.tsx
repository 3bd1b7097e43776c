import { useState } from 'react'
import { listedSoFar, type Id } from '@/api-sdk/core'
import { useEyewearOrdersQuery } from '@/api-sdk/fr/glassesOrders'
import { Box, Icon, ListItem, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { orderSubtitle } from '../../../../shopping/optics/orderSubtitle'
import { useT, type FrScreen } from '../../../../typed'
import { isReturnable } from './isReturnable'
import { ReturnHelp } from './ReturnHelp'
import { ReturnSurvey } from './ReturnSurvey'

/** Finds out which glasses go back. Without any, it tells how a return works. */
export default function EyewearReturnScreen({ navigation, route }: FrScreen<'EyewearReturn'>) {
  const t = useT()
  const given = route.params?.orderId
  const orders = useEyewearOrdersQuery({ withKids: true, enabled: !given, refetchOnMount: 'always' })
  const returnable = listedSoFar(orders.data).filter(isReturnable)
  const isOnlyOne = returnable.length === 1 && !orders.isIncomplete
  // Decided once, by a fresh list: after its survey, an order isn't among them any more.
  const [found, setFound] = useState<{ orderId?: Id }>()
  if (!found && orders.data && !orders.isFetching && !orders.error)
    setFound({ orderId: isOnlyOne ? returnable[0]?.id : undefined })

  const orderId = given ?? found?.orderId
  if (orderId) return <ReturnSurvey orderId={orderId} />
  const title = t('eyewear:returnSurvey.selectGlasses')
  if (!found) return <PendingPage queries={[orders]} title={title} mayBeGone={Boolean(orders.error)} />
  if (!returnable.length && !orders.isIncomplete) return <ReturnHelp isUnderWay={false} />
  return (
    <ScreenContainer title={title}>
      {orders.isIncomplete && <IncompleteNotice onRetry={orders.refetch} />}
      <VStack>
        {returnable.map((order) => (
          <ListItem
            key={order.id}
            title={order.frame.name}
            subtitle={orderSubtitle(order)}
            decorProps={{ type: 'custom', component: <Picture uri={order.frame.images[0]?.smallUri} /> }}
            onPress={() => navigation.navigate('EyewearReturnSurvey', { orderId: order.id })}
          />
        ))}
      </VStack>
    </ScreenContainer>
  )
}

const Picture = ({ uri }: { uri?: string }) => (
  <Box
    sx={{
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: '$px12',
      overflow: 'hidden',
      backgroundColor: 'grey100',
    }}
  >
    {uri ? (
      <Image source={uri} accessibilityLabel="" contentFit="contain" style={{ width: 48, height: 48 }} />
    ) : (
      <Icon visual="Glasses" color="grey700" />
    )}
  </Box>
)

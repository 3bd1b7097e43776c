import { useState } from 'react'
import { useEyewearOrdersQuery, type EyewearOrder } from '@/api-sdk/fr/glasses'
import { Box, Icon, ListItem, VStack } from '@/design-system'
import { Image } from '@/platform/Image'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { orderSubtitle } from '../../../../shopping/optics/orderSubtitle'
import { useT, type FrScreen } from '../../../../typed'
import { ReturnHelp } from './ReturnHelp'
import { ReturnSurvey } from './ReturnSurvey'

const isReturnable = ({ status, isInvoiced }: EyewearOrder) => status === 'delivered' && !isInvoiced

/** Finds out which glasses go back. Without any, it tells how a return works. */
export default function EyewearReturnScreen({ navigation, route }: FrScreen<'EyewearReturn'>) {
  const t = useT()
  const given = route.params?.orderId
  const orders = useEyewearOrdersQuery({ withKids: true, enabled: !given })
  // Kept from then on: once the survey is sent, the order can't be returned any more.
  const [found, setFound] = useState<{ orders: EyewearOrder[] }>()
  if (!found && orders.data && !orders.isFetching) setFound({ orders: orders.data.filter(isReturnable) })

  if (given) return <ReturnSurvey orderId={given} />
  const title = t('eyewear:returnSurvey.selectGlasses')
  if (!found) return <PendingPage queries={[orders]} title={title} />
  const [first, second] = found.orders
  if (!first) return <ReturnHelp />
  if (!second && !orders.isIncomplete) return <ReturnSurvey orderId={first.id} />
  return (
    <ScreenContainer title={title}>
      {orders.isIncomplete && <IncompleteNotice onRetry={orders.refetch} />}
      <VStack>
        {found.orders.map((order) => (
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

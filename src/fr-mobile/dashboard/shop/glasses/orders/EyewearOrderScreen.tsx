import { Screen, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { frameOrderTitle } from '../../../../shopping/glasses/frameOrderTitle'
import { orderSubtitle } from '../../../../shopping/optics/orderSubtitle'
import type { FrScreen } from '../../../../typed'
import { JournalIcon } from '../../orders/JournalIcon'
import { EyewearOrderStatus } from './EyewearOrderStatus'
import { EyewearOrderSummary } from './EyewearOrderSummary'
import { useOrder } from './useOrder'

export default function EyewearOrderScreen({ route }: FrScreen<'EyewearOrder'>) {
  const { orders, order } = useOrder(route.params.orderId)
  if (!order) return <PendingPage queries={[orders]} mayBeGone />
  const title = frameOrderTitle(order)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title header={<JournalIcon />} title={title} subtitle={orderSubtitle(order)} />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px40' }}>
          <EyewearOrderStatus order={order} />
          <EyewearOrderSummary order={order} />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

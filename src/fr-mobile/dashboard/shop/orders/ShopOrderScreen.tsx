import { useState } from 'react'
import { isSameOrder, useShopifyOrders } from '@/api-sdk/fr/shop'
import { Screen } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useUnrecordedOrder } from '../../../shopping/paidOrders'
import { useT, type FrScreen } from '../../../typed'
import { LateOrder } from './LateOrder'
import { JournalIcon } from './JournalIcon'
import { OrderSummary } from './OrderSummary'

/** The insurer has no request for one order, so it is looked up in the list. */
export default function ShopOrderScreen({ route }: FrScreen<'ShopOrderScreen'>) {
  const { orderId } = route.params
  const t = useT()
  const orders = useShopifyOrders()
  const unrecorded = useUnrecordedOrder(orderId)
  const order = orders.data?.find(({ id }) => isSameOrder(id, orderId))
  // Another try counts as the first again, but the page with its busy button stays.
  const [isLate, setIsLate] = useState(false)
  if (unrecorded?.isLate && !isLate) setIsLate(true)

  const title = t('shop:shopOrderScreen.title')
  if (!order && unrecorded && isLate) return <LateOrder orderId={unrecorded.id} />
  // One that was paid a moment ago isn't gone because the list doesn't have it yet.
  if (!order) return <PendingPage queries={[orders]} title={title} mayBeGone={!unrecorded} />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title
          header={<JournalIcon />}
          title={title}
          subtitle={formatDay(order.createdAt, 'shortDate')}
        />
        <OrderSummary order={order} />
      </Screen.ScrollView>
    </Screen.Container>
  )
}

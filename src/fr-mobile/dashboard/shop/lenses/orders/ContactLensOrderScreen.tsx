import { isSameId } from '@/api-sdk/core'
import { useContactLensOrdersQuery, type ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import { VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../../typed'
import { orderSubtitle } from '../../../../shopping/optics/orderSubtitle'
import { useCanOpenStore } from '../../../../shopping/useStores'
import { ServiceDisruptionAlert } from '../../optics/delivery/ServiceDisruptionAlert'
import { useLensPayment } from '../checkout/useLensPayment'
import { ContactLensOrderStatus } from './ContactLensOrderStatus'
import { ContactLensOrderSummary } from './ContactLensOrderSummary'
import { OrderAgain } from './OrderAgain'
import { UnpaidOrder } from './UnpaidOrder'

type Props = FrScreen<'ContactLensOrder'>

/** The insurer has no request for one order, so it is looked up in the list. */
export default function ContactLensOrderScreen(props: Props) {
  const t = useT()
  const orders = useContactLensOrdersQuery()
  const order = orders.data?.find(({ id }) => isSameId(id, props.route.params.orderId))
  return order ? (
    <OrderPage {...props} order={order} />
  ) : (
    <PendingPage queries={[orders]} title={t('contactLens:order.title')} mayBeGone />
  )
}

/** Nobody is to read that they still owe what they have paid, however late the insurer hears of it. */
const asPaid = (order: ContactLensOrder): ContactLensOrder => ({
  ...order,
  status: 'paid',
  items: order.items.map((item) => ({ ...item, status: 'paid' })),
})

function OrderPage({ navigation, route, order }: Props & { order: ContactLensOrder }) {
  const t = useT()
  const { paysNow } = route.params
  const canBuy = useCanOpenStore('contactLenses')
  const payment = useLensPayment({
    order,
    paysNow,
    onPaid: () => navigation.replace('ContactLensCheckoutSuccess', { orderId: order.id }),
  })
  const shown = payment.isAwaited ? asPaid(order) : order
  return (
    <ScreenContainer
      title={t('contactLens:order.title')}
      subtitle={orderSubtitle(order)}
      footerElement={
        order.status === 'unpaid' ? (
          <UnpaidOrder order={order} payment={payment} />
        ) : (
          canBuy && <OrderAgain order={order} />
        )
      }
    >
      <VStack gap="$px24">
        {/* Who hasn't paid yet can still change their mind. */}
        {shown.status === 'unpaid' && <ServiceDisruptionAlert service="contact_lens" />}
        <ContactLensOrderStatus order={shown} />
        <ContactLensOrderSummary order={shown} />
      </VStack>
    </ScreenContainer>
  )
}

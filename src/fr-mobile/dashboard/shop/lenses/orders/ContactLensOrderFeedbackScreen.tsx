import { isSameId } from '@/api-sdk/core'
import { useContactLensOrdersQuery, useContactLensUpdateOrderMutation } from '@/api-sdk/fr/contactLensOrders'
import { Image } from '@/platform/Image'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../../typed'
import { OrderFeedback } from '../../optics/feedback/OrderFeedback'

const PICTURE = 144

export default function ContactLensOrderFeedbackScreen({ route }: FrScreen<'ContactLensOrderFeedback'>) {
  const { orderId, rating } = route.params
  const t = useT()
  const orders = useContactLensOrdersQuery()
  const { mutateAsync: update } = useContactLensUpdateOrderMutation()

  const order = orders.data?.find(({ id }) => isSameId(id, orderId))
  if (!order) return <PendingPage queries={[orders]} title={t('kivoShop:feedback.title')} mayBeGone />
  return (
    <OrderFeedback
      picture={
        <Image
          source={order.items[0]?.product.image?.smallUri}
          contentFit="contain"
          accessibilityLabel=""
          style={{ width: PICTURE, height: PICTURE, borderRadius: 20 }}
        />
      }
      question={t('kivoShop:feedback.howDoYouLikeYourContactLensesExperience')}
      rating={rating}
      label={t('kivoShop:feedback.tellUsMore')}
      send={(opinion) => update({ orderId, ...opinion })}
    />
  )
}

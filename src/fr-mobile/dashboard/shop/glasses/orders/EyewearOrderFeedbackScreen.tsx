import { useEyewearUpdateOrderMutation } from '@/api-sdk/fr/glassesOrders'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../../typed'
import { OrderFeedback } from '../../optics/feedback/OrderFeedback'
import { EyewearFrameThumbnail } from '../frame/EyewearFrameThumbnail'
import { useOrder } from './useOrder'

export default function EyewearOrderFeedbackScreen({ route }: FrScreen<'EyewearOrderFeedback'>) {
  const { orderId, rating } = route.params
  const t = useT()
  const { orders, order } = useOrder(orderId)
  const { mutateAsync: update } = useEyewearUpdateOrderMutation()

  if (!order) return <PendingPage queries={[orders]} title={t('kivoShop:feedback.title')} mayBeGone />
  return (
    <OrderFeedback
      picture={<EyewearFrameThumbnail frame={order.frame} width="40%" />}
      question={t('kivoShop:feedback.howDoYouLikeYourNewGlasses')}
      rating={rating}
      label={t('eyewear:feedback.tellUsMoreAboutThisFrame')}
      helpText={t('eyewear:feedback.weWillShareYourFeedback')}
      send={(payload) => update({ orderId: order.id, payload })}
    />
  )
}

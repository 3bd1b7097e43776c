import type { ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import { VStack } from '@/design-system'
import { useFrNavigation, useT } from '../../../../typed'
import { standingOf } from '../../../../shopping/optics/statusInfo'
import { FullRatingCTA } from '../../optics/FullRatingCTA'
import { OrderStatusBox } from '../../optics/OrderStatusBox'
import { useOrderQuestion } from '../../optics/useOrderQuestion'
import { deliveryDays } from './deliveryDays'

/** How the order stands and, once it has arrived, a question that is asked until it is answered. */
export function ContactLensOrderStatus({ order }: { order: ContactLensOrder }) {
  const t = useT()
  const navigation = useFrNavigation()
  const link = useOrderQuestion(order)
  const { id: orderId, status } = order
  const { emoji, title, subtitle } = standingOf(status)
  return (
    <VStack gap="$px24">
      {status === 'delivered' && !order.rating && (
        <FullRatingCTA
          cardsLayout
          label={t('kivoShop:feedback.howDoYouLikeYourContactLensesExperience')}
          onRate={(rating) => navigation.navigate('ContactLensOrderFeedback', { orderId, rating })}
        />
      )}
      <OrderStatusBox
        order={order}
        emoji={emoji}
        title={t(`contactLens:order.status.${title}`)}
        subtitle={
          subtitle &&
          t.rich(`contactLens:order.status.${subtitle}`, { link }, { count: deliveryDays(order.items) })
        }
      />
    </VStack>
  )
}

import { isSameId, type QueryResult } from '@/api-sdk/core'
import { useContactLensOrdersQuery } from '@/api-sdk/fr/contactLensOrders'
import { useEyewearOrdersQuery, type EyewearOrder } from '@/api-sdk/fr/glassesOrders'
import { BaseText, BottomSheet, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT, type FrScreen, type FrTextKey } from '../../../../typed'
import { FullRatingCTA } from '../FullRatingCTA'

interface RatedOrder {
  id: number
  status: string
  rating?: number | null
  /** A family may await several. */
  glasses?: string
}

interface Kind {
  text: FrTextKey
  question: FrTextKey
  useOrders(): QueryResult<RatedOrder[]>
  /** Where the member says more. */
  feedback: 'EyewearOrderFeedback' | 'ContactLensOrderFeedback'
}

const withRatings = (orders: EyewearOrder[]): RatedOrder[] =>
  orders.map(({ id, status, testimonial, frame, firstName }) => ({
    id,
    status,
    rating: testimonial?.rating,
    glasses: [frame.name, firstName].filter(Boolean).join(' • '),
  }))

const kinds = {
  glasses: {
    text: 'kivoShop:feedback.youReceivedYourGlasses',
    question: 'kivoShop:feedback.howDoYouLikeYourNewGlasses',
    useOrders: () => useEyewearOrdersQuery({ withKids: true, select: withRatings, refetchOnMount: 'always' }),
    feedback: 'EyewearOrderFeedback',
  },
  contactLenses: {
    text: 'kivoShop:feedback.youReceivedYourContactLenses',
    question: 'kivoShop:feedback.howDoYouLikeYourContactLensesExperience',
    useOrders: () => useContactLensOrdersQuery({ refetchOnMount: 'always' }),
    feedback: 'ContactLensOrderFeedback',
  },
} satisfies Record<string, Kind>

export default function OrderRatingScreen({ navigation, route }: FrScreen<'KivoShopOrderRatingModal'>) {
  const { orderId, type } = route.params
  const { text, question, useOrders, feedback }: Kind = kinds[type]
  const t = useT()
  const close = useCloseScreen()
  const orders = useOrders()
  const order = orders.data?.find(({ id }) => isSameId(id, orderId))
  // A notification can be opened twice, or by the next member on this phone.
  const isAwaited = order?.status === 'delivered' && !order.rating

  return (
    <BottomSheet.View closeButton="close" navTitle={t('kivoShop:feedback.title')}>
      {isAwaited ? (
        <VStack gap="$px16">
          <BaseText color="grey800">{t(text, { glasses: order.glasses })}</BaseText>
          <FullRatingCTA
            label={t(question)}
            labelSize="size24"
            onRate={(rating) => {
              close()
              openAbove(navigation, feedback, { orderId, rating })
            }}
          />
        </VStack>
      ) : !orders.data || orders.isFetching ? (
        <PendingSection queries={[orders]} />
      ) : (
        <BaseText>{t('kivoShop:feedback.notAwaited')}</BaseText>
      )}
    </BottomSheet.View>
  )
}

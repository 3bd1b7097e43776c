import { useContactLensOrdersQuery } from '@/api-sdk/fr/contactLenses'
import { isSameId } from '@/api-sdk/core'
import { BaseText, BottomSheet, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT, type FrScreen } from '../../../../typed'
import { FullRatingCTA } from '../FullRatingCTA'

/** What each kind of order is called, where it is listed, and where the member says more. */
const kinds = {
  contactLenses: {
    text: 'kivoShop:feedback.youReceivedYourContactLenses',
    question: 'kivoShop:feedback.howDoYouLikeYourContactLensesExperience',
    useOrders: useContactLensOrdersQuery,
    feedback: 'ContactLensOrderFeedback',
  },
} as const

export default function OrderRatingScreen({ navigation, route }: FrScreen<'KivoShopOrderRatingModal'>) {
  const { orderId, type } = route.params
  const { text, question, useOrders, feedback } = kinds[type]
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
          <BaseText color="grey800">{t(text)}</BaseText>
          <FullRatingCTA
            label={t(question)}
            labelSize="size24"
            onRate={(rating) => {
              close()
              navigation.navigate(feedback, { orderId, rating })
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

import { isSameId } from '@/api-sdk/core'
import { useContactLensOrdersQuery, useContactLensUpdateOrderMutation } from '@/api-sdk/fr/contactLenses'
import { Alert, Button, Screen, showToast, TextArea, VStack } from '@/design-system'
import { DONE } from '@/foundation/useSendGuard'
import { Image } from '@/platform/Image'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type FrScreen } from '../../../../typed'
import { useRequestStoreReview } from '../../../help/survey/useRequestStoreReview'
import { FullRatingCTA } from '../../optics/FullRatingCTA'

const PICTURE = 144

/** Stars and a few words on an order that has arrived. */
export default function ContactLensOrderFeedbackScreen({
  navigation,
  route,
}: FrScreen<'ContactLensOrderFeedback'>) {
  const { orderId } = route.params
  const t = useT()
  const orders = useContactLensOrdersQuery()
  const { mutateAsync: update } = useContactLensUpdateOrderMutation()
  const requestStoreReview = useRequestStoreReview()
  const form = useForm({
    initialValues: { rating: route.params.rating, feedback: '' },
    async onSubmit({ rating, feedback }) {
      if (!rating) return undefined
      await update({ orderId, rating, feedback })
      showToast({ variant: 'positive', message: t('kivoShop:feedback.thanksForYourFeedback') })
      if (rating === 5) requestStoreReview('eyewear_feedback')
      if (navigation.isFocused()) navigation.goBack()
      return DONE
    },
  })
  const { rating } = form.values

  const title = t('kivoShop:feedback.title')
  const order = orders.data?.find(({ id }) => isSameId(id, orderId))
  if (!order) return <PendingPage queries={[orders]} title={title} mayBeGone />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={title} />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <Image
            source={order.items[0]?.product.image.smallUri}
            contentFit="contain"
            accessibilityLabel=""
            style={{ alignSelf: 'center', width: PICTURE, height: PICTURE, borderRadius: 20 }}
          />
          <FullRatingCTA
            label={t('kivoShop:feedback.howDoYouLikeYourContactLensesExperience')}
            labelSize="size18"
            rating={rating}
            onRate={(stars) => form.set({ rating: stars })}
          />
          <TextArea label={t('kivoShop:feedback.tellUsMore')} minHeight={112} {...form.field('feedback')} />
          {form.failure ? <Alert variant="negative">{t('kivoShop:feedback.notSent')}</Alert> : null}
        </VStack>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea noShadow>
        <Button size="lg" disabled={!rating} progress={form.isSending} onPress={form.submit}>
          {t('kivoShop:feedback.shareMyFeedback')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}

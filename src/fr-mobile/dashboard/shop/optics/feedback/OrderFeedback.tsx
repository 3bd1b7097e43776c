import type { ReactNode } from 'react'
import { Button, Screen, showToast, TextArea, VStack } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useFrNavigation, useT } from '../../../../typed'
import { useRequestStoreReview } from '../../../help/survey/useRequestStoreReview'
import { FullRatingCTA } from '../FullRatingCTA'

interface Opinion {
  /** One to five. */
  rating?: number
  feedback: string
}

interface Props {
  /** What has arrived. */
  picture: ReactNode
  question: string
  /** As pressed where the question was first asked. */
  rating?: number
  /** Of the field for a few words. */
  label: string
  helpText?: string
  send(opinion: Opinion): Promise<unknown>
}

/** Stars and a few words on an order that has arrived. */
export function OrderFeedback({ picture, question, label, helpText, send, ...start }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const requestStoreReview = useRequestStoreReview()
  const form = useForm<Opinion>({
    initialValues: { rating: start.rating, feedback: '' },
    async onSubmit(opinion) {
      await send(opinion)
      showToast({ variant: 'positive', message: t('kivoShop:feedback.thanksForYourFeedback') })
      if (opinion.rating === 5) requestStoreReview('eyewear_feedback')
      navigation.goBack()
    },
  })
  const title = t('kivoShop:feedback.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={title} />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <VStack sx={{ alignItems: 'center' }}>{picture}</VStack>
          <FullRatingCTA
            label={question}
            labelSize="size18"
            rating={form.values.rating}
            onRate={(rating) => form.set({ rating })}
          />
          <TextArea label={label} helpText={helpText} minHeight={112} {...form.field('feedback')} />
          <SendFailure failure={form.failure}>{t('kivoShop:feedback.notSent')}</SendFailure>
        </VStack>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea noShadow>
        <Button size="lg" progress={form.isSending} onPress={form.submit}>
          {t('kivoShop:feedback.shareMyFeedback')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}

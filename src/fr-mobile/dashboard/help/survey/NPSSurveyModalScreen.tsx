import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import {
  useDismissNetPromoterScoreRequestMutation,
  useUserSatisfactionScoreMutation,
  useViewNetPromoterScoreRequestMutation,
} from '@/api-sdk/fr/profile/satisfaction'
import { Button, HeadingNext, Screen, showToast, TextArea, VStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../../typed'
import { NPSScoreSelector } from './NPSScoreSelector'
import { SatisfactionScoreSelector } from './SatisfactionScoreSelector'
import { useRequestStoreReview } from './useRequestStoreReview'

interface Answers {
  satisfactionScore: number | undefined
  npsScore: number | undefined
  comment: string
}

const nothing: Answers = { satisfactionScore: undefined, npsScore: undefined, comment: '' }

export default function NPSSurveyModalScreen({ navigation, route }: FrScreen<'NPSSurveyModal'>) {
  const { npsRequest } = route.params
  const t = useT()
  const close = useCloseScreen()
  const userId = useCurrentUserId()
  const { trackEvent } = useTracking()
  const requestStoreReview = useRequestStoreReview()
  const { mutateAsync: send } = useUserSatisfactionScoreMutation()
  const { mutate: view } = useViewNetPromoterScoreRequestMutation({
    onError: (error) => Logger.info('NPS survey failed to be marked as viewed', { error }),
  })
  const { mutate: dismiss } = useDismissNetPromoterScoreRequestMutation({
    onError: (error) => Logger.info('NPS survey failed to dismiss', { error, userId }),
  })

  useEffect(() => {
    view({ npsRequestId: npsRequest.id, npsRequestToken: npsRequest.token, platform: 'mobile' })
  }, [view, npsRequest.id, npsRequest.token])

  const form = useForm({
    initialValues: nothing,
    async onSubmit({ comment, ...scores }) {
      if (userId === null) return
      await send({ userId, ...scores, comment: comment.trim() ? comment : undefined })
      showToast({ variant: 'positive', message: t('app:npsSurveyModal.sent') })
      close()
    },
  })
  const { satisfactionScore, npsScore } = form.values

  // Whatever the way out: the cross, a gesture or the back key.
  const end = useLatest(() => {
    // Answers on their way count as given. A survey that was sent closes itself before `isSending` ends.
    if (!form.isSending) {
      const properties = { name: 'nps_survey_dismissed', segment: npsRequest.segment }
      trackEvent({ name: 'button_clicked', properties })
      if (userId !== null) dismiss({ userId })
    }
    if (npsScore === 10 || satisfactionScore === 5) requestStoreReview('nps_survey')
  })
  useEffect(() => navigation.addListener('beforeRemove', () => end.current()), [navigation, end])

  const hasScore = satisfactionScore !== undefined || npsScore !== undefined
  const title = t('app:npsSurveyModal.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton visual="Close" />} />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title title={title} />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <VStack gap="$px12">
            <HeadingNext level="h2" size="sm">
              {t('app:npsSurveyModal.satisfaction')}
            </HeadingNext>
            <SatisfactionScoreSelector
              score={satisfactionScore}
              onScoreChanged={(score) => form.set({ satisfactionScore: score })}
            />
          </VStack>
          <VStack gap="$px12">
            <HeadingNext level="h2" size="sm">
              {t('app:npsSurveyModal.recommendation')}
            </HeadingNext>
            <NPSScoreSelector score={npsScore} onScoreChanged={(score) => form.set({ npsScore: score })} />
          </VStack>
          {hasScore && (
            <TextArea label={t('app:npsSurveyModal.comment')} minHeight={112} {...form.field('comment')} />
          )}
          <SendFailure failure={form.failure}>{t('app:npsSurveyModal.failed')}</SendFailure>
        </VStack>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea noShadow>
        <Button size="lg" disabled={!hasScore} progress={form.isSending} onPress={form.submit}>
          {t('app:npsSurveyModal.send')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}

import { useState } from 'react'
import { useCreateTherapistBookingSessionRatingMutation } from '@/api-sdk/clinic/booking'
import { BaseText, Button, Emoji, HStack, Screen, TextArea, VStack } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'
import { useVideoContext } from '../VideoContext'
import { commentTexts, feedbackFormOf, type Ratings } from './questions'
import { EffectivenessRating, EmojiRating } from './scales'

export function VideoFeedbackForm({ onFeedbackSent }: { onFeedbackSent(): void }) {
  const t = useT()
  const { bookingSessionId, sessionType, nPastNormalSessionsWithExpert, expert } = useVideoContext()
  const [ratings, setRatings] = useState<Ratings>({})
  const [comment, setComment] = useState('')
  const { mutateAsync } = useCreateTherapistBookingSessionRatingMutation()
  const { guard, isSending, failure } = useSendGuard()

  const form = feedbackFormOf(sessionType, nPastNormalSessionsWithExpert)
  const name = { expertFirstName: expert.firstName }
  const title = t(`medicalChat:videoChat.feedback.${form.title}`, name)
  const answered = form.questions.filter(({ field }) => ratings[field] !== undefined).length

  function commentBlock(rating: number) {
    const [prompt, placeholder] = commentTexts(form, rating)
    const send = async () => {
      await mutateAsync({
        sessionId: bookingSessionId,
        ...form.unasked,
        ...ratings,
        rating,
        comment: comment || undefined,
      })
      onFeedbackSent()
      return DONE
    }
    return (
      <VStack gap="$px12">
        <TextArea
          label={t(`medicalChat:videoChat.feedback.${prompt}`)}
          placeholder={t(`medicalChat:videoChat.feedback.${placeholder}`)}
          value={comment}
          onChange={setComment}
          minHeight={96}
        />
        <SendFailure failure={failure}>{t('medicalChat:videoChat.feedback.error')}</SendFailure>
        <Button size="lg" progress={isSending} onPress={() => guard(send)}>
          {t('medicalChat:videoChat.feedback.send')}
        </Button>
        <HStack gap="$px4" sx={{ alignItems: 'center', justifyContent: 'center' }}>
          <Emoji visual="🔒" size={16} />
          <BaseText size="size14" color="grey700" sx={{ flexShrink: 1 }}>
            {t('medicalChat:videoChat.feedback.confidential')}
          </BaseText>
        </HStack>
      </VStack>
    )
  }

  return (
    <>
      <Screen.Title title={title} />
      <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
        {form.questions.slice(0, answered + 1).map(({ field, text }) => {
          const question = text && t(`medicalChat:videoChat.feedback.${text}`, name)
          const Scale = field === 'effectivenessRating' ? EffectivenessRating : EmojiRating
          return (
            <VStack key={field} gap="$px12">
              {question && <BaseText weight="medium">{question}</BaseText>}
              <Scale
                label={question ?? title}
                rating={ratings[field]}
                setRating={(value) => setRatings({ ...ratings, [field]: value })}
              />
            </VStack>
          )
        })}
        {answered === form.questions.length && ratings.rating !== undefined && commentBlock(ratings.rating)}
      </VStack>
    </>
  )
}

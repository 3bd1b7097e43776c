import { RatedFeature } from '@/api-sdk/fr/profile/feedback'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { usePostFeedback } from '../../help/feedback/usePostFeedback'
import { FeedbackQuestion } from '../../help/feedback/UserFeedbackIsPageClear'
import { useAppSelector } from '../../../store/hooks'
import { getSubmittedFeedbackOutOfPocketExplanation } from '../../../store/userFeedback'
import { useT } from '../../../typed'

export function UserFeedbackOutOfPocket({ careEventId }: { careEventId: number }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const rated = useAppSelector(getSubmittedFeedbackOutOfPocketExplanation)
  const postFeedback = usePostFeedback({
    ratedFeature: RatedFeature.OutOfPocketExplanation,
    parameters: { care_event_id: careEventId },
    backButtonLabel: t('app:userFeedbackOutOfPocket.commentBackLabel'),
    onStored: (userFeedbackId, rating) =>
      trackEvent({
        name: 'button_clicked',
        properties: {
          segment: 'care_event_details',
          name: 'user_feedback',
          rated_feature: RatedFeature.OutOfPocketExplanation,
          rating,
          care_event_id: careEventId,
          user_feedback_id: userFeedbackId,
        },
      }),
  })
  if (rated.includes(careEventId)) return null
  return <FeedbackQuestion title={t('app:userFeedbackOutOfPocket.title')} postFeedback={postFeedback} />
}

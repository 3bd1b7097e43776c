/*
 * Asks whether the page was clear about one processed care event, and posts the answer together
 * with that care event's id.
 */
import { RatedFeature } from '@/api-sdk/fr/profile/feedback'
import { usePostFeedback } from '../../help/feedback/usePostFeedback'
import { UserFeedbackIsPageClear } from '../../help/feedback/UserFeedbackIsPageClear'
import { useAppSelector } from '../../../store/hooks'
import { getSubmittedFeedbackCareEventProcessed } from '../../../store/userFeedback'
import { useT } from '../../../typed'

export function UserFeedbackCareEventProcessed({ careEventId }: { careEventId: number }) {
  const t = useT()
  // The store's list of care events rated so far goes along with the current id, so the shared
  // component can tell whether this one has had its answer.
  const rated = useAppSelector(getSubmittedFeedbackCareEventProcessed)
  const postFeedback = usePostFeedback({
    ratedFeature: RatedFeature.CareEventProcessed,
    parameters: { care_event_id: careEventId },
    backButtonLabel: t('app:userFeedbackCareEventProcessed.commentBackLabel'),
  })
  return (
    <UserFeedbackIsPageClear
      featureName="user_feedback_care_event_processed"
      postFeedback={postFeedback}
      ratedObjectId={careEventId}
      alreadyRatedObjectsIds={rated}
    />
  )
}

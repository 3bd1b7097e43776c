import { RatedFeature } from '@/api-sdk/fr/profile/feedback'
import { usePostFeedback } from '../../help/feedback/usePostFeedback'
import { UserFeedbackIsPageClear } from '../../help/feedback/UserFeedbackIsPageClear'
import { useAppSelector } from '../../../store/hooks'
import { getSubmittedFeedbackHealthGuarantee } from '../../../store/userFeedback'
import { useT } from '../../../typed'

export function UserFeedbackHealthGuarantee({
  healthGuaranteeTitle = '',
}: {
  healthGuaranteeTitle?: string
}) {
  const t = useT()
  const rated = useAppSelector(getSubmittedFeedbackHealthGuarantee)
  const postFeedback = usePostFeedback({
    ratedFeature: RatedFeature.HealthGuarantee,
    parameters: { health_guarantee_title: healthGuaranteeTitle },
    backButtonLabel: t('app:userFeedbackHealthGuarantee.commentBackLabel'),
  })
  return (
    <UserFeedbackIsPageClear
      featureName="user_feedback_health_guarantee"
      ratedObjectId={healthGuaranteeTitle}
      alreadyRatedObjectsIds={rated}
      title={t('app:userFeedbackHealthGuarantee.title')}
      negativeOption={t('app:userFeedbackHealthGuarantee.cta.no')}
      postFeedback={postFeedback}
    />
  )
}

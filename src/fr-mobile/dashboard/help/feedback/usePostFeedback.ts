import type { Id } from '@/api-sdk/core'
import { usePostFeedbackMutation, type Feedback, type Rating } from '@/api-sdk/fr/profile/feedback'
import { Logger } from '@/foundation/logger'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useTypedDispatch } from '../../../store/hooks'
import { userFeedbackUpsertAction } from '../../../store/userFeedback'
import { useFrNavigation, useT } from '../../../typed'

interface Question extends Omit<Feedback, 'rating'> {
  /** Names the way back from the comment screen. */
  backButtonLabel: string
  /** Where a "no" leads, in place of the comment screen. */
  onNegative?: () => void
  onStored?: (userFeedbackId: Id, rating: Rating) => void
}

/** Sends a yes or a no, remembers that it was given, then asks for a comment. It never throws. */
export function usePostFeedback({ backButtonLabel, onNegative, onStored, ...rated }: Question) {
  const t = useT()
  const navigation = useFrNavigation()
  const dispatch = useTypedDispatch()
  const { mutateAsync } = usePostFeedbackMutation()

  return async function postFeedback(rating: Rating) {
    try {
      const stored = await mutateAsync({ ...rated, rating })
      dispatch(userFeedbackUpsertAction(stored))
      onStored?.(stored.id, rating)
      if (!navigation.isFocused()) return
      if (rating === 0 && onNegative) onNegative()
      else navigation.navigate('LeaveComment', { userFeedbackId: stored.id, rating, backButtonLabel })
    } catch (error) {
      Logger.error('Failed to post member feedback', { error })
      tellFailure(error, t('app:leaveComment.ratingFailed'))
    }
  }
}

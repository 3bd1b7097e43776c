import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useCreateMedicalConversationRatingV2, type ChatSurveyData } from '@/api-sdk/clinic/rating'
import { SessionEndedError } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../typed'

/** The thanks wait for the server. After a failure the survey stays open, and the same press sends again. */
export function useRateMedicalConversationAndQuit(quit: () => void) {
  const t = useT()
  const { mutateAsync: rate } = useCreateMedicalConversationRatingV2()
  const { guard, isSending, isDone = false } = useSendGuard()

  // Another screen may have opened over the survey while the rating was on its way.
  useFocusEffect(
    useCallback(() => {
      if (isDone) quit()
    }, [isDone, quit]),
  )

  const submit = (surveyData: ChatSurveyData) =>
    guard(async () => {
      try {
        await rate(surveyData)
      } catch (error) {
        if (error instanceof SessionEndedError) return
        Logger.warn('Could not send a rating', { error })
        return tellFailure(error, t('medicalChat:survey.failed'))
      }
      showToast({ variant: 'positive', message: t('medicalChat:survey.thanksForFeedback'), duration: 5000 })
      return DONE
    })

  return { submit, isSending: isSending || isDone }
}

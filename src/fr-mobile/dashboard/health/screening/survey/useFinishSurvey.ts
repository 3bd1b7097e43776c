import { useSendAnswers } from '@/features/programs/survey/useSendAnswers'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { SOURCE_TYPE, useIsPreventionAssessmentRevamp2024 } from './memberFacts'
import { storedTraitsOf } from './storedTraits'
import type { SurveyAnswer } from './types'
import { useOpenConversationOnce } from './useOpenConversationOnce'
import { useSurveyResults } from './useSurveyResults'

/** Gives the function that tells what the answers say, and sends them. Nobody waits: they leave when they can. */
export function useFinishSurvey() {
  const isRevamp2024 = useIsPreventionAssessmentRevamp2024()
  const getResults = useSurveyResults()
  const openConversationOnce = useOpenConversationOnce()
  const send = useSendAnswers()
  const { trackEvent } = useTracking()

  return (answers: readonly SurveyAnswer[]) => {
    const { results, professionalFor } = getResults(answers)
    if (professionalFor && isRevamp2024) openConversationOnce(professionalFor)
    trackEvent({
      name: 'form_submitted',
      properties: { form_name: SOURCE_TYPE, content: results.score.byCategory[0]?.category },
      options: { sendToCustomerIo: true },
    })
    void send(SOURCE_TYPE, storedTraitsOf(results))
    return results
  }
}

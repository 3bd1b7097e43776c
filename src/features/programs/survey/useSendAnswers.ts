import { tellFailure } from '@/shared/common-mobile/forms/failures'
import type { MedicalAnswers } from '../conditions/medicalProfile'
import { useT } from '../typed'
import { useProgramSurvey } from './useProgramSurvey'

/** Sends a survey. Nobody waits for the connection: the answers count at once, and leave when they can. */
export function useSendAnswers() {
  const t = useT()
  const { submitSurveyAnswers } = useProgramSurvey()
  return async (sourceType: string, answers: MedicalAnswers) => {
    try {
      await submitSurveyAnswers({ surveyMedicalProfileSourceType: sourceType }, answers)
    } catch (error) {
      tellFailure(error, t('healthProgram:survey.notStored'))
    }
  }
}

import { SessionEndedError } from '@/api-sdk/core'
import { showToast } from '@/design-system'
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
      if (error instanceof SessionEndedError) return
      showToast({ variant: 'negative', message: t('healthProgram:survey.notStored') })
    }
  }
}

import { useEffect, useEffectEvent } from 'react'
import { unconfirmed } from '@/foundation/unconfirmed'
import { UNSENT_ANSWERS } from './unsentAnswers'
import { useProgramSurvey } from './useProgramSurvey'

/** Sends what the app was closed with. Draws nothing. */
export function AnswersFromLastTime({ surveys }: { surveys: readonly string[] }) {
  const { submitSurveyAnswers } = useProgramSurvey()
  const sendAll = useEffectEvent(() => {
    for (const survey of surveys) {
      const answers = unconfirmed.read(UNSENT_ANSWERS, survey)
      if (answers === undefined) continue
      // After a refusal the survey is offered again.
      submitSurveyAnswers({ surveyMedicalProfileSourceType: survey }, JSON.parse(String(answers))).catch(
        () => {},
      )
    }
  })
  useEffect(() => sendAll(), [])
  return null
}

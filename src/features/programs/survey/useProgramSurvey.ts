import { useCallback, useState } from 'react'
import type { LightHealthProgramRecord } from '@/api-sdk/content/programs'
import { isNetworkError, isRateLimited, isRefusal, SessionEndedError } from '@/api-sdk/core'
import { useMedicalProfileMedicalTraitsMutation } from '@/api-sdk/fr/medicalProfile'
import { unconfirmed } from '@/foundation/unconfirmed'
import { toMedicalProfileObject, type MedicalProfile } from '../conditions/medicalProfile'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import { logger } from '../logger'
import { hasCompletedSurvey } from './hasCompletedSurvey'
import { UNSENT_ANSWERS } from './unsentAnswers'

type Program = Pick<LightHealthProgramRecord, 'surveyMedicalProfileSourceType'>

const RETRIES = 3

/** Nobody waits for the answers to arrive, so nobody could send them again: while offline it is tried without end. */
function createRetry() {
  let refusals = 0
  return (failures: number, error: unknown) => {
    if (failures === 0) refusals = 0
    if (error instanceof SessionEndedError) return false
    return isNetworkError(error) || ++refusals <= RETRIES
  }
}

/** Whether the member has answered a programme's survey, and the way to send its answers. */
export function useProgramSurvey() {
  const { traits } = useMedicalProfile()
  const [retry] = useState(createRetry)
  const { mutateAsync: send } = useMedicalProfileMedicalTraitsMutation({ retry })

  return {
    hasCompletedSurvey: useCallback(
      (program: Program, medicalProfile?: MedicalProfile) =>
        hasCompletedSurvey(program, medicalProfile ?? traits ?? []),
      [traits],
    ),

    /**
     * The answers count at once. It completes when the server has stored them. If the app is closed before, the next
     * start sends them.
     */
    submitSurveyAnswers: useCallback(
      async ({ surveyMedicalProfileSourceType: sourceType }: Program, medicalProfile: MedicalProfile) => {
        logger.info('Submitting survey answers for program')
        const answers = toMedicalProfileObject(medicalProfile)
        const unsent = JSON.stringify(answers)
        const readNote = () => unconfirmed.read(UNSENT_ANSWERS, sourceType)
        const isNoted = () => readNote() === unsent
        // Whoever has answered anew meanwhile still waits for that.
        const settle = () => isNoted() && unconfirmed.settle(UNSENT_ANSWERS, sourceType)
        if (!isNoted()) unconfirmed.note(UNSENT_ANSWERS, sourceType, unsent)
        try {
          await send({ medicalProfile: answers, sourceType, isForgotten: () => readNote() === undefined })
        } catch (error) {
          logger.error('Failed to submit survey answers for program', { error })
          // A server that is out of order or busy has refused nothing: the next start tries again.
          if (isRefusal(error) && !isRateLimited(error)) settle()
          throw error
        }
        settle()
        logger.info('Survey answers for program submitted successfully')
      },
      [send],
    ),
  }
}

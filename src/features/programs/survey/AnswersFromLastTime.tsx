/*
 * Waits for a profile that was fetched after mounting, then goes through the surveys once. Answers
 * still kept in `unconfirmed` are either sent or, when the profile has a newer trait of the same
 * survey, dropped.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { useMedicalProfileCollectedTraitsQuery } from '@/api-sdk/fr/medicalProfile'
import { createDate } from '@/foundation/dates'
import { unconfirmed } from '@/foundation/unconfirmed'
import { UNSENT_ANSWERS } from './unsentAnswers'
import { useProgramSurvey } from './useProgramSurvey'

/** Sends what the app was closed with, unless the member has answered anew on another phone since. Draws nothing. */
export function AnswersFromLastTime({ surveys }: { surveys: readonly string[] }) {
  const { submitSurveyAnswers } = useProgramSurvey()
  const stored = useMedicalProfileCollectedTraitsQuery({ refetchOnMount: 'always' })
  const [isKnown, setIsKnown] = useState(false)
  // Setting state during rendering ends here after one extra pass, because the flag is then true.
  // It never turns back, so later fetches don't send again.
  if (!isKnown && stored.isFetchedAfterMount && stored.isSuccess) setIsKnown(true)

  // As an effect event it sees the latest surveys and profile without making the effect run again
  // when they change.
  const sendAll = useEffectEvent(() => {
    for (const survey of surveys) {
      const answers = unconfirmed.read(UNSENT_ANSWERS, survey)
      if (answers === undefined) continue
      // Without a known time no trait can be newer than Infinity, so the answers are sent.
      const since = unconfirmed.since(UNSENT_ANSWERS, survey) ?? Infinity
      const isOutdated = stored.data?.some(
        ({ sourceType, createdAt }) => sourceType === survey && createDate(createdAt).getTime() > since,
      )
      if (isOutdated) unconfirmed.settle(UNSENT_ANSWERS, survey)
      // After a refusal the survey is offered again.
      else
        submitSurveyAnswers({ surveyMedicalProfileSourceType: survey }, JSON.parse(String(answers))).catch(
          () => {},
        )
    }
  })
  useEffect(() => {
    if (isKnown) sendAll()
  }, [isKnown])
  return null
}

import { millisecondsInDay } from 'date-fns/constants'
import { useCallback } from 'react'
import type { HealthSurvey } from '@/api-sdk/content/surveys'
import {
  useMedicalProfileDeleteCollectedTraitsFromSourceMutation,
  type CollectedTrait,
} from '@/api-sdk/fr/medicalProfile'
import { createDate } from '@/foundation/dates'
import { useMedicalProfile } from '../conditions/useMedicalProfile'

type Survey = Pick<HealthSurvey, 'medicalProfileSourceType' | 'maxElapsedDays'>

/** What the survey has stored, without what is too old to count. */
export const surveyAnswersIn = (
  traits: readonly CollectedTrait[],
  { medicalProfileSourceType, maxElapsedDays }: Survey,
  now = Date.now(),
) =>
  traits.filter(({ sourceType, createdAt }) => {
    const days = Math.floor((now - createDate(createdAt).getTime()) / millisecondsInDay)
    return sourceType === medicalProfileSourceType && (!maxElapsedDays || days <= maxElapsedDays)
  })

export function useGetHealthSurveyAnswers() {
  const { traits } = useMedicalProfile()
  return useCallback((survey: Survey) => surveyAnswersIn(traits ?? [], survey), [traits])
}

export function useResetHealthSurveyAnswers() {
  const { mutateAsync } = useMedicalProfileDeleteCollectedTraitsFromSourceMutation()
  return useCallback(
    ({ survey }: { survey: Survey }) => mutateAsync({ sourceType: survey.medicalProfileSourceType }),
    [mutateAsync],
  )
}

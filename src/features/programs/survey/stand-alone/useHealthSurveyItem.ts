import type { HealthSurvey } from '@/api-sdk/content/surveys'
import type { MedicalAnswers } from '../../conditions/medicalProfile'
import { openingOf } from '../steps'
import { useSendAnswers } from '../useSendAnswers'
import { useSurveyItem } from '../useSurveyItem'

/** A page of a survey that stands alone: see `useSurveyItem`. */
export function useHealthSurveyItem(survey: HealthSurvey, itemId: string) {
  const { slug: surveySlug, items, calculation, medicalProfileSourceType } = survey
  const { pass, ...place } = useSurveyItem(items, itemId, medicalProfileSourceType)
  const send = useSendAnswers()
  const item = items.find(({ id }) => id === itemId)

  return {
    ...place,
    item,
    /** Gives what a screen dispatches to go on, or nothing when the survey is over and its pages can close. */
    moveOn(added: MedicalAnswers = {}) {
      const { answers, next } = pass(added)
      if (next) {
        const { type, page } = openingOf(next, item)
        return { type, payload: { name: `HealthSurvey${page}`, params: { surveySlug, itemId: next.id } } }
      }
      void send(medicalProfileSourceType, answers)
      return calculation
        ? { type: 'PUSH', payload: { name: 'HealthSurveyCalculation', params: { surveySlug } } }
        : undefined
    },
  }
}

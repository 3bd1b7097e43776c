import type { SurveyDiagnosis } from '@/api-sdk/content/programJourney'

/** The first level whose condition holds, else the first of all. */
export const levelOf = ({ levels }: Pick<SurveyDiagnosis, 'levels'>, isMet: (condition: string) => boolean) =>
  Math.max(
    levels.findIndex(({ condition }) => isMet(condition)),
    0,
  )

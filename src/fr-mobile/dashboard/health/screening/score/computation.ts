import type { SurveyScore } from '../survey/types'

/** While they are "loading", the scores keep their place unseen. */
export type ComputationStep = 'loading' | 'revealing' | 'done'

export interface ComputedScore {
  score: SurveyScore
  step: ComputationStep
}

export const COMPUTATION_MS = 7200

// The lifestyle screening: what it asks, what a member answers, and what follows from it.
import type { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'

/** In the order of the survey. The last two are asked of some members only. */
export const CATEGORIES = [
  'prevention',
  'physicalActivity',
  'diet',
  'sleep',
  'mentalHealth',
  'baby',
  'woman',
] as const
export type CategoryId = (typeof CATEGORIES)[number]

/** The questions on prevention have no right answers, so they give no points. */
export type ScoredCategoryId = Exclude<CategoryId, 'prevention'>

/** Both are places in the survey's own lists, from 0: a hidden choice counts. */
export interface SurveyAnswer {
  category: CategoryId
  question: number
  choice: number
}

/** What the answers say of the member's health. False is an answer too. */
export type MedicalProfile = Partial<Record<MedicalProfileTrait, unknown>>

/** In percent of the best that the category's answers can reach. */
export interface CategoryScore {
  category: ScoredCategoryId
  /** Its place among the scored categories, whatever the order of the scores. */
  indexInSurvey: number
  score: number
  /** The least that the answers allow. */
  min: number
}

export interface SurveyScore {
  general: { score: number; min: number }
  /** The weakest first. */
  byCategory: CategoryScore[]
}

/** A check-up that is due. */
export interface MedicalAppointmentRecommendation {
  type: 'dentist' | 'ophtalmologist'
  recommendedYearsBetweenVisits: number
  /** Unknown when the member doesn't remember the last one. */
  recommendedVisit?: Date
}

/** The one next step that the member is offered: a health space, or its programme. */
export interface ComputedRecommendation {
  slug: 'baby' | 'back-pain' | 'mind' | 'sleep' | 'woman' | 'nutrition'
  /** The category that it is about. */
  followupId: ScoredCategoryId
  programSlug?: 'baby-sleep' | 'back-pain'
  isProgramRecommendation: boolean
  concern?: 'diet' | 'sleep' | 'development' | 'cycle' | 'pain' | 'contraception' | 'pregnancy' | 'menopause'
}

/** All that follows from a finished survey. */
export interface ScreeningResults {
  score: SurveyScore
  medicalProfile: MedicalProfile
  medicalAppointments: MedicalAppointmentRecommendation[]
  recommendation: ComputedRecommendation
  /** The slugs of the health programmes that fit the answers best. */
  recommendedPrograms: string[]
}

/** A professional whom the member may talk to, and the category that it would be about. */
export interface SelectedProfessional {
  medicalAdminId: string
  category: ScoredCategoryId
}

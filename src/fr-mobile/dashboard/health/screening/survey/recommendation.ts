// The one next step that a member is offered, and about what a professional may write to them.
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { babyConcernOf, isStrugglingWithBaby, isWomanStruggling, womanConcernOf } from './concerns'
import { shouldTalk } from './scores'
import type { ComputedRecommendation, MedicalProfile, ScoredCategoryId, SurveyScore } from './types'

interface Outcome {
  recommendation: ComputedRecommendation
  /** The category whose professional writes to the member. */
  professionalFor?: ScoredCategoryId
}

/** The first rule that holds decides. `startedSpaces` are those whose programme the member has begun. */
export function recommend(
  score: SurveyScore,
  profile: MedicalProfile,
  startedSpaces: readonly string[],
): Outcome {
  const find = (id: ScoredCategoryId) => score.byCategory.find(({ category }) => category === id)
  const isWeak = (id: ScoredCategoryId) => (find(id)?.score ?? 100) < 80
  const space = (
    slug: ComputedRecommendation['slug'],
    followupId: ScoredCategoryId,
    concern?: ComputedRecommendation['concern'],
  ): Outcome => ({
    recommendation: { slug, followupId, isProgramRecommendation: false, ...(concern && { concern }) },
    professionalFor: find(followupId)?.category,
  })
  const program = (
    slug: 'baby' | 'back-pain',
    followupId: ScoredCategoryId,
    programSlug: 'baby-sleep' | 'back-pain',
  ): Outcome => {
    const isProgramRecommendation = !startedSpaces.includes(slug)
    return {
      recommendation: { slug, followupId, programSlug, isProgramRecommendation },
      professionalFor: shouldTalk(score) ? 'mentalHealth' : undefined,
    }
  }

  const hasHardTimeWithBaby = isStrugglingWithBaby(profile)
  if (hasHardTimeWithBaby && profile[MedicalProfileTrait.BabyConcernSleep])
    return program('baby', 'baby', 'baby-sleep')
  if (profile[MedicalProfileTrait.BackPain] === 'often')
    return program('back-pain', 'physicalActivity', 'back-pain')
  if (isWeak('mentalHealth')) return space('mind', 'mentalHealth')
  if (hasHardTimeWithBaby) return space('baby', 'baby', babyConcernOf(profile))
  if (isWeak('sleep')) return space('sleep', 'sleep')
  if (isWomanStruggling(profile)) return space('woman', 'woman', womanConcernOf(profile))
  if (isWeak('diet')) return space('nutrition', 'diet')
  return { recommendation: space('mind', 'mentalHealth').recommendation }
}

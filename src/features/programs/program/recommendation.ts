import type { LightHealthProgramRecord } from '@/api-sdk/content/programs'

const LEVELS = ['unknown', 'low', 'medium', 'high'] as const
/** "unknown" when nothing speaks for the programme. */
export type RecommendationLevel = (typeof LEVELS)[number]

/** The first condition that holds decides, even when a later one would recommend the programme more. */
export const recommendationLevelOf = (
  { recommendationConditions }: Pick<LightHealthProgramRecord, 'recommendationConditions'>,
  isMet: (condition: string) => boolean,
): RecommendationLevel =>
  recommendationConditions.find(({ condition }) => isMet(condition))?.level ?? 'unknown'

export const isLevelAtLeast = (level: RecommendationLevel, minimum: RecommendationLevel) =>
  LEVELS.indexOf(level) >= LEVELS.indexOf(minimum)

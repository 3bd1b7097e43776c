/*
 * Reads one member's progress from the phone and works out where a content goes on. The whole map
 * of a member lies under one storage key. An item is looked up in it by type and id, and the start
 * fraction is derived from what is found. Reports go straight to storage and come back through the
 * stored map.
 */
import { useCallback } from 'react'
import type { PreventionArticleSummary } from '@/api-sdk/content/articleSummary'
import { getPreventionArticleVideoIds } from '@/api-sdk/content/prevention'
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type { Id } from '@/api-sdk/core'
import { useStoredObject } from '@/foundation/stored'
import {
  getProgressKey,
  isCompleted,
  progressStorageKey,
  storeProgress,
  type ProgressMap,
  type ProgressUpdate,
} from './storedProgress'

type UserId = Id | null | undefined
/**
 * Articles are left out because they need their `content`: their place is found through their
 * lessons.
 */
type OtherType = Exclude<ExerciseRecord['__typename'], 'PreventionArticleRecord'>

export type ContentItem =
  | Pick<PreventionArticleSummary, '__typename' | 'id' | 'content'>
  | { __typename: OtherType | 'PreventionArticleVideoLessonRecord'; id: string }

/** How far the member has played each content, on this phone. */
export function useDatoContentProgressState(userId: UserId) {
  const [map] = useStoredObject<ProgressMap>(progressStorageKey(userId))
  // It stays the same for as long as the member does, and holds no map that could grow old.
  const updateProgressState = useCallback((update: ProgressUpdate) => storeProgress(userId, update), [userId])
  return [map, updateProgressState] as const
}

function findProgress(map: ProgressMap, item: ContentItem) {
  const lesson = (id: string) => map[getProgressKey('PreventionArticleRecord', id)]
  if (item.__typename === 'PreventionArticleVideoLessonRecord') return lesson(item.id)
  if (item.__typename !== 'PreventionArticleRecord') return map[getProgressKey(item.__typename, item.id)]
  // With entries for the first and third lesson the third is taken, even if the first was played
  // later. Without any it is undefined.
  return getPreventionArticleVideoIds(item).map(lesson).findLast(Boolean)
}

/** An article stands where its last begun lesson does. */
export function useDatoContentItemProgress(userId: UserId, item: ContentItem) {
  const [map] = useDatoContentProgressState(userId)
  return map && findProgress(map, item)
}

/** The fraction to go on from, a little before the place that was left. Nothing starts at the beginning. */
export function useStartPctForDatoContent(userId: UserId, item: ContentItem) {
  const progressPct = useDatoContentItemProgress(userId, item)?.progressPct
  if (progressPct === undefined || isCompleted(progressPct)) return undefined
  // It goes back by one to two hundredths: 0.333 becomes 0.33 and then about 0.32. The lower bound
  // is for fractions under 0.01.
  return Math.max(0, Math.floor(progressPct * 100) / 100 - 0.01)
}

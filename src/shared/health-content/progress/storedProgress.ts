import type { Id } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { keyOfMember } from '@/shared/common-mobile/session/keptAtSignOut'

export interface DatoContentProgress {
  contentId: string
  /** The record's `__typename`. A lesson is filed under that of articles. */
  contentType: string
  /** The part that was played, as the player told it: 0 is the start, 1 the end. */
  progressPct: number
  /** In milliseconds. Watching again doesn't take it back. */
  firstCompletedAt?: number
}
export type ProgressUpdate = Omit<DatoContentProgress, 'firstCompletedAt'>
export type ProgressMap = Record<string, DatoContentProgress | undefined>

/** The last seconds are mostly credits. */
const COMPLETE_FROM = 0.95
/** An older version of the app kept one number for each video, and didn't say whose. */
const FORMER_KEY = 'SPACE/CONTENT_PROGRESS'
/** A later one kept each member's map under it. */
const FORMER_MAP_KEY = 'DATO/CONTENT_PROGRESS'

export const isCompleted = (progressPct: number) => progressPct >= COMPLETE_FROM
export const getProgressKey = (contentType: string, contentId: string) => `${contentType}/${contentId}`
export const progressStorageKey = (userId: Id | null | undefined) => keyOfMember(userId ?? '', 'progress')

export function createNewProgressState(
  map: ProgressMap | null | undefined,
  { contentId, contentType, progressPct }: ProgressUpdate,
): ProgressMap {
  const key = getProgressKey(contentType, contentId)
  const firstCompletedAt = map?.[key]?.firstCompletedAt ?? (isCompleted(progressPct) ? Date.now() : undefined)
  return { ...map, [key]: { contentId, contentType, progressPct, firstCompletedAt } }
}

/** Starts from what is stored at this moment: a player reports more often than a screen is drawn. */
export function storeProgress(userId: Id | null | undefined, update: ProgressUpdate) {
  if (userId === null || userId === undefined) return
  const key = progressStorageKey(userId)
  storage.setObject(key, createNewProgressState(storage.getObject<ProgressMap>(key), update))
}

/** Gives the member what an older version kept. What can't be read stays where it is. */
export function migrateOldDatoContentStorage(userId: Id | null | undefined) {
  if (userId === null || userId === undefined) return
  const formerKey = `${FORMER_MAP_KEY}/${userId}`
  const former = storage.getObject<ProgressMap>(formerKey)
  if (former) {
    const ownKey = progressStorageKey(userId)
    storage.setObject(ownKey, { ...former, ...storage.getObject<ProgressMap>(ownKey) })
    storage.remove(formerKey)
  }
  for (const key of storage.keys(FORMER_KEY)) {
    const progressPct = Number.parseFloat(storage.getString(key) ?? '')
    const [, contentId, ...more] = key.replace(FORMER_KEY, '').split('/')
    if (!Number.isFinite(progressPct) || !contentId || more.length) continue
    storeProgress(userId, { contentId, contentType: 'StandaloneVideoRecord', progressPct })
    storage.remove(key)
  }
}

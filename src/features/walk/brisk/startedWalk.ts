import { useMemo } from 'react'
import { storage } from '@/foundation/storage'
import { useStoredString } from '@/foundation/stored'
import { parseBriskInfo, type BriskDates, type BriskType } from './briskWalks'

// They name no member, so they go at a sign-out, like all that isn't kept on purpose.
export const BRISK_WALK_STORED_DATE_KEY = 'BRISK_WALK_STARTED_AT'
export const BRISK_WALK_STORED_TYPE_KEY = 'BRISK_WALK_TYPE'

/** The walk that has begun and whose result the member hasn't seen yet. It goes on while the app is closed. */
export function useStartedBriskInfo() {
  const [startedAt] = useStoredString(BRISK_WALK_STORED_DATE_KEY)
  const [type] = useStoredString(BRISK_WALK_STORED_TYPE_KEY)
  return useMemo(() => parseBriskInfo(startedAt, type), [startedAt, type])
}

/** The start comes last, since with it the walk begins to show, and goes first. */
export function beginBriskWalk(type: BriskType) {
  storage.setString(BRISK_WALK_STORED_TYPE_KEY, type)
  storage.setString(BRISK_WALK_STORED_DATE_KEY, new Date().toISOString())
}

export function forgetBriskWalk() {
  storage.remove(BRISK_WALK_STORED_DATE_KEY)
  storage.remove(BRISK_WALK_STORED_TYPE_KEY)
}

/** False once the member has stopped it, or has signed out. */
export function isStillStored({ from }: BriskDates) {
  const stored = parseBriskInfo(storage.getString(BRISK_WALK_STORED_DATE_KEY) ?? undefined)
  return stored.briskDates?.from.getTime() === from.getTime()
}

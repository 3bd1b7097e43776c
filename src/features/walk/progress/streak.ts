import type { WalkStreak } from '@/api-sdk/fr/walk'
import { getNumberOfDaysBetweenDates, readToday } from '@/foundation/dates'

export interface WalkStreakData {
  /** Today already counts in it. */
  done: boolean
  length: number
}

/** A streak lives on until the end of the next day. */
export function getStreakData([latest]: readonly WalkStreak[], today = readToday()): WalkStreakData {
  const daysAgo = latest && getNumberOfDaysBetweenDates(latest.endedAt, today)
  return { done: daysAgo === 0, length: latest && (daysAgo === 0 || daysAgo === 1) ? latest.length : 0 }
}

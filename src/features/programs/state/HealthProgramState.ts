import type { HealthProgramCustomTask, HealthProgramTaskStatus } from '@/api-sdk/fr/healthPrograms'

/** What the phone and the server store. */
export type StoredProgramStatus =
  'not-started' | 'enrolled' | 'program-in-preparation' | 'program-ready' | (string & {})
/** As screens see it. "paused": the member has withdrawn the consent that their programme needs. */
export type HealthProgramStatus = StoredProgramStatus | 'completed' | 'paused'

export type { HealthProgramTaskStatus }
export const DONE_TASK_STATUSES: readonly HealthProgramTaskStatus[] = ['done', 'skipped']

export interface HealthProgramTaskState {
  taskStatus: HealthProgramTaskStatus
  /** ISO times of the first and of the last change of its status. */
  firstTaskActivityDate?: string
  lastTaskActivityDate?: string
}

export interface HealthProgramState {
  status: StoredProgramStatus
  assignedCoachMedicalAdminId?: string
  /** The day that the member has reached, from 1. */
  currentDay: number
  taskStates: Record<string, HealthProgramTaskState>
  /** By the event's slug. "excused": it still waits, but holds up the next day no longer. */
  eventStates: Record<string, 'done' | 'excused'>
  notificationUsageCounts: Record<string, number>
  /** What this phone has planned reminders for (`reminderSituation`), or "untold" where the plan may not have left it. */
  remindersFor?: string
  /** Minutes after midnight; -1 for no reminder. */
  preferredNotificationTimeInMinutes?: number
  preferredNotificationDaysOfWeek?: number[]
  /** The testers' switches. */
  forcedSegmentSlug?: string
  areAllTasksUnlocked: boolean
  areFastReminderNotificationsEnabled: boolean
  hasDismissedRecommendation: boolean
  /** What the server sets for this member. */
  customProgramId?: string
  overriddenSegmentSlug?: string
  customTasks: HealthProgramCustomTask[]
  /** ISO times of the last change here, and of the server's copy last agreed with. */
  updatedAt?: string
  syncedAt?: string
  /** The day in that copy. */
  syncedDay?: number
  /** What was sent since then without an answer, which may never come. The server may hold any of it. */
  unansweredPushes?: string[]
}

export interface HealthExerciseState {
  isFavorite: boolean
  isDone: boolean
  /** What the exercise produced, such as the member's answers. */
  metaData: Record<string, unknown>
}

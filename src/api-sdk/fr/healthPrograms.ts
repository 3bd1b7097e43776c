import { convertObjectKeysToSnakeCase, orElse, query, url, wholeList, type Id, type Tools } from '../core'

/** Exercises that the server puts in place of those of one day. */
export interface HealthProgramCustomTask {
  day: number
  exercisesIds: string[]
}

/** What the server sets in one programme for this member alone. */
export interface HealthProgramOverride {
  programSlug: string
  customProgramId?: string | null
  customTasks?: HealthProgramCustomTask[] | null
  segmentSlug?: string | null
}

export type HealthProgramTaskStatus = 'not-started' | 'pending' | 'done' | 'skipped'

export interface TaskProgress {
  id: string
  status: HealthProgramTaskStatus
  firstTaskActivityDate: string | null
  lastTaskActivityDate: string | null
}

/** How far the member is in one programme, as the server gives it back to any of their phones. */
export interface HealthProgramProgress {
  programSlug: string
  programStatus: string
  preferredNotificationTimeInMinutes: number | null
  currentDay: number
  /** By the server's clock. */
  lastUpdatedAt: string
  tasks: TaskProgress[]
}

/** What a phone tells besides is for the clinic's team. */
export interface SentProgress extends HealthProgramProgress {
  programName: string | null
  surveySourceType: string
  assignedCoachMedicalAdminId: string | null
  tasks: (TaskProgress & { name: string; day: number; exerciseTitles: string[] })[]
}

// Each synchronisation needs the present state: the store keeps what comes of it.
const fresh = { saved: false, own: { staleTime: 0, gcTime: 0 } } as const

export const useHealthProgramOverridesQuery = query((userId: Id) => ({
  key: ['healthProgramSync', { userId }, 'override'],
  get: url<HealthProgramOverride[]>`/health_programs/override`,
  shape: [{ programSlug: 'string', 'customTasks?': wholeList({ day: 'number', exercisesIds: ['string'] }) }],
  ...fresh,
}))

export const useHealthProgramProgressQuery = query((userId: Id) => ({
  key: ['healthProgramSync', { userId }, 'progress'],
  get: url<(HealthProgramProgress | null)[]>`/health_programs/sync`,
  // A programme that is missing here has been deleted, and the phone drops its copy. Null stands for one that can't be
  // read, which may be any of those that seem to be missing.
  shape: wholeList(
    orElse(
      {
        programSlug: 'string',
        programStatus: 'string',
        'preferredNotificationTimeInMinutes?': 'number',
        currentDay: 'number',
        lastUpdatedAt: 'string',
        tasks: wholeList({ id: 'string', status: 'string' }),
      },
      null,
    ),
  ),
  ...fresh,
}))

/** Answers with the server's time for it. */
export const sendProgress = ({ api }: Tools, progress: SentProgress) =>
  api.post<{ lastUpdatedAt: string }>('/health_programs/progress', convertObjectKeysToSnakeCase(progress))

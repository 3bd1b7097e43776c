import type {
  HealthProgramRecord,
  HealthProgramTaskRecord,
  HealthProgramTaskSummary,
  LightHealthProgramRecord,
} from '@/api-sdk/content/programs'

/** `day` is the task's place in the member's own list, from 1. */
type Daily<Task> = Task & { day: number }

type Personalized<Program, Task> = Omit<Program, 'tasks'> & {
  /** That of the custom programme when one takes its place: everything else goes by `slug`. */
  id: string
  /** Without gaps, and each with an exercise. */
  tasks: Daily<Task>[]
  matchingSegmentSlugs: string[]
  isCustom: boolean
}

export type HealthProgramTask = Daily<HealthProgramTaskRecord>
export type FullHealthProgram = Personalized<HealthProgramRecord, HealthProgramTaskRecord>
export type LightHealthProgram = Personalized<LightHealthProgramRecord, HealthProgramTaskSummary>

/** A programme as one member sees it: their tasks, numbered by day. Lists give the light form. */
export type HealthProgram = FullHealthProgram | LightHealthProgram

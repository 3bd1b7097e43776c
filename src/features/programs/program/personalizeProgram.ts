import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type {
  CustomHealthProgramRecord,
  HealthProgramRecord,
  HealthProgramTaskSummary,
  LightHealthProgramRecord,
} from '@/api-sdk/content/programs'
import { logger } from '../logger'
import type { HealthProgramState } from '../state/HealthProgramState'
import type { FullHealthProgram, LightHealthProgram } from './HealthProgram'

export type ProgramRecord = LightHealthProgramRecord | HealthProgramRecord

/** What becomes of a programme's record. */
export type ProgramOf<Program extends ProgramRecord> = Program extends HealthProgramRecord
  ? FullHealthProgram
  : LightHealthProgram

export interface Personalization {
  /** Written for this member. Its tasks take the place of the programme's, unless a segment was chosen. */
  customProgram?: CustomHealthProgramRecord
  state?: HealthProgramState
  /** Those that the state's custom tasks name. */
  exercises?: readonly ExerciseRecord[]
  /** Whether a condition holds for this member. Before they have answered the programme's survey, all do. */
  isMet?: (condition: string) => boolean
}

/** The programme as one member sees it: which tasks, with which exercises, on which day. */
export function personalizeProgram<Program extends ProgramRecord>(
  program: Program,
  { customProgram, state, exercises = [], isMet = () => true }: Personalization,
): ProgramOf<Program> {
  const known = new Map<string, boolean>()
  function fits({ condition }: { condition: string | null }) {
    if (!condition) return true
    const result = known.get(condition) ?? isMet(condition)
    known.set(condition, result)
    return result
  }

  // The testers' choice goes before the server's.
  const chosenSegment = state?.forcedSegmentSlug || state?.overriddenSegmentSlug
  const keepsAllTasks = Boolean(customProgram || chosenSegment || state?.areAllTasksUnlocked)

  const items = customProgram && !chosenSegment ? customProgram.tasks : program.tasks
  const taken = items.filter(
    (item) => !('slug' in item) || (chosenSegment ? item.slug === chosenSegment : fits(item)),
  )
  const offered = taken.flatMap((item): HealthProgramTaskSummary[] => ('slug' in item ? item.tasks : [item]))

  const tasks = offered
    .filter((task) => keepsAllTasks || fits(task))
    .map((task, index) => {
      // The server counts the days before empty ones are left out.
      const custom = state?.customTasks.find(({ day }) => day === index + 1)
      if (!custom) return { ...task, exercises: task.exercises.filter(fits) }
      const named = custom.exercisesIds.flatMap(
        (id) => exercises.find((exercise) => exercise.id === id) ?? [],
      )
      return { ...task, exercises: named.map((exercise) => ({ exercise, condition: '' })) }
    })
    .filter(({ id, exercises: { length } }) => {
      if (!length) logger.warn(`Task ${id} has no exercises after filtering, skipping`)
      return length > 0
    })

  return {
    ...program,
    id: customProgram?.id ?? program.id,
    tasks: tasks.map((task, index) => ({ ...task, day: index + 1 })),
    matchingSegmentSlugs: taken.flatMap((item) => ('slug' in item ? item.slug : [])),
    isCustom: customProgram !== undefined,
  } as ProgramOf<Program>
}

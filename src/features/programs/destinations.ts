// Where a press in a programme leads. Screens navigate there; cards and rules only name the place.
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type { HealthProgram, HealthProgramTask } from './program/HealthProgram'
import type { HealthProgramStatus } from './state/HealthProgramState'
import type { ProgramRoutes } from './typed'

/** A route with its parameters: `navigation.navigate(...step)`. */
export type ProgramStep = {
  [Name in keyof ProgramRoutes & string]: [name: Name, params: ProgramRoutes[Name]]
}[keyof ProgramRoutes & string]

type Program = Pick<HealthProgram, 'slug' | 'spaceSlug'>

export const toSpace = ({ spaceSlug }: Program): ProgramStep => ['SpaceScreen', { spaceSlug }]

export const toPresentation = ({ slug }: Program): ProgramStep => [
  'HealthProgramPresentation',
  { programSlug: slug },
]

/** All days on one path. A programme may leave that out, and then shows its space. */
export const toSummary = (
  program: Program & Pick<HealthProgram, 'shouldHideSummaryScreen'>,
  options: { hasJustEnrolled?: boolean } = {},
): ProgramStep =>
  program.shouldHideSummaryScreen
    ? toSpace(program)
    : ['HealthProgramSummary', { programSlug: program.slug, ...options }]

export const toTask = ({ slug }: Program, { id }: { id: string }): ProgramStep => [
  'HealthProgramTask',
  { programSlug: slug, taskId: id },
]

const toPlayer = ({ slug }: Program, { id }: { id: string }): ProgramStep => [
  'HealthProgramLiveExercisePlayer',
  { programSlug: slug, taskId: id },
]

/** What a link or a notification opens: today's task of whoever follows the programme. */
export function toActiveProgram(
  program: Program,
  status: HealthProgramStatus,
  activeTask: { id: string } | undefined,
): ProgramStep {
  if (status === 'not-started') return toPresentation(program)
  return status === 'enrolled' && activeTask ? toTask(program, activeTask) : toSpace(program)
}

/** After the survey the first day begins, with its session at once when it has one. */
export function toFirstTask(program: Program, tasks: HealthProgramTask[]): ProgramStep {
  const [first] = tasks
  if (!first) return toSpace(program)
  const isSession = first.exercises[0]?.exercise.__typename === 'HealthProgramExerciseRecord'
  return isSession ? toPlayer(program, first) : toTask(program, first)
}

/** Nothing for an exercise that is read on its task's own page, or whose page isn't there yet. */
export function toExercise(
  program: Program,
  task: HealthProgramTask,
  exercise: Pick<ExerciseRecord, '__typename' | 'id'>,
): ProgramStep | undefined {
  switch (exercise.__typename) {
    case 'HealthProgramExerciseRecord':
    case 'StandaloneVideoRecord':
    case 'StandaloneBreathingExerciseRecord':
    case 'StandaloneMeditationExerciseRecord':
      return toPlayer(program, task)
    case 'HealthProgramEducationExerciseRecord':
      return [
        'HealthProgramEducationExercise',
        { programSlug: program.slug, taskId: task.id, exerciseId: exercise.id },
      ]
    default:
      return undefined
  }
}

/** Once a day is done: its question, if it has one, then the end of the day. */
export const afterTask = (
  { slug }: Program,
  { id, feedback }: Pick<HealthProgramTask, 'id' | 'feedback'>,
): ProgramStep => [
  feedback ? 'HealthProgramTaskFeedbackModal' : 'HealthProgramTaskCompleted',
  { programSlug: slug, taskId: id },
]

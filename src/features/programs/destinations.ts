// Where a press in a programme leads. Screens navigate there; cards and rules only name the place.
import type { MedicalConversationSpecialty, MedicalConversationTopic } from '@/api-sdk/clinic/enums'
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type { PostExerciseEvent } from '@/api-sdk/content/programJourney'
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

/**
 * Nothing for an exercise that is read on its task's own page. One that is done shows what the member
 * has written; otherwise it starts anew.
 */
export function toExercise(
  program: Program,
  task: HealthProgramTask,
  exercise: Pick<ExerciseRecord, '__typename' | 'id'>,
  { isDone = false } = {},
): ProgramStep | undefined {
  const params = { programSlug: program.slug, taskId: task.id, exerciseId: exercise.id }
  switch (exercise.__typename) {
    case 'HealthProgramExerciseRecord':
    case 'StandaloneVideoRecord':
    case 'StandaloneBreathingExerciseRecord':
    case 'StandaloneMeditationExerciseRecord':
      // Once more, it is this one; otherwise the day's own.
      return isDone ? ['HealthProgramLiveExercisePlayer', params] : toPlayer(program, task)
    case 'HealthProgramEducationExerciseRecord':
      return ['HealthProgramEducationExercise', params]
    case 'HealthProgramWrittenExerciseRecord':
      return [isDone ? 'HealthProgramWrittenExerciseCompleted' : 'HealthProgramWrittenExercise', params]
    case 'StandaloneAiExerciseRecord':
      return [isDone ? 'HealthProgramAIExerciseCompleted' : 'HealthProgramAIExercise', params]
    default:
      return undefined
  }
}

/** What closes a day: the steps that the programme has for it, or else a plain end. */
export const toEndOfDay = (
  { slug, postExerciseFlow }: Pick<HealthProgram, 'slug' | 'postExerciseFlow'>,
  { id }: { id: string },
): ProgramStep => [
  postExerciseFlow ? 'HealthProgramPostExercise' : 'HealthProgramTaskCompleted',
  { programSlug: slug, taskId: id },
]

/** Once a day is done: its question, if it has one, then the end of the day. */
export const afterTask = (
  program: Pick<HealthProgram, 'slug' | 'postExerciseFlow'>,
  task: Pick<HealthProgramTask, 'id' | 'feedback'>,
): ProgramStep =>
  task.feedback
    ? ['HealthProgramTaskFeedbackModal', { programSlug: program.slug, taskId: task.id }]
    : toEndOfDay(program, task)

type Coached = Pick<HealthProgram, 'clinicConversationSpecialty' | 'clinicConversationTopic'>

/** What a new conversation with who accompanies the member is about. */
export const subjectOf = (program: Coached) => ({
  specialty: program.clinicConversationSpecialty as MedicalConversationSpecialty,
  topic: (program.clinicConversationTopic || undefined) as MedicalConversationTopic | undefined,
})

/** The conversation with them: the given one, or one that the first message begins. */
export const toCoach = (program: Coached, medicalConversationId?: string): ProgramStep => [
  'MedicalConversation',
  medicalConversationId ? { medicalConversationId } : subjectOf(program),
]

/** What comes after a day. A reward has no page: it is collected once the programme is over. */
export function toEvent(program: HealthProgram, event: Pick<PostExerciseEvent, '__typename' | 'slug'>) {
  const params = { programSlug: program.slug, eventSlug: event.slug }
  const steps: Record<PostExerciseEvent['__typename'], ProgramStep | undefined> = {
    HealthProgramPostExerciseVideoEventRecord: ['HealthProgramPostExerciseVideo', params],
    HealthProgramPostExerciseCheckupEventRecord: ['HealthProgramPostExerciseCheckup', params],
    HealthProgramPostExerciseTeleconsultationEventRecord: ['HealthProgramPostExerciseAppointment', params],
    HealthProgramPostExerciseRewardEventRecord: undefined,
  }
  return steps[event.__typename]
}

// What members read of an exercise or of a whole task, wherever one is shown.
import { secondsInMinute } from 'date-fns/constants'
import type { BreathingSequenceStep } from '@/api-sdk/content/exercises'
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type { SpaceContentItem } from '@/api-sdk/content/spaces'
import type { ContentImage, ContentTypeLabel } from '@/api-sdk/content/values'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { getTotalTime } from '@/shared/health-content/exercises/breathingTime'
import { clockMinutes } from '@/shared/health-content/exercises/exerciseMinutes'
import type { ProgramT } from './typed'
import type { HealthProgramTask } from './HealthProgram'

interface Kind {
  label: 'article' | 'breathing' | 'education' | 'infographic' | 'meditation' | 'video' | 'writing'
  redo: 'redoExercise' | 'reWatchContent' | 'seeMyAnswers'
  /** It plays, and can be kept as a favourite. The others are read or filled in. */
  isLive: boolean
}

const live = { redo: 'redoExercise', isLive: true } as const
const read = { redo: 'reWatchContent', isLive: false } as const
const written = { label: 'writing', redo: 'seeMyAnswers', isLive: false } as const

const kinds: Record<ExerciseRecord['__typename'], Kind> = {
  HealthProgramExerciseRecord: { label: 'video', ...live },
  StandaloneVideoRecord: { label: 'video', ...live },
  StandaloneBreathingExerciseRecord: { label: 'breathing', ...live },
  StandaloneMeditationExerciseRecord: { label: 'meditation', ...live },
  PreventionArticleRecord: { label: 'article', ...read },
  StandaloneInfographicRecord: { label: 'infographic', ...read },
  HealthProgramEducationExerciseRecord: { label: 'education', ...read },
  StandaloneAiExerciseRecord: written,
  HealthProgramWrittenExerciseRecord: written,
}

/** An exercise as its own record, in a programme or in a space's library: each gives other fields. */
interface Exercise {
  __typename: (ExerciseRecord | SpaceContentItem)['__typename']
  title: string
  titleInProgram?: string | null
  description?: string | null
  duration?: string | null
  durationInProgram?: string | null
  contentType?: ContentTypeLabel | null
  breathingSequence?: BreathingSequenceStep[]
  video?: { video: { duration: number } }
  source?: { video: { duration: number } }
}
type Task = Pick<HealthProgramTask, 'title' | 'exercises' | 'completion'>

/** Where nobody has measured. */
const USUAL_SECONDS = 300

const kindOf = ({ __typename }: Pick<Exercise, '__typename'>): Kind | undefined => kinds[__typename]

export const isLiveExercise = (exercise: Pick<Exercise, '__typename'>) => kindOf(exercise)?.isLive
export const isFavoritableExercise = isLiveExercise

export const getExercisePicture = (exercise: { coverPicture: ContentImage } | { thumbnail: ContentImage }) =>
  'coverPicture' in exercise ? exercise.coverPicture : exercise.thumbnail

export const getExerciseTitle = ({ title, titleInProgram }: Exercise) => titleInProgram || title
export const getExerciseDescription = ({ description }: Exercise) => description ?? null

export function getExerciseIcon({ contentType }: Pick<Exercise, 'contentType'>) {
  const icon = contentType?.icon
  return isIconNameValid(icon) ? icon : null
}

export function getExerciseType(exercise: Exercise, t: ProgramT) {
  if (exercise.contentType) return exercise.contentType.label
  const kind = kindOf(exercise)
  return kind && t(`healthProgram:entryPoint.exercise.${kind.label}`)
}

export function getExerciseRedoCtaTitle(exercise: Exercise, t: ProgramT) {
  const kind = kindOf(exercise)
  return kind && t(`healthProgram:task.redoExerciseCta.${kind.redo}`)
}

/** The editors' own words. */
const wordsOfDuration = ({ durationInProgram, duration }: Exercise) => durationInProgram || duration || ''

/** "5 min" and "4:30" are such words that say a time. */
function readSeconds(words: string) {
  const [, minutes, seconds = 0] = /^(\d+)(?::(\d\d)|\s*min)/.exec(words) ?? []
  return minutes === undefined ? undefined : Number(minutes) * secondsInMinute + Number(seconds)
}

export function getExerciseDurationInSeconds(exercise: Exercise) {
  const { breathingSequence, video, source } = exercise
  const written = readSeconds(wordsOfDuration(exercise))
  if (written !== undefined) return written
  const film = video ?? source
  if (film) return film.video.duration
  if (breathingSequence) return getTotalTime(breathingSequence) / 1000
  return USUAL_SECONDS
}

export const writeMinutes = (seconds: number, t: ProgramT) =>
  t('healthProgram:entryPoint.durationInMinutes', { duration: Math.ceil(seconds / secondsInMinute) })

const writeSubtitle = (type: string | undefined, duration: string) => `${type} • ${duration}`

/** The editors' words win, but "12:30" would read like a time of day beside the others' minutes. */
export function getExerciseDuration(exercise: Exercise, t: ProgramT) {
  const words = wordsOfDuration(exercise)
  if (/^\d+:\d\d$/.test(words))
    return t('healthProgram:entryPoint.durationInMinutes', { duration: clockMinutes(words) })
  return words || writeMinutes(getExerciseDurationInSeconds(exercise), t)
}

export const getExerciseSubtitle = (exercise: Exercise, t: ProgramT) =>
  writeSubtitle(getExerciseType(exercise, t), getExerciseDuration(exercise, t))

const exercisesOf = (task: Pick<Task, 'exercises'>) => task.exercises.map(({ exercise }) => exercise)

/** The one that stands for its task in lists, cards and reminders. A member's tasks all have one. */
export function getMainExercise(task: Pick<Task, 'exercises'>): ExerciseRecord {
  const exercises = exercisesOf(task)
  const isMain = (exercise: ExerciseRecord) =>
    isLiveExercise(exercise) || exercise.__typename === 'HealthProgramWrittenExerciseRecord'
  return exercises.find(isMain) ?? exercises[0]!
}

export const getTaskTitle = ({ title }: Pick<Task, 'title'>) => title
export const getTaskType = (task: Task, t: ProgramT) => getExerciseType(getMainExercise(task), t)
export const getTaskPicture = (task: Task) => getExercisePicture(getMainExercise(task))
export const getTaskIcon = (task: Task) => getExerciseIcon(getMainExercise(task))
export const getTaskDescription = (task: Task) => getExerciseDescription(getMainExercise(task))

export function getTaskContent(task: Task) {
  const { contentInProgram, content } = getMainExercise(task)
  return contentInProgram ?? content ?? null
}

/** Several exercises are added up in seconds, so that the minutes are rounded once. */
export function getTaskDuration(task: Task, t: ProgramT) {
  if (task.exercises.length === 1) return getExerciseDuration(getMainExercise(task), t)
  const seconds = exercisesOf(task).map(getExerciseDurationInSeconds)
  return writeMinutes(
    seconds.reduce((sum, one) => sum + one, 0),
    t,
  )
}

export const getTaskSubtitle = (task: Task, t: ProgramT) =>
  writeSubtitle(getTaskType(task, t), getTaskDuration(task, t))

export const getTaskInstructions = ({ completion: [completion], title }: Task) =>
  completion.instructions || title

export const isLiveTask = (task: Pick<Task, 'exercises'>) => exercisesOf(task).some(isLiveExercise)

export const isSessionTask = (task: Pick<Task, 'exercises'>) =>
  exercisesOf(task).some(({ __typename }) => __typename === 'HealthProgramExerciseRecord')

export const canMarkTaskAsDone = (task: Pick<Task, 'exercises'>) =>
  task.exercises.length === 1 || isSessionTask(task)

/** The day of an event that is placed at "50%" of the programme or on its third day, "3d". */
export function getProgressAsDay(progress: string, totalDays: number) {
  const [, amount, unit] = /^(\d+)([%d])$/.exec(progress) ?? []
  if (unit === 'd') return Number(amount)
  // Divided first: the other way round, 29 % of 101 days would be a day later.
  return unit && Math.floor((Number(amount) / 100) * (totalDays - 1)) + 1
}

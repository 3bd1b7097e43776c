import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type { HealthProgramTask } from './HealthProgram'
import type { ProgramT } from './typed'
import * as rules from './descriptions'

/** The key's last part, and its minutes. */
const t = ((key: string, values?: { duration: number }) =>
  [key.split('.').pop(), values?.duration].filter((part) => part !== undefined).join(' ')) as ProgramT

const record = (__typename: string, fields = {}) =>
  ({ __typename, title: __typename, ...fields }) as unknown as ExerciseRecord
const video = (duration: number) => record('HealthProgramExerciseRecord', { video: { video: { duration } } })
const breath = { repetitions: 43, inhale: 0.5, inhaleHold: 0, exhale: 1, exhaleHold: 0 }
const breathing = record('StandaloneBreathingExerciseRecord', { breathingSequence: [breath] })
const article = record('PreventionArticleRecord')
const infographic = record('StandaloneInfographicRecord')
const ai = record('StandaloneAiExerciseRecord')
const writing = record('HealthProgramWrittenExerciseRecord')
const film = record('StandaloneVideoRecord')

const taskOf = (...exercises: ExerciseRecord[]) =>
  ({
    title: 'Day one',
    exercises: exercises.map((exercise) => ({ exercise })),
    completion: [{ instructions: '' }],
  }) as unknown as HealthProgramTask

test.each([
  [video(95), 'video • durationInMinutes 2', 'redoExercise', true],
  [film, 'video • durationInMinutes 5', 'redoExercise', true],
  [breathing, 'breathing • durationInMinutes 2', 'redoExercise', true],
  [record('StandaloneMeditationExerciseRecord'), 'meditation • durationInMinutes 5', 'redoExercise', true],
  [article, 'article • durationInMinutes 5', 'reWatchContent', false],
  [infographic, 'infographic • durationInMinutes 5', 'reWatchContent', false],
  [
    record('HealthProgramEducationExerciseRecord'),
    'education • durationInMinutes 5',
    'reWatchContent',
    false,
  ],
  [ai, 'writing • durationInMinutes 5', 'seeMyAnswers', false],
  [writing, 'writing • durationInMinutes 5', 'seeMyAnswers', false],
])('$__typename', (exercise, subtitle, redo, isLive) => {
  expect(rules.getExerciseSubtitle(exercise, t)).toBe(subtitle)
  expect(rules.getExerciseRedoCtaTitle(exercise, t)).toBe(redo)
  expect([rules.isLiveExercise(exercise), rules.isFavoritableExercise(exercise)]).toEqual([isLive, isLive])
})

test('a kind that nobody knows is neither live nor not', () => {
  const unknown = record('SomethingNew')
  expect([rules.isLiveExercise(unknown), rules.getExerciseRedoCtaTitle(unknown, t)]).toEqual([
    undefined,
    undefined,
  ])
})

test("the editors' own words win, unless they are empty", () => {
  const contentType = { label: 'Yoga', icon: 'NoSuchIcon' }
  const worded = {
    contentType,
    duration: 'short',
    durationInProgram: '',
    titleInProgram: '',
    description: '',
  }
  const exercise = record('StandaloneVideoRecord', worded)
  expect(rules.getExerciseSubtitle(exercise, t)).toBe('Yoga • short')
  expect(rules.getExerciseTitle(exercise)).toBe('StandaloneVideoRecord')
  expect(rules.getExerciseDescription(exercise)).toBe('')
  expect(rules.getExerciseIcon(exercise)).toBeNull()
  const inProgram = record('StandaloneVideoRecord', { ...worded, durationInProgram: 'long' })
  expect(rules.getExerciseDuration(inProgram, t)).toBe('long')
})

const timed = record('PreventionArticleRecord', { duration: 'a moment' })
const short = record('StandaloneInfographicRecord', { duration: '1 min' })
const clocked = record('StandaloneMeditationExerciseRecord', { duration: '12:30' })
test.each([
  { exercises: [timed], main: timed, duration: 'a moment', canBeMarked: true },
  { exercises: [clocked], main: clocked, duration: 'durationInMinutes 12', canBeMarked: true },
  { exercises: [short, article], main: short, duration: 'durationInMinutes 6', canBeMarked: false },
  { exercises: [timed, video(95)], duration: 'durationInMinutes 7', canBeMarked: true },
  { exercises: [article, infographic], main: article, duration: 'durationInMinutes 10', canBeMarked: false },
  {
    exercises: [article, ai, writing, film],
    main: writing,
    duration: 'durationInMinutes 20',
    canBeMarked: false,
  },
])('a task of %#', ({ exercises, main = exercises.at(-1), duration, canBeMarked }) => {
  const task = taskOf(...exercises)
  expect(rules.getMainExercise(task)).toBe(main)
  expect(rules.canMarkTaskAsDone(task)).toBe(canBeMarked)
  expect(rules.getTaskDuration(task, t)).toBe(duration)
  expect(rules.getTaskInstructions(task)).toBe('Day one')
})

test.each([
  ['0%', 10, 1],
  ['50%', 10, 5],
  ['100%', 10, 10],
  ['3d', 10, 3],
  ['29%', 101, 29],
  ['12.5%', 10, undefined],
])('%s of %i days is day %s', (progress, days, day) => {
  expect(rules.getProgressAsDay(progress, days)).toBe(day)
})

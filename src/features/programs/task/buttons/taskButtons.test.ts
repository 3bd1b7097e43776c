/*
 * Checks which buttons a day offers, in which order, and where they lead. Days are written as
 * words such as "article lesson", built into tasks by dayOf and drawn back as one line of text by
 * draw, so each row of the table reads as a situation and its outcome. The last test looks at the
 * editors' wording instead.
 */
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type { HealthProgramTask } from '../../program/HealthProgram'
import { buttonsOf, findCurrentExercise } from './taskButtons'

/**
 * Short names for the record types; a day is spelled with these keys.
 */
const kinds = {
  session: 'HealthProgramExerciseRecord',
  film: 'StandaloneVideoRecord',
  breathing: 'StandaloneBreathingExerciseRecord',
  meditation: 'StandaloneMeditationExerciseRecord',
  lesson: 'HealthProgramEducationExerciseRecord',
  article: 'PreventionArticleRecord',
  infographic: 'StandaloneInfographicRecord',
  writing: 'HealthProgramWrittenExerciseRecord',
} as const
type Kind = keyof typeof kinds
/**
 * These are read on the day's own page, so hasPage says no for them and their start button leads
 * to "reading".
 */
const readHere: Kind[] = ['article', 'infographic']

const completion = { startCta: '', continueCta: null, restartCta: null, doneCta: 'Read it', skipCta: 'Skip' }
/**
 * The short name serves as the exercise's id as well, which lets the list of done exercises use
 * the same words. The cast is needed because just the fields that the buttons depend on are filled
 * in.
 */
const dayOf = (written: string, skipCta: string | null = 'Skip') =>
  ({
    exercises: written
      .split(' ')
      .map((kind) => ({ exercise: { id: kind, __typename: kinds[kind as Kind] } })),
    completion: [{ ...completion, skipCta }],
  }) as unknown as HealthProgramTask

const hasPage = ({ id }: ExerciseRecord) => !readHere.includes(id as Kind)

/** "start ▶ exercise": the button, its icon, and where it leads. The quiet ones stand in brackets. */
function draw(day: string, status: 'not-started' | 'pending' | 'done' | 'skipped', done: string) {
  const task = dayOf(day)
  const isDone = ({ id }: ExerciseRecord) => done.split(' ').includes(id)
  // Found in the same way as on the screen, so the table covers the choice of exercise and the
  // buttons together.
  const currentExercise = findCurrentExercise(task, isDone, hasPage)
  const situation = {
    task,
    status,
    currentExercise,
    hasPage: hasPage(currentExercise),
    isStarted: done !== '',
  }
  return buttonsOf(situation)
    .map(({ name, hasPlayIcon, leadsTo, isMain }) => {
      // A main button that plays reads "start ▶ exercise"; a quiet one that ends the day becomes
      // "(complete done)".
      const words = `${name}${hasPlayIcon ? ' ▶' : ''} ${leadsTo}`
      return isMain ? words : `(${words})`
    })
    .join(', ')
}

const skip = '(skip skipping)'
// Take "article meditation", pending, with the meditation done: the article is left but has no
// page, so the choice falls on the meditation, which plays. The day has been started, which gives
// "continue", and as the player ends such a day there is no "complete". In "article lesson" with
// the lesson done, the article is current, so "complete" is the one main button.
test.each([
  ['session', 'not-started', '', `start ▶ exercise, ${skip}`],
  ['article', 'not-started', '', `start reading, ${skip}`],
  ['session', 'pending', '', `start ▶ exercise, (complete done), ${skip}`],
  ['session', 'pending', 'session', `continue ▶ exercise, (complete done), ${skip}`],
  ['article', 'pending', '', `complete done, ${skip}`],
  // A player ends these days, so nobody has to say that they are done.
  ['breathing article', 'pending', '', `start ▶ exercise, ${skip}`],
  // Another day had the same meditation.
  ['article meditation', 'pending', 'meditation', `continue ▶ exercise, ${skip}`],
  // These never end by themselves.
  ['infographic article', 'pending', '', `complete done, ${skip}`],
  ['film article', 'pending', '', `start ▶ exercise, (complete done), ${skip}`],
  ['article lesson', 'pending', '', `start exercise, (complete done), ${skip}`],
  ['article lesson', 'pending', 'lesson', `complete done, ${skip}`],
  ['writing', 'pending', '', `start exercise, (complete done), ${skip}`],
  ['lesson', 'done', 'lesson', 'restart ▶ exercise'],
  ['session breathing', 'skipped', '', 'restart ▶ exercise'],
  ['breathing lesson', 'done', 'breathing lesson', ''],
  ['article', 'done', 'article', ''],
] as const)('a day of %s that is %s, with "%s" done', (day, status, done, expected) => {
  expect(draw(day, status, done)).toBe(expected)
})

test('the editors’ words win unless they are empty, and without any a day can’t be skipped', () => {
  // A pending session that isn't started gives three buttons: start, complete and skip.
  const situation = { currentExercise: { __typename: kinds.session }, hasPage: true, isStarted: false }
  const wordsOf = (skipCta: string | null) =>
    buttonsOf({ ...situation, task: dayOf('session', skipCta), status: 'pending' }).map(({ words }) => words)
  // The words come in the order of the buttons, so "Read it" belongs to complete and "Not today"
  // to skip.
  expect(wordsOf('Not today')).toEqual(['', 'Read it', 'Not today'])
  expect(wordsOf('')).toEqual(['', 'Read it'])
})

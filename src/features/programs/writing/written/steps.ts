// The way through a written exercise: each answer decides which question comes next.
import type {
  HealthProgramWrittenExerciseRecord,
  WrittenExerciseQuestion,
} from '@/api-sdk/content/programExercises'
import { formatFreeText, type FreeText } from '../../survey/answers'
import type { ProgramT } from '../../program/typed'

type Exercise = Pick<HealthProgramWrittenExerciseRecord, 'numberSteps' | 'questions'>

export interface Progress {
  /** The ids of the questions on the member's way. The last one is being answered. */
  path: readonly string[]
  /** By the question's id. Those of a branch that was left again wait for its return. */
  answers: Readonly<Record<string, FreeText>>
}

/** Writes a template of the editors for the member. Their own words never pass here. */
type Format = (template: string) => string

export const begin = ({ questions }: Exercise): Progress => ({
  path: questions.slice(0, 1).map(({ id }) => id),
  answers: {},
})

const findQuestion = ({ questions }: Exercise, wanted: string | undefined) =>
  questions.find(({ id }) => id === wanted)

export const currentQuestion = (exercise: Exercise, { path }: Progress) => findQuestion(exercise, path.at(-1))

const untouched: FreeText = { typed: '', suggestions: [] }
export const currentAnswer = ({ path, answers }: Progress) => answers[path.at(-1)!] ?? untouched

export const answer = ({ path, answers }: Progress, given: FreeText): Progress => ({
  path,
  answers: { ...answers, [path.at(-1)!]: given },
})

/** Nothing before the first question. */
export const stepBack = ({ path, answers }: Progress): Progress | undefined =>
  path.length > 1 ? { path: path.slice(0, -1), answers } : undefined

/** A ready answer counts as chosen when it stands in the field as it is. */
export const findChosen = (
  { answers }: Pick<WrittenExerciseQuestion, 'answers'>,
  { typed, suggestions }: FreeText,
  format: Format,
) => (suggestions.length ? undefined : answers.find(({ title }) => format(title) === typed))

/** Nothing after the last question. */
export function stepOn(exercise: Exercise, progress: Progress, format: Format): Progress | undefined {
  const { path, answers } = progress
  const question = currentQuestion(exercise, progress)
  if (!question || path.length >= exercise.numberSteps) return undefined
  const chosen = findChosen(question, currentAnswer(progress), format)
  const next = findQuestion(exercise, (chosen ?? question).followUpQuestion?.id)
  return next && { path: [...path, next.id], answers }
}

/** Before the last step, own words need a question that follows them. */
export const takesOwnWords = (
  { numberSteps }: Exercise,
  { path }: Progress,
  { answers, followUpQuestion }: Pick<WrittenExerciseQuestion, 'answers' | 'followUpQuestion'>,
) => !answers.length || followUpQuestion !== null || path.length >= numberSteps

export interface WrittenExerciseAnswer {
  /** The editors' template. */
  question: string
  answer: string
  /** From 1. A record lists ids that look like numbers first, whatever their order was. */
  step: number
  prefilledAnswers?: string[]
}

/** What is stored in the end: the answers on the member's way, by the question's id. */
export const collectAnswers = (
  exercise: Exercise,
  { path, answers }: Progress,
  format: Format,
  t: ProgramT,
) =>
  Object.fromEntries(
    path.map((id, index): [string, WrittenExerciseAnswer] => {
      const { typed, suggestions } = answers[id] ?? untouched
      const isLast = index === path.length - 1
      const stored = {
        question: findQuestion(exercise, id)?.title ?? '',
        answer: formatFreeText({ typed, suggestions: suggestions.map(format) }, t),
        step: index + 1,
      }
      return [id, isLast ? stored : { ...stored, prefilledAnswers: [...suggestions] }]
    }),
  )

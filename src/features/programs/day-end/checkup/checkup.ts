import type { CheckupQuestion } from '@/api-sdk/content/programJourney'

export interface CheckupAnswer {
  /** From 0 to 10. */
  rating?: number
  /** Of the chosen answer. */
  answerId?: string
  text?: string
}
/** By the question's id. */
export type CheckupAnswers = Partial<Record<string, CheckupAnswer>>

/** The questions of one step stand on one page. */
export function getCheckupPages(questions: CheckupQuestion[]) {
  const steps = [...new Set(questions.map(({ step }) => step))].sort((one, other) => one - other)
  return steps.map((wanted) => questions.filter(({ step }) => step === wanted))
}

/** A word to add is never needed. */
export const isPageAnswered = (page: CheckupQuestion[], answers: CheckupAnswers) =>
  page.every(({ id, isEffectivenessQuestion, answers: choices }) => {
    const { rating, answerId } = answers[id] ?? {}
    return (!isEffectivenessQuestion || rating !== undefined) && (!choices.length || answerId !== undefined)
  })

interface Words {
  title: string
  /** The editors' words may be templates. Those of the member are never one. */
  format(template: string): string
  rate(rating: number): string
}

/** What the coach reads. */
export function writeCheckup(
  questions: CheckupQuestion[],
  answers: CheckupAnswers,
  { title, format, rate }: Words,
) {
  const blocks = getCheckupPages(questions)
    .flat()
    .map((question) => {
      const { rating, answerId, text } = answers[question.id] ?? {}
      const choice = question.answers.find(({ id }) => id === answerId)
      const given = [rating !== undefined && rate(rating), choice && format(choice.title), text?.trim()]
      return [format(question.title), ...given].filter(Boolean)
    })
    .filter(({ length }) => length > 1)
  return [title, ...blocks.map((lines) => lines.join('\n'))].join('\n\n')
}

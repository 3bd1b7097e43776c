/*
 * Builds the survey's three questions for an interest, and turns the answers into one text.
 * Questions and answers are handled as translated texts, not as codes, so what is sent is in the
 * language that the member saw.
 */
import type { BeT } from '../../../typed'
import type { HealthInterest } from './feature'

/** Raise it when a question or a choice changes. */
export const SURVEY_VERSION = 1

export interface Choice {
  /**
   * It is also the React key of its row, so the choices of one question have to differ from each
   * other.
   */
  answer: string
  /** It leads out of the survey, and is no answer. */
  action?: 'orientationCall' | 'chat'
}

/**
 * Two answers become question, line break, answer, then an empty line and the next pair.
 */
export interface Answer {
  question: string
  answer: string
}

export function questionsOf(interest: HealthInterest, t: BeT): { title: string; choices: Choice[] }[] {
  const asked = (name: 'concern' | 'frequency' | 'goal') => t(`app:clinic.survey.${interest}.${name}.title`)
  const options = (name: 'concern' | 'goal') =>
    (['a', 'b', 'c'] as const).map((one) => ({ answer: t(`app:clinic.survey.${interest}.${name}.${one}`) }))
  const frequencies = (['sometimes', 'weekly', 'daily'] as const).map((one) => ({
    answer: t(`app:clinic.survey.frequency.${one}`),
  }))
  // Only the first question offers these: with its 3 concerns that makes 5 choices for stress, and
  // 4 for sleep or nutrition.
  const waysOut = interest === 'stress' ? (['orientationCall', 'chat'] as const) : (['chat'] as const)
  const actions = waysOut.map((action) => ({ answer: t(`app:clinic.survey.actions.${action}`), action }))

  return [
    { title: asked('concern'), choices: [...options('concern'), ...actions] },
    { title: asked('frequency'), choices: frequencies },
    { title: asked('goal'), choices: options('goal') },
  ]
}

/** The first message of the conversation. */
export const formatAnswers = (answers: Answer[]) =>
  answers.map(({ question, answer }) => `${question}\n${answer}`).join('\n\n')

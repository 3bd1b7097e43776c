// What each kind of question records. An answer is kept under its trait's name.
import {
  isHealthSurveyItemQuestion,
  type HealthProgramSurveyChoiceQuestionRecord,
  type HealthProgramSurveyFreeTextQuestionRecord,
  type HealthSurveyAnswerOption,
  type HealthSurveyItem,
  type HealthSurveyQuestion,
} from '@/api-sdk/content/surveys'
import type { CollectedTrait } from '@/api-sdk/fr/medicalProfile'
import type { MedicalAnswers } from '../conditions/medicalProfile'
import type { ProgramT } from '../program/typed'

/** Editors write every value as a text. Conditions want numbers and booleans. */
export function normalizeSurveyValue(value: unknown) {
  if (typeof value !== 'string') return value
  if (/^\d+$/.test(value)) return Number(value)
  return value === 'true' || (value === 'false' ? false : value)
}

export const normalizeSurveyAnswers = (answers: MedicalAnswers): MedicalAnswers =>
  Object.fromEntries(Object.entries(answers).map(([trait, value]) => [trait, normalizeSurveyValue(value)]))

/** The middle; of an even number, the later one. */
export const firstSliderPosition = (choices: readonly unknown[]) => Math.floor(choices.length / 2)

type FreeTextQuestion = Pick<HealthProgramSurveyFreeTextQuestionRecord, 'healthTrait'>

export interface FreeText {
  typed: string
  suggestions: readonly string[]
}

/** What was typed stays as it is. Suggestions stand below it, in the order in which they were chosen. */
export function formatFreeText({ typed, suggestions }: FreeText, t: ProgramT) {
  const chosen =
    suggestions.length > 0 &&
    t('healthProgram:survey.prefilledAnswersFormat', { prefilledAnswers: suggestions.join(', ') })
  return [typed, chosen].filter(Boolean).join('\n')
}

export const answerFreeText = ({ healthTrait }: FreeTextQuestion, answer: FreeText, t: ProgramT) => ({
  [healthTrait.name]: formatFreeText(answer, t),
})

type ChoiceQuestion = Pick<HealthProgramSurveyChoiceQuestionRecord, 'allowsMultipleAnswers' | 'answers'>
type Option = HealthSurveyAnswerOption

/** The chosen options' ids after a press on one. "None of these" stands alone. */
export function pressOption(question: ChoiceQuestion, chosen: readonly string[], pressed: Option): string[] {
  if (!question.allowsMultipleAnswers) return [pressed.id]
  if (chosen.includes(pressed.id)) return chosen.filter((id) => id !== pressed.id)
  if (pressed.meansNoAnswersApply) return [pressed.id]
  const isNone = (id: string) => question.answers.find((option) => option.id === id)?.meansNoAnswersApply
  return [...chosen.filter((id) => !isNone(id)), pressed.id]
}

/**
 * Several options of one trait are joined. A trait that can only be "true" is "false" when it wasn't chosen, or
 * the yes of an earlier survey would live on.
 */
export function answerChoice({ answers }: ChoiceQuestion, chosen: readonly string[]): MedicalAnswers {
  const traits = [...new Set(answers.map(({ healthTrait }) => healthTrait.name))]
  return Object.fromEntries(
    traits.flatMap((trait) => {
      const options = answers.filter(({ healthTrait }) => healthTrait.name === trait)
      const values = options
        .filter(({ id }) => chosen.includes(id))
        .map(({ healthTrait }) => healthTrait.value)
      if (values.length) return [[trait, values.join()]]
      return options.every(({ healthTrait }) => healthTrait.value === 'true') ? [[trait, 'false']] : []
    }),
  )
}

const traitsOf = (question: HealthSurveyQuestion) =>
  'answers' in question
    ? question.answers.map(({ healthTrait }) => healthTrait.name)
    : [question.healthTrait.name]

/**
 * Nothing for each of the survey's questions that the profile has an answer to. The server keeps an answer until another
 * comes, so without it, what isn't asked this time would live on.
 */
export function withdrawAnswers(
  items: readonly HealthSurveyItem[],
  sourceType: string,
  stored: readonly CollectedTrait[],
): MedicalAnswers {
  const latest = new Map(stored.map((one) => [one.trait, one.sourceType]))
  const traits = items.filter(isHealthSurveyItemQuestion).flatMap(traitsOf)
  return Object.fromEntries(
    traits.filter((trait) => latest.get(trait) === sourceType).map((trait) => [trait, null]),
  )
}

// Health surveys: questions and transition screens. The programmes' surveys are made of the same items.
import { contentQuery, makeValidateFunc } from './contentQuery'
import {
  either,
  flag,
  kind,
  list,
  nullable,
  number,
  oneOf,
  record,
  text,
  wholeList,
  type ValueOf,
} from './fields'

/** An answer is kept under the trait's name. */
const healthTrait = record({ id: text, name: text, value: text })
export type SurveyHealthTrait = ValueOf<typeof healthTrait>

const question = {
  id: text,
  title: text,
  subtitle: nullable(text),
  supertitle: nullable(text),
  category: nullable(text),
}
const condition = nullable(text)
const buttonLabel = nullable(text)

const answerOption = record({
  id: text,
  emoji: nullable(text),
  title: text,
  subtitle: nullable(text),
  healthTrait,
  condition,
  meansNoAnswersApply: nullable(flag),
})
export type HealthSurveyAnswerOption = ValueOf<typeof answerOption>

const choiceQuestion = kind('HealthProgramSurveyChoiceQuestionRecord', {
  ...question,
  condition,
  allowsMultipleAnswers: nullable(flag),
  displayAsPills: nullable(flag),
  answers: wholeList(answerOption),
  buttonLabel,
})
export type HealthProgramSurveyChoiceQuestionRecord = ValueOf<typeof choiceQuestion>

const sliderQuestion = kind('HealthProgramSurveySliderQuestionRecord', {
  ...question,
  /** Which end is the favourable one. */
  variant: oneOf('neutral', 'positive-to-negative', 'negative-to-positive'),
  maximumLabel: text,
  minimumLabel: text,
  condition,
  healthTrait,
  choices: wholeList(
    record({
      label: text,
      value: text,
      details: nullable(record({ title: text, subtitle: nullable(text) })),
    }),
  ),
  buttonLabel,
})
export type HealthProgramSurveySliderQuestionRecord = ValueOf<typeof sliderQuestion>

const freeTextQuestion = kind('HealthProgramSurveyFreeTextQuestionRecord', {
  ...question,
  condition,
  placeholder: text,
  emptyFreeTextButtonLabel: text,
  filledFreeTextButtonLabel: text,
  healthTrait,
  prefilledAnswers: list(record({ title: text })),
})
export type HealthProgramSurveyFreeTextQuestionRecord = ValueOf<typeof freeTextQuestion>

const birthdateQuestion = kind('HealthProgramSurveyBirthdateQuestionRecord', {
  ...question,
  condition,
  minAge: nullable(number),
  maxAge: nullable(number),
  ageInMonths: nullable(flag),
  healthTrait,
  buttonLabel,
})
export type HealthProgramSurveyBirthdateQuestionRecord = ValueOf<typeof birthdateQuestion>

const backPainLocationQuestion = kind('HealthProgramSurveyBackPainLocationQuestionRecord', {
  ...question,
  condition,
  healthTrait,
  buttonLabel,
})
export type HealthProgramSurveyBackPainLocationQuestionRecord = ValueOf<typeof backPainLocationQuestion>

const transitionScreen = kind('HealthProgramTransitionScreenRecord', {
  id: text,
  condition,
  emoji: nullable(text),
  title: nullable(text),
  message: text,
  steps: list(record({ title: nullable(text), subtitle: nullable(text) })),
  quoteAuthor: nullable(text),
  buttonLabel: text,
})
export type HealthProgramTransitionScreenRecord = ValueOf<typeof transitionScreen>

export const surveyItem = either(
  choiceQuestion,
  sliderQuestion,
  freeTextQuestion,
  birthdateQuestion,
  backPainLocationQuestion,
  transitionScreen,
)
export type HealthSurveyItem = ValueOf<typeof surveyItem>
export type HealthSurveyQuestion = Exclude<HealthSurveyItem, HealthProgramTransitionScreenRecord>

export const isHealthSurveyItemTransition = (
  item: HealthSurveyItem,
): item is HealthProgramTransitionScreenRecord => item.__typename === 'HealthProgramTransitionScreenRecord'

export const isHealthSurveyItemQuestion = (item: HealthSurveyItem): item is HealthSurveyQuestion =>
  !isHealthSurveyItemTransition(item)

const healthSurvey = record({
  id: text,
  title: text,
  slug: text,
  medicalProfileSourceType: text,
  calculation: nullable(
    record({
      id: text,
      title: nullable(text),
      messages: nullable(list(text)),
      animationDurationInSeconds: number,
    }),
  ),
  /** Older answers no longer count. Null and 0 set no limit. */
  maxElapsedDays: nullable(number),
  items: list(surveyItem),
})
export type HealthSurvey = ValueOf<typeof healthSurvey>

export const validateHealthSurvey = makeValidateFunc(healthSurvey, 'healthSurvey')

export const useHealthSurvey = contentQuery({
  operation: 'getHealthSurvey',
  key: 'useHealthSurvey',
  variables: { surveySlug: 'slug' },
  root: 'healthSurvey',
  field: healthSurvey,
  validate: validateHealthSurvey,
  runsWhen: 'defined',
})

import {
  isHealthSurveyItemQuestion,
  type HealthSurveyAnswerOption,
  type HealthSurveyItem,
} from '@/api-sdk/content/surveys'
import { addTexts, translator } from '@/foundation/texts'
import { isConditionMet } from '../conditions/evaluators'
import type { MedicalAnswers } from '../conditions/medicalProfile'
import texts from '../program/texts/en.json'
import {
  answerChoice,
  answerFreeText,
  firstSliderPosition,
  normalizeSurveyAnswers,
  pressOption,
  withdrawAnswers,
} from './answers'
import { answerBirthdate, isBirthdateAllowed } from './birthdate'
import { surveyAnswersIn } from './storedAnswers'
import { answersOf, itemAfter, openingOf, questionBefore, surveyProgressAt, wayTo, type Way } from './steps'

addTexts('en', texts)

const item = (
  id: string,
  condition: string | null = null,
  kind = 'HealthProgramSurveySliderQuestionRecord',
) => ({ __typename: kind, id, condition, healthTrait: { name: id } }) as HealthSurveyItem
const transition = (id: string) => item(id, null, 'HealthProgramTransitionScreenRecord')

const traitOf = (name: string) => ({ id: name, name, value: '' })

/** Plays the pages of a survey: a stack, in which question after question shares a page. */
function open(items: HealthSurveyItem[]) {
  let way: Way = []
  const pages = [items[0]?.id ?? '']
  const current = () => pages.at(-1) ?? ''
  return {
    ids: () => pages.join(' '),
    answersBefore: () => answersOf(wayTo(items, way, current())),
    /** Gives all answers once the survey is over. */
    answer(value?: unknown) {
      const id = current()
      const answers: MedicalAnswers = value === undefined ? {} : { [id]: value }
      way = [...wayTo(items, way, id), { itemId: id, answers }]
      const next = itemAfter(items, id, answersOf(way), isConditionMet)
      if (!next) return answersOf(way)
      const isSamePage =
        openingOf(
          next,
          items.find((one) => one.id === id),
        ).type === 'NAVIGATE'
      if (isSamePage) pages.pop()
      pages.push(next.id)
    },
    back() {
      const before = questionBefore(items, way, current())
      const isOnSamePage = isHealthSurveyItemQuestion(items.find(({ id }) => id === current())!) && before
      pages.pop()
      if (isOnSamePage) pages.push(before.id)
    },
  }
}

const items = [
  item('age', 'never == 1'),
  item('words'),
  item('child', 'age < 18'),
  transition('thanks'),
  item('broken', 'age >'),
  item('level', 'age >= 18 and words'),
]

test('a survey asks what its answers call for, and each way back keeps what came before', () => {
  const survey = open(items)
  const [born, now] = [new Date(1986, 10, 14), new Date(2026, 10, 13)]

  expect(survey.ids()).toBe('age') // the first one shows whatever its condition
  survey.answer(
    answerBirthdate({ healthTrait: traitOf('age'), ageInMonths: null, minAge: 18, maxAge: 99 }, born, now)
      .age,
  )
  expect(survey.ids()).toBe('words')
  survey.back()
  expect([survey.ids(), survey.answersBefore()]).toEqual(['age', {}])
  survey.answer(39)

  const typed = { typed: ' {{ name }} ', suggestions: ['Work', 'Sport'] }
  survey.answer(answerFreeText({ healthTrait: traitOf('words') }, typed, translator()).words)
  const answers = { age: 39, words: ' {{ name }} \nSelected answers: Work, Sport' }
  expect([survey.ids(), survey.answersBefore()]).toEqual(['words thanks', answers])
  survey.answer()
  expect(survey.ids()).toBe('words thanks level')
  survey.back()
  survey.back()
  expect([survey.ids(), survey.answersBefore()]).toEqual(['words', { age: 39 }])

  survey.answer('')
  expect(survey.answer()).toEqual({ age: 39, words: '' })
})

test('the bar counts questions, and the last one fills it', () => {
  const all = [item('a'), transition('t'), item('b'), item('c')]
  expect(['a', 'b', 'c'].map((id) => surveyProgressAt(all, id))).toEqual([1 / 3, 2 / 3, 1])
})

test('what editors write as texts reaches conditions as numbers and booleans', () => {
  const written = { a: '07', b: 'true', c: 'false', d: '-1', e: '2.5', f: '', g: 'neck,hip', h: 2.5, i: null }
  const read = { a: 7, b: true, c: false, d: '-1', e: '2.5', f: '', g: 'neck,hip', h: 2.5, i: null }
  expect(normalizeSurveyAnswers(written)).toEqual(read)
  expect([2, 4, 5].map((length) => firstSliderPosition(Array(length)))).toEqual([1, 2, 2])
})

const REFUSED = -1
test.each([
  [{ minAge: 18, maxAge: 99 }, [2008, 2, 15], 18],
  [{ minAge: 18, maxAge: 99 }, [2008, 2, 16], REFUSED],
  [{ minAge: 18, maxAge: 99 }, [1927, 2, 15], 99],
  [{ minAge: 18, maxAge: 99 }, [1927, 2, 14], REFUSED],
  [{ ageInMonths: true }, [2026, 0, 1], 2 + 14 / 30],
  [{ ageInMonths: true, maxAge: 2 }, [2026, 0, 14], REFUSED],
  [{}, [2026, 2, 16], REFUSED],
])('with %j, a birth on %j gives %d', (limits, [year = 0, month = 0, day = 0], age) => {
  const question = {
    ageInMonths: null,
    minAge: null,
    maxAge: null,
    healthTrait: traitOf('age'),
    ...limits,
  }
  const [birthdate, now] = [new Date(year, month, day), new Date(2026, 2, 15, 9)]
  const isAllowed = isBirthdateAllowed(question, birthdate, now)
  expect(isAllowed ? answerBirthdate(question, birthdate, now).age : REFUSED).toBeCloseTo(age)
})

test('choices: "none of these" stands alone, and a no replaces an earlier yes', () => {
  const option = (id: string, name: string, value: string, meansNoAnswersApply = false) =>
    ({ id, healthTrait: { name, value }, meansNoAnswersApply }) as HealthSurveyAnswerOption
  const answers = [
    option('neck', 'area', 'neck'),
    option('hip', 'area', 'hip'),
    option('surgery', 'surgery', 'true'),
    option('none', 'healthy', 'true', true),
  ]
  const press = (allowsMultipleAnswers: boolean, ...pressed: number[]) =>
    pressed.reduce<string[]>(
      (chosen, index) => pressOption({ allowsMultipleAnswers, answers }, chosen, answers[index] as never),
      [],
    )
  expect([press(false, 0, 1), press(true, 0, 1, 0), press(true, 0, 3), press(true, 3, 1, 0)]).toEqual([
    ['hip'],
    ['hip'],
    ['none'],
    ['hip', 'neck'],
  ])

  const question = { allowsMultipleAnswers: true, answers }
  expect(answerChoice(question, ['hip', 'neck'])).toEqual({
    area: 'neck,hip',
    surgery: 'false',
    healthy: 'false',
  })
  expect(answerChoice(question, ['none'])).toEqual({ surgery: 'false', healthy: 'true' })
})

test('what the survey asked last time and not this time has no answer any more', () => {
  const stored = [
    ['words', 'survey'],
    ['child', 'survey'],
    ['level', 'survey'],
    ['level', 'another'],
    ['elsewhere', 'survey'],
  ].map(([trait = '', sourceType = '']) => ({ trait, sourceType, properties: { value: 1 }, createdAt: '' }))
  expect(withdrawAnswers(items, 'survey', stored)).toEqual({ words: null, child: null })
})

test('answers count for as many whole days as the survey says', () => {
  const hour = 3_600_000
  const trait = (hours: number, sourceType = 'survey') => ({
    trait: `${hours}`,
    properties: { value: 1 },
    sourceType,
    createdAt: new Date(-hours * hour).toISOString(),
  })
  const traits = [trait(30 * 24 + 23), trait(31 * 24), trait(1, 'other')]
  const count = (maxElapsedDays: number | null) =>
    surveyAnswersIn(traits, { medicalProfileSourceType: 'survey', maxElapsedDays }, 0).length
  expect([count(30), count(0), count(null)]).toEqual([1, 2, 2])
})

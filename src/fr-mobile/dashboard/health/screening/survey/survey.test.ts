import { addYears } from '@/foundation/dates'
import texts from '../texts/fr.json'
import { getRecommendedMedicalAppointments } from './appointments'
import { isOftenOverwhelmed } from './concerns'
import { surveyOf } from './lifestyleSurvey'
import { getMedicalProfileFromSurveyAnswers, getSurveyAnswersFromMedicalProfile } from './medicalProfile'
import { recommend } from './recommendation'
import { getAppreciations, getAttentionPointsCategories, getGoodNewsCategories } from './results'
import { getCategoryAdvice, getGeneralAdvice, getSurveyScoreFromAnswers, shouldTalk } from './scores'
import { SCORED_CATEGORIES } from './scoredCategories'
import { fillStarters } from './starters'
import { storedTraitsOf } from './storedTraits'
import { CATEGORIES, type CategoryId, type MedicalProfile, type SurveyAnswer } from './types'

type Choices = Partial<Record<CategoryId, readonly number[]>>

const answersOf = (choices: Choices): SurveyAnswer[] =>
  CATEGORIES.flatMap(
    (category) => choices[category]?.map((choice, question) => ({ category, question, choice })) ?? [],
  )

const prevention = [0, 0, 3, 3, 2]
const best = {
  prevention,
  physicalActivity: [0, 2, 2, 2],
  diet: [0, 0, 2],
  sleep: [0, 0, 0],
  mentalHealth: [0, 0, 0],
}
const worst = {
  prevention,
  physicalActivity: [2, 0, 0, 0],
  diet: [2, 2, 0],
  sleep: [2, 2, 2],
  mentalHealth: [2, 2, 2],
}

test.each<[string, Parameters<typeof surveyOf>[0], string]>([
  ['2023', { gender: 'F', hasBaby: true, isRevamp2024: false }, 'legacy'],
  ['2024, a mother', { gender: 'F', hasBaby: true, isRevamp2024: true }, 'revamp2024 baby woman'],
  ['2024, a father', { gender: 'M', hasBaby: true, isRevamp2024: true }, 'revamp2024 baby'],
  ['2024, nobody knows', { gender: null, isRevamp2024: true }, 'revamp2024'],
])('the survey of %s', (_, asked, expected) => {
  const survey = surveyOf(asked)
  expect(survey.slice(0, 5).map(({ id }) => id)).toEqual(CATEGORIES.slice(0, 5))
  const title = survey[4]?.intro?.title.split('.').at(-1)
  expect([title, ...survey.slice(5).map(({ id }) => id)].join(' ')).toBe(expected)
})

test('every place of the tables has its text', () => {
  const asked = [false, true].flatMap((isRevamp2024) =>
    surveyOf({ gender: 'F', hasBaby: true, isRevamp2024 }),
  )
  const keys = JSON.stringify([asked, SCORED_CATEGORIES]).match(/app:[\w.]+/g) ?? []
  expect(keys.length).toBeGreaterThan(200)
  expect(keys.filter((key) => !(key in texts))).toEqual([])
})

test('small corrections are offered to whoever wears some, and "none of these" to the others', () => {
  const offered = (choice: number) => {
    const profile = getMedicalProfileFromSurveyAnswers([{ category: 'prevention', question: 2, choice }])
    const choices = surveyOf({ isRevamp2024: true })[0]?.questions[3]?.choices ?? []
    return choices.flatMap(({ isOffered }, place) => (isOffered?.(profile) === false ? [] : [place]))
  }
  expect([offered(0), offered(2), offered(3)]).toEqual([
    [0, 1, 2],
    [0, 1, 2],
    [0, 1, 3],
  ])
})

test.each<[string, Choices, string]>([
  ['the worst answers', worst, '36: mentalHealth 33, sleep 33, physicalActivity 33, diet 44'],
  ['the best answers', best, '100: mentalHealth 100, diet 100, sleep 100, physicalActivity 100'],
  [
    'a stiff back and some stress',
    { ...best, physicalActivity: [2, 0, 0, 1], diet: [1, 1, 2], mentalHealth: [1, 1, 1] },
    '71: physicalActivity 39, mentalHealth 67, diet 78, sleep 100',
  ],
  ['equal scores of a mother', { baby: [0, 0, 2], woman: [0, 0] }, '100: baby 100, woman 100'],
  ['often and sometimes stand in another order', { woman: [1, 0] }, '50: woman 50'],
  ['no scored answer', { prevention }, '0: '],
])('the score of %s', (_, choices, expected) => {
  const { general, byCategory } = getSurveyScoreFromAnswers(answersOf(choices))
  const categories = byCategory.map(({ category, score }) => `${category} ${score}`)
  expect(`${general.score}: ${categories.join(', ')}`).toBe(expected)
})

test('the least that can be reached, and the place in the survey', () => {
  const { general, byCategory } = getSurveyScoreFromAnswers(answersOf(best))
  expect(general.min).toBe(36)
  expect(byCategory.map(({ min, indexInSurvey }) => [min, indexInSurvey])).toEqual([
    [33, 3],
    [44, 1],
    [33, 2],
    [33, 0],
  ])
})

test('advice changes at its limits', () => {
  const last = (key: string | undefined) => key?.split('.').at(-1)
  expect([59, 60, 79, 80].map((score) => last(getCategoryAdvice({ category: 'sleep', score })))).toEqual([
    'poor',
    'good',
    'good',
    'great',
  ])
  expect([24, 25, 59, 60, 80].map((score) => last(getGeneralAdvice(score)))).toEqual([
    'poor',
    'fair',
    'fair',
    'good',
    'great',
  ])
})

test('a stored profile gives the same answers back', () => {
  for (const choices of [
    { ...best, baby: [1, 3, 4], woman: [1, 4] },
    { ...worst, prevention: [4, 4, 0, 2, 1] },
  ]) {
    const answers = answersOf(choices)
    const profile = getMedicalProfileFromSurveyAnswers(answers)
    expect(getSurveyAnswersFromMedicalProfile(Object.keys(choices) as CategoryId[], profile)).toEqual(answers)
  }
  const nothingStored = getSurveyAnswersFromMedicalProfile(CATEGORIES, {})
  expect(nothingStored.map(({ category, choice }) => `${category} ${choice}`)).toEqual([
    'prevention 3',
    'prevention 3',
    'prevention 2',
  ])
})

const born = (age: number) => ({ birthDate: `${2026 - age}-01-15` })
const today = new Date(2026, 5, 15, 12)
const dentist = (answer: string) => ({
  last_dentist_visit: answer,
  last_ophthalmologist_visit: 'less_than_1_year',
})
const eyes = (answer: string, more: MedicalProfile = {}) => ({
  last_dentist_visit: 'less_than_1_year',
  last_ophthalmologist_visit: answer,
  ...more,
})

test.each<[string, number, MedicalProfile, string]>([
  ['seen lately', 30, dentist('less_than_1_year'), ''],
  ['seen a year and a half ago', 30, dentist('less_than_2_years'), 'dentist 1 2025-12'],
  ['seen long ago', 30, dentist('more_than_3_years'), 'dentist 1 2023-6'],
  ['nobody remembers', 30, dentist('cannot_remember'), 'dentist 1 undated'],
  ['young eyes', 30, eyes('less_than_4_years'), ''],
  ['young eyes, long ago', 30, eyes('more_than_5_years'), 'ophtalmologist 5 2025-6'],
  ['glasses', 30, eyes('more_than_5_years', { glasses: true }), 'ophtalmologist 4 2024-6'],
  ['at 50', 50, eyes('less_than_3_years'), ''],
  ['at 50, longer ago', 50, eyes('less_than_4_years'), 'ophtalmologist 3 2025-12'],
  ['at 65', 65, eyes('less_than_2_years'), 'ophtalmologist 1 2025-12'],
  ['lenses', 30, eyes('less_than_2_years', { contact_lenses: true }), 'ophtalmologist 1 2025-12'],
  ['no answer', 30, {}, 'dentist 1 undated, ophtalmologist 5 undated'],
])('check-ups: %s', (_, age, profile, expected) => {
  const due = getRecommendedMedicalAppointments(born(age), profile, today)
  const written = due.map(({ type, recommendedYearsBetweenVisits, recommendedVisit: on }) =>
    [type, recommendedYearsBetweenVisits, on ? `${on.getFullYear()}-${on.getMonth() + 1}` : 'undated'].join(
      ' ',
    ),
  )
  expect(written.join(', ')).toBe(expected)
})

test('an answer of two years ago no longer says "less than a year ago"', () => {
  const answeredOn = () => addYears(today, -2)
  const [dentistVisit] = getRecommendedMedicalAppointments(
    born(30),
    { ...dentist('less_than_1_year') },
    today,
    answeredOn,
  )
  expect(dentistVisit?.type).toBe('dentist')
})

const tiredMother = { ...best, baby: [1, 0, 2], woman: [0, 0] }
test.each<[string, Choices, string[], string]>([
  [
    'a baby that sleeps badly',
    { ...tiredMother, mentalHealth: [2, 2, 2] },
    [],
    'baby programme baby-sleep for mentalHealth',
  ],
  ['the same, with that programme begun', tiredMother, ['baby'], 'baby baby-sleep'],
  [
    'a painful back beats stress, about which somebody writes too',
    worst,
    [],
    'back-pain programme back-pain for mentalHealth',
  ],
  ['a painful back alone', { ...worst, mentalHealth: [0, 0, 0] }, [], 'back-pain programme back-pain'],
  ['stress beats sleep', { ...best, mentalHealth: [1, 1, 0], sleep: [2, 2, 2] }, [], 'mind for mentalHealth'],
  ['a baby that eats badly', { ...tiredMother, baby: [1, 1, 2] }, [], 'baby diet for baby'],
  ['a worried couple', { ...tiredMother, baby: [2, 3, 2] }, [], 'baby development for baby'],
  ['bad nights', { ...best, sleep: [1, 1, 1], woman: [1, 0] }, [], 'sleep for sleep'],
  ['a woman’s worry', { ...best, woman: [1, 3] }, [], 'woman pregnancy for woman'],
  ['bad meals', { ...best, diet: [2, 1, 0] }, [], 'nutrition for diet'],
  ['all is well', { ...best, baby: [0, 0, 2], woman: [0, 0] }, [], 'mind'],
])('the recommendation: %s', (_, choices, started, expected) => {
  const answers = answersOf(choices)
  const profile = getMedicalProfileFromSurveyAnswers(answers)
  const { recommendation, professionalFor } = recommend(getSurveyScoreFromAnswers(answers), profile, started)
  const { slug, isProgramRecommendation, programSlug, concern } = recommendation
  const words = [slug, isProgramRecommendation && 'programme', programSlug, concern, professionalFor && 'for']
  expect([...words, professionalFor].filter(Boolean).join(' ')).toBe(expected)
})

test('what goes well, what doesn’t, and what is told of each', () => {
  const answers = answersOf({ ...best, sleep: [1, 1, 1], diet: [2, 2, 2], baby: [1, 1, 2], woman: [0, 0] })
  const profile = getMedicalProfileFromSurveyAnswers(answers)
  const score = getSurveyScoreFromAnswers(answers)
  const told = (list: ReturnType<typeof getGoodNewsCategories>) =>
    getAppreciations(list, profile).map(({ category, color, items }) =>
      [category, color, ...items.map((key) => key.split('.').at(-1))].join(' '),
    )
  expect(told(getGoodNewsCategories(score))).toEqual([
    'mentalHealth green500 good',
    'physicalActivity green500 good',
  ])
  expect(told(getAttentionPointsCategories(score))).toEqual(['diet red500 bad', 'sleep orange500 medium'])
  expect(told(score.byCategory).filter((line) => line.startsWith('baby'))).toEqual(['baby green500 diet'])
})

test('a parent who often feels overwhelmed is told whom to call, however good the score', () => {
  const answers = answersOf({ ...best, mentalHealth: [1, 1, 0], baby: [2, 3, 2] })
  expect(shouldTalk(getSurveyScoreFromAnswers(answers))).toBe(false)
  expect(isOftenOverwhelmed(getMedicalProfileFromSurveyAnswers(answers))).toBe(true)
})

test('the server gets false answers too, the scores, and a concern only when there is one', () => {
  const stored = (choices: Choices) => {
    const answers = answersOf(choices)
    const medicalProfile = getMedicalProfileFromSurveyAnswers(answers)
    const score = getSurveyScoreFromAnswers(answers)
    return storedTraitsOf({ medicalProfile, score, ...recommend(score, medicalProfile, []) })
  }
  expect(stored(worst)).toMatchObject({
    glasses: false,
    sleep_score: 33,
    prevention_assessment_recommendation_space: 'back-pain',
    prevention_assessment_recommendation_is_program: true,
  })
  const concern = 'prevention_assessment_recommendation_concern'
  expect(stored(worst)).not.toHaveProperty(concern)
  expect(stored({ ...best, woman: [1, 4] })).toHaveProperty(concern, 'menopause')
})

test('a first message is filled whatever a name holds, and left out when a name is missing', () => {
  const names = { NAME: 'Ana $& Cruz', SPECIALTY: 'Sage-femme', BABY_FIRST_NAME: undefined }
  expect(fillStarters(['{NAME} ({SPECIALTY})', 'Avec {BABY_FIRST_NAME} ?', 'Dites-moi.'], names)).toEqual([
    'Ana $& Cruz (Sage-femme)',
    'Dites-moi.',
  ])
})

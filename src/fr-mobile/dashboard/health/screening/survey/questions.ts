// What each category asks. An answer names its question and its choice by their places here.
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { surveyText, type SurveyTextKey } from './surveyText'
import type { CategoryId, MedicalProfile } from './types'

export interface SurveyChoice {
  text: SurveyTextKey
  explanation?: SurveyTextKey
  /** What the question's trait becomes. */
  value?: string
  /** Of a question without a trait of its own: what becomes true. All that its other choices name becomes false. */
  traits?: readonly MedicalProfileTrait[]
  /** Points. Those on prevention have none. */
  score?: number
  /** Absent when it is always offered. It looks at what the same category has been answered so far. */
  isOffered?(profile: MedicalProfile): boolean
}

export interface SurveyQuestion {
  text: SurveyTextKey
  trait?: MedicalProfileTrait
  choices: readonly SurveyChoice[]
}

type Choice = Omit<SurveyChoice, 'text' | 'explanation'> & { isExplained?: true }
interface Question {
  trait?: MedicalProfileTrait
  choices: readonly Choice[]
  /** The places of the choices' texts, where they aren't told in the order of the list. */
  texts?: readonly number[]
}

const PLACES = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth']

const withTexts = (category: CategoryId, questions: readonly Question[]): readonly SurveyQuestion[] =>
  questions.map(({ trait, choices, texts }, index) => {
    const question = `questions.${PLACES[index]}`
    return {
      text: surveyText(category, `${question}.question`),
      trait,
      choices: choices.map(({ isExplained, ...choice }, place) => {
        const path = `${question}.choices.${PLACES[texts?.[place] ?? place]}`
        return {
          ...choice,
          text: surveyText(category, `${path}.text`),
          ...(isExplained && { explanation: surveyText(category, `${path}.explanation`) }),
        }
      }),
    }
  })

const Trait = MedicalProfileTrait

const dated = (trait: MedicalProfileTrait, values: readonly string[]): Question => ({
  trait,
  choices: values.map((value) => ({ value })),
})

const scored = (trait: MedicalProfileTrait, points: Record<string, number>): Question => ({
  trait,
  choices: Object.entries(points).map(([value, score]) => ({ value, score })),
})

/** Each choice makes one trait true, and whichever it is earns the point. */
const concerns = (traits: readonly MedicalProfileTrait[]): Question => ({
  choices: traits.map((trait) => ({ traits: [trait], score: 1 })),
})

const hasCorrection = (profile: MedicalProfile) =>
  profile[Trait.Glasses] === true || profile[Trait.ContactLenses] === true

const pain = { often: 0.5, sometimes: 1, never: 1.5 }
const frequency = { never: 3, sometimes: 2, often: 1 }

const QUESTIONS: Record<CategoryId, readonly Question[]> = {
  prevention: [
    dated(Trait.LastDentistVisit, [
      'less_than_1_year',
      'less_than_2_years',
      'less_than_3_years',
      'more_than_3_years',
      'cannot_remember',
    ]),
    dated(Trait.LastOphthalmologistVisit, [
      'less_than_1_year',
      'less_than_2_years',
      'less_than_3_years',
      'less_than_4_years',
      'more_than_5_years',
      'cannot_remember',
    ]),
    {
      choices: [
        { traits: [Trait.Glasses, Trait.ContactLenses] },
        { traits: [Trait.Glasses] },
        { traits: [Trait.ContactLenses] },
        { traits: [] },
      ],
    },
    {
      choices: [
        { traits: [Trait.NeedForOphtalmologistFollowUp], isExplained: true },
        { traits: [Trait.FamilyNeedForOphtalmologistFollowUp], isExplained: true },
        { traits: [Trait.MildVisionCorrection], isExplained: true, isOffered: hasCorrection },
        { traits: [], isOffered: (profile) => !hasCorrection(profile) },
      ],
    },
    { choices: [{ traits: [Trait.Diabetes] }, { traits: [Trait.FamilyDiabetes] }, { traits: [] }] },
  ],
  physicalActivity: [
    scored(Trait.DailySittingTime, { '<3h': 3, '3h-5h': 2, '>5h': 1 }),
    scored(Trait.WeeklyPhysicalActivityTime, { '<2h': 1, '2h-3h': 2, '>3h': 3 }),
    scored(Trait.BackPain, pain),
    scored(Trait.JointPain, pain),
  ],
  diet: [
    scored(Trait.DietQuality, { healthy: 3, balanced: 2, unhealthy: 1 }),
    scored(Trait.GastrointestinalIssues, { in_good_shape: 3, low_energy: 2, not_feeling_well: 1 }),
    scored(Trait.BodyPerception, { overweight: 2, underweight: 2, normal: 3 }),
  ],
  sleep: [
    {
      trait: Trait.SleepQuality,
      choices: [
        { value: 'good', score: 3 },
        { value: 'medium', score: 2, isExplained: true },
        { value: 'bad', score: 1, isExplained: true },
      ],
    },
    scored(Trait.TimeToFallAsleep, { '<20min': 3, '20min-1h': 2, '>1h': 1 }),
    scored(Trait.NightWakings, frequency),
  ],
  mentalHealth: [
    scored(Trait.StressLevel, { low: 3, medium: 2, high: 1 }),
    scored(Trait.StressFrequency, frequency),
    scored(Trait.InadequacyFeeling, frequency),
  ],
  baby: [
    scored(Trait.BabyInadequacyFeeling, frequency),
    concerns([
      Trait.BabyConcernSleep,
      Trait.BabyConcernDiet,
      Trait.BabyConcernDevelopment,
      Trait.BabyConcernCoupleRelationship,
    ]),
    scored(Trait.BabyAdviceSource, {
      google: 1,
      social_media: 2,
      pediatrician: 3,
      nurse: 3,
      family_friends: 2,
    }),
  ],
  woman: [
    { ...scored(Trait.WomanInadequacyFeeling, { never: 3, often: 1, sometimes: 2 }), texts: [0, 2, 1] },
    concerns([
      Trait.WomanConcernCycles,
      Trait.WomanConcernPain,
      Trait.WomanConcernContraception,
      Trait.WomanConcernPregnancy,
      Trait.WomanConcernMenopause,
    ]),
  ],
}

export const questionsOf = Object.fromEntries(
  Object.entries(QUESTIONS).map(([id, questions]) => [id, withTexts(id as CategoryId, questions)]),
) as Record<CategoryId, readonly SurveyQuestion[]>

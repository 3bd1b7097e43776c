// From answers to what the server keeps of them, and back.
import type { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { questionsOf, type SurveyQuestion } from './questions'
import type { CategoryId, MedicalProfile, SurveyAnswer } from './types'

const traitsOf = ({ choices }: SurveyQuestion) => new Set(choices.flatMap(({ traits = [] }) => traits))

function profileOf({ category, question: place, choice }: SurveyAnswer): MedicalProfile {
  const question = questionsOf[category][place]
  const chosen = question?.choices[choice]
  if (!question || !chosen) return {}
  if (question.trait) return { [question.trait]: chosen.value }
  return Object.fromEntries([...traitsOf(question)].map((trait) => [trait, chosen.traits?.includes(trait)]))
}

export const getMedicalProfileFromSurveyAnswers = (answers: readonly SurveyAnswer[]): MedicalProfile =>
  Object.assign({}, ...answers.map(profileOf)) as MedicalProfile

/** The choice that makes most of what the profile holds true. One that makes nothing true fits any profile. */
function choiceIn({ trait, choices }: SurveyQuestion, profile: MedicalProfile) {
  const isTrue = (one: MedicalProfileTrait) => Boolean(profile[one])
  if (trait) return choices.findIndex(({ value }) => value === profile[trait])
  const fitting = choices
    .map(({ traits = [] }, choice) => ({ traits, choice }))
    .filter(({ traits }) => traits.every(isTrue))
    .sort((a, b) => b.traits.length - a.traits.length)
  return fitting[0]?.choice ?? -1
}

export const getSurveyAnswersFromMedicalProfile = (
  categories: readonly CategoryId[],
  profile: MedicalProfile,
): SurveyAnswer[] =>
  categories.flatMap((category) =>
    questionsOf[category]
      .map((one, question) => ({ category, question, choice: choiceIn(one, profile) }))
      .filter(({ choice }) => choice >= 0),
  )

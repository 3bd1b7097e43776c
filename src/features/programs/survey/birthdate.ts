/*
 * Works out which birthdates a question accepts and turns the chosen one into an age. The current
 * time is always passed in, so equal input gives equal results.
 */
import { addMonths } from 'date-fns/addMonths'
import { differenceInDays } from 'date-fns/differenceInDays'
import { differenceInMonths } from 'date-fns/differenceInMonths'
import { differenceInYears } from 'date-fns/differenceInYears'
import { endOfDay } from 'date-fns/endOfDay'
import { startOfDay } from 'date-fns/startOfDay'
import type { HealthProgramSurveyBirthdateQuestionRecord } from '@/api-sdk/content/surveys'
import type { MedicalAnswers } from '../conditions/medicalProfile'

type Question = Pick<
  HealthProgramSurveyBirthdateQuestionRecord,
  'ageInMonths' | 'minAge' | 'maxAge' | 'healthTrait'
>

/** The picker starts on the latest day. Without `earliest` there is no oldest age. */
export function allowedBirthdates({ ageInMonths, minAge, maxAge }: Omit<Question, 'healthTrait'>, now: Date) {
  // Ages are counted back in months: 18 years are 216 months, while 18 with `ageInMonths` stays
  // 18.
  const before = (age: number) => addMonths(now, -age * (ageInMonths ? 1 : 12))
  return {
    earliest: maxAge && maxAge > 0 ? startOfDay(before(maxAge)) : undefined,
    latest: endOfDay(minAge && minAge > 0 ? before(minAge) : now),
  }
}

export function isBirthdateAllowed(question: Omit<Question, 'healthTrait'>, birthdate: Date, now: Date) {
  const { earliest, latest } = allowedBirthdates(question, now)
  // Both limits are themselves allowed, and they cover whole days whatever the time of
  // `birthdate`.
  return birthdate <= latest && !(earliest && birthdate < earliest)
}

const DAYS_IN_MONTH = 30

/** 2.5 for two months and fifteen days. */
function monthsBetween(from: Date, to: Date): number {
  // A date still to come gives a negative age, worked out with the two dates swapped.
  if (from > to) return -monthsBetween(to, from)
  const months = differenceInMonths(to, from)
  const days = differenceInDays(to, addMonths(from, months))
  // The remaining days are a share of 30, kept between 0 and 1: fifteen days add 0.5.
  return months + Math.min(Math.max(days / DAYS_IN_MONTH, 0), 1)
}

/** Records the age, not the day. */
export const answerBirthdate = (
  { ageInMonths, healthTrait }: Question,
  birthdate: Date,
  now: Date,
): MedicalAnswers => ({
  [healthTrait.name]: ageInMonths ? monthsBetween(birthdate, now) : differenceInYears(now, birthdate),
})

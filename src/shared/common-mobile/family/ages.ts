import { addMonths, getAge, getFirstDayOfMonth, parseDate, readToday } from '@/foundation/dates'

export const CHILD_AGE_LIMIT_YEARS = 25
const ADULT_YEARS = 18

/** For the price, a person is a year older on the last day of their birth month. */
export function getDependentAge(birthDate: string | null | undefined, day = readToday()) {
  if (!birthDate) return CHILD_AGE_LIMIT_YEARS
  // Both dates move on by a day, to a first of the month: a last day isn't the same in every year.
  const tomorrow = parseDate(day)
  tomorrow.setDate(tomorrow.getDate() + 1)
  return Math.max(0, getAge(addMonths(getFirstDayOfMonth(parseDate(birthDate)), 1), tomorrow))
}

const FITS = {
  LessThan25: (age: number) => age < CHILD_AGE_LIMIT_YEARS,
  MoreThan25: (age: number) => age >= CHILD_AGE_LIMIT_YEARS,
  MoreThan18: (age: number) => age >= ADULT_YEARS,
}
export type BirthDateRule = keyof typeof FITS | 'NoValidation'

/** Whatever the rule, nobody is born after today. */
export function birthDateProblem(
  day: string | null | undefined,
  rule: BirthDateRule,
  ageOf: (day: string) => number = getDependentAge,
) {
  if (!day || !(parseDate(day) <= parseDate(readToday()))) return 'Invalid'
  // Somebody is an adult on their birthday, whenever their price changes.
  const age = rule === 'MoreThan18' ? getAge(parseDate(day), parseDate(readToday())) : ageOf(day)
  return rule === 'NoValidation' || FITS[rule](age) ? undefined : rule
}

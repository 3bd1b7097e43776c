import type { Rules } from '@/shared/common-mobile/forms/useForm'

/** Days as "yyyy-mm-dd". Absent: the field is empty. Null: its text is no date yet. */
export interface TypedPeriod {
  startDate?: string | null
  endDate?: string | null
}

/** The end may stay empty, but one that is half typed must not pass for none. */
function endProblemOf({ startDate, endDate }: TypedPeriod) {
  if (endDate === null) return 'incomplete'
  return startDate && endDate && endDate < startDate ? 'endsBeforeStart' : undefined
}

type Lookup = (key: `frShared:period.${'incomplete' | 'endsBeforeStart'}`) => string

export const periodRules = (t: Lookup): Rules<TypedPeriod> => ({
  startDate: (day) => !day && t('frShared:period.incomplete'),
  endDate(_, period) {
    const problem = endProblemOf(period)
    return problem && t(`frShared:period.${problem}`)
  },
})

/** Nothing while a field is wrong. */
export const toPeriod = (typed: TypedPeriod) =>
  typed.startDate && !endProblemOf(typed)
    ? { startDate: typed.startDate, endDate: typed.endDate ?? null }
    : undefined

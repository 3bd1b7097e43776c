/** Days as "yyyy-mm-dd". Absent: the field is empty. Null: its text is no date yet. */
export interface TypedPeriod {
  startDate?: string | null
  endDate?: string | null
}

/** The end may stay empty, but one that is half typed must not pass for none. */
export function endProblemOf({ startDate, endDate }: TypedPeriod) {
  if (endDate === null) return 'incomplete'
  return startDate && endDate && endDate < startDate ? 'endsBeforeStart' : undefined
}

/** Nothing while a field is wrong. */
export const toPeriod = (typed: TypedPeriod) =>
  typed.startDate && !endProblemOf(typed)
    ? { startDate: typed.startDate, endDate: typed.endDate ?? null }
    : undefined

/*
 * Reads the query for a page of employees, whose numbers and lists arrive as text, then filters,
 * sorts and cuts the rows to match.
 */
import { z } from 'zod'

/**
 * Digits only, so a negative or empty number is refused before `slice` could misread it.
 */
const count = z.string().regex(/^\d+$/).transform(Number)
/**
 * Empty pieces fall away: 'a,,b' gives two entries.
 */
const list = z.string().transform((text) => text.split(',').filter(Boolean))

/** The query with which administrators ask for a page of their companies' employees. */
export const employeesPageQuery = z.strictObject({
  company_ids: list,
  cursor: count,
  limit: count,
  filter_keywords: list.optional(),
  sort_by: z.enum(['last_name', 'email']),
  sort_direction: z.enum(['asc', 'desc']),
  filter_statuses: list.optional(),
  filter_contracts: list.optional(),
})

interface Employee {
  email: string
  firstName: string | null
  lastName: string | null
  status: string
}

/** The page, and how many there are on all pages. */
export function employeesPage<Row extends Employee>(all: Row[], asked: z.infer<typeof employeesPageQuery>) {
  const field = asked.sort_by === 'email' ? 'email' : 'lastName'
  // `filter` makes a new array, so sorting and reversing leave the caller's rows in their order.
  const wanted = all
    .filter(
      ({ status, email, firstName, lastName }) =>
        (!asked.filter_statuses?.length || asked.filter_statuses.includes(status)) &&
        (asked.filter_keywords ?? []).every((word) => `${firstName} ${lastName} ${email}`.includes(word)),
    )
    .sort((one, other) => (one[field] ?? '').localeCompare(other[field] ?? ''))
  if (asked.sort_direction === 'desc') wanted.reverse()
  // Cursor 20 with limit 10 gives the 21st to the 30th row.
  return { employees: wanted.slice(asked.cursor, asked.cursor + asked.limit), total: wanted.length }
}

/*
 * Runs small lists through `sortAndInsertSectionItems` as if today were 15 March 2026, and
 * compares the resulting keys as one string. A header's key is its title, so the string shows the
 * order of the rows and the place of each header at once.
 */
import { createDate } from '@/foundation/dates'
import { sortAndInsertSectionItems, type JournalRow } from './sections'

/**
 * Keeps the last part of a key, so `date.thisMonth` becomes [thisMonth]. The brackets set
 * translated titles apart from month names.
 */
const t = (key: string) => `[${key.split('.').at(-1)}]`
const row = (key: string, day?: string, flags?: Partial<JournalRow>): JournalRow => ({
  type: 'row',
  key,
  date: day ? createDate(day) : undefined,
  render: () => null,
  ...flags,
})
/**
 * The rows are frozen, so sorting the caller's array in place would throw.
 */
const keysOf = (rows: JournalRow[], withStatusSections?: boolean) =>
  sortAndInsertSectionItems(Object.freeze(rows), t, 'fr', '2026-03-15', withStatusSections)
    .map(({ key }) => key)
    .join(', ')

test('undated rows lead, months follow, equal dates keep their order and an unreadable one comes last', () => {
  const rows = [
    row('broken', '?'),
    row('old', '2025-03-31'),
    row('a', '2026-03-01'),
    row('x'),
    row('b', '2026-03-01'),
    row('y'),
    row('future', '2026-04-01'),
  ]
  expect(keysOf(rows)).toBe(
    '[inProgress], x, y, Avril 2026, future, [thisMonth], a, b, Mars 2025, old, broken',
  )
  expect(keysOf([])).toBe('')
})

test('with status sections the flags decide before the date, and what is upcoming comes soonest first', () => {
  // `undated` drops out, because `isNow` alone doesn't keep a row without a date. `asked` lies in
  // June, yet its flag keeps it out of the upcoming rows.
  const rows = [
    row('undated', undefined, { isNow: true }),
    row('both', '2026-01-01', { isNow: true, isActionRequired: true }),
    row('asked', '2026-06-01', { isActionRequired: true }),
    row('later', '2026-05-01'),
    row('soon', '2026-04-01'),
    row('soon too', '2026-04-01'),
    row('past', '2026-02-01'),
  ]
  expect(keysOf(rows, true)).toBe(
    '[now], both, [actionRequired], asked, [upcoming], soon, soon too, later, Février 2026, past',
  )
})

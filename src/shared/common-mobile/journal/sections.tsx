import type { ReactElement } from 'react'
import { capitalize, ListDivider } from '@/design-system'
import { formatDate, getNumberOfDaysBetweenDates, type DateValue } from '@/foundation/dates'
import type { Language } from '@/foundation/texts'
import type { CommonTextKey } from '../feature'

export interface JournalRow {
  /** Rows of one type are drawn alike, so a list can recycle them. */
  type: string
  /** Unique within its type. */
  key: string | number
  /** Without one, the row is in progress. */
  date?: Date | null
  isNow?: boolean
  isActionRequired?: boolean
  render: () => ReactElement | null
}

type Texts = (key: Extract<CommonTextKey, `commonMobile:insuranceTabSections.${string}`>) => string

/** Ids come from several tables of the server's, and coincide. */
export const journalRowKey = ({ type, key }: JournalRow) => `${type}:${key}`

const section = (title: string, date: JournalRow['date']): JournalRow => ({
  type: 'section',
  key: title,
  date,
  render: () => <ListDivider title={title} />,
})

const isUnreadable = ({ date }: JournalRow) => Boolean(date && Number.isNaN(date.getTime()))

/** Undated rows are the latest, and unreadable dates the earliest. */
function timeOf(row: JournalRow) {
  if (isUnreadable(row)) return Number.MIN_SAFE_INTEGER
  return row.date?.getTime() ?? Number.MAX_SAFE_INTEGER
}

const STATUS_SECTIONS = ['now', 'actionRequired', 'upcoming'] as const

function statusOf(row: JournalRow, today: string) {
  if (row.isNow) return 'now'
  if (row.isActionRequired) return 'actionRequired'
  return row.date && getNumberOfDaysBetweenDates(today, row.date) > 0 ? 'upcoming' : 'chronological'
}

function byMonth(rows: JournalRow[], t: Texts, language: Language, today: string) {
  const monthOf = (date: DateValue) => capitalize(formatDate(date, 'mmmm yyyy', language))
  const currentMonth = monthOf(today)

  function titleOf({ date }: JournalRow) {
    if (!date) return t('commonMobile:insuranceTabSections.inProgress')
    const month = monthOf(date)
    return month === currentMonth ? t('commonMobile:insuranceTabSections.date.thisMonth') : month
  }

  let lastTitle: string | undefined
  return rows.flatMap((row) => {
    const title = titleOf(row)
    if (isUnreadable(row) || title === lastTitle) return [row]
    lastTitle = title
    return [section(title, row.date), row]
  })
}

/**
 * The rows, newest first, under their headers: in progress, then the months. With status sections: now, action
 * required, upcoming, then the months. Undated rows are left out, unless they ask the member for something.
 */
export function sortAndInsertSectionItems(
  items: readonly JournalRow[],
  t: Texts,
  language: Language,
  today: string,
  withStatusSections = false,
) {
  const rows = [...items].sort((a, b) => timeOf(b) - timeOf(a))
  if (!withStatusSections) return byMonth(rows, t, language, today)

  const rowsOf = (status: ReturnType<typeof statusOf>) =>
    rows.filter((row) => (row.date || row.isActionRequired) && statusOf(row, today) === status)

  const statusRows = STATUS_SECTIONS.flatMap((status) => {
    const group = rowsOf(status)
    if (!group[0]) return []
    const header = section(t(`commonMobile:insuranceTabSections.${status}`), group[0].date)
    if (status === 'upcoming') group.sort((a, b) => timeOf(a) - timeOf(b))
    return [header, ...group]
  })
  return [...statusRows, ...byMonth(rowsOf('chronological'), t, language, today)]
}

import { formatDateTimeByRecency } from '@/foundation/dates'

/** "Hier à 08:05", as the second line of a row. */
export const recencyLine = (createdAt: string, long = true) =>
  formatDateTimeByRecency(createdAt, long).replace(/^./, (first) => first.toUpperCase())

import { createDate, formatDate } from '@/foundation/dates'

/** "13 mars", with the year when it isn't this one. */
export const formatDay = (date: string) =>
  formatDate(
    date,
    createDate(date).getFullYear() === new Date().getFullYear() ? 'd\u00a0mmmm' : 'd\u00a0mmmm yyyy',
  )

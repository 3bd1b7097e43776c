import { CLOSES_AT, FRIDAY, isWeekday, OPENS_AT } from '@/es-mobile/support/businessHours'

// Why the support team is away: a member who writes then waits until the opening, or until Monday.

export const isWeekdayMorningOffline = (date: Date) => isWeekday(date) && date.getHours() < OPENS_AT

export const isWeekend = (date: Date) =>
  !isWeekday(date) || (date.getDay() === FRIDAY && date.getHours() >= CLOSES_AT)

import { CLOSES_AT, FRIDAY, isWeekday, OPENS_AT } from '@/es-mobile/support/businessHours'

// When the support team will be back, told by why it is away.

export const isWeekdayMorningOffline = (date: Date) => isWeekday(date) && date.getHours() < OPENS_AT

export const isWeekend = (date: Date) =>
  !isWeekday(date) || (date.getDay() === FRIDAY && date.getHours() >= CLOSES_AT)

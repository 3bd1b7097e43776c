// The support team's hours, read on the phone's clock.

const OPENS_AT = 9
const CLOSES_AT = 18
const FRIDAY = 5

const isWeekday = (date: Date) => date.getDay() >= 1 && date.getDay() <= FRIDAY

export const isBusinessHour = (date: Date) =>
  isWeekday(date) && date.getHours() >= OPENS_AT && date.getHours() < CLOSES_AT

export const isWeekdayMorningOffline = (date: Date) => isWeekday(date) && date.getHours() < OPENS_AT

export const isWeekend = (date: Date) =>
  !isWeekday(date) || (date.getDay() === FRIDAY && date.getHours() >= CLOSES_AT)

// The support team's hours, read on the phone's clock.

export const OPENS_AT = 9
export const CLOSES_AT = 18
export const FRIDAY = 5

export const isWeekday = (date: Date) => date.getDay() >= 1 && date.getDay() <= FRIDAY

export const isBusinessHour = (date: Date) =>
  isWeekday(date) && date.getHours() >= OPENS_AT && date.getHours() < CLOSES_AT

export const MINUTE = 60_000
export const HOUR = 60 * MINUTE

/** Where the professionals work. */
const CLINIC_ZONE = 'Europe/Paris'

const formats = new Map<string, Intl.DateTimeFormat>()

/** What a clock in that zone shows: "2026-10-25T09:00:00". It throws for a zone that doesn't exist. */
function wallTime(moment: number, timeZone: string) {
  // Swedish writes dates in the order of ISO 8601.
  const format =
    formats.get(timeZone) ??
    new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'medium' })
  formats.set(timeZone, format)
  return format.format(moment).replace(' ', 'T')
}

const offsetInMinutes = (moment: number, timeZone: string) =>
  Math.round((Date.parse(`${wallTime(moment, timeZone)}Z`) - moment) / MINUTE)

export function isTimeZone(name: string) {
  try {
    return !!wallTime(0, name)
  } catch {
    return false
  }
}

/** The moment of "09:00" on a day at the clinic. */
export function atClinic(day: string, time: string) {
  const asIfUtc = Date.parse(`${day}T${time}:00Z`)
  return asIfUtc - offsetInMinutes(asIfUtc, CLINIC_ZONE) * MINUTE
}

export const dayAtClinic = (moment: number) => wallTime(moment, CLINIC_ZONE).slice(0, 10)

/** "2026-10-25T09:00:00+01:00" */
export function withOffset(moment: number, timeZone = CLINIC_ZONE) {
  const offset = offsetInMinutes(moment, timeZone)
  const hoursAndMinutes = new Date(Math.abs(offset) * MINUTE).toISOString().slice(11, 16)
  return `${wallTime(moment, timeZone)}${offset < 0 ? '-' : '+'}${hoursAndMinutes}`
}

import type { CalendarEvent } from './calendar'

const LINE_BYTES = 75

const moment = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '')
const text = (value?: string) => value?.replace(/[\\;,]/g, '\\$&').replace(/\r\n?|\n/g, '\\n')

/** A long line goes on in the next, after a space. It is never cut inside a letter. */
function fold(line: string) {
  let folded = ''
  let bytes = 0
  for (const letter of line) {
    const size = new TextEncoder().encode(letter).length
    if (bytes + size > LINE_BYTES) {
      folded += '\r\n '
      bytes = 1
    }
    folded += letter
    bytes += size
  }
  return folded
}

/** One event in the iCalendar format (RFC 5545). Its times are in UTC, so they are right in any zone. */
export function calendarFile(event: CalendarEvent, id: string) {
  const lines = [
    ['BEGIN', 'VCALENDAR'],
    ['VERSION', '2.0'],
    ['PRODID', '-//Kivo//Member app//EN'],
    ['BEGIN', 'VEVENT'],
    ['UID', id],
    ['DTSTAMP', moment(new Date())],
    ['DTSTART', moment(event.startDate)],
    ['DTEND', moment(event.endDate)],
    ['SUMMARY', text(event.title)],
    ['DESCRIPTION', text(event.notes)],
    ['LOCATION', text(event.location)],
    ['URL', event.url?.replace(/\s/g, encodeURIComponent)],
    ['END', 'VEVENT'],
    ['END', 'VCALENDAR'],
  ]
  return lines.map(([name, value]) => (value ? `${fold(`${name}:${value}`)}\r\n` : '')).join('')
}

import { DATE_NAMES } from './dateNames'
import { getNumberOfDaysBetweenDates } from './dates'
import { currentLanguage, type Language } from './texts/i18n'

/** Minutes and seconds, as "1:05". What lies below zero reads "0:00". */
export function msToTimeString(ms: number) {
  const seconds = ms > 0 ? Math.round(ms / 1000) : 0
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
}

const MINUTE = 60_000
/** From here on a member thinks in days: "tomorrow" rather than "in 11 hours". */
const LONGEST_IN_HOURS = 6

const IN: Record<Language, string> = { fr: 'dans', en: 'in', nl: 'over', es: 'dentro de' }
/** Of one, and of several. */
const UNITS: Record<Language, Record<'minute' | 'hour' | 'day', [string, string]>> = {
  fr: { minute: ['minute', 'minutes'], hour: ['heure', 'heures'], day: ['jour', 'jours'] },
  en: { minute: ['minute', 'minutes'], hour: ['hour', 'hours'], day: ['day', 'days'] },
  nl: { minute: ['minuut', 'minuten'], hour: ['uur', 'uur'], day: ['dag', 'dagen'] },
  es: { minute: ['minuto', 'minutos'], hour: ['hora', 'horas'], day: ['día', 'días'] },
}

/** For a moment that lies ahead: "dans 25 minutes", "dans 3 heures", "aujourd’hui", "demain", "dans 3 jours". */
export function formatTimeLeft(moment: Date, now: number, language = currentLanguage()) {
  const write = (count: number, unit: 'minute' | 'hour' | 'day') =>
    `${IN[language]} ${count} ${UNITS[language][unit][count === 1 ? 0 : 1]}`

  const minutes = Math.max(1, Math.round((moment.getTime() - now) / MINUTE))
  if (minutes < 60) return write(minutes, 'minute')
  const hours = Math.round(minutes / 60)
  if (hours < LONGEST_IN_HOURS) return write(hours, 'hour')
  const days = getNumberOfDaysBetweenDates(now, moment)
  if (days === 0) return DATE_NAMES[language].today
  return days === 1 ? DATE_NAMES[language].tomorrow : write(days, 'day')
}

import { formatDay, formatDayTime } from '@/foundation/dates'
import { formatTimeLeft } from '@/foundation/durations'
import { formatAmountWithCurrency, formatDistance, formatPercentage } from '@/foundation/money'
import { addTexts, changeLocale, type TextFile } from '@/foundation/texts'
import { fillText, findText } from '@/foundation/texts/lookup'

const [first, january] = [new Date(2027, 0, 1, 1, 5), new Date(2027, 0, 4, 13, 5)]
const now = new Date(2026, 11, 29, 17).getTime()
const textsIn = (locale: string): TextFile =>
  jest.requireActual(`../shared/clinic/booking/sessions/texts/${locale.slice(0, 2)}.json`)
const sentence = (key: string, values: Record<string, string>) =>
  fillText(findText(`medicalChat:mobileClinicBooking.${key}`) ?? '', values)
const inHours = (hours: number) => formatTimeLeft(new Date(now + hours * 3_600_000), now)

/** How a person of each country writes it, in each of its languages. */
const WRITTEN = {
  'fr-FR': {
    day: '1er janvier · 4 janv 2027',
    weekday: 'lundi 4 janvier · lun 4 janv',
    time: 'vendredi 1er janvier à 01:05 · lundi 4 janvier 2027 à 13:05',
    before: 'Répondez avant le lundi 4 janvier à 13:05',
    left: 'dans 1 minute · dans 2 heures · aujourd’hui · demain · dans 3 jours',
    distance: '850 m · 1,5 km',
    sums: '1 234,50 € · 62,5 %',
  },
  'en-FR': {
    day: 'January 1 · Jan 4, 2027',
    weekday: 'Monday, January 4 · Mon, Jan 4',
    time: 'Friday, January 1 at 01:05 · Monday, January 4, 2027 at 13:05',
    before: 'Answer before Monday, January 4 at 13:05',
    left: 'in 1 minute · in 2 hours · today · tomorrow · in 3 days',
    distance: '850 m · 1.5 km',
    sums: '€1,234.50 · 62.5%',
  },
  'nl-BE': {
    day: '1 januari · 4 jan 2027',
    weekday: 'maandag 4 januari · ma 4 jan',
    time: 'vrijdag 1 januari om 01:05 · maandag 4 januari 2027 om 13:05',
    before: 'Antwoord vóór maandag 4 januari om 13:05',
    left: 'over 1 minuut · over 2 uur · vandaag · morgen · over 3 dagen',
    distance: '850 m · 1,5 km',
    sums: '€ 1.234,50 · 62,5%',
  },
  'es-ES': {
    day: '1 de enero · 4 ene 2027',
    weekday: 'lunes 4 de enero · lun 4 ene',
    time: 'viernes 1 de enero a la 01:05 · lunes 4 de enero de 2027 a las 13:05',
    before: 'Responde antes del lunes 4 de enero a las 13:05',
    left: 'dentro de 1 minuto · dentro de 2 horas · hoy · mañana · dentro de 3 días',
    distance: '850 m · 1,5 km',
    sums: '1234,50 € · 62,5 %',
  },
}
const EVERYWHERE = {
  ...WRITTEN,
  'fr-BE': WRITTEN['fr-FR'],
  'fr-CA': WRITTEN['fr-FR'],
  'en-BE': WRITTEN['en-FR'],
  'en-ES': WRITTEN['en-FR'],
  'en-CA': WRITTEN['en-FR'],
}

test.each(Object.entries(EVERYWHERE))('%s', async (locale, expected) => {
  addTexts(locale, textsIn(locale))
  await changeLocale(locale)
  const lines = {
    day: [formatDay(first, 'day'), formatDay(january, 'shortDate')],
    weekday: [formatDay(january, 'weekday'), formatDay(january, 'shortWeekday')],
    time: [formatDayTime(first), formatDayTime(january, 'weekdayDate')],
    before: [sentence('sessions.answerBefore', { date: formatDayTime(january) })],
    left: [inHours(0.01), inHours(2), inHours(6.5), inHours(23.5), inHours(72)],
    distance: [formatDistance(850), formatDistance(1549)],
    sums: [formatAmountWithCurrency(1234.5), formatPercentage(0.625)],
  }
  const written = Object.entries(lines).map(([form, texts]) => [form, texts.join(' · ').replace(/\s/g, ' ')])
  expect(Object.fromEntries(written)).toEqual(expected)
})

import type { Language } from './texts/i18n'

/** "8 janv", "8 janvier", "8 janv 2026", "8 janvier 2026"; "jeu 8 janv", "jeudi 8 janvier", "jeudi 8 janvier 2026". */
export const DAY_STYLES = [
  'shortDay',
  'day',
  'shortDate',
  'date',
  'shortWeekday',
  'weekday',
  'weekdayDate',
] as const
export type DayStyle = (typeof DAY_STYLES)[number]

interface DateNames {
  /** From Sunday. */
  shortDays: string[]
  days: string[]
  shortMonths: string[]
  months: string[]
  today: string
  yesterday: string
  tomorrow: string
  /** What comes before a date, and before a time. */
  on: string
  at: string
  /** Before one o'clock, where that differs. */
  atOne?: string
  /** How the first of a month is written. */
  firstDay: string
  masks: Record<DayStyle, string>
}

const list = (names: string) => names.split(' ')

const DAY_FIRST = {
  shortDay: 'd\u00a0mmm',
  day: 'd\u00a0mmmm',
  shortDate: 'd\u00a0mmm yyyy',
  date: 'd\u00a0mmmm yyyy',
  shortWeekday: 'ddd d\u00a0mmm',
  weekday: 'dddd d\u00a0mmmm',
  weekdayDate: 'dddd d\u00a0mmmm yyyy',
}

export const DATE_NAMES: Record<Language, DateNames> = {
  fr: {
    shortDays: list('dim lun mar mer jeu ven sam'),
    days: list('dimanche lundi mardi mercredi jeudi vendredi samedi'),
    shortMonths: list('janv févr mars avr mai juin juil août sept oct nov déc'),
    months: list('janvier février mars avril mai juin juillet août septembre octobre novembre décembre'),
    today: 'aujourd’hui',
    yesterday: 'hier',
    tomorrow: 'demain',
    on: 'le',
    at: 'à',
    firstDay: '1er',
    masks: DAY_FIRST,
  },
  en: {
    shortDays: list('Sun Mon Tue Wed Thu Fri Sat'),
    days: list('Sunday Monday Tuesday Wednesday Thursday Friday Saturday'),
    shortMonths: list('Jan Feb Mar Apr May Jun Jul Aug Sept Oct Nov Dec'),
    months: list('January February March April May June July August September October November December'),
    today: 'today',
    yesterday: 'yesterday',
    tomorrow: 'tomorrow',
    on: 'on',
    at: 'at',
    firstDay: '1',
    masks: {
      shortDay: 'mmm\u00a0d',
      day: 'mmmm\u00a0d',
      shortDate: 'mmm\u00a0d, yyyy',
      date: 'mmmm\u00a0d, yyyy',
      shortWeekday: 'ddd, mmm\u00a0d',
      weekday: 'dddd, mmmm\u00a0d',
      weekdayDate: 'dddd, mmmm\u00a0d, yyyy',
    },
  },
  nl: {
    shortDays: list('zo ma di wo do vr za'),
    days: list('zondag maandag dinsdag woensdag donderdag vrijdag zaterdag'),
    shortMonths: list('jan feb mrt apr mei jun jul aug sept okt nov dec'),
    months: list('januari februari maart april mei juni juli augustus september oktober november december'),
    today: 'vandaag',
    yesterday: 'gisteren',
    tomorrow: 'morgen',
    on: 'op',
    at: 'om',
    firstDay: '1',
    masks: DAY_FIRST,
  },
  es: {
    shortDays: list('dom lun mar mié jue vie sáb'),
    days: list('domingo lunes martes miércoles jueves viernes sábado'),
    shortMonths: list('ene feb mar abr may jun jul ago sep oct nov dic'),
    months: list('enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre'),
    today: 'hoy',
    yesterday: 'ayer',
    tomorrow: 'mañana',
    on: 'el',
    at: 'a las',
    atOne: 'a la',
    firstDay: '1',
    masks: {
      ...DAY_FIRST,
      day: "d 'de' mmmm",
      date: "d 'de' mmmm 'de' yyyy",
      weekday: "dddd d 'de' mmmm",
      weekdayDate: "dddd d 'de' mmmm 'de' yyyy",
    },
  },
}

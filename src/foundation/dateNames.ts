import type { Language } from './texts/i18n'

interface DateNames {
  /** From Sunday. */
  shortDays: string[]
  days: string[]
  shortMonths: string[]
  months: string[]
  today: string
  yesterday: string
  /** What comes before a date, and before a time. */
  on: string
  at: string
}

const list = (names: string) => names.split(' ')

export const DATE_NAMES: Record<Language, DateNames> = {
  fr: {
    shortDays: list('dim lun mar mer jeu ven sam'),
    days: list('dimanche lundi mardi mercredi jeudi vendredi samedi'),
    shortMonths: list('janv févr mars avr mai juin juil août sept oct nov déc'),
    months: list('janvier février mars avril mai juin juillet août septembre octobre novembre décembre'),
    today: "aujourd'hui",
    yesterday: 'hier',
    on: 'le',
    at: 'à',
  },
  en: {
    shortDays: list('Sun Mon Tue Wed Thu Fri Sat'),
    days: list('Sunday Monday Tuesday Wednesday Thursday Friday Saturday'),
    shortMonths: list('Jan Feb Mar Apr May Jun Jul Aug Sept Oct Nov Dec'),
    months: list('January February March April May June July August September October November December'),
    today: 'today',
    yesterday: 'yesterday',
    on: 'on',
    at: 'at',
  },
  nl: {
    shortDays: list('zo ma di wo do vr za'),
    days: list('zondag maandag dinsdag woensdag donderdag vrijdag zaterdag'),
    shortMonths: list('jan feb mrt apr mei jun jul aug sept okt nov dec'),
    months: list('januari februari maart april mei juni juli augustus september oktober november december'),
    today: 'vandaag',
    yesterday: 'gisteren',
    on: 'op',
    at: 'om',
  },
  es: {
    shortDays: list('do lu ma mi ju vi sa'),
    days: list('domingo lunes martes miércoles jueves viernes sábado'),
    shortMonths: list('ene feb mar abr may jun jul ago sep oct nov dic'),
    months: list('enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre'),
    today: 'hoy',
    yesterday: 'ayer',
    on: 'el',
    at: 'a las',
  },
}

import { format } from 'date-fns/format'
import { enUS } from 'date-fns/locale/en-US'
import { es } from 'date-fns/locale/es'
import { fr } from 'date-fns/locale/fr'
import { nl } from 'date-fns/locale/nl'
import { createDate, type DateValue } from '@/foundation/dates'
import type { Language } from '@/foundation/texts'

export const availableLocales = { en: enUS, es, fr, nl }

/** The pattern is in date-fns's letters, not in those of `formatDate`. An invalid date gives the empty text. */
export function localizeDate(value: DateValue, pattern: string, language: Language) {
  const date = createDate(value)
  return Number.isNaN(date.getTime()) ? '' : format(date, pattern, { locale: availableLocales[language] })
}

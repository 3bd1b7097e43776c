import { formatDistance } from 'date-fns/formatDistance'
import { createDate, type DateValue } from '@/foundation/dates'
import { useLanguage, type Language } from '@/foundation/texts'
import { availableLocales, localizeDate } from '../localizeDate'

const PATTERNS = {
  shortDayOfWeekWithMonthAndTimeDate: {
    en: 'EEE, MMM d • p',
    fr: 'EEE d MMM • p',
    es: "EEE d 'de' MMM • p",
    nl: 'EEE d MMM • p',
  },
} satisfies Record<string, Record<Language, string>>
type PatternName = keyof typeof PATTERNS

/** "Europe/Paris" */
export const deviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone

export const useDateFnsLocale = () => availableLocales[useLanguage()]

export const localizeDateWithCustomFormat = (date: DateValue, name: PatternName, language: Language) =>
  localizeDate(date, PATTERNS[name][language], language)

export const useLocalizeDateWithCustomFormat = (date: DateValue, name: PatternName) =>
  localizeDateWithCustomFormat(date, name, useLanguage())

export function useLocalizeTime(date: DateValue | null | undefined) {
  const language = useLanguage()
  return date ? localizeDate(date, 'p', language) : undefined
}

/** "dans 3 jours", or "3 jours" without the suffix. */
export const localizeTimeDistance = (
  date: DateValue,
  base: DateValue,
  language: Language,
  addSuffix = true,
) => formatDistance(createDate(date), createDate(base), { addSuffix, locale: availableLocales[language] })

/** The blanks and commas on both sides go with the year: it is for a text that ends in one. */
export const removeYear = (text: string) => text.replace(/[\s,]*\b(19|20|21)\d\d\b[\s,]*/g, '')

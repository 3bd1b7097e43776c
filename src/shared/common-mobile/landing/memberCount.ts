import type { Language } from '@/foundation/texts'

/** Written out, since a browser's first number format holds up the start. */
const WRITTEN: Record<Language, string> = {
  fr: '500\u00a0000',
  en: '500,000',
  nl: '500.000',
  es: '500.000',
}

/** How many members Kivo has, for a slide. */
export const memberCount = (language: Language) => WRITTEN[language]

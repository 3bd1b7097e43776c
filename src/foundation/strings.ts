import { currentLanguage, type Language } from './texts'

export const stripNonAsciiCharacters = (text: string) => text.replace(/[\u0080-\uffff]/g, '')

/** "Zoé" becomes "Zoe". */
export const withoutAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '')

const AND: Record<Language, string> = { fr: 'et', en: 'and', nl: 'en', es: 'y' }

/** "Léa, Tom et Zoé". Phones have no Intl.ListFormat. */
export function formatStringList(items: readonly string[], language = currentLanguage()) {
  const last = items.at(-1) ?? ''
  if (items.length < 2) return last
  // Spanish says "e" before the sound "i": "Ana e Inés".
  const and = language === 'es' && /^h?[ií](?![aeo])/i.test(last) ? 'e' : AND[language]
  return `${items.slice(0, -1).join(', ')} ${and} ${last}`
}

export const fullNameOf = ({
  firstName,
  lastName,
}: {
  firstName?: string | null
  lastName?: string | null
}) => [firstName, lastName].filter(Boolean).join(' ')

/** "la Dra. Ortega", as Spanish says it within a sentence. In the other languages a title takes no article. */
export const withArticle = (name: string, language = currentLanguage()) =>
  language === 'es' ? name.replace(/^Dra\. /, 'la $&').replace(/^Dr\. /, 'el $&') : name

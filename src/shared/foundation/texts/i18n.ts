import { createInstance } from 'i18next'

export type Language = 'fr' | 'en' | 'nl' | 'es'
/** A texts/<language>.json file: whole keys, such as "app:cards.title", and their wording. */
export type TextFile = Record<string, string>
export type TextLoaders = Partial<Record<Language, () => Promise<{ default: TextFile }>>>

export const i18n = createInstance()
void i18n.init({
  lng: 'en',
  fallbackLng: false,
  load: 'currentOnly',
  initAsync: false,
  resources: {},
  interpolation: { escapeValue: false },
})

export const currentLocale = () => i18n.language
export const languageOf = (locale: string) => locale.slice(0, 2) as Language
export const currentLanguage = () => languageOf(currentLocale())

/** A text that is added later replaces an earlier one of the same key. */
export function addTexts(locale: string, file: TextFile) {
  const namespaces: Record<string, TextFile> = {}
  for (const [key, text] of Object.entries(file)) {
    const colon = key.indexOf(':')
    ;(namespaces[key.slice(0, colon)] ??= {})[key.slice(colon + 1)] = text
  }
  for (const [namespace, texts] of Object.entries(namespaces)) i18n.addResourceBundle(locale, namespace, texts)
}

/** All that the mounted app has asked for: another language needs it again. */
let wanted: TextLoaders[] = []

async function fetchTexts(locale: string, loaders: TextLoaders[]) {
  const files = await Promise.all(loaders.map((texts) => texts[languageOf(locale)]?.()))
  for (const file of files) if (file) addTexts(locale, file.default)
}

/** Begins a country app's texts, forgetting which ones the app before it wanted. */
export async function startTexts(locale: string, loaders: TextLoaders[]) {
  wanted = [...loaders]
  await changeLocale(locale)
}

export async function loadTexts(loaders: TextLoaders[]) {
  wanted = [...new Set([...wanted, ...loaders])]
  await fetchTexts(currentLocale(), loaders)
}

let latestChoice: string | undefined

/** The screen changes once the texts are there, so no key ever shows. Of two quick choices the last one holds. */
export async function changeLocale(locale: string) {
  latestChoice = locale
  await fetchTexts(locale, wanted)
  if (locale === latestChoice) await i18n.changeLanguage(locale)
}

export function onLocaleChanged(listener: (locale: string) => void) {
  i18n.on('languageChanged', listener)
  return () => i18n.off('languageChanged', listener)
}

import {
  addTexts,
  currentLocale,
  languageOf,
  onLocaleChanged,
  textHook,
  useLanguage,
  type Language,
} from '@/foundation/texts'
import en from './en.json'
import es from './es.json'
import fr from './fr.json'
import nl from './nl.json'

const files = { en, es, fr, nl }

// The few texts are part of the bundle, so that a component can speak before any app has loaded its own.
const register = (locale: string) => addTexts(locale, files[languageOf(locale)] ?? en)
register(currentLocale())
onLocaleChanged(register)

export const useT = textHook<keyof typeof en>()

/** Plain texts for a component whose `locale` may differ from the app's language. */
export function useTextsIn(locale?: Language) {
  const language = useLanguage()
  const texts: Partial<typeof en> | undefined = files[locale ?? language]
  return (key: keyof typeof en) => texts?.[key] ?? en[key]
}

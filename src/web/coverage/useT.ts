import { addTexts, currentLocale, languageOf, onLocaleChanged, textHook } from '@/foundation/texts'
import en from './texts/en.json'
import es from './texts/es.json'

// A web page mounts no country app, which would load them. Spain speaks Spanish and English.
const register = (locale: string) => addTexts(locale, languageOf(locale) === 'es' ? es : en)
register(currentLocale())
onLocaleChanged(register)

export const useT = textHook<keyof typeof en>()

import { addTexts, currentLocale, languageOf, onLocaleChanged, textHook } from '@/foundation/texts'
import en from './texts/en.json'
import fr from './texts/fr.json'

// A web page mounts no country app, which would load them.
const register = (locale: string) => addTexts(locale, languageOf(locale) === 'fr' ? fr : en)
register(currentLocale())
onLocaleChanged(register)

export const useT = textHook<keyof typeof en>()

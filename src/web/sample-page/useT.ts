import { setPageLanguage } from '@/platform/pageLanguage'
import { addTexts, currentLocale, languageOf, onLocaleChanged, textHook } from '@/foundation/texts'
import en from './texts/en.json'
import fr from './texts/fr.json'

// A web page mounts no country app, which would see to the texts and to what screen readers take for its language.
function speak(locale: string) {
  addTexts(locale, languageOf(locale) === 'fr' ? fr : en)
  setPageLanguage(locale)
}
speak(currentLocale())
onLocaleChanged(speak)

export const useT = textHook<keyof typeof en>()

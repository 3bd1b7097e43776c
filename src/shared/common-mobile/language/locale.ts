import { device } from '@/platform/device'
import { storage } from '@/foundation/storage'
import { changeLocale, currentLocale, languageOf } from '@/foundation/texts'
import { useCountryApp, type CountryApp } from '../app/CountryApp'

type Locales = Pick<CountryApp, 'country' | 'locales' | 'fallbackLocale'>

const storageKey = ({ country }: Locales) => `@${country}-mobile:locale`

/** The stored choice, else the phone's language, if the country offers it. */
function findWantedLocale(app: Locales) {
  const stored = storage.getString(storageKey(app))
  const wanted = (locale: string) => (stored ? locale === stored : languageOf(locale) === device.language())
  return app.locales.find(wanted)
}

export const detectLocale = (app: Locales) => findWantedLocale(app) ?? app.fallbackLocale

/** Nobody has asked for the language that the app speaks. */
export const isMereFallback = (app: Locales, locale: string) =>
  locale === app.fallbackLocale && !findWantedLocale(app)

/** Switches the language on the spot and remembers it for this country. */
export function useChooseLocale() {
  const app = useCountryApp()
  return async (locale: string) => {
    await changeLocale(locale)
    // A later choice may have overtaken it.
    if (currentLocale() === locale) storage.setString(storageKey(app), locale)
  }
}

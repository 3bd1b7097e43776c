import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import type { Country } from '@/shared/common-mobile/country/countries'

/** The countries whose app is built; no other can be chosen. The first serves whoever has no other. */
export const enabledCountries = ['fr', 'be', 'es', 'ca'] as const satisfies Country[]

/** Loaded by import(), so that nobody downloads another country's code. */
export const countryApps: Partial<Record<Country, () => Promise<{ default: CountryApp }>>> = {
  fr: () => import('@/fr-mobile/FrApp'),
  be: () => import('@/be-mobile/BeApp'),
  es: () => import('@/es-mobile/EsApp'),
  ca: () => import('@/ca-mobile/CaApp'),
}

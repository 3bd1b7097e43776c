import type { Feature } from '@/shared/common-mobile/app/feature'
import type { PreferencesRoutes } from '@/shared/common-mobile/preferences/feature'

/** France's own first screen, and a sheet for the language. The texts are the developer's. */
export const preferences: Feature<Omit<PreferencesRoutes, 'LanguagePreferences'>> = {
  when: 'signedOut',
  routes: {
    Preferences: () => import('./PreferencesScreen'),
    CountryPreferences: () => import('@/shared/common-mobile/preferences/CountryPreferencesScreen'),
  },
}

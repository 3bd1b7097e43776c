import type { Feature } from '@/shared/common-mobile/app/feature'
import type { PreferencesRoutes } from '@/shared/common-mobile/preferences/feature'

/** France's own first screen. The texts are the developer's. */
export const preferences: Feature<PreferencesRoutes> = {
  when: 'signedOut',
  routes: {
    Preferences: () => import('./PreferencesScreen'),
    CountryPreferences: () => import('@/shared/common-mobile/preferences/CountryPreferencesScreen'),
    // The profile leads there too.
    LanguagePreferences: {
      load: () => import('@/shared/common-mobile/preferences/LanguagePreferencesScreen'),
      when: 'always',
    },
  },
}

import type { Feature } from '../app/feature'

export interface PreferencesRoutes {
  Preferences: undefined
  CountryPreferences: undefined
  LanguagePreferences: undefined
}

/** The staff's settings, reached from the landing on an office network or in the internal mode. */
export const preferences: Feature<PreferencesRoutes> = {
  when: 'signedOut',
  routes: {
    Preferences: () => import('./PreferencesScreen'),
    CountryPreferences: () => import('./CountryPreferencesScreen'),
    LanguagePreferences: () => import('./LanguagePreferencesScreen'),
  },
}

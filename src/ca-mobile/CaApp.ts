import { KivoCaApps } from '@/api-sdk/core/enums/apps'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import { sharedConfig } from '@/shared/common-mobile/config/config'
import { landingReducer, landingShape } from '@/shared/common-mobile/landing/landingSlice'
import { defineStore } from '@/shared/common-mobile/store/createStore'
import { preferencesReducer, preferencesShape } from '@/shared/common-mobile/store/preferences'
import { userReducer } from '@/shared/common-mobile/store/user'
import { CaErrorScreen } from './CaErrorScreen'
import { features } from './features'

const CaApp: CountryApp = {
  country: 'ca',
  appId: KivoCaApps.CaMobile,
  features,
  locales: ['fr-CA', 'en-CA'],
  fallbackLocale: 'en-CA',
  environments: ['demo', 'dev', 'test', 'custom', 'stage', 'prod'],
  getConfig: (env) => ({
    ...sharedConfig('ca', env === 'test' ? 'dev' : env, { monitoredPercent: 20 }),
    env,
    APP_NAME: 'kivo_ca',
  }),
  store: defineStore({
    key: 'caRoot',
    reducers: { preferences: preferencesReducer, landing: landingReducer, user: userReducer },
    saved: { preferences: preferencesShape, landing: landingShape },
    reducersIgnoringStoreReset: ['preferences', 'landing'],
  }),
  cacheVersions: { defaultBuster: '1.272', queryBusters: [] },
  tracking: { appName: 'Zovade Zid', analyticsCountry: 'fr' },
  ErrorScreen: CaErrorScreen,
}

export default CaApp

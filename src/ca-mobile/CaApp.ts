import { KivoCaApps } from '@/api-sdk/core/enums/apps'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import { sharedConfig } from '@/shared/common-mobile/config/config'
import { landingReducer } from '@/shared/common-mobile/landing/landingSlice'
import { preferencesReducer } from '@/shared/common-mobile/store/preferences'
import { userReducer } from '@/shared/common-mobile/store/user'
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
  store: {
    key: 'caRoot',
    reducers: { preferences: preferencesReducer, landing: landingReducer, user: userReducer },
    persisted: ['preferences', 'landing'],
    reducersIgnoringStoreReset: ['preferences', 'landing'],
  },
  cacheVersions: { defaultBuster: '1.272', queryBusters: [] },
  tracking: { appName: 'Zovade Zid' },
}

export default CaApp

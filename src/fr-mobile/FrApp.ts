/*
 * Describes the French app as one plain object for the shared mobile code: its features, settings,
 * store, cache rules and screens. Some fields are values fixed when this module loads, such as the
 * chat's ids from `frConfig`. Others are functions and hooks handed over uncalled, to run later.
 */
import { KivoFrApps } from '@/api-sdk/core/enums/apps'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import { ErrorScreen } from './dashboard/claims/error-screen/ErrorScreen'
import { frConfig, getConfig, intercomAppId } from './config'
import { useIsDebugMode } from './developer/useIsDebugMode'
import { features } from './features'
import { FrAppProvider } from './FrAppProvider'
import { useSetupQuickActions } from './links/quick-actions/useSetupQuickActions'
import { memberStart } from './memberStart'
import { useHandlePushNotificationResolution } from './notifications/useHandlePushNotificationResolution'
import { copiesToKeep } from './dashboard/papers/uploads/fileUploads'
import { frStore } from './store/frStore'

/**
 * `getConfig` goes over as a function, so it can be asked for another environment, while the ids
 * in `supportChat` come from the build's own record and stay the same whatever is chosen in the
 * preferences. The fields whose names begin with `use` are hooks, so they may only be called while
 * a component or another hook renders.
 */
const FrApp: CountryApp = {
  country: 'fr',
  appId: KivoFrApps.KivoInsurance,
  features,
  memberStart,
  locales: ['fr-FR', 'en-FR'],
  fallbackLocale: 'fr-FR',
  environments: ['prod', 'demo', 'stage', 'dev', 'custom', 'review', 'test'],
  getConfig,
  store: frStore,
  copiesToKeep,
  cacheVersions: {
    defaultBuster: '1.272',
    queryBusters: [
      { queryKey: ['findPreventionArticle'], buster: '1.279' },
      { queryKey: ['dato', 'healthProgramLibrary'], buster: '1.284' },
      { queryKey: ['healthProgram', 'bookedEvent'], buster: '1.337' },
      {
        queryKey: ['useInsuranceProfileTpCardValidityOnAlmerysQuery', 'tpCardValidityOnAlmerys'],
        buster: '1.341',
      },
    ],
    lasting: [
      ['features-flag'],
      ['useUserQuery'],
      ['useCapabilitiesQuery', 'capabilities'],
      [{}, 'policy'],
      ['insuranceApi', 'insuranceProfileByUserId'],
      ['insuranceApi', {}, 'beneficiaries'],
    ],
  },
  tracking: { appName: 'Kivo', limitCustomerIoDestination: true, identifiesMembersItself: true },
  useNotificationHandler: useHandlePushNotificationResolution,
  useQuickActions: useSetupQuickActions,
  // For user 101 this gives a `user_id` of 101 beside this app's id.
  pushTokenFields: (userId) => ({ user_id: userId, app: KivoFrApps.KivoInsurance }),
  useFlagsQuery: useFeatureFlagsQuery,
  supportChat: {
    appId: intercomAppId(frConfig),
    webMessengerFlag: 'new_intercom_workspace_fr_web',
    webAppId: frConfig.INTERCOM_APP_ID,
    composerAttributes: { covidRelated: false },
    readsAcrossCountries: true,
  },
  problemReports: { useIsAllowed: useIsDebugMode },
  ErrorScreen,
  Provider: FrAppProvider,
}

/**
 * The consent test spreads this object and adds a route to a copy of `features`, which leaves this
 * one as it is.
 */
export default FrApp

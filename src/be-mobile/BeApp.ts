import { DECLARATIONS_KEY } from '@/api-sdk/be/keys'
import { useFeaturesQuery } from '@/api-sdk/common/features'
import { GlobalFeatureFlags, KivoBeApps } from '@/api-sdk/core'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import { lazyNotificationHandler } from '@/shared/common-mobile/notifications/lazyNotificationHandler'
import { copiesOfRequests } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { BeAppProvider } from './BeAppProvider'
import { getConfig } from './config'
import { useMayReportProblems } from './developer/useMayReportProblems'
import { features } from './features'
import { memberStart } from './memberStart'
import { BeErrorScreen } from './screens/BeErrorScreen'
import { beStore } from './store/beStore'

const BeApp: CountryApp = {
  country: 'be',
  appId: KivoBeApps.BeMobile,
  features,
  memberStart,
  locales: ['fr-BE', 'en-BE', 'nl-BE'],
  fallbackLocale: 'nl-BE',
  environments: ['dev', 'demo', 'stage', 'prod', 'custom', 'test'],
  getConfig,
  store: beStore,
  copiesToKeep: copiesOfRequests,
  cacheVersions: {
    defaultBuster: '1.272',
    queryBusters: [
      { queryKey: DECLARATIONS_KEY, buster: '1.288' },
      { queryKey: ['profileApi', 'useCapabilitiesQuery'], buster: '1.313' },
      { queryKey: ['useJournalCareEventsQuery'], buster: '1.318' },
    ],
    // Not the health cover: a hospital's card would promise it from months ago.
    lasting: [
      ['profileApi', 'useUserQuery'],
      ['profileApi', 'useCapabilitiesQuery'],
      ['useDependentsQuery'],
      ['useCurrentOrLastCoverageInfoQuery'],
    ],
  },
  tracking: { appName: 'Rivozar Ore' },
  useNotificationHandler: lazyNotificationHandler(() => import('./notifications/resolveNotification')),
  useFlagsQuery: useFeaturesQuery,
  supportChat: {
    appId: getConfig('prod').INTERCOM_PROD_ID,
    webMessengerFlag: GlobalFeatureFlags.IntercomMigrationBe,
    webAppId: getConfig('prod').INTERCOM_APP_ID,
  },
  problemReports: { useIsAllowed: useMayReportProblems, metadata: { country: 'be' } },
  ErrorScreen: BeErrorScreen,
  Provider: BeAppProvider,
}

export default BeApp

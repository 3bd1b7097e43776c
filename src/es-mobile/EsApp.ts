import { useFeaturesQuery } from '@/api-sdk/common/features'
import { GlobalFeatureFlags, KivoEsApps } from '@/api-sdk/core'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import { lazyNotificationHandler } from '@/shared/common-mobile/notifications/lazyNotificationHandler'
import { copiesOfRequests } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { getConfig } from './config'
import { useMayReportProblems } from './developer/useMayReportProblems'
import { EsAppProvider } from './EsAppProvider'
import { features } from './features'
import { useEnrollmentTypes } from './member/enrollments'
import { memberStart } from './memberStart'
import { EsErrorScreen } from './screens/EsErrorScreen'
import { esStore } from './store/esStore'

const EsApp: CountryApp = {
  country: 'es',
  appId: KivoEsApps.EsMobile,
  features,
  memberStart,
  locales: ['es-ES', 'en-ES'],
  fallbackLocale: 'es-ES',
  environments: ['dev', 'demo', 'stage', 'prod', 'custom', 'test'],
  getConfig,
  store: esStore,
  copiesToKeep: copiesOfRequests,
  cacheVersions: {
    defaultBuster: '1',
    queryBusters: [],
    lasting: [
      ['useFeaturesQuery'],
      ['UserEnrollments'],
      ['employeeApi', 'contractInfo'],
      ['profileApi', 'useUserQuery'],
      ['profileApi', 'useCapabilitiesQuery'],
      ['profileApi', 'useUserDependentsQuery'],
    ],
  },
  tracking: { appName: 'Zuvur Adu' },
  useNotificationHandler: lazyNotificationHandler(() => import('./notifications/resolveNotification')),
  useFlagsQuery: useFeaturesQuery,
  useEntitlements: useEnrollmentTypes,
  supportChat: {
    appId: getConfig('prod').INTERCOM_PROD_ID,
    webMessengerFlag: GlobalFeatureFlags.IntercomMigrationEs,
    webAppId: getConfig('prod').INTERCOM_APP_ID,
  },
  problemReports: { useIsAllowed: useMayReportProblems, metadata: { country: 'es' } },
  ErrorScreen: EsErrorScreen,
  Provider: EsAppProvider,
}

export default EsApp

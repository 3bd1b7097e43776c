import { settingsOf, sharedConfig } from '@/shared/common-mobile/config/config'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import type { Env } from '@/shared/common-mobile/config/environments'

export function getConfig(env: Env) {
  const own = settingsOf('es', env)
  return {
    ...sharedConfig('es', env),
    APP_NAME: 'kivo_es',
    INTERCOM_PROD_ID: own('INTERCOM_PROD_ID'),
    ALGOLIA_APP_ID: own('ALGOLIA_APP_ID'),
    ALGOLIA_API_KEY: own('ALGOLIA_API_KEY'),
    ALGOLIA_DOCTORS_INDEX: own('ALGOLIA_DOCTORS_INDEX') ?? 'prod_es_doctors',
    ALGOLIA_SPECIALTIES_INDEX: own('ALGOLIA_SPECIALTIES_INDEX') ?? 'prod_es_specialties',
    MAPBOX_API_KEY: own('MAPBOX_API_KEY'),
  }
}

export type EsConfig = ReturnType<typeof getConfig>

/** The record of the environment that is chosen in the preferences. */
export const useEsConfig = () => useConfig() as EsConfig

import { settingsOf, sharedConfig } from '@/shared/common-mobile/config/config'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import type { Env } from '@/shared/common-mobile/config/environments'

export function getConfig(env: Env) {
  const own = settingsOf('es', env)
  const sampleStorePage = own('API_HOST') ? undefined : 'https://store.example.test/teleconsultas'
  // A made-up emergency number must never show beside a real API.
  const orSample = (name: string, sample: string) => own(name) ?? (own('API_HOST') ? undefined : sample)
  return {
    ...sharedConfig('es', env),
    APP_NAME: 'kivo_es',
    INTERCOM_PROD_ID: own('INTERCOM_PROD_ID'),
    /** The workspace of the web messenger. */
    INTERCOM_APP_ID: own('INTERCOM_APP_ID'),
    ALGOLIA_APP_ID: own('ALGOLIA_APP_ID'),
    ALGOLIA_API_KEY: own('ALGOLIA_API_KEY'),
    ALGOLIA_DOCTORS_INDEX: own('ALGOLIA_DOCTORS_INDEX') ?? 'prod_es_doctors',
    ALGOLIA_SPECIALTIES_INDEX: own('ALGOLIA_SPECIALTIES_INDEX') ?? 'prod_es_specialties',
    /** In hexadecimal. It must be the card issuer's. */
    CARD_CIPHER_IV: own('CARD_CIPHER_IV') ?? '00'.repeat(16),
    ALGOLIA_CARE_ACTS_INDEX: own('ALGOLIA_CARE_ACTS_INDEX') ?? 'prod_es_care_acts',
    MAPBOX_API_KEY: own('MAPBOX_API_KEY'),
    TRAVEL_ASSISTANCE_NUMBER: orSample('TRAVEL_ASSISTANCE_NUMBER', '+34910000000'),
    TRAVEL_ASSISTANCE_URL: orSample('TRAVEL_ASSISTANCE_URL', 'https://assistance.example.test/reembolsos'),
    /** The store pages of the teleconsultation service's own app. */
    TELECONSULTAS_APP: {
      ios: own('TELECONSULTAS_APP_IOS') ?? sampleStorePage,
      android: own('TELECONSULTAS_APP_ANDROID') ?? sampleStorePage,
    },
  }
}

export type EsConfig = ReturnType<typeof getConfig>

/** The record of the environment that is chosen in the preferences. */
export const useEsConfig = () => useConfig() as EsConfig

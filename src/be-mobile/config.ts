import { settingsOf, sharedConfig } from '@/shared/common-mobile/config/config'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import type { Env } from '@/shared/common-mobile/config/environments'

export function getConfig(env: Env) {
  const own = settingsOf('be', env)
  // A made-up emergency number must never show beside a real API.
  const orSample = (name: string, sample: string) => own(name) ?? (own('API_HOST') ? undefined : sample)
  return {
    ...sharedConfig('be', env),
    APP_NAME: 'kivo_be',
    ALGOLIA_APP_ID: own('ALGOLIA_APP_ID'),
    ALGOLIA_API_KEY: own('ALGOLIA_API_KEY'),
    ALGOLIA_HOSPITALS_INDEX: own('ALGOLIA_HOSPITALS_INDEX') ?? 'prod_be_hospitals',
    CLAIM_STRIPE_PUBLIC_KEY: own('CLAIM_STRIPE_PUBLIC_KEY') ?? 'pk_test_local_claims',
    INTERCOM_PROD_ID: own('INTERCOM_PROD_ID'),
    /** The workspace of the web messenger. */
    INTERCOM_APP_ID: own('INTERCOM_APP_ID'),
    TRAVEL_ASSISTANCE_NUMBER: orSample('TRAVEL_ASSISTANCE_NUMBER', '+3220000000'),
    TRAVEL_ASSISTANCE_EMAIL: orSample('TRAVEL_ASSISTANCE_EMAIL', 'help@assistance.example.test'),
    TRAVEL_ASSISTANCE_CLAIM_EMAIL: orSample(
      'TRAVEL_ASSISTANCE_CLAIM_EMAIL',
      'claims@assistance.example.test',
    ),
  }
}

export type BeConfig = ReturnType<typeof getConfig>

/** The record of the environment that is chosen in the preferences. */
export const useBeConfig = () => useConfig() as BeConfig

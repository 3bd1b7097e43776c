import { settingsOf, sharedConfig } from '@/shared/common-mobile/config/config'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import type { Env } from '@/shared/common-mobile/config/environments'

export function getConfig(env: Env) {
  const own = settingsOf('be', env)
  return {
    ...sharedConfig('be', env),
    APP_NAME: 'kivo_be',
    CLAIM_STRIPE_PUBLIC_KEY: own('CLAIM_STRIPE_PUBLIC_KEY') ?? 'pk_test_local_claims',
    INTERCOM_PROD_ID: own('INTERCOM_PROD_ID'),
  }
}

export type BeConfig = ReturnType<typeof getConfig>

/** The record of the environment that is chosen in the preferences. */
export const useBeConfig = () => useConfig() as BeConfig

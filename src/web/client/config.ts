import { createContext, use, useEffect } from 'react'
import { pageGlobals, type KivoGlobals } from '@/platform/pageGlobals'
import { Logger } from '@/foundation/logger'
import { settingsOf, sharedConfig } from '@/shared/common-mobile/config/config'
import type { Env } from '@/shared/common-mobile/config/environments'
import type { Country } from '@/shared/common-mobile/country/countries'

/** What a page reads beside the app's own settings. Each is a build setting, by country and environment. */
const pageSettings = [
  'ADMIN_API_HOST',
  'SEGMENT_ID',
  'PIWIK_CONTAINER',
  'PIWIK_TOKEN',
  'FACEBOOK_PIXEL_TOKEN',
  // The support chat's workspace. While the flag of that name is off, the one of the LEGACY_ settings.
  'NEW_INTERCOM_WORKSPACE_FLAG',
  'INTERCOM_APP_ID',
  'INTERCOM_CLAIMS_APP_ID',
  'INTERCOM_API_BASE',
  'INTERCOM_URL_BASE',
  'LEGACY_INTERCOM_APP_ID',
  'LEGACY_INTERCOM_CLAIMS_APP_ID',
  'LEGACY_INTERCOM_API_BASE',
  'LEGACY_INTERCOM_URL_BASE',
] as const

const readSettings = (read: (name: string) => string | undefined) =>
  Object.fromEntries(pageSettings.map((name) => [name, read(name) ?? ''])) as Record<
    (typeof pageSettings)[number],
    string
  >

const environments: Env[] = ['prod', 'demo', 'stage', 'dev', 'custom', 'review', 'test']

export const getEnv = () => environments.find((name) => name === pageGlobals()?.KIVO_ENV) ?? 'dev'

/** A page that was served for another environment's API hashes passwords with that environment's key. */
export function extractApiHostDependentConfig(country: Country, apiHost: string) {
  const pageHost = pageGlobals()?.apiHost
  if (!pageHost || pageHost === apiHost) return {}
  const match = environments
    .map((env) => sharedConfig(country, env))
    .find(({ API_HOST }) => API_HOST === pageHost)
  if (!match) return {}
  const { PASSWORD_PREHASH_LEN, PASSWORD_PREHASH_KEY } = match
  return { PASSWORD_PREHASH_LEN, PASSWORD_PREHASH_KEY }
}

export function getConfig(country: Country, env = getEnv()) {
  const config = {
    ...sharedConfig(country, env),
    ...readSettings(settingsOf(country, env)),
    APP_NAME: `kivo_${country}`,
    FORCE_WEAK_PASSWORD_CHANGE_ON_LOGIN: true,
  }
  return {
    ...config,
    ...pageGlobals(),
    ...extractApiHostDependentConfig(country, config.API_HOST),
    env,
  }
}

type KnownWithoutProvider = ReturnType<typeof readSettings> &
  Record<'API_HOST' | 'APP_NAME', string> & {
    PASSWORD_PREHASH_LEN: number
    PASSWORD_PREHASH_KEY: Uint8Array
    FORCE_WEAK_PASSWORD_CHANGE_ON_LOGIN: boolean
  }
export type PageConfig = KnownWithoutProvider & KivoGlobals & { env?: Env }

const withoutProvider: PageConfig = {
  ...readSettings(() => undefined),
  APP_NAME: 'kivo_fr',
  API_HOST: '',
  PASSWORD_PREHASH_LEN: 54,
  PASSWORD_PREHASH_KEY: new Uint8Array(),
  FORCE_WEAK_PASSWORD_CHANGE_ON_LOGIN: true,
}

const ConfigContext = createContext<PageConfig | null>(null)
export const ConfigProvider = ConfigContext

export function useConfig() {
  const config = use(ConfigContext)
  useEffect(() => {
    if (!config)
      Logger.warn(
        'useConfig() was called without a <ConfigProvider>. The app has one of its own, in common-mobile/config.',
      )
  }, [config])
  return config ?? withoutProvider
}

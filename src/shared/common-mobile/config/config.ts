import { device } from '@/platform/device'
import { localOrigin, setting } from '@/platform/settings'
import type { Country } from '../country/countries'
import type { Env } from './environments'

const bytes = (hex: string) => Uint8Array.from(hex.match(/../g) ?? [], (pair) => parseInt(pair, 16))

/** Reads the build settings of one country and environment. "custom" is development with another host. */
export const settingsOf = (country: Country, env: Env) => (name: string) =>
  setting(name, { country, env: env === 'custom' ? 'dev' : env })

/** The keys that every country has. A host without a setting is the local server. */
export function sharedConfig(country: Country, env: Env, { monitoredPercent = 0 } = {}) {
  const own = settingsOf(country, env)
  // Review apps share acceptance's sign-in and public site.
  const common = settingsOf(country, env === 'review' ? 'stage' : env)
  // The live service checks the API's signatures, so the local one is of no use beside another API.
  const isLiveLocal = !own('API_HOST') && !own('PUSHER_VIRTUAL_CLINIC_KEY')
  return {
    env,
    REVISION: own('APPLICATION_REVISION') ?? 'UNKNOWN',
    API_HOST: own('API_HOST') ?? localOrigin,
    WEB_HOST: own('WEB_HOST') ?? `${localOrigin}/outside/web`,
    KIVO_COM_HOST: common('KIVO_COM_HOST') ?? `${localOrigin}/outside/site`,
    API_KIVO_COM_HOST: common('API_KIVO_COM_HOST') ?? localOrigin,
    PUSHER_VIRTUAL_CLINIC_KEY: isLiveLocal ? 'local' : own('PUSHER_VIRTUAL_CLINIC_KEY'),
    PUSHER_HOST: isLiveLocal ? `${localOrigin}/outside/pusher` : own('PUSHER_HOST'),
    CLINIC_CONTACT_EMAIL:
      own('CLINIC_CONTACT_EMAIL') ?? (own('API_HOST') ? undefined : 'clinic@example.test'),
    TRUSTED_IPS: own('TRUSTED_IPS')?.split(',') ?? [],
    PASSWORD_PREHASH_LEN: 54,
    PASSWORD_PREHASH_KEY: bytes(common('PASSWORD_PREHASH_KEY') ?? '00'.repeat(64)),
    ENCRYPTION_PASSWORD_HASH_KEY: own('ENCRYPTION_PASSWORD_HASH_KEY') ?? 'local',
    MAIN_DOMAIN: own('MAIN_DOMAIN'),
    DATADOG_MOBILE_CLIENT_TOKEN: own('DATADOG_MOBILE_CLIENT_TOKEN'),
    DATADOG_RUM: {
      MOBILE: {
        APP_ID: own('DATADOG_RUM_APP_ID'),
        SAMPLE_RATE: Number(own('DATADOG_RUM_SAMPLE_RATE') ?? monitoredPercent) || 0,
      },
    },
    SENTRY_DSN_MOBILE: own('SENTRY_DSN_MOBILE'),
    SENTRY_TRACING_SAMPLE_RATE_MOBILE: Number(own('SENTRY_TRACING_SAMPLE_RATE_MOBILE')) || 0,
  }
}

export type EnvConfig = ReturnType<typeof sharedConfig> & { APP_NAME: string }

/** An Android emulator reaches the developer's machine under an address of its own. */
export function withEmulatorHosts<Config extends EnvConfig>(config: Config): Config {
  const isLocal = /localhost|127\.0\.0\.1/.test(config.API_HOST)
  if (!isLocal || !device.isEmulator || device.os !== 'android') return config
  const reachable = (host: string) => host.replace('localhost', '10.0.2.2').replace('127.0.0.1', '10.0.2.2')
  return {
    ...config,
    API_HOST: reachable(config.API_HOST),
    KIVO_COM_HOST: reachable(config.KIVO_COM_HOST),
    WEB_HOST: reachable(config.WEB_HOST),
    PUSHER_HOST: config.PUSHER_HOST && reachable(config.PUSHER_HOST),
  }
}

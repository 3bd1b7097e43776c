import { isInternalBuild, localOrigin } from '@/platform/settings'
import { settingsOf, sharedConfig } from '@/shared/common-mobile/config/config'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import { getEnv, type Env } from '@/shared/common-mobile/config/environments'

export function getConfig(env: Env) {
  const own = settingsOf('fr', env)
  return {
    ...sharedConfig('fr', env),
    APP_NAME: 'kivo_fr',
    INTERCOM_PROD_ID: own('INTERCOM_PROD_ID'),
    INTERCOM_DEV_ID: own('INTERCOM_DEV_ID'),
    /** The workspace of the web messenger. */
    INTERCOM_APP_ID: own('INTERCOM_APP_ID'),
    HELLOSIGN_CLIENT_ID: own('HELLOSIGN_CLIENT_ID') ?? 'local',
    /** The account that glasses and contact lenses are paid to. */
    EYEWEAR_STRIPE_PUBLISHABLE_KEY: own('EYEWEAR_STRIPE_PUBLISHABLE_KEY') ?? 'pk_test_local_optics',
    /** The form by which members have frames sent home to try on. */
    EYEWEAR_TRY_AT_HOME_URL: own('EYEWEAR_TRY_AT_HOME_URL') ?? `${localOrigin}/outside/try-at-home`,
    SIGNING_SITE_HOSTS: own('SIGNING_SITE_HOSTS')?.split(','),
    CUSTOMER_IO_TRACK_HOST: own('CUSTOMER_IO_TRACK_HOST') ?? `${localOrigin}/outside/customerio`,
    CUSTOMER_IO_SITE_ID: own('CUSTOMER_IO_SITE_ID'),
    CUSTOMER_IO_API_KEY: own('CUSTOMER_IO_API_KEY'),
    ALGOLIA_APP_ID: own('ALGOLIA_APP_ID'),
    ALGOLIA_API_KEY: own('ALGOLIA_API_KEY'),
    ALGOLIA_HEALTH_PROFESSIONAL_INDEX:
      own('ALGOLIA_HEALTH_PROFESSIONAL_INDEX') ?? 'prod_fr_health_professionals',
    MAPBOX_API_KEY: own('MAPBOX_API_KEY'),
    /** The insurer’s pictures and files that don't ship with the app. */
    ASSET_HOST: own('ASSET_HOST') ?? `${localOrigin}/outside/assets`,
    /** The portal from which staff install the app. */
    APP_CENTER_HOST: own('APP_CENTER_HOST') ?? `${localOrigin}/outside/app-center`,
    LIVI_APP_LINK: own('LIVI_APP_LINK') ?? `${localOrigin}/outside/teleconsultation/app`,
    LIVI_APP_STORE_URL: own('LIVI_APP_STORE_URL') ?? `${localOrigin}/outside/teleconsultation/store`,
    LIVI_PLAY_STORE_URL: own('LIVI_PLAY_STORE_URL') ?? `${localOrigin}/outside/teleconsultation/store`,
    CONTENTFUL_HOST: own('CONTENTFUL_HOST') ?? `${localOrigin}/outside/contentful`,
    CONTENTFUL_BLOG_SPACE: own('CONTENTFUL_BLOG_SPACE') ?? 'blog',
    CONTENTFUL_BLOG_ACCESS_TOKEN: own('CONTENTFUL_BLOG_ACCESS_TOKEN') ?? 'local',
    CONTENTFUL_HELP_CENTER_SPACE: own('CONTENTFUL_HELP_CENTER_SPACE') ?? 'help-center',
    CONTENTFUL_HELP_CENTER_ACCESS_TOKEN: own('CONTENTFUL_HELP_CENTER_ACCESS_TOKEN') ?? 'local',
    /** The slug of the section with which the help center opens. */
    HELP_CENTER_ROOT_SECTION: own('HELP_CENTER_ROOT_SECTION') ?? 'help-center',
  }
}

export type FrConfig = ReturnType<typeof getConfig>

/** The record of the environment that is chosen in the preferences. */
export const useFrConfig = () => useConfig() as FrConfig

/** The record of the build, whatever is chosen: help articles and the medicine search always read this one. */
export const frConfig = getConfig(getEnv())

export const intercomAppId = (config: FrConfig) =>
  isInternalBuild ? config.INTERCOM_DEV_ID : config.INTERCOM_PROD_ID

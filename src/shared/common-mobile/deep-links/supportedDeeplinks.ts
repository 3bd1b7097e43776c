import { APP_SCHEMES } from '@/platform/linkInbox'
import { setting } from '@/platform/settings'
import type { Country } from '../country/countries'

export interface SupportedDeeplink {
  /** A host name, or a scheme without "://". */
  link: string
  country: Country
  /** "kivo": a page of the public site. "branch": a short link. */
  type: 'kivo' | 'branch' | 'scheme'
  env?: 'prod' | 'stage'
}

export const FR_URL_SCHEME = `${APP_SCHEMES.fr}://`
export const BE_URL_SCHEME = `${APP_SCHEMES.be}://`
export const ES_URL_SCHEME = `${APP_SCHEMES.es}://`

const hosts = (type: 'kivo' | 'branch', country: Country, name: string, sample: string) =>
  (['prod', 'stage'] as const).map((env): SupportedDeeplink => {
    const link = setting(name, { country, env }) ?? (env === 'prod' ? sample : `stage.${sample}`)
    return { link, country, type, env }
  })

/** The first row that fits counts: without a country, the shared scheme is French. */
export const SUPPORTED_DEEPLINKS: readonly SupportedDeeplink[] = [
  ...hosts('kivo', 'fr', 'SITE_LINK_HOST', 'kivo.example'),
  ...(['fr', 'es', 'be'] as const).flatMap((country) =>
    hosts('branch', country, 'BRANCH_LINK_HOST', `${country}.link.kivo.example`),
  ),
  ...(['fr', 'es', 'be', 'ca'] as const).map((country): SupportedDeeplink => ({
    link: APP_SCHEMES[country],
    country,
    type: 'scheme',
  })),
]

import type { AudienceTags } from '@/api-sdk/fr/audienceTags'
import type { Entry } from '@/platform/contentService'
import { Logger } from '@/foundation/logger'
import type { Audience, HelpContentElement } from './content'

export const isHelpCenterV2Enabled = (isEnabled: (flag: string) => boolean) =>
  isEnabled('help_center_v2_mobile')

/** The linked entries that could be resolved. */
export const resolved = <Fields>(entries: readonly Entry<Fields>[] | null | undefined) =>
  (Array.isArray(entries) ? entries : []).filter((entry): entry is { fields: Fields } =>
    Boolean(entry?.fields),
  )

export const fieldsOf = <Fields>(entries: readonly Entry<Fields>[] | null | undefined) =>
  resolved(entries).map(({ fields }) => fields)

export function isHelpContentAllowedForAudience(
  content: { audience?: Audience | null } | undefined,
  { userAudienceTags }: { userAudienceTags?: AudienceTags },
) {
  if (!content) {
    Logger.warn('Help content missing to determine audience.')
    return false
  }
  const tags = Object.entries(content.audience ?? {})
  return !tags.length || tags.some(([tag, value]) => value === 1 && Boolean(userAudienceTags?.[tag]))
}

export const filterHelpContent = <Fields extends { audience?: Audience }>(
  entries: readonly Entry<Fields>[] | undefined,
  userAudienceTags: AudienceTags | undefined,
) => resolved(entries).filter(({ fields }) => isHelpContentAllowedForAudience(fields, { userAudienceTags }))

export const createHelpContentElement = (
  { fields: { title, slug, icon } }: { fields: Omit<HelpContentElement, 'isArticle'> },
  isArticle: boolean,
): HelpContentElement => ({ title, slug, isArticle, icon })

/** An item whose slug isn't listed comes first. */
export const orderBySlugs = <Item extends { slug: string }>(
  items: readonly Item[],
  slugs: readonly string[],
) => [...items].sort((a, b) => slugs.indexOf(a.slug) - slugs.indexOf(b.slug))

import { orNull, useApiQuery, useCurrentUserId } from '@/api-sdk/core'
import { useUserAudienceTagsQuery } from '@/api-sdk/fr/audienceTags'
import { getEntries, type EntryQuery } from '@/platform/contentService'
import type { HelpArticle, HelpSection } from './content'
import { helpSpace } from './helpSpace'
import { fieldsOf, orderBySlugs } from './rules'

const load = async <Fields>(query: EntryQuery) => fieldsOf(await getEntries<Fields>(helpSpace, query))

// The rest of an entry is the editors' to fill or not: the screens draw what they can of it.
const listed = { slug: 'string', title: 'string' } as const

/** An article and a section differ only in fields that may be missing. */
type HelpEntry = HelpArticle & HelpSection

function useEntry(type: string, slug: string | undefined, locale: string | undefined) {
  const query = { content_type: type, 'fields.slug': slug, include: 2, limit: 1, locale }
  // The cache refuses undefined.
  const loadFirst = async () => (await load<HelpEntry>(query))[0] ?? null
  return useApiQuery([`${type}.${slug}`, locale], loadFirst, {
    shape: orNull(listed),
    enabled: Boolean(slug),
  })
}

export function useHelpSection(slug: string | undefined, locale?: string) {
  const query = useEntry('helpSection', slug, locale)
  return { helpSection: query.data ?? undefined, query }
}

export function useHelpArticles(slugs: readonly string[], locale?: string, ordered = false) {
  const wanted = { content_type: 'helpArticle', 'fields.slug[in]': slugs.join(','), include: 1, locale }
  const query = useApiQuery(
    ['helpArticles', slugs, locale],
    async () => (slugs.length ? load<HelpArticle>(wanted) : []),
    { shape: [listed] },
  )
  const { data } = query
  return { helpArticles: data && ordered ? orderBySlugs(data, slugs) : data, query }
}

export function useHelpArticle(slug: string | undefined, locale?: string) {
  const query = useEntry('helpArticle', slug, locale)
  return { helpArticle: query.data ?? undefined, query }
}

/** Signed out it asks nothing and isn't loading. */
export function useAudienceTagsQuery() {
  const { data, isLoading } = useUserAudienceTagsQuery(useCurrentUserId())
  return { userAudienceTags: data ?? undefined, isLoadingAudienceTags: isLoading }
}

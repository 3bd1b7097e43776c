/*
 * Fetches the help sections in one language and hands them on without their entry wrappers, along
 * with a loading flag; the list is undefined until it has arrived.
 */
import { useApiQuery } from '@/api-sdk/core'
import { getEntries } from '@/platform/contentService'
import type { HelpSection } from '@/fr-mobile/dashboard/help/content'
import { helpSpace } from '@/fr-mobile/dashboard/help/helpSpace'
import { fieldsOf } from '@/fr-mobile/dashboard/help/rules'

export function useHelpSections(locale?: string) {
  const query = { content_type: 'helpSection', include: 1, locale }
  // The locale is in the key as well as in the query, so one language's sections don't stand in
  // for another's.
  const { data, isLoading } = useApiQuery(
    ['helpSections', locale],
    async () => fieldsOf(await getEntries<HelpSection>(helpSpace, query)),
    { shape: [{ slug: 'string', title: 'string' }] },
  )
  return { helpSections: data, isLoadingHelpSections: isLoading }
}

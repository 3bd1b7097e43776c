import { getEntries } from '@/platform/contentService'
import type { FrConfig } from '../../../config'
import { helpCenterUpdateAction } from '../../../store/slices'
import type { HelpEntryOptions, SectionEntry, SelfHelpMap } from './records'
import { getHelpSectionsFromContentfulEntries } from './tree'

const TWO_HOURS = 7_200_000

interface Refresh {
  config: FrConfig
  options: HelpEntryOptions
  dispatch: (action: ReturnType<typeof helpCenterUpdateAction>) => unknown
}

/** Loads the tree into the store. When that fails it gives nothing, and the tree that was there stays in use. */
export async function updateHelpCenterContent({ config, options, dispatch }: Refresh) {
  const blog = {
    host: config.CONTENTFUL_HOST,
    space: config.CONTENTFUL_BLOG_SPACE,
    accessToken: config.CONTENTFUL_BLOG_ACCESS_TOKEN,
  }
  const query = { content_type: 'helpSection', order: 'fields.order', include: 4 }
  const entries = await getEntries<NonNullable<SectionEntry['fields']>>(blog, query).catch(() => undefined)
  if (!entries) return undefined

  const selfHelpMap: SelfHelpMap = {}
  const selfHelpSections = getHelpSectionsFromContentfulEntries(entries, options, selfHelpMap) ?? []
  dispatch(
    helpCenterUpdateAction({
      selfHelpSections,
      selfHelpMap,
      selfHelpCacheExpiration: Date.now() + TWO_HOURS,
    }),
  )
  return selfHelpMap
}

export const shouldRefreshHelpContent = (
  map: SelfHelpMap | undefined,
  expiration: number | null | undefined,
) => !map || !expiration || expiration < Date.now()

export const getHelpContent = (id: string, map: SelfHelpMap | undefined) => map?.contents?.[id]

const getHelpContentParent = (id: string, map: SelfHelpMap | undefined) =>
  Object.values(map?.contents ?? {}).find(({ contents }) => contents?.some((child) => child.id === id))

/** Null for a content at the top, which has no parent. */
export const getHelpContentSiblings = (id: string, map: SelfHelpMap | undefined) =>
  getHelpContentParent(id, map)?.contents?.filter((child) => child.id !== id) ?? null

export const getHelpContentsByGuarantee = (guarantee: string, map: SelfHelpMap | undefined) =>
  map?.contents
    ? Object.values(map.contents).filter(
        ({ hidden, guarantees }) => !hidden && guarantees?.includes(guarantee),
      )
    : null

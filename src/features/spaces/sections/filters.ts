import type { SpaceContentItem } from '@/api-sdk/content/spaces'
import type { ContentFilterTag } from '@/api-sdk/content/values'

export const hasTag = ({ filterTags }: Pick<SpaceContentItem, 'filterTags'>, slug: string) =>
  filterTags.some((tag) => tag.slug === slug)

/** The tags that leave some contents out, in the editors' order. One that leaves out none wouldn't filter. */
export const filtersOf = (items: readonly SpaceContentItem[], supported: readonly ContentFilterTag[]) =>
  supported
    .filter(({ slug }) => {
      const count = items.filter((item) => hasTag(item, slug)).length
      return count > 0 && count < items.length
    })
    .sort((a, b) => a.position - b.position)
    .map(({ slug, label, shortLabel }) => ({ slug, name: shortLabel || label }))

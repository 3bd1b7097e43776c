import { createContext, use } from 'react'

/**
 * The slugs of the sections above the open one, outermost first. The older help center hands them on with each
 * section and article. A section that was opened from elsewhere has none.
 */
export const HelpSectionBreadcrumbs = createContext<readonly string[] | undefined>(undefined)

/** What a section hands on to what is opened from it. */
export function useTrailBelow(slug: string) {
  const above = use(HelpSectionBreadcrumbs)
  return above && [...above, slug]
}

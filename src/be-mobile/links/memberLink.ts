import type { Target as TargetIn } from '@/shared/common-mobile/app/feature'
import type { DeeplinkHandlerEntry, DeeplinkHandlerParams } from '@/shared/common-mobile/deep-links/types'
import { isBuilt, type BeRoutes } from '../typed'

export type Target = TargetIn<BeRoutes>

type Link = DeeplinkHandlerParams<Record<string, object | undefined>>

/** A row of a feature's `links` that leads to a member's screen. Signed out it opens nothing, also not later. */
export const memberLink = (
  name: string,
  path: DeeplinkHandlerEntry['path'],
  target: Target | ((link: Link) => Target | undefined),
): DeeplinkHandlerEntry => ({
  name,
  path,
  open(link) {
    if (!link.loggedIn) return
    const to = typeof target === 'function' ? target(link) : target
    if (to && isBuilt(to.name)) link.navigate(to.name, to.params)
  },
})

import type { Target } from '../app/feature'
import type { DeeplinkHandlerEntry, DeeplinkHandlerParams } from './types'

type Link = DeeplinkHandlerParams<Record<string, object | undefined>>

/** A link row that leads to a member's screen. Signed out it opens nothing, also not later. */
export const memberLink = <Routes>(
  name: string,
  path: DeeplinkHandlerEntry['path'],
  target: Target<Routes> | ((link: Link) => Target<Routes> | undefined),
): DeeplinkHandlerEntry => ({
  name,
  path,
  open(link) {
    if (!link.loggedIn) return
    const to = typeof target === 'function' ? target(link) : target
    if (to) link.navigate(to.name, to.params as object | undefined)
  },
})

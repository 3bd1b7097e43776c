import type { Target as TargetIn } from '@/shared/common-mobile/app/feature'
import type { DeeplinkHandlerEntry, DeeplinkHandlerParams } from '@/shared/common-mobile/deep-links/types'
import { isAwayFromTabs } from '@/shared/common-mobile/navigation/openLater'
import type { FrRoutes } from '../typed'

export type Target = TargetIn<FrRoutes>

type Link = DeeplinkHandlerParams<Record<string, object | undefined>>

/** The way over the health tab would close whatever the member has open above the tabs. */
const leadsOnFromTab = ({ name, params }: Target) =>
  name === 'HealthTab' && Boolean(params?.redirectTo) && isAwayFromTabs()

/** Opens a member's screen: at once, or after the sign-in. */
export function openForMember({ loggedIn, navigate }: Pick<Link, 'loggedIn' | 'navigate'>, target: Target) {
  if (!loggedIn) navigate('Login', { navigateTo: target })
  else navigate(leadsOnFromTab(target) ? 'HealthRedirection' : target.name, target.params)
}

/** A row of a feature's `links` that leads to a member's screen. */
export const memberLink = (
  name: string,
  path: DeeplinkHandlerEntry['path'],
  target: Target | ((link: Link) => Target),
): DeeplinkHandlerEntry => ({
  name,
  path,
  open: (link) => openForMember(link, typeof target === 'function' ? target(link) : target),
})

import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'

export const prevoyanceEventsLink: DeeplinkHandlerEntry = {
  name: 'prevoyanceEventsLink',
  path: '/insurance/prevoyance-events',
  open({ loggedIn, query, navigate }) {
    const prevoyanceEventId = query.get('prevoyanceEventId')
    const prevoyanceEventType = query.get('prevoyanceEventType')
    const target =
      prevoyanceEventId && prevoyanceEventType
        ? { name: 'PrevoyanceEventDetails', params: { prevoyanceEventId, prevoyanceEventType } }
        : { name: 'InsuranceTab', params: { subTab: 'prevoyance' } }
    if (loggedIn) navigate(target.name, target.params)
    else navigate('Login', { navigateTo: target })
  },
}

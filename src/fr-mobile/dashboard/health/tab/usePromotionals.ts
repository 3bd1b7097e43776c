import { useForYouCardsQuery } from '@/api-sdk/fr/forYou'
import { useToday } from '@/foundation/today'
import { useAllRouteNames } from '@/shared/common-mobile/navigation/useAllRouteNames'
import { useRefetchOnFocus } from '@/shared/common-mobile/screens/useRefetchOnFocus'
import { useIsStillDue } from '../for-you/billingRecovery'
import { drawableItems, groupItems, withoutPromoted } from './feed'
import { useGetForYouMedicalConversations } from './forYouConversations'
import { groupSessions, useGetForYouSessions } from './forYouSessions'
import { useTabPrograms } from './useTabPrograms'

export interface FeedOptions {
  /** Asks for a card of every style, for those who test the app. */
  showAll?: boolean
  fakeSessions?: boolean
}

/** All that the tab shows of the member's own, with the requests behind it. */
export function usePromotionals({ showAll = false, fakeSessions }: FeedOptions = {}) {
  const cards = useForYouCardsQuery(showAll)
  useRefetchOnFocus(cards)
  const conversations = useGetForYouMedicalConversations()
  useRefetchOnFocus(conversations.query)
  const upcoming = useGetForYouSessions({ fakeSessions })
  const programs = useTabPrograms()
  const isStillDue = useIsStillDue()
  const items = drawableItems(cards.data, useAllRouteNames()).filter(isStillDue)
  const own = [cards, conversations.query, upcoming.query]

  return {
    cards,
    conversations,
    upcoming,
    // Until the cards are known, one of them may stand for a programme.
    programs: {
      ...programs,
      recommended: cards.isPending ? [] : withoutPromoted(programs.recommended, items),
    },
    items: groupItems(items),
    sessions: groupSessions(upcoming.sessions, useToday()),
    queries: [...own, ...programs.queries],
    isLoading: programs.isLoading || own.some(({ isFetched, data }) => !isFetched && !data),
    hasFailed: programs.hasFailed || own.some(({ data, error }) => !data && error),
  }
}

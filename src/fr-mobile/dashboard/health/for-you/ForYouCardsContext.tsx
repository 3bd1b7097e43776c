import { createContext, use, useState, type ReactNode } from 'react'
import type { Id } from '@/api-sdk/core'
import type { ForYouItem } from '@/api-sdk/fr/forYou'

interface Clicked {
  /** The editors' cards that the member has opened. */
  clickedDatoCards: ReadonlySet<Id>
  /** Draws nothing anew: the card is gone when the feed is drawn next. */
  markAsClicked(item: Pick<ForYouItem, 'id'>): void
}

const Context = createContext<Clicked | null>(null)

/** Remembers which of the editors' cards the member has opened, for as long as the tab stands. */
export function ForYouCardsContext({ children }: { children: ReactNode }) {
  const [value] = useState<Clicked>(() => {
    const clickedDatoCards = new Set<Id>()
    return { clickedDatoCards, markAsClicked: ({ id }) => void clickedDatoCards.add(id) }
  })
  return <Context value={value}>{children}</Context>
}

function useClicked(hook: string) {
  const value = use(Context)
  if (!value) throw new Error(`${hook} must be used within a ForYouCardsContext`)
  return value
}

export const useMarkForYouItemAsClicked = () => useClicked('useMarkForYouItemAsClicked').markAsClicked
export const useClickedDatoCards = () => useClicked('useClickedDatoCards').clickedDatoCards

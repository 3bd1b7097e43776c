import { useState } from 'react'
import type { FrRoutes } from '../../../typed'

type Place = FrRoutes['ShopTab']

/**
 * The store that was asked for last, by a link or in the shop itself. Each link brings a record of its own, also when
 * it names the same store again. The tab bar brings none, and leaves the member where they were.
 */
export function useChosenStore(asked: Place) {
  const [chosen, setChosen] = useState(asked)
  const [seen, setSeen] = useState(asked)
  /** Counts the links to a place in a store, which the member may have left by hand since the last one. */
  const [visit, setVisit] = useState(0)
  if (asked !== seen) {
    setSeen(asked)
    if (asked?.storeType) setChosen(asked)
    // A link to the whole store also leads out of the place that an earlier one had opened.
    if (asked?.storeFeature || (asked?.storeType && chosen?.storeFeature)) setVisit(visit + 1)
  }
  return { chosen, choose: setChosen, visit }
}

import { useEffect, useState } from 'react'
import { useLatest } from '@/foundation/hooks'
import { onSignOut } from '@/foundation/signOut'
import { stores, type Store } from '../../../shopping/stores'
import type { FrScreen } from '../../../typed'

/** Once a start is enough: a second time would nag. */
let hasAsked = false
onSignOut(() => (hasAsked = false))

/**
 * Whether to ask a member to finish their order: they come back from another tab, and this is the only store whose cart
 * holds something, which can be ordered now. A page above the shop's tab still belongs to the shop.
 */
export function useFinalizeOrder(navigation: FrScreen<'ShopTab'>['navigation'], only: Store | undefined) {
  // The list never changes while the app runs, so their hooks always run in the same order.
  const ready = stores.filter((store) => store.cart?.useCanBeOrdered?.({ enabled: store === only }) !== false)
  const store = ready.find((one) => one === only)
  const latestStore = useLatest(store)
  const [isAsking, setIsAsking] = useState(false)
  if (isAsking && !store) setIsAsking(false)

  // A phone draws nothing of a tab that is out of sight, so only an event tells that the member has left.
  useEffect(() => {
    let hasLeft = false
    return navigation.addListener('state', ({ data: { state } }) => {
      const isInShop = state.routes[state.index]?.name === 'ShopTab'
      if (isInShop && hasLeft && !hasAsked) {
        hasAsked = true
        setIsAsking(true)
      }
      hasLeft = !isInShop && latestStore.current !== undefined
    })
  }, [navigation, latestStore])

  return { isAsking, stopAsking: () => setIsAsking(false) }
}

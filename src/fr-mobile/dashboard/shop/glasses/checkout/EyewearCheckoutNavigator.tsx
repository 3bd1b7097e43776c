import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { useInvalidateQueryResource } from '@/api-sdk/core/cache/queries'
import { EYEWEAR_FRAMES_QUERY_KEY } from '@/api-sdk/fr/glasses'
import { useLatest } from '@/foundation/hooks'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FrScreen } from '../../../../typed'
import { GlassesCheckoutProvider } from './context'
import { afterProof, firstStep, isGate, wearersOf } from './steps'
import { useCheckoutFacts } from './useCheckoutFacts'

/** From a frame to its order. One that is sold out leads back to its page. */
export default function EyewearCheckoutNavigator({ navigation, route }: FrScreen<'EyewearCheckout'>) {
  const close = useCloseScreen()
  const refresh = useInvalidateQueryResource()
  const { queries, isClosed, facts } = useCheckoutFacts(route.params)
  const first = facts && firstStep(facts)

  // Held from then on: an order uses up the allowance.
  const [held, setHeld] = useState<typeof facts>()
  if (!held && first) setHeld(facts)
  const begun = held && firstStep(held)

  // What a gate waits for is settled elsewhere, so it is asked for again when the member comes back from there.
  // A second gate can wait behind the first proof.
  const isStopped = held !== undefined && (isGate(begun) || isGate(afterProof(held)))
  const askAgain = useLatest(() => queries.forEach(({ refetch }) => void refetch()))
  useEffect(
    () => (isStopped ? navigation.addListener('focus', () => askAgain.current()) : undefined),
    [askAgain, isStopped, navigation],
  )

  const isOver = (!held || isStopped) && (isClosed || (facts && (!first || first !== begun)))
  const leave = useLatest(() => {
    if (!facts) return navigation.navigate('Dashboard')
    if (first) return navigation.replace('EyewearCheckout', route.params)
    const { frame, forKid } = facts
    // The frame's own page offers a word when it is back. It reads the list, which is older.
    void refresh(EYEWEAR_FRAMES_QUERY_KEY)
    close()
    return navigation.navigate('EyewearProductModal', { frameId: frame.id, forKid })
  })
  useFocusEffect(
    useCallback(() => {
      if (isOver) leave.current()
    }, [isOver, leave]),
  )

  if (!held) return <PendingPage queries={queries} mayBeGone={queries.some(({ error }) => error)} />
  const wearers = wearersOf(held.frame, held.forKid, held.family, held.grownUpIds)
  return (
    <GlassesCheckoutProvider
      frame={held.frame}
      forKid={held.forKid}
      grownUpIds={held.grownUpIds}
      start={afterProof(held)}
      beneficiary={wearers.length === 1 ? wearers[0] : undefined}
    >
      <Stack first={begun} />
    </GlassesCheckoutProvider>
  )
}

import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import { useEyewearBeneficiariesEligibilityQuery, useEyewearFrameQuery } from '@/api-sdk/fr/glasses'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useToday } from '@/foundation/today'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useRedirectToShop } from '../../../../shopping/useRedirectToShop'
import type { FrScreen } from '../../../../typed'
import { GlassesCheckoutProvider } from './context'
import { afterProof, firstStep, wearersOf } from './steps'

/** From a frame to its order. Whoever may order nothing is led to the store, which tells them why. */
export default function EyewearCheckoutNavigator({ navigation, route }: FrScreen<'EyewearCheckout'>) {
  const userId = useCurrentUserId()
  const today = useToday()
  const redirectToShop = useRedirectToShop()
  const frame = useEyewearFrameQuery(route.params.frameId)
  const policy = useUserPolicyQuery(userId)
  const eligibility = useEyewearUserEligibilityQuery()
  const family = useEyewearBeneficiariesEligibilityQuery({ enabled: eligibility.data?.canAccessStore })
  const queries = [frame, policy, eligibility, family]

  const forKid = Boolean(route.params.forKid || frame.data?.forKid)
  const isSettled = !queries.some(({ isFetching }) => isFetching)
  const facts = isSettled &&
    frame.data &&
    policy.data !== undefined &&
    eligibility.data &&
    family.data && {
      frame: frame.data,
      forKid,
      policy: policy.data,
      eligibility: eligibility.data,
      family: family.data,
      today,
    }

  // Held from then on: an order uses up the allowance.
  const [held, setHeld] = useState<{
    first: NonNullable<ReturnType<typeof firstStep>>
    facts: typeof facts
  }>()
  const first = facts ? firstStep(facts) : undefined
  if (!held && first) setHeld({ first, facts })

  const isClosed = isSettled && eligibility.data?.canAccessStore === false
  const mayNobodyOrder = !held && facts && !first
  useFocusEffect(
    useCallback(() => {
      if (isClosed) navigation.navigate('Dashboard')
      else if (mayNobodyOrder) redirectToShop({ storeType: 'glasses' })
    }, [isClosed, mayNobodyOrder, navigation, redirectToShop]),
  )

  if (!held?.facts) return <PendingPage queries={queries} mayBeGone={Boolean(frame.error)} />
  const wearers = wearersOf(held.facts.frame, forKid, held.facts.family)
  return (
    <GlassesCheckoutProvider
      frame={held.facts.frame}
      forKid={forKid}
      start={afterProof(held.facts)}
      beneficiary={wearers.length === 1 ? wearers[0] : undefined}
    >
      <Stack first={held.first} />
    </GlassesCheckoutProvider>
  )
}

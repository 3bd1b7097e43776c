import { useEffect, useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { useFrNavigation } from '../../typed'

/**
 * For a step after the signature. The support may sign up whoever would rather join the contract: then the gate leads to
 * their onboarding. An answer from before the step may still tell of the invitation that this exemption has ended.
 */
export function useLeaveToJoin() {
  const navigation = useFrNavigation()
  const [openedAt] = useState(Date.now)
  const { data, dataUpdatedAt } = useCapabilitiesQuery(useCurrentUserId())
  const isJoining = data?.employeeOnboarding === true && dataUpdatedAt > openedAt
  useEffect(() => {
    if (isJoining) navigation.navigate('Dashboard')
  }, [isJoining, navigation])
}

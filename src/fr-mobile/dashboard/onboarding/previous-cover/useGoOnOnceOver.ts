import { useEffect } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useLeaveOnceOver } from '../../../gate/useLeaveOnceOver'
import { useFrNavigation, type FrRouteName } from '../../../typed'
import { getRoutesHistory } from '../steps'
import { useResumeState } from '../useResumeOnboardingStateQuery'

/**
 * Support may settle the dates while the screen is open. The onboarding then goes on by itself, or is over when the
 * invitation was withdrawn.
 */
export function useGoOnOnceOver(screen: FrRouteName) {
  useLeaveOnceOver('EmployeeOnboarding')
  const navigation = useFrNavigation()
  const state = useResumeState()
  const routes = getRoutesHistory(state)
  const isOver = state.currentInvitedState !== undefined && routes[0]?.name !== screen
  const goOn = useLatest(() => navigation.reset({ routes }))
  useEffect(() => {
    if (isOver) goOn.current()
  }, [isOver, goOn])
}

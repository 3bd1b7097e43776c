import { useEffect } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useFrNavigation, type FrRouteName } from '../../../typed'
import { getRoutesHistory } from '../steps'
import { useResumeState } from '../useResumeOnboardingStateQuery'

/** Support may settle the dates while the screen is open. The onboarding then goes on by itself. */
export function useGoOnOnceOver(screen: FrRouteName) {
  const navigation = useFrNavigation()
  const routes = getRoutesHistory(useResumeState())
  const isOver = routes[0]?.name !== screen
  const goOn = useLatest(() => navigation.reset({ routes }))
  useEffect(() => {
    if (isOver) goOn.current()
  }, [isOver, goOn])
}

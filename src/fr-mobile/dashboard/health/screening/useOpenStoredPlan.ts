import { useCallback } from 'react'
import { useFrNavigation } from '../../../typed'
import { useStoredPlan } from './survey/useStoredPlan'

/**
 * Gives the function that opens the plan after the last screening. It answers false while there is nothing to show:
 * call it again once it has changed.
 */
export function useNavigateToLifestyleScreeningActionPlan() {
  const navigation = useFrNavigation()
  const hasPlan = Boolean(useStoredPlan())
  return useCallback(() => {
    if (hasPlan) navigation.navigate('LifestyleScreeningActionPlan', { isReopened: true })
    return hasPlan
  }, [navigation, hasPlan])
}

import { speakNow } from '@/platform/speaksNow'
import { useFrNavigation } from '../../../typed'
import type { afterPolicy } from './steps'

/** For the steps after the policy. The server holds all answers then, so nothing leads back to the questions. */
export function useShowNextStep() {
  const navigation = useFrNavigation()
  return (next: ReturnType<typeof afterPolicy>) => {
    function show() {
      if (next !== 'AddBeneficiary') return navigation.reset({ routes: [{ name: next }] })
      // Relatives are added above the onboarding, so Back leads to its last screen.
      navigation.navigate(next, { isOnboarding: true })
      return navigation.reset({ routes: [{ name: 'EmployeeOnboardingFinished' }] })
    }
    // Whoever has gone back meanwhile stands at a question that is over, and the page that asked for this is gone.
    if (navigation.getParent()?.isFocused()) speakNow(show)
    else show()
  }
}

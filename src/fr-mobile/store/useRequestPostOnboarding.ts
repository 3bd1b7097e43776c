import { useTypedDispatch } from './hooks'
import { postOnboardingActions, type PostOnboardingReason } from './slices'

/** Asks for the steps that follow a sign-up or a sign-in. The request outlasts a restart, but no sign-out. */
export function useRequestPostOnboarding() {
  const dispatch = useTypedDispatch()
  return {
    requestPostOnboarding: (reason: PostOnboardingReason) =>
      void dispatch(postOnboardingActions.updatePostOnboardingReason(reason)),
  }
}

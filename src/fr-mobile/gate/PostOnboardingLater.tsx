import { useLoadedQuietly } from '@/foundation/useLoaded'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { useAppSelector } from '../store/hooks'
import type { PostOnboardingReason } from '../store/slices'

/** Loads only after a sign-up or a sign-in, and once the first tab has settled. */
export function PostOnboardingLater() {
  const reason = useAppSelector(({ postOnboarding }) => postOnboarding.postOnboardingReason)
  const hasStartSettled = useHasStartSettled()
  return reason && hasStartSettled && <Loaded reason={reason} />
}

function Loaded({ reason }: { reason: PostOnboardingReason }) {
  const steps = useLoadedQuietly(() => import('../dashboard/health/welcome/PostOnboarding'))
  return steps && <steps.PostOnboarding reason={reason} />
}

import { Logger } from '@/foundation/logger'
import { useLoaded } from '@/foundation/useLoaded'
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
  // Nobody sees it, so its failure may not take the tabs down. The next start tries again.
  const steps = useLoaded(() =>
    import('../dashboard/health/welcome/PostOnboarding').catch((error) => {
      Logger.warn('Could not load what follows the sign-in', { error })
      return null
    }),
  )
  return steps && <steps.PostOnboarding reason={reason} />
}

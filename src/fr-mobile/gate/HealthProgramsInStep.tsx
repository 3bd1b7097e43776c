import { useEffect } from 'react'
import {
  hasUnsentProgress,
  healthProgramActions,
  useHealthProgramSelector,
} from '@/features/programs/state/healthPrograms'
import { useIsProgressWanted } from '@/features/programs/state/progressWanted'
import { Logger } from '@/foundation/logger'
import { useLoaded } from '@/foundation/useLoaded'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { useTypedDispatch } from '../store/hooks'

/** A start asks nothing of the programmes, unless this phone still has progress to send. */
export function HealthProgramsInStep() {
  const dispatch = useTypedDispatch()
  const hasStartSettled = useHasStartSettled()
  useEffect(() => void dispatch(healthProgramActions.claim()), [dispatch])
  const isWanted = useIsProgressWanted()
  const hasUnsent = useHealthProgramSelector(({ healthPrograms }) => hasUnsentProgress(healthPrograms))
  return hasStartSettled && (isWanted || hasUnsent) && <LoadedSyncer />
}

function LoadedSyncer() {
  // Nobody sees it, so its failure may not take the tabs down. The next start tries again.
  const syncer = useLoaded(() =>
    import('@/features/programs/state/HealthProgramsSyncer').catch((error) => {
      Logger.warn('Could not load the health programmes', { error })
      return null
    }),
  )
  return syncer && <syncer.HealthProgramsSyncer />
}

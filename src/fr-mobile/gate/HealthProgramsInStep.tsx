import { useEffect } from 'react'
import {
  hasUnsentProgress,
  healthProgramActions,
  useHealthProgramSelector,
} from '@/features/programs/state/healthPrograms'
import { useIsProgressWanted } from '@/features/programs/state/progressWanted'
import { useLoadedQuietly } from '@/foundation/useLoaded'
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
  const syncer = useLoadedQuietly(() => import('@/features/programs/state/HealthProgramsSyncer'))
  return syncer && <syncer.HealthProgramsSyncer />
}

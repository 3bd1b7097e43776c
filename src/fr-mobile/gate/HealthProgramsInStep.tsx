import { useEffect, useState } from 'react'
import {
  hasUnsentProgress,
  healthProgramActions,
  useHealthProgramSelector,
} from '@/features/programs/state/healthPrograms'
import { useIsProgressWanted } from '@/features/programs/state/progressWanted'
import { useLanguage } from '@/foundation/texts'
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
  const language = useLanguage()
  const [chosen, setChosen] = useState({ language, isNew: false })
  if (chosen.language !== language) setChosen({ language, isNew: true })
  return (
    <>
      {hasStartSettled && (isWanted || hasUnsent) && <LoadedSyncer />}
      {chosen.isNew && <LoadedReminders key={language} />}
    </>
  )
}

function LoadedSyncer() {
  const syncer = useLoadedQuietly(() => import('@/features/programs/state/HealthProgramsSyncer'))
  return syncer && <syncer.HealthProgramsSyncer />
}

function LoadedReminders() {
  const reminders = useLoadedQuietly(() => import('@/features/programs/reminders/RemindersInNewLanguage'))
  return reminders && <reminders.RemindersInNewLanguage />
}

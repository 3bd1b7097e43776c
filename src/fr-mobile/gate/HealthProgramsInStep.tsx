import { useEffect, useState } from 'react'
import {
  hasUnsentProgress,
  healthProgramActions,
  programsWithOldReminders,
  programsWithReminders,
  programsWithUnsentProgress,
  useHealthProgramSelector,
  useReadPrograms,
} from '@/features/programs/state/healthPrograms'
import { useIsProgressWanted } from '@/features/programs/state/progressWanted'
import { UNSENT_ANSWERS } from '@/features/programs/survey/unsentAnswers'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { useLanguage } from '@/foundation/texts'
import { useUnconfirmedOf } from '@/foundation/unconfirmed'
import { useLoadedQuietly } from '@/foundation/useLoaded'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { useTypedDispatch } from '../store/hooks'

const forgetPlan = (programSlug: string) =>
  healthProgramActions.sync({ programSlug, updatedFields: { remindersFor: 'untold' } })

/**
 * A start asks nothing of the programmes, unless this phone still has progress or answers to send, or has planned their
 * reminders for something else than what is so now. Without the member's consent nothing is sent, and no reminder comes.
 */
export function HealthProgramsInStep() {
  const dispatch = useTypedDispatch()
  const readStates = useReadPrograms()
  const hasStartSettled = useHasStartSettled()
  const isWanted = useIsProgressWanted()
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  const hasConsent = useCurrentUserQuery().data?.hasGivenConsentForPrevention
  const [unsentSurveys] = useState(Object.keys(useUnconfirmedOf(UNSENT_ANSWERS)))
  const oldReminders = programsWithOldReminders(states, useLanguage())

  useEffect(() => {
    dispatch(healthProgramActions.claim())
    // Reminders are planned and ended by events, which wait in memory: those of the last time may have gone with the app.
    for (const slug of programsWithUnsentProgress(readStates())) dispatch(forgetPlan(slug))
  }, [dispatch, readStates])
  useEffect(() => {
    // They end with the consent, wherever it is withdrawn, and come back with it.
    if (hasConsent === false)
      for (const slug of programsWithReminders(readStates())) dispatch(forgetPlan(slug))
  }, [hasConsent, dispatch, readStates])

  if (!hasStartSettled || !hasConsent) return null
  return (
    <>
      {(isWanted || hasUnsentProgress(states)) && <LoadedSyncer />}
      {unsentSurveys.length > 0 && <LoadedAnswers surveys={unsentSurveys} />}
      {oldReminders.length > 0 && <LoadedReminders slugs={oldReminders} />}
    </>
  )
}

function LoadedSyncer() {
  const syncer = useLoadedQuietly(() => import('@/features/programs/state/HealthProgramsSyncer'))
  return syncer && <syncer.HealthProgramsSyncer />
}

function LoadedAnswers(props: { surveys: readonly string[] }) {
  const answers = useLoadedQuietly(() => import('@/features/programs/survey/AnswersFromLastTime'))
  return answers && <answers.AnswersFromLastTime {...props} />
}

function LoadedReminders(props: { slugs: readonly string[] }) {
  const reminders = useLoadedQuietly(() => import('@/features/programs/reminders/RemindersAnew'))
  return reminders && <reminders.RemindersAnew {...props} />
}

import { useEffect, useState } from 'react'
import {
  hasUnsentProgress,
  healthProgramActions,
  programsWithPassedReminders,
  programsWithReminders,
  programsWithUnsentProgress,
  useHealthProgramSelector,
} from '@/features/programs/state/healthPrograms'
import { useIsProgressWanted } from '@/features/programs/state/progressWanted'
import { UNSENT_ANSWERS } from '@/features/programs/survey/unsentAnswers'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { useLanguage } from '@/foundation/texts'
import { useUnconfirmedOf } from '@/foundation/unconfirmed'
import { useLoadedQuietly } from '@/foundation/useLoaded'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { useTypedDispatch } from '../store/hooks'

/**
 * A start asks nothing of the programmes, unless this phone still has progress or answers to send. Without the member's
 * consent nothing is sent, and no reminder comes. They are planned again once it is given, after a change of language,
 * and when another phone has finished the day that they are about or the member has changed time zones.
 */
export function HealthProgramsInStep() {
  const dispatch = useTypedDispatch()
  const hasStartSettled = useHasStartSettled()
  useEffect(() => void dispatch(healthProgramActions.claim()), [dispatch])
  const isWanted = useIsProgressWanted()
  const hasUnsent = useHealthProgramSelector(({ healthPrograms }) => hasUnsentProgress(healthPrograms))
  const language = useLanguage()
  const hasConsent = useCurrentUserQuery().data?.hasGivenConsentForPrevention
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  // Reminders are planned and ended by events, which wait in memory: those of the last time may have gone with the app.
  const [unsentPrograms] = useState(() => programsWithUnsentProgress(states))
  // Another phone may have quit a programme since, which this one learns as it sends its progress.
  const [wasInStep, setWasInStep] = useState(!hasUnsent)
  if (!hasUnsent && !wasInStep) setWasInStep(true)
  const [unsentSurveys] = useState(Object.keys(useUnconfirmedOf(UNSENT_ANSWERS)))
  const [chosen, setChosen] = useState({ language, hasConsent, slugs: [] as string[] })
  if (chosen.language !== language || chosen.hasConsent !== hasConsent) {
    const isChange = hasConsent === true && chosen.hasConsent !== undefined
    setChosen({ language, hasConsent, slugs: isChange ? programsWithReminders(states) : [] })
  }
  const passed = programsWithPassedReminders(states)
  return (
    <>
      {hasStartSettled && hasConsent && (isWanted || hasUnsent) && <LoadedSyncer />}
      {hasStartSettled && hasConsent && unsentSurveys.length > 0 && <LoadedAnswers surveys={unsentSurveys} />}
      {hasStartSettled && hasConsent && wasInStep && unsentPrograms.length > 0 && (
        <LoadedReminders slugs={unsentPrograms} tellsEnd />
      )}
      {hasStartSettled && hasConsent && passed.length > 0 && <LoadedReminders slugs={passed} />}
      {chosen.slugs.length > 0 && <LoadedReminders key={language} slugs={chosen.slugs} />}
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

function LoadedReminders(props: { slugs: readonly string[]; tellsEnd?: boolean }) {
  const reminders = useLoadedQuietly(() => import('@/features/programs/reminders/RemindersAnew'))
  return reminders && <reminders.RemindersAnew {...props} />
}

import { useEffect, useReducer, useRef } from 'react'
import { useApiSdk } from '@/api-sdk/core'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { useAppState } from '@/foundation/hooks'
import { logger } from '../logger'
import { useProgramCatalogue } from '../program/useAvailablePrograms'
import { useHealthProgramSelector, useReadPrograms } from './healthPrograms'
import { syncPrograms } from './syncPrograms'

/**
 * A run starts when the app comes or goes, and when the states or the programmes have changed. The first one in the
 * foreground asks for the server's progress; once all is in step, the others do so only after a change here.
 */
function useSyncAllProgramProgressEffect() {
  const sdk = useApiSdk()
  const readStates = useReadPrograms()
  const { programs, isComplete } = useProgramCatalogue({ includesClosed: true })
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  const appState = useAppState()
  /** How often the app has come to the front, and the last of these times at which all was in step. */
  const visit = useRef(0)
  const inStepAt = useRef<number>(undefined)
  const isUnderWay = useRef(false)
  /** What the last run began with. It isn't repeated for the same. */
  const begunWith = useRef<unknown[]>([])
  const [endings, countEnding] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    if (appState === 'active') visit.current++
  }, [appState])

  useEffect(() => {
    // With a list still missing, the member's tasks would be sent without those that they have done.
    if (!isComplete || !programs.length || isUnderWay.current) return
    if (appState !== 'active' && appState !== 'background') return
    const situation = [appState, visit.current, states, ...programs]
    if (situation.every((part, index) => part === begunWith.current[index])) return

    async function run() {
      isUnderWay.current = true
      begunWith.current = situation
      logger.info('Progress sync: starting...')
      // The member may leave the app and come back before the run ends.
      const begunAt = visit.current
      try {
        const onlyIfLocalChanges = inStepAt.current === begunAt
        if (await syncPrograms(sdk, { programs, readStates, onlyIfLocalChanges })) inStepAt.current = begunAt
      } catch (error) {
        logger.warn('Progress sync: no answer', { error })
      }
      logger.info('Progress sync: done')
      isUnderWay.current = false
      countEnding()
    }
    void run()
  }, [sdk, readStates, programs, isComplete, states, appState, endings])
}

function Syncer() {
  useSyncAllProgramProgressEffect()
  return null
}

/** Shows nothing. It keeps the member's programmes in step with the server, and so with their other phones. */
export function HealthProgramsSyncer() {
  const { data: member } = useCurrentUserQuery()
  return member ? <Syncer key={member.id} /> : null
}

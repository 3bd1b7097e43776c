import { useIsFocused } from '@react-navigation/native'
import { isApiError } from '@/api-sdk/core'
import { useCreateWalkBriskMutation } from '@/api-sdk/fr/walk'
import { formatDate } from '@/foundation/dates'
import { useIsMounted, useLatest } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { pedometer } from '@/platform/pedometer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { logger } from '../logger'
import { isSuccess } from './briskResult'
import type { BriskType, StartedWalk } from './briskWalks'
import { countBriskSteps } from './countBriskSteps'
import { forgetBriskWalk, isStillStored } from './startedWalk'
import { useBriskCompletionNotification } from './useBriskCompletionNotification'

/** The screen below shows the walk until the result has slid over it. */
const SLIDE_MS = 1000

interface Ways {
  showResult(result: { briskType: BriskType; steps: number }): void
  onFailure(failure: unknown): void
}

/** For some minutes nobody can tell whether the walk has reached a goal. */
export class StepsPendingError extends Error {
  constructor() {
    super('The last steps of a brisk walk aren’t there yet')
  }
}

/** The card and the progress screen can ask at once: one declaration serves both. */
let declaring: Promise<number> | undefined

/**
 * Counts a walk that is over, declares it and shows its result, once at a time. The walk stays stored until its
 * result shows. So after a lost answer or a restart the member asks again, and learns from the server's refusal that
 * it has the walk.
 */
export function useBriskResult({ brisk, briskDates }: StartedWalk, { showResult, onFailure }: Ways) {
  const { trackEvent } = useTracking()
  const { mutateAsync: declare } = useCreateWalkBriskMutation()
  const { cancelNotification } = useBriskCompletionNotification(brisk.type)
  const { guard, isSending } = useSendGuard()
  const isMounted = useIsMounted()
  const isFocused = useLatest(useIsFocused())
  const isInFront = () => isMounted.current && isFocused.current

  async function countAndDeclare() {
    const steps = await countBriskSteps(briskDates)
    if (!isStillStored(briskDates)) return steps
    // A walk that goes on after midnight belongs to the day of its start.
    const walk = { day: formatDate(briskDates.from, 'yyyy-mm-dd'), steps, type: brisk.type }
    if (!isSuccess(brisk, steps)) {
      if (await pedometer.mayLackSteps(briskDates.from, briskDates.to)) throw new StepsPendingError()
      trackEvent({ name: 'brisk_walk_failed', properties: walk })
      return steps
    }
    try {
      await declare(walk)
      trackEvent({ name: 'brisk_walk_completed', properties: walk, options: { sendToCustomerIo: true } })
    } catch (error) {
      if (!isApiError(error) || error.code !== 'already_submitted') throw error
      logger.info(`Brisk walk had already been submitted for this day (${walk.day}), ignoring.`)
    }
    return steps
  }

  const finish = () =>
    guard(async () => {
      try {
        declaring ??= countAndDeclare().finally(() => (declaring = undefined))
        const steps = await declaring
        // Whoever has left this screen, stopped the walk or signed out meanwhile sees no result of it.
        if (!isInFront() || !isStillStored(briskDates)) return
        showResult({ briskType: brisk.type, steps })
        void cancelNotification()
        setTimeout(() => isStillStored(briskDates) && forgetBriskWalk(), SLIDE_MS)
      } catch (error) {
        logger.error('Failed to declare brisk walk to the backend', { error })
        if (isInFront()) onFailure(error)
      }
    })

  return { finish, isFinishing: isSending }
}

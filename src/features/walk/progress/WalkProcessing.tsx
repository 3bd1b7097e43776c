import { useEffect, useMemo } from 'react'
import { useApiSdk } from '@/api-sdk/core'
import { useGetWalkEligibilityQuery } from '@/api-sdk/fr/walk'
import { formatDate } from '@/foundation/dates'
import type { StepCounterServiceConfig } from '@/platform/stepService'
import { useWalkingChallengeContext } from '../context'
import { logger } from '../logger'
import { useHealthAuthorization } from '../steps/useHealthAuthorization'
import { activateWalkProcessing, deactivateWalkProcessing } from './processing'
import { useStepsCountHistoryAutoPublish } from './useStepsCountHistoryAutoPublish'
import { useWalkStartDate } from './useWalkStartDate'

/**
 * With what the phone counts for this member. Null when it mustn't, and nothing while an answer is missing or the member
 * has withdrawn the access to their steps: what was counted stays.
 */
function useProcessingConfig() {
  const { apiHost } = useApiSdk().rawApi
  const isImpersonating = useWalkingChallengeContext().isImpersonating === true
  const canWalk = useGetWalkEligibilityQuery().data?.canAccessJourney
  const { startDate, player } = useWalkStartDate({ enabled: canWalk === true })
  const { authorizationStatus, isSupported } = useHealthAuthorization()
  const token = player.data?.token

  const isRefused = isImpersonating || canWalk === false || isSupported === false
  const isUnknown = canWalk === undefined || isSupported === null || !player.data
  const mayRead = authorizationStatus === 'granted' || authorizationStatus === 'granted_or_denied'

  return useMemo(() => {
    if (isRefused) return null
    if (isUnknown) return undefined
    if (!startDate || !token) return null
    return mayRead ? { apiHost, startDate: formatDate(startDate, 'yyyy-mm-dd'), token } : undefined
  }, [isRefused, isUnknown, mayRead, apiHost, startDate, token])
}

async function follow(config: StepCounterServiceConfig | null) {
  try {
    await (config ? activateWalkProcessing(config) : deactivateWalkProcessing())
    logger.info(config ? 'Processing activated' : 'Processing deactivated')
  } catch (error) {
    const change = config ? 'activation' : 'deactivation'
    logger.error(`Processing ${change} failed: ${(error as Error).message}`)
  }
}

/** Keeps the phone's step service in step with the member's walk. Tells whether it runs. */
export function useWalkProcessing() {
  const config = useProcessingConfig()
  useEffect(() => {
    if (config !== undefined) void follow(config)
  }, [config])
  return Boolean(config)
}

/** Shows nothing. */
export default function WalkProcessing() {
  return useWalkProcessing() && <WalkingChallengeDataAutoPublish />
}

function WalkingChallengeDataAutoPublish() {
  useStepsCountHistoryAutoPublish()
  return null
}

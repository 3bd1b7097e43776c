import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { isRefusal, type Id } from '@/api-sdk/core'
import { useUnpaidLeaveSettingsFromEmploymentQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { useAffiliateEmployeeInUnpaidLeaveToHealthCoverageMutation } from '@/api-sdk/fr/insurance/employments'
import { unconfirmed } from '@/foundation/unconfirmed'
import { usePolling } from '@/foundation/usePolling'
import { LEAVE_TO_ATTACH, REFUSED } from './toAttach'

const PAUSE = 5000

/**
 * Waits until the server knows of the signed mandate, and attaches the leave to a policy unless it is. A lost answer is
 * followed by another try, a refusal by none.
 */
export function useAttachedLeave(employmentId: Id) {
  const settings = useUnpaidLeaveSettingsFromEmploymentQuery(employmentId, { refetchOnMount: 'always' })
  const cache = useQueryClient()
  const affiliation = useAffiliateEmployeeInUnpaidLeaveToHealthCoverageMutation()
  const [isRefused, setIsRefused] = useState(false)
  const leave = settings.data
  const contract = leave?.unpaidLeaveContract
  const isSigned = Boolean(contract?.isSigned)
  const isAttached = isSigned && (Boolean(contract?.policyId) || affiliation.isSuccess)

  async function attach() {
    if (!leave?.unpaidLeaveId) return
    await affiliation.mutateAsync({ unpaidLeaveId: leave.unpaidLeaveId }).catch(async (failure) => {
      // Perhaps only an answer was lost, this one or that of an earlier try: then the settings name the policy.
      const { data, isSuccess } = await settings.refetch()
      if (isRefusal(failure) && isSuccess && !data.unpaidLeaveContract?.policyId) setIsRefused(true)
    })
  }

  const signature = usePolling(settings, { interval: PAUSE, tries: 36, enabled: !isSigned })
  const attachment = usePolling(
    { isFetching: affiliation.isPending, refetch: attach },
    { interval: affiliation.isIdle ? 0 : PAUSE, tries: 6, enabled: isSigned && !isAttached && !isRefused },
  )
  useEffect(() => {
    if (isAttached) unconfirmed.settle(LEAVE_TO_ATTACH, employmentId)
    else if (isRefused && unconfirmed.read(LEAVE_TO_ATTACH, employmentId) !== REFUSED)
      unconfirmed.note(LEAVE_TO_ATTACH, employmentId, REFUSED)
  }, [isAttached, isRefused, employmentId])
  // The cover, its price and who pays it have changed.
  useEffect(() => {
    if (isAttached) void cache.invalidateQueries()
  }, [isAttached, cache])
  return {
    isAttached,
    isRefused,
    hasGivenUp: isRefused || signature.hasGivenUp || attachment.hasGivenUp,
    tryAgain() {
      signature.restart()
      attachment.restart()
    },
  }
}

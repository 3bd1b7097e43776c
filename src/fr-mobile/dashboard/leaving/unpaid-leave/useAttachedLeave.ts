import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import type { Id } from '@/api-sdk/core'
import { useUnpaidLeaveSettingsFromEmploymentQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { useAffiliateEmployeeInUnpaidLeaveToHealthCoverageMutation } from '@/api-sdk/fr/insurance/employments'
import { unconfirmed } from '@/foundation/unconfirmed'
import { usePolling } from '@/foundation/usePolling'
import { LEAVE_TO_ATTACH } from './toAttach'

const PAUSE = 5000

/** Waits until the server knows of the signed mandate, and attaches the leave to a policy unless it is. */
export function useAttachedLeave(employmentId: Id) {
  const settings = useUnpaidLeaveSettingsFromEmploymentQuery(employmentId, { refetchOnMount: 'always' })
  const cache = useQueryClient()
  const affiliation = useAffiliateEmployeeInUnpaidLeaveToHealthCoverageMutation()
  const leave = settings.data
  const contract = leave?.unpaidLeaveContract
  const isSigned = Boolean(contract?.isSigned)
  const isAttached = isSigned && (Boolean(contract?.policyId) || affiliation.isSuccess)

  async function attach() {
    if (!leave?.unpaidLeaveId) return
    // Perhaps only the answer was lost: then the settings name the policy.
    await affiliation.mutateAsync({ unpaidLeaveId: leave.unpaidLeaveId }).catch(() => settings.refetch())
  }

  const signature = usePolling(settings, { interval: PAUSE, tries: 36, enabled: !isSigned })
  const attachment = usePolling(
    { isFetching: affiliation.isPending, refetch: attach },
    { interval: affiliation.isIdle ? 0 : PAUSE, tries: 6, enabled: isSigned && !isAttached },
  )
  useEffect(() => {
    if (isAttached) unconfirmed.settle(LEAVE_TO_ATTACH, employmentId)
  }, [isAttached, employmentId])
  // The cover, its price and who pays it have changed.
  useEffect(() => {
    if (isAttached) void cache.invalidateQueries()
  }, [isAttached, cache])
  return { isAttached, hasGivenUp: signature.hasGivenUp || attachment.hasGivenUp }
}

import type { Id } from '@/api-sdk/core'
import { useGetHelpWithOverlappingCoverageMutation } from '@/api-sdk/fr/insurance/support'
import { unconfirmed, useUnconfirmed } from '@/foundation/unconfirmed'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { getCareContext } from '../../help/support-chat/careContext'

/** No record tells that help was asked for, and this screen opens every day until the dates are settled. */
const ASKED = 'helpWithOverlappingCover'

type MaybeId = Id | null | undefined

/** Asks support to settle two jobs whose covers overlap. Without all three ids there is nothing to ask about. */
export function useGetHelpWithOverlappingCoverage(
  currentUserId: MaybeId,
  oldestEmploymentId: MaybeId,
  newestEmploymentId: MaybeId,
) {
  const { mutateAsync } = useGetHelpWithOverlappingCoverageMutation()
  const { guard, isSending, isDone = false, failure } = useSendGuard()
  const jobs = `${oldestEmploymentId}-${newestEmploymentId}`
  const isAsked = useUnconfirmed(ASKED, jobs) !== undefined

  const getHelpWithOverlappingCoverage = () =>
    guard(async () => {
      if (!currentUserId || !oldestEmploymentId || !newestEmploymentId) return undefined
      const context = getCareContext({
        page: 'employee_still_insured_or_exempted',
        userId: currentUserId,
        userRole: 'member',
      })
      await mutateAsync({
        currentUserId,
        context: JSON.stringify(context),
        oldestEmploymentId,
        newestEmploymentId,
      })
      unconfirmed.note(ASKED, jobs)
      return DONE
    })

  return { getHelpWithOverlappingCoverage, isLoading: isSending, isSuccess: isDone || isAsked, failure }
}

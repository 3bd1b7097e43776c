import type { Id } from '@/api-sdk/core'
import { useGetHelpWithOverlappingCoverageMutation } from '@/api-sdk/fr/insurance/support'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { getCareContext } from '../../help/support-chat/careContext'

type MaybeId = Id | null | undefined

/** Asks support to settle two jobs whose covers overlap. Without all three ids there is nothing to ask about. */
export function useGetHelpWithOverlappingCoverage(
  currentUserId: MaybeId,
  oldestEmploymentId: MaybeId,
  newestEmploymentId: MaybeId,
) {
  const { mutateAsync } = useGetHelpWithOverlappingCoverageMutation()
  const { guard, isSending, isDone = false, failure } = useSendGuard()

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
      return DONE
    })

  return { getHelpWithOverlappingCoverage, isLoading: isSending, isSuccess: isDone, failure }
}

import { useCreateReimbursementRequestMutation } from '@/api-sdk/be/claims'
import { SessionEndedError, useCurrentUserId } from '@/api-sdk/core'
import { hideToast, showToast } from '@/design-system'
import { device } from '@/platform/device'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useT } from '../../../typed'
import { useClaim } from '../context'
import { asSent, lacksRequired, papersToSend } from '../slots'

/** All papers go in one request. When it fails they stay in their slots. */
export function useSendClaim(comment: string) {
  const t = useT()
  const userId = useCurrentUserId()
  const { claim, update } = useClaim()
  const create = useCreateReimbursementRequestMutation({ gcTime: 0 })
  const { guard, isSending, isDone = false } = useSendGuard()

  async function send() {
    const { item, papers, ...answers } = claim
    if (!userId) return undefined
    if (lacksRequired(item.documentsToUpload, papers))
      return showToast({
        variant: 'negative',
        message: t('app:postCare.getReimbursed.missingRequiredDocuments'),
      })

    hideToast()
    Logger.info('Trying to create the reimbursement request...')
    try {
      await create.mutateAsync({
        ...answers,
        ...papersToSend(papers),
        userId,
        declaredCareActType: item.reason,
        platform: device.os,
        commentFromUser: comment.trim() || undefined,
      })
    } catch (error) {
      if (error instanceof SessionEndedError) return undefined
      Logger.error('An error has occurred while creating the reimbursement request', { error, userId })
      return showToast({ variant: 'negative', message: t('app:errorGeneric') })
    }
    update({ papers: asSent(papers) })
    return DONE
  }

  return { handleGetReimbursed: () => guard(send), isUploading: isSending, isSent: isDone }
}

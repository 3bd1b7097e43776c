import type { Id } from '@/api-sdk/core'
import { formatDate } from '@/foundation/dates'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import type { LocalFile } from '@/platform/files'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useTypedDispatch } from '../../../../../store/hooks'
import { useAniUploadStartAction } from '../../../../papers/uploads/justifications'

/** Sends this month's proof that the member looks for work. */
export function useSendProof(policyId: Id | undefined, onSent: () => void) {
  const dispatch = useTypedDispatch()
  const startUpload = useAniUploadStartAction()
  const { guard, isSending, failure } = useSendGuard()

  const upload = (file: LocalFile) =>
    new Promise<void>((resolve, reject) => {
      const monthDate = formatDate(new Date(), 'yyyy-mm')
      // One that was sent before is on file all the same.
      const settle = (error: unknown) => (error && !isDuplicate(error) ? reject(error) : resolve())
      void dispatch(startUpload({ ...file, policyId, monthDate, onComplete: settle }))
    })
  const send = (file: LocalFile) =>
    guard(async () => {
      await upload(file)
      onSent()
      return DONE
    })
  return { send, isSending, failure }
}

import { useApiSdk, type RequestError } from '@/api-sdk/core'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { formatDate } from '@/foundation/dates'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import type { LocalFile } from '@/platform/files'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useTypedDispatch } from '../../../../../store/hooks'
import { useAniUploadStartAction } from '../../../../papers/uploads/justifications'
import { refreshWhenOnFile } from '../../../../papers/uploads/useRetryUpload'

/** Sends the proof that the member looks for work, for the first month after their job. */
export function useSendProof(policy: Policy | null | undefined, onSent: () => void) {
  const dispatch = useTypedDispatch()
  const sdk = useApiSdk()
  const startUpload = useAniUploadStartAction()
  const { guard, ...state } = useSendGuard()

  const upload = (file: LocalFile) =>
    new Promise<void>((resolve, reject) => {
      const monthDate = formatDate(policy?.aniStartOn ?? new Date(), 'yyyy-mm')
      function onComplete(error: RequestError | null) {
        refreshWhenOnFile(sdk, error)
        // One that was sent before is on file all the same.
        if (error && !isDuplicate(error)) reject(error)
        else resolve()
      }
      void dispatch(startUpload({ ...file, policyId: policy?.id, monthDate, onComplete }))
    })
  const send = (file: LocalFile) =>
    guard(async () => {
      await upload(file)
      onSent()
      return DONE
    })
  return { send, ...state }
}

import { useCallback, useEffect, useRef } from 'react'
import { useApiSdk, useCurrentUserId, type Id } from '@/api-sdk/core'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useIsMounted } from '@/foundation/hooks'
import type { LocalFile } from '@/platform/files'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useFormSlot } from '@/shared/common-mobile/papers/sending/queue/useFormSlot'
import { useTypedDispatch } from '../../../../store/hooks'
import { useT } from '../../../../typed'
import { useInsuranceDocumentUploadStartAction } from '../../../papers/uploads/claimDocuments'
import type { FileUpload } from '../../../papers/uploads/fileUploads'
import { asPaper } from '../../../papers/uploads/prepareUpload'
import { insuranceDocumentUploadRemoveAction } from '../../../papers/uploads/queue'
import { refreshWhenOnFile } from '../../../papers/uploads/useRetryUpload'

/**
 * Sends a prescription like any other paper, and gives the number under which the insurer has it on file. One that
 * has failed is forgotten with its screen, or the insurance tab would go on offering to send it. Without a wearer it is
 * the member's own.
 */
export function useSendPrescription(wearerProfileId?: Id) {
  const t = useT()
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const userId = useCurrentUserId()
  const policyId = useInsuranceProfileQuery(userId).data?.currentPolicy?.id
  const startUpload = useInsuranceDocumentUploadStartAction()
  const isMounted = useIsMounted()
  // A page may have been added since the last try.
  const slot = useFormSlot()
  const failed = useRef<FileUpload>(undefined)
  const forgetFailed = useCallback(() => {
    if (failed.current) void dispatch(insuranceDocumentUploadRemoveAction(failed.current))
  }, [dispatch])
  useEffect(() => forgetFailed, [forgetFailed])

  return (pages: readonly LocalFile[]) =>
    new Promise<number>((resolve, reject) => {
      let attempt: FileUpload | undefined
      const upload = startUpload({
        ...asPaper(pages),
        documentType: InsuranceDocumentTypes.Health,
        userId,
        policyId,
        // The insurer can't read a name off every photo.
        selectedBeneficiaryId: wearerProfileId,
        slot,
        showToaster: false,
        onQueued: (entry) => (attempt = entry),
        onComplete(error, documents) {
          refreshWhenOnFile(sdk, error)
          failed.current = error && !isDuplicate(error) ? attempt : undefined
          if (!isMounted.current) {
            forgetFailed()
            if (isFileRefused(error)) tellFailure(error, refusalText(error, t))
          }
          // A photo that was sent before serves as the paper on file.
          const id = isDuplicate(error) ? error.document_id : documents?.[0]?.id
          if (id) resolve(id)
          else reject(error ?? new Error('The answer names no document'))
        },
      })
      void dispatch(upload)
    })
}

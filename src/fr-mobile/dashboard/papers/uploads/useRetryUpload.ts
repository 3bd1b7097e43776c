import { useCallback } from 'react'
import { useApiSdk, type ApiSdk, type RequestError } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import type { Operation } from '@/shared/common-mobile/papers/sending/queue/rules'
import { useTypedDispatch } from '../../../store/hooks'
import { useT, type FrT } from '../../../typed'
import { handleResponse } from './claimDocuments'
import { selectUpload, type FileUpload } from './fileUploads'
import { queue } from './queue'
import { purposeOf, tellKnown } from './tellKnown'

/** For an upload that no screen waits for: its row leaves the list, so its document has to come in. What is gone, goes. */
export function refreshWhenOnFile({ queryClient }: ApiSdk, error: RequestError | null) {
  if (!error || isDuplicate(error) || error.status === 404)
    void queryClient.invalidateQueries({ queryKey: [QueryKeyTag.InsuranceApi] })
}

const insuranceDocumentUploadRetryAction =
  (entry: FileUpload, sdk: ApiSdk, t: FrT): Operation<FileUpload> =>
  (dispatch, getState) => {
    const tools = createTools(sdk)
    function tell(error: RequestError | null) {
      refreshWhenOnFile(sdk, error)
      // By now it may have a group.
      if (isDuplicate(error)) tellKnown(error, purposeOf(selectUpload(getState(), entry.id) ?? entry), t)
    }
    const { postData } = entry
    dispatch(
      queue.retry(entry, { tools, onComplete: handleResponse(tools, t, { postData, onComplete: tell }) }),
    )
  }

/** Sends a claim document again, with toasts. While its request runs, and once it is accepted, nothing is sent. */
export function useRetryUpload() {
  const dispatch = useTypedDispatch()
  const sdk = useApiSdk()
  const t = useT()
  return useCallback(
    (entry: FileUpload) => dispatch(insuranceDocumentUploadRetryAction(entry, sdk, t)),
    [dispatch, sdk, t],
  )
}

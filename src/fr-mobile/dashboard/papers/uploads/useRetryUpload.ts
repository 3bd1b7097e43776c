import { useCallback } from 'react'
import { useApiSdk, type ApiSdk, type RequestError } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { isDuplicate } from '@/shared/common-mobile/uploads/duplicate'
import { useTypedDispatch } from '../../../store/hooks'
import { useT, type FrT } from '../../../typed'
import { handleResponse } from './claimDocuments'
import { selectUpload, steps, type FileUpload } from './fileUploads'
import { isRunning } from './running'
import type { Operation } from './sending'
import { sendAndReport } from './uploadFile'

/** For an upload that no screen waits for: its row leaves the list, so its document has to come in. */
export function refreshWhenOnFile({ queryClient }: ApiSdk, error: RequestError | null) {
  if (!error || isDuplicate(error))
    void queryClient.invalidateQueries({ queryKey: [QueryKeyTag.InsuranceApi] })
}

const insuranceDocumentUploadRetryAction =
  ({ id }: FileUpload, sdk: ApiSdk, t: FrT): Operation =>
  (dispatch, getState) => {
    // The caller's entry may be as old as its screen.
    const entry = selectUpload(getState(), id)
    if (!entry || entry.response) return
    if (isRunning(entry)) return void dispatch(steps.start({ id }))
    const tools = createTools(sdk)
    const onComplete = handleResponse(tools, t, { onComplete: (error) => refreshWhenOnFile(sdk, error) })
    void dispatch(sendAndReport({ entry, tools, onComplete }))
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

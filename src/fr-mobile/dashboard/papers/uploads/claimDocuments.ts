/*
 * Takes a claim document from a screen to the upload queue and brings the outcome back to the
 * store, the caller and the member. The hook builds the form fields once per upload, then gives
 * the queue a `prepare` step that makes the entry from them. An upload that never starts goes
 * through `onNotStarted`, which leaves the store alone; the outcome of a started one goes through
 * `handleResponse`, which is exported so that a later attempt can end in the same way.
 */
import { useCallback } from 'react'
import { UploadPlatformType, useApiSdk, type Id, type RequestError, type Tools } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { FileUploadCategory, InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { beneficiariesAddAttestationAction } from '@/api-sdk/fr/store/beneficiaries'
import { insuranceDocumentsPublicAddAction } from '@/api-sdk/fr/store/resources'
import { showToast } from '@/design-system'
import { device } from '@/platform/device'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileLost, isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { getDeviceFingerprint } from '@/foundation/device'
import { useT, type FrT } from '../../../typed'
import { hasLostItsRequest, type CreatedDocument, type FileUpload } from './fileUploads'
import { guarded, type OnComplete } from '@/shared/common-mobile/papers/sending/queue/createQueue'
import { prepareUpload, type ChosenPaper } from './prepareUpload'
import { uploadFile } from './queue'

export interface ClaimDocument extends ChosenPaper {
  documentType: InsuranceDocumentTypes
  policyId?: Id | null
  userId?: Id | null
  documentGroupId?: Id | null
  relatedCareEventId?: Id | null
  selectedBeneficiaryId?: Id | null
  selectedDocumentCategory?: string | null
  selectedCareHubKey?: string | null
  /**
   * Without one, `FileUpload` takes the entry's own id as its slot.
   */
  slot?: FileUpload['slot']
  /**
   * With a request and no `documentGroupId`, the queue finds or makes the group of the request's
   * key and adds its id to the fields itself.
   */
  request?: FileUpload['request']
  /**
   * Counts as true when left out, in `handleResponse` and in `onNotStarted` alike. When it is
   * false, the member hears of a failure only if `onComplete` tells them.
   */
  showToaster?: boolean
  /** For a screen that follows the upload's entry in the list. */
  onQueued?: (entry: FileUpload) => unknown
  /**
   * Gets the error alone, or null and the documents. It is also called for an upload that never
   * started.
   */
  onComplete?: OnComplete<CreatedDocument[]> | null
}

function postDataOf(document: ClaimDocument) {
  const fields = {
    document_type: document.documentType,
    as_insurance_document_public: document.documentType !== InsuranceDocumentTypes.Attestation,
    policy_id: document.policyId,
    user_id: document.userId,
    document_group_id: document.documentGroupId,
    related_care_event_id: document.relatedCareEventId,
    selected_beneficiary_id: document.selectedBeneficiaryId,
    selected_refund_request_document_category: document.selectedDocumentCategory,
    selected_care_hub: document.selectedCareHubKey,
    device_id: getDeviceFingerprint(),
    platform: device.os === 'android' ? UploadPlatformType.Android : UploadPlatformType.Ios,
  }
  // Only undefined and null go: with `policyId` 7 and no `userId`, `policy_id: 7` stays and there
  // is no `user_id` key. A plain truthiness test would also drop the `false` that an attestation
  // sends as `as_insurance_document_public`.
  return Object.fromEntries(
    Object.entries(fields).filter(([, value]) => value !== undefined && value !== null),
  )
}

/** What to tell a member whose upload never reached the list. */
export const notStartedText = (error: RequestError, t: FrT) =>
  isFileRefused(error)
    ? refusalText(error, t)
    : t('app:insuranceDocumentUpload.toast.error.uploadCouldNotStart')

/**
 * The file's own troubles come first, as they have texts of their own. After them the status
 * decides: a 404 for a paper with a `related_care_event_id` reads as `requestGone`, while the same
 * 404 for a paper with neither claim nor group reads as `uploadFailed`.
 */
function whyNotSent({ error, postData }: Pick<FileUpload, 'error' | 'postData'>, t: FrT) {
  if (isFileRefused(error)) return refusalText(error, t)
  if (isFileLost(error)) return t('app:fileUploadPreviewScreen.imageUnavailable')
  const reason = hasLostItsRequest({ error, postData }) ? 'requestGone' : 'uploadFailed'
  return t(`app:insuranceDocumentUpload.toast.error.${reason}`)
}

const storeActionFor = (document: CreatedDocument) =>
  document.type === InsuranceDocumentTypes.Attestation
    ? beneficiariesAddAttestationAction(document)
    : insuranceDocumentsPublicAddAction([document])

/** What follows the request of a claim document, at the first attempt as at a later one. */
export const handleResponse =
  (
    tools: Tools,
    t: FrT,
    {
      onComplete,
      showToaster = true,
      postData,
    }: Pick<ClaimDocument, 'onComplete' | 'showToaster'> & Pick<FileUpload, 'postData'>,
  ): OnComplete<CreatedDocument[]> =>
  (error, documents = []) => {
    // The store's actions go out before the caller is told. When no documents come with an error,
    // the empty default means that nothing is dispatched.
    guarded(() => documents.forEach((document) => tools.dispatch(storeActionFor(document))))
    guarded(() => (error ? onComplete?.(error) : onComplete?.(null, documents)))
    // A duplicate gets no toast here, but `onComplete` has already received its error.
    if (!showToaster || isDuplicate(error)) return
    if (!error) return showToast({ message: t('app:insuranceDocumentUpload.toast.success') })
    showToast({ variant: 'negative', message: whyNotSent({ error, postData }, t) })
  }

export function useInsuranceDocumentUploadStartAction() {
  const sdk = useApiSdk()
  const t = useT()

  return useCallback(
    (document: ClaimDocument) => {
      const tools = createTools(sdk)
      // Shared by the entry and `handleResponse`, which needs the claim or group in it to tell a
      // request that is gone from an ordinary failure.
      const postData = postDataOf(document)
      return uploadFile({
        tools,
        // Checking and copying the file wait until the queue calls this, so a refused file fails
        // inside the queue's own handling.
        prepare: () =>
          prepareUpload(document, {
            fileCategory: FileUploadCategory.insuranceDocument,
            postUrl: '/insurance_documents',
            postData,
            slot: document.slot,
            request: document.request,
          }),
        onComplete: handleResponse(tools, t, { ...document, postData }),
        onQueued: document.onQueued,
        onNotStarted(error) {
          if (document.showToaster ?? true)
            showToast({ variant: 'negative', message: notStartedText(error, t) })
          return document.onComplete?.(error)
        },
      })
    },
    [sdk, t],
  )
}

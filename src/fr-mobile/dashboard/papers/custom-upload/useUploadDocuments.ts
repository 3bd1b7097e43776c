import { useState } from 'react'
import { SessionEndedError, useApiSdk, type Id } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import type { DocumentGroupContext, InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import type { LocalFile } from '@/platform/files'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { useTypedDispatch } from '../../../store/hooks'
import { dropGroupIfEmptyAction } from '../uploads/emptyGroups'
import { forgetGroup, groupMadeFor } from '../uploads/queue'
import { refreshWhenOnFile } from '../uploads/useRetryUpload'
import { useStartUpload } from '../uploads/useStartUpload'
import type { GroupUploadResult, LoadedDocument } from './loadedDocuments'
import type { FileUpload, SharedRequest } from '../uploads/fileUploads'

type Patient = Id | 'multiple' | null

interface Paper extends LocalFile {
  category?: DocumentCategory
  documentType?: InsuranceDocumentTypes
}

/** The group's id is known from the second try on. */
export interface Destination {
  request: SharedRequest
  documentGroupId: Id | null | undefined
}

/** Sends documents as one group. No toast is shown: the caller tells the member how it went. */
export function useUploadDocuments(onQueued?: (fileUri: string, entry: FileUpload) => void) {
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const startUpload = useStartUpload()
  // A try may follow one that the member has made from the list of documents.
  const [key] = useState(generateStringIdentifier)

  /** Rejects with `{ error, localFileUri }`. */
  async function uploadDocument(
    { fileUri, fileName, mimeType, category, documentType }: Paper,
    { request, documentGroupId }: Destination,
    beneficiary?: Patient,
    careHubKey?: string | null,
  ) {
    // A try from the list of documents may have made the group. That try gives way to this one, which keeps the group.
    const groupId = documentGroupId ?? (await groupMadeFor(request))
    return new Promise<{ localFileUri: string }>((resolve, reject) => {
      void startUpload({
        override: {
          request,
          documentGroupId: groupId,
          fileUri,
          fileName,
          mimeType,
          documentType,
          slot: fileUri,
          selectedBeneficiaryId: beneficiary === 'multiple' ? null : beneficiary,
          selectedDocumentCategory: category,
          selectedCareHubKey: careHubKey,
          showToaster: false,
          onQueued: (entry) => onQueued?.(fileUri, entry),
          onComplete({ error, localFileUri }) {
            refreshWhenOnFile(sdk, error)
            if (error) reject({ error, localFileUri })
            else resolve({ localFileUri })
          },
        },
      })
    })
  }

  /** Rejects only when the group can't be created, or the session has ended. Give the group's id again for a second try. */
  async function uploadDocuments(
    title: string,
    emoji: string,
    documents: readonly LoadedDocument[],
    existingGroupId?: Id | null,
    context: DocumentGroupContext | null = null,
    beneficiary?: Patient,
    careHubKey?: string | null,
  ): Promise<GroupUploadResult> {
    // They may all have been sent from the list of documents meanwhile.
    if (!documents.length) return { uploads: [], documentGroupId: existingGroupId ?? undefined }
    const tools = createTools(sdk)
    const request = { key, title, emoji, context }
    forgetGroup(request, { ifFailed: true })
    const destination = { request, documentGroupId: existingGroupId }
    const uploads = await Promise.allSettled(
      documents.map((document) => uploadDocument(document, destination, beneficiary, careHubKey)),
    )
    const documentGroupId = existingGroupId ?? (await groupMadeFor(request))
    if (!documentGroupId) throw uploads.find((one) => one.status === 'rejected')?.reason.error
    const areAllKnown = uploads.every((one) => one.status === 'rejected' && isDuplicate(one.reason.error))
    const isDropped = areAllKnown && (await dispatch(dropGroupIfEmptyAction(documentGroupId, tools)))
    if (tools.hasSessionEnded()) throw new SessionEndedError()
    // A new group holds none of them, also when it couldn't be deleted.
    const isEmpty = isDropped || (areAllKnown && !existingGroupId)
    if (isEmpty) forgetGroup(request)
    return { uploads, documentGroupId: isEmpty ? undefined : documentGroupId }
  }

  return { uploadDocuments, uploadDocument }
}

import { SessionEndedError, useApiSdk, type Id } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import type { DocumentGroupContext } from '@/api-sdk/fr/enums/documents'
import { useCreateInsuranceDocumentGroupMutation } from '@/api-sdk/fr/insurance/documentGroups'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useTypedDispatch } from '../../../store/hooks'
import { dropGroupIfEmptyAction } from '../uploads/emptyGroups'
import { refreshWhenOnFile } from '../uploads/useRetryUpload'
import { useStartUpload } from '../uploads/useStartUpload'
import type { GroupUploadResult, LoadedDocument } from './loadedDocuments'
import type { FileUpload } from '../uploads/fileUploads'

type Patient = Id | 'multiple' | null

/** Sends documents as one group. No toast is shown: the caller tells the member how it went. */
export function useUploadDocuments(onQueued?: (fileUri: string, entry: FileUpload) => void) {
  const sdk = useApiSdk()
  const dispatch = useTypedDispatch()
  const startUpload = useStartUpload()
  const { mutateAsync: createGroup } = useCreateInsuranceDocumentGroupMutation()

  /** Rejects with `{ error, localFileUri }`. */
  const uploadDocument = (
    { fileUri, fileName, mimeType, category }: LoadedDocument,
    documentGroupId: Id,
    beneficiary?: Patient,
    careHubKey?: string | null,
  ) =>
    new Promise<{ localFileUri: string }>((resolve, reject) => {
      void startUpload({
        override: {
          fileUri,
          fileName,
          mimeType,
          documentGroupId,
          slot: `${documentGroupId} ${fileUri}`,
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
    const tools = createTools(sdk)
    const documentGroupId = existingGroupId ?? (await createGroup({ title, emoji, context }))
    const uploads = await Promise.allSettled(
      documents.map((document) => uploadDocument(document, documentGroupId, beneficiary, careHubKey)),
    )
    const areAllKnown = uploads.every((one) => one.status === 'rejected' && isDuplicate(one.reason.error))
    const isDropped = areAllKnown && (await dispatch(dropGroupIfEmptyAction(documentGroupId, tools)))
    if (tools.hasSessionEnded()) throw new SessionEndedError()
    // A new group holds none of them, also when it couldn't be deleted.
    const isEmpty = isDropped || (areAllKnown && !existingGroupId)
    return { uploads, documentGroupId: isEmpty ? undefined : documentGroupId }
  }

  return { uploadDocuments, uploadDocument }
}

import { Platform } from 'react-native'
import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import { userDocumentShape, type UserDocument } from '@/api-sdk/be/records/document'
import { fitShape, UnexpectedAnswerError, useApiSdk, useCurrentUserId, type Tools } from '@/api-sdk/core'
import { checkedData } from '@/api-sdk/core/cache/checks'
import { createTools } from '@/api-sdk/core/tools'
import { UNKNOWN_MIME_TYPE } from '@/platform/fileNames'
import type { LocalFile } from '@/platform/files'
import { sendFile } from '@/shared/common-mobile/papers/sending/sendFile'
import { parseMimeType } from '@/foundation/files'
import { Logger } from '@/foundation/logger'

interface UploadRequest extends LocalFile {
  /** The member, unless given. */
  beneficiaryId?: number | null
  documentType: string
  /** False for a paper that belongs to a request which exists already. */
  submitClaim?: boolean
  /** From 0 to 1. */
  onUploadProgress?(progress: number): void
}

async function send({ api, userId }: Tools, request: UploadRequest) {
  const { beneficiaryId, documentType, fileUri, mimeType, submitClaim = true } = request
  const answer = await sendFile<UserDocument>(api, {
    path: `/users/${userId}/upload_document`,
    file: {
      filePostDataName: 'document',
      fileName: documentType,
      fileUri,
      mimeType: mimeType || parseMimeType(fileUri) || UNKNOWN_MIME_TYPE,
    },
    fields: {
      platform: Platform.OS === 'ios' ? 'ios' : 'android',
      document_type: documentType,
      beneficiary_id: beneficiaryId ?? userId,
      submit_claim: submitClaim,
    },
    onProgress: request.onUploadProgress,
  })
  const { fits, faults } = fitShape(answer, userDocumentShape)
  if (!fits) throw new UnexpectedAnswerError(faults)
  return answer
}

/** It shows at once. The refresh replaces an older answer that may still be on its way. */
function addToList({ cache }: Tools, document: UserDocument) {
  const queryKey = useUserDocumentsQuery.getKey()
  const others = checkedData<UserDocument[]>(cache, queryKey)?.filter(({ id }) => id !== document.id)
  if (others) cache.setQueryData(queryKey, [document, ...others])
  void cache.invalidateQueries({ queryKey })
}

/** The upload gives the new document, or nothing when it has failed. It never rejects. */
export function useUploadUserDocument() {
  const sdk = useApiSdk()
  const userId = useCurrentUserId()

  return async function uploadUserDocument(request: UploadRequest) {
    const tools = createTools(sdk)
    try {
      // The rest of a series of uploads must not go out in the next member's name.
      if (!userId || tools.userId !== userId) throw new Error('no user')
      const document = await send(tools, request)
      if (tools.hasSessionEnded()) return undefined
      addToList(tools, document)
      return document
    } catch (error) {
      if (!tools.hasSessionEnded())
        Logger.error('An error has occurred while uploading a document', { error, userId })
      return undefined
    }
  }
}

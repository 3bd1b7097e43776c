import { Platform } from 'react-native'
import { useCurrentUserId } from '@/api-sdk/core'
import type { LocalFile } from '@/platform/files'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { Logger } from '@/foundation/logger'
import { useHiddenCare } from '../../../member/forWhom'
import { requestQueue, toPart, type Made } from './queue'

interface Upload extends LocalFile {
  /** The member, unless given. */
  beneficiaryId?: number | null
  documentType: string
  /** False for a paper that belongs to a request which exists already. */
  submitClaim?: boolean
  /** Its place in a form. For a paper of an existing request, it names that request. */
  slot?: string
  onQueued?(): void
}

/** The upload gives the new document, or nothing when it has failed. It never rejects. */
export function useUploadUserDocument() {
  const userId = useCurrentUserId()
  const { send } = useRequests<Made>(requestQueue)
  const isHidden = useHiddenCare()

  return async function uploadUserDocument(upload: Upload) {
    const { beneficiaryId = null, documentType, submitClaim = true, slot, onQueued } = upload
    const request = {
      kind: 'document',
      // The same paper can complete two requests.
      subject: `${beneficiaryId ?? userId} ${submitClaim ? documentType : slot}`,
      slot,
      isUnlisted: isHidden(beneficiaryId ?? userId),
      path: `/users/${userId}/upload_document`,
      fields: {
        platform: Platform.OS === 'ios' ? 'ios' : 'android',
        document_type: documentType,
        beneficiary_id: beneficiaryId ?? userId,
        submit_claim: submitClaim,
      },
      papers: [toPart('document', upload)],
    }
    try {
      return await send(request, { onQueued })
    } catch (error) {
      Logger.error('An error has occurred while uploading a document', { error, userId })
      return undefined
    }
  }
}

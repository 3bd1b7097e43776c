import type { LocalFile } from '@/platform/files'
import { useUploadUserDocument } from './useUploadUserDocument'

interface Start {
  localFile: LocalFile
  /** The person whom it concerns. */
  userId?: number
  userDocumentType: string
  onArrived(): void
}

/** Gives true once the paper is kept in the queue. The transfer goes on alone, and shows among the documents. */
export function useStartUpload() {
  const uploadUserDocument = useUploadUserDocument()
  return ({ localFile, userId, userDocumentType, onArrived }: Start) =>
    new Promise<boolean>((resolve) => {
      const upload = { ...localFile, beneficiaryId: userId, documentType: userDocumentType }
      // Whichever comes first decides.
      void uploadUserDocument({ ...upload, onQueued: () => resolve(true) }).then((document) => {
        resolve(false)
        if (document) onArrived()
      })
    })
}

// Apart from the other kinds, which would otherwise load the encryption library and ask for the member's keys.
import { useApiSdk, type RequestError } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import { encodeText } from '@/encryption/bytes'
import { files } from '@/platform/files'
import { useEncryptionForKivoClinicMember } from '@/shared/clinic/useEncryptionForKivoClinicMember'
import { checkFile } from '@/shared/common-mobile/uploads/checkFile'
import { copyForUpload, removeCopy, type PickedFile } from '@/shared/common-mobile/uploads/copies'
import { FileUpload } from './fileUploads'
import { uploadFile, type Target } from './uploadFile'

interface Attachment extends PickedFile, Pick<Target, 'postUrl' | 'postData'> {
  /**
   * A failure brings the error alone. A success brings the entry's fields, with the server's
   * answer as `postResponse`.
   */
  onComplete?: (
    result: Partial<Omit<FileUpload, 'error'>> & { error: RequestError | null; postResponse?: unknown },
  ) => unknown
}

export function useMedicalChatAttachmentUploadStartAction() {
  const sdk = useApiSdk()
  const { readAndEncryptFile } = useEncryptionForKivoClinicMember()

  /** The readable copy goes as soon as the envelope is made, or can't be. */
  async function encryptedCopyOf(file: PickedFile) {
    // Comes before the copy, so a refused file leaves no readable copy behind.
    await checkFile(file, { anyKind: true })
    const copy = await copyForUpload(file, { convertToJpeg: true })
    const envelope = await readAndEncryptFile(copy.fileUri).finally(() => removeCopy(copy.fileUri))
    // Keeps the copy's other fields but points to the envelope: a copy named `scan.jpg` is written
    // to the cache as `scan.jpg.ienc`.
    return { ...copy, fileUri: await files.write('cache', `${copy.fileName}.ienc`, encodeText(envelope)) }
  }

  function medicalChatAttachmentUploadStartAction({ onComplete, ...attachment }: Attachment) {
    const tools = createTools(sdk)
    // Set by `prepare` and read by `onComplete`. It is still unset if encryption fails, so the
    // error branch must not rely on it.
    let entry: FileUpload
    return uploadFile({
      tools,
      api: tools.api,
      async prepare() {
        const copy = await encryptedCopyOf(attachment)
        // The order of the spreads matters: `copy` comes last so that its `fileUri`, the envelope,
        // replaces that of the picked file. The other way round, the readable original would be
        // uploaded.
        entry = FileUpload({ ...attachment, ...copy, fileCategory: FileUploadCategory.medicalChatAttachment })
        return entry
      },
      onComplete: (error, postResponse) =>
        onComplete?.(error ? { error } : { ...entry, error, postResponse }),
    })
  }

  return { medicalChatAttachmentUploadStartAction }
}

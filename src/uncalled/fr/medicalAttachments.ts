// Apart from the other kinds, which would otherwise load the encryption library and ask for the member's keys.
import { useApiSdk, type RequestError } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import type { LocalFile } from '@/platform/files'
import { useEncryptAttachment } from '@/shared/clinic/attachments/useEncryptAttachment'
import { FileUpload } from '@/fr-mobile/dashboard/papers/uploads/fileUploads'
import { uploadFile } from '@/fr-mobile/dashboard/papers/uploads/queue'
import type { Target } from '@/fr-mobile/dashboard/papers/uploads/prepareUpload'

/**
 * What the caller gives: a local file, where to post it, and an optional callback that gets either
 * the error alone or the uploaded entry with the server's answer.
 */
interface Attachment extends LocalFile, Pick<Target, 'postUrl' | 'postData'> {
  onComplete?: (
    result: Partial<Omit<FileUpload, 'error'>> & { error: RequestError | null; postResponse?: unknown },
  ) => unknown
}

/**
 * Must be called while rendering, as it uses hooks; the action it returns can be dispatched later.
 */
export function useMedicalChatAttachmentUploadStartAction() {
  const sdk = useApiSdk()
  const encryptAttachment = useEncryptAttachment()

  function medicalChatAttachmentUploadStartAction({ onComplete, ...attachment }: Attachment) {
    const tools = createTools(sdk)
    // Set by prepare and read by onComplete. After an error it may still be unset, which is why
    // the error is then passed on alone.
    let entry: FileUpload
    return uploadFile({
      tools,
      api: tools.api,
      async prepare() {
        const copy = await encryptAttachment(attachment, { convertToJpeg: true })
        // The copy is spread last, so its fields replace those of the readable file and the entry
        // describes the encrypted one.
        entry = FileUpload({ ...attachment, ...copy, fileCategory: FileUploadCategory.medicalChatAttachment })
        return entry
      },
      onComplete: (error, postResponse) =>
        onComplete?.(error ? { error } : { ...entry, error, postResponse }),
    })
  }

  return { medicalChatAttachmentUploadStartAction }
}

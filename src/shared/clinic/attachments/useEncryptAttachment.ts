import { encodeText } from '@/encryption/bytes'
import { files, type LocalFile } from '@/platform/files'
import { checkFile } from '@/shared/common-mobile/papers/sending/checkFile'
import { copyForUpload, removeCopy } from '@/shared/common-mobile/papers/sending/copies'
import { useEncryptionForKivoClinicMember } from '../useEncryptionForKivoClinicMember'

/**
 * Puts a picked file into an envelope for the member and the doctors. `fileUri` is then the envelope's, which
 * the caller removes once it is sent; `fileName` keeps the extension and tells nothing about the member.
 */
export function useEncryptAttachment() {
  const { readAndEncryptFile } = useEncryptionForKivoClinicMember()

  return async function encryptAttachment(file: LocalFile, { convertToJpeg = false } = {}) {
    await checkFile(file, { anyKind: true })
    const copy = await copyForUpload(file, { convertToJpeg })
    // The readable copy goes as soon as the envelope is made, or can't be.
    const envelope = await readAndEncryptFile(copy.fileUri).finally(() => removeCopy(copy.fileUri))
    return { ...copy, fileUri: await files.write('cache', `${copy.fileName}.ienc`, encodeText(envelope)) }
  }
}

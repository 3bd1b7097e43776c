import type { LocalFile, NamedFile } from '@/platform/files'
import { parseMimeType } from '@/foundation/files'
import { copyForUpload } from '../sending/copies'
import { discard } from './accepting'

/** Takes a picked file over, as a copy that lasts until it is sent. */
export async function keepAttachment(
  file: LocalFile,
  options?: Parameters<typeof copyForUpload>[1],
): Promise<NamedFile> {
  try {
    const copy = await copyForUpload(file, options)
    return {
      fileUri: copy.fileUri,
      fileName: file.fileName || copy.fileName,
      mimeType: file.mimeType || parseMimeType(copy.fileName),
    }
  } finally {
    void discard(file.fileUri)
  }
}

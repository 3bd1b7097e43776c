import type { LocalFile } from '@/platform/files'
import { parseMimeType } from '@/foundation/files'
import { copyForUpload } from '../uploads/copies'
import { discard, type PickedDocument } from './pickedFile'

/** Takes a picked file over, as a copy that lasts until it is sent. */
export async function keepAttachment(
  { imageUrl, fileName, mimeType }: PickedDocument,
  options?: Parameters<typeof copyForUpload>[1],
): Promise<LocalFile> {
  try {
    const copy = await copyForUpload({ fileUri: imageUrl, fileName, mimeType }, options)
    return {
      fileUri: copy.fileUri,
      fileName: fileName || copy.fileName,
      mimeType: mimeType || parseMimeType(copy.fileName),
    }
  } finally {
    void discard(imageUrl)
  }
}

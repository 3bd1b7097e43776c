import { parseFileNameFromUri } from '@/foundation/files'
import type { UploadedFile } from '../core/http/files'

/** A file on the device that goes out with a request. */
export interface Attachment {
  documentUri: string
  fileName?: string
  mimeType?: string
}

/** All parts have one name: only their order tells the server which paper is which. */
export const toAttachment = ({ documentUri, fileName, mimeType }: Attachment): UploadedFile => ({
  filePostDataName: 'attachment',
  fileUri: documentUri,
  fileName: fileName || parseFileNameFromUri(documentUri),
  mimeType,
})

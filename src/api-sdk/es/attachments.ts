import type { LocalFile } from '@/platform/files'
import { parseFileNameFromUri } from '@/foundation/files'
import type { FilePart } from '../core/http/files'

/** All parts have one name: only their order tells the server which paper is which. */
export const toAttachment = ({ fileUri, fileName, mimeType }: LocalFile): FilePart => ({
  filePostDataName: 'attachment',
  fileUri,
  fileName: fileName || parseFileNameFromUri(fileUri),
  mimeType,
})

import { extensionOf } from '@/platform/fileNames'
import type { LocalFile } from '@/platform/files'

/** A picture from the camera has no name. It gets this one, with the extension of its kind. */
export const withFileName = (file: LocalFile, name: string): LocalFile => ({
  ...file,
  fileName: file.fileName || `${name}.${extensionOf(file.mimeType ?? '') ?? 'jpg'}`,
})

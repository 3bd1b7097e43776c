import { extensionOf } from '@/platform/fileNames'
import { parseMimeType } from '@/foundation/files'
import type { PickedDocument } from '../document-picker/pickedFile'

/** A file that the member has chosen on the device. */
export interface LocalFile {
  documentUri: string
  fileName?: string
  mimeType?: string
}

export const toLocalFile = ({ imageUrl, fileName, mimeType }: PickedDocument): LocalFile => ({
  documentUri: imageUrl,
  fileName,
  mimeType: mimeType ?? parseMimeType(imageUrl) ?? undefined,
})

/** A picture from the camera has no name. It gets this one, with the extension of its kind. */
export const withFileName = (file: LocalFile, name: string): LocalFile => ({
  ...file,
  fileName: file.fileName || `${name}.${extensionOf(file.mimeType ?? '') ?? 'jpg'}`,
})

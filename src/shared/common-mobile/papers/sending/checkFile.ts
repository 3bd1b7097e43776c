import { UNKNOWN_MIME_TYPE } from '@/platform/fileNames'
import { files, type LocalFile } from '@/platform/files'
import type { UnreadablePageError } from '@/platform/joinPages'
import { getFileExtension, parseMimeType } from '@/foundation/files'

export const MAX_FILE_MEGABYTES = 20

/** Sending this file again would change nothing: the member has to choose another. */
export class RefusedFileError extends Error {
  name = 'RefusedFileError'

  constructor(readonly reason: 'empty' | 'tooLarge' | 'pagesTooLarge' | 'wrongKind') {
    super(`The file can't be sent: ${reason}`)
  }
}

/** What an attempt remembers of why its file can't be sent. */
export type FileRefusal = Partial<Pick<RefusedFileError, 'reason'> & Pick<UnreadablePageError, 'index'>>

/**
 * Another try changes nothing before the member has chosen another file, or taken out a page. Also for what an attempt
 * remembers of its error.
 */
export const isFileRefused = (error: unknown): error is Error & FileRefusal =>
  ['UnreadablePageError', 'RefusedFileError'].includes((error as Error | null | undefined)?.name ?? '')

/** The copy of what waits to be sent is gone. A phone that is restored gets the list back, but no medical papers. */
export class LostFileError extends Error {
  name = 'LostFileError'
}

/** Also for what an attempt remembers of its error. */
export const isFileLost = (error: unknown) => (error as Error | null | undefined)?.name === 'LostFileError'

/** A file that says nothing of its kind is left to the server's judgement. */
function mayBeDocument({ fileUri, fileName, mimeType }: LocalFile) {
  const given = mimeType === UNKNOWN_MIME_TYPE ? null : mimeType
  const type = given || parseMimeType(fileName ?? '') || parseMimeType(fileUri)
  return type ? /^(application\/pdf$|image\/(?!svg))/.test(type) : !getFileExtension(fileName || fileUri)
}

/** Fails with a `RefusedFileError`. A document is a PDF or a picture; an attachment may be of any kind. */
export async function checkFile(file: LocalFile, { anyKind = false, isJoined = false } = {}) {
  if (!anyKind && !mayBeDocument(file)) throw new RefusedFileError('wrongKind')
  const size = await files.size(file.fileUri)
  if (!size) throw new RefusedFileError('empty')
  if (size > MAX_FILE_MEGABYTES * 1024 * 1024)
    throw new RefusedFileError(isJoined ? 'pagesTooLarge' : 'tooLarge')
}

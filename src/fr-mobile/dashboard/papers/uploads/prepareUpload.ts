import { SessionEndedError, type Tools } from '@/api-sdk/core'
import type { LocalFile } from '@/platform/files'
import { checkFile } from '@/shared/common-mobile/papers/sending/checkFile'
import { copyAllForUpload, removeCopy } from '@/shared/common-mobile/papers/sending/copies'
import { FileUpload } from './fileUploads'

export type Target = Pick<FileUpload, 'fileCategory' | 'postUrl' | 'postData' | 'slot' | 'request'>

/** A paper that is handed over to be sent. */
export interface ChosenPaper extends LocalFile {
  /** All of them, where there are several. The paper's own file is the first. */
  pages?: readonly LocalFile[]
}

export function asPaper(pages: readonly LocalFile[]): ChosenPaper {
  const { fileUri, fileName, mimeType } = pages[0]!
  return { fileUri, fileName, mimeType, pages: pages.length > 1 ? pages : undefined }
}

/** The entry for a copy of what was picked. It isn't in the list yet. */
export async function prepareUpload({ pages, ...file }: ChosenPaper, target?: Target) {
  // Several pages wait as they are: what they make together is checked once they are safe.
  if (!pages) await checkFile(file, { anyKind: !target })
  const given = pages ?? [file]
  const copies = await copyAllForUpload(given)
  const named = copies.map((copy, index) => ({ ...copy, mimeType: given[index]!.mimeType }))
  return FileUpload({ ...target, ...named[0]!, pages: pages && named })
}

/** A copy that is finished after the sign-out has emptied the folders would be left to the next member. */
export async function checkSession({ hasSessionEnded }: Tools, { fileUri }: FileUpload) {
  if (!hasSessionEnded()) return
  await removeCopy(fileUri)
  throw new SessionEndedError()
}

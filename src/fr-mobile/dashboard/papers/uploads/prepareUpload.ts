import { SessionEndedError, type Tools } from '@/api-sdk/core'
import type { LocalFile } from '@/platform/files'
import { checkFile } from '@/shared/common-mobile/papers/sending/checkFile'
import { copyForUpload, removeCopy } from '@/shared/common-mobile/papers/sending/copies'
import { FileUpload } from './fileUploads'

export type Target = Pick<FileUpload, 'fileCategory' | 'postUrl' | 'postData' | 'slot' | 'request'>

/** The entry for a copy of the picked file. It isn't in the list yet. */
export async function prepareUpload(file: LocalFile, target?: Target) {
  await checkFile(file, { anyKind: !target })
  return FileUpload({ ...target, ...(await copyForUpload(file)), mimeType: file.mimeType })
}

/** A copy that is finished after the sign-out has emptied the folders would be left to the next member. */
export async function checkSession({ hasSessionEnded }: Tools, { fileUri }: FileUpload) {
  if (!hasSessionEnded()) return
  await removeCopy(fileUri)
  throw new SessionEndedError()
}

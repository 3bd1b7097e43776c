import { UnreadablePageError } from '@/platform/joinPages'
import { RefusedFileError, MAX_FILE_MEGABYTES } from '../sending/checkFile'
import type { useT } from './typed'

/** Why a file, or the pages of a document, can't be taken, and what to do. A failure of any other kind may pass with another try. */
export function refusalText(error: unknown, t: ReturnType<typeof useT>) {
  if (error instanceof UnreadablePageError)
    return t('commonMobile:documentPicker.error.unreadablePage', { page: error.index + 1 })
  const reason = error instanceof RefusedFileError ? error.reason : 'failed'
  return t(`commonMobile:documentPicker.error.${reason}`, { megabytes: MAX_FILE_MEGABYTES })
}

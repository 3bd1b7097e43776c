import { UnreadablePageError } from '@/platform/joinPages'
import { RefusedFileError, MAX_FILE_MEGABYTES } from '../sending/checkFile'
import type { useT } from './typed'

/** Another try changes nothing before the member has chosen another file, or taken out a page. */
export const isFileRefused = (error: unknown) =>
  error instanceof UnreadablePageError || error instanceof RefusedFileError

/** Why a file, or the pages of a document, can't be taken, and what to do. A failure of any other kind may pass with another try. */
export function refusalText(error: unknown, t: ReturnType<typeof useT>) {
  if (error instanceof UnreadablePageError)
    return t('commonMobile:documentPicker.error.unreadablePage', { page: error.index + 1 })
  const reason = error instanceof RefusedFileError ? error.reason : 'failed'
  return t(`commonMobile:documentPicker.error.${reason}`, { megabytes: MAX_FILE_MEGABYTES })
}

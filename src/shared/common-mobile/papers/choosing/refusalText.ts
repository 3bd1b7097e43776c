import { isFileRefused, MAX_FILE_MEGABYTES } from '../sending/checkFile'
import type { useT } from './typed'

/** Why a file, or the pages of a document, can't be taken, and what to do. A failure of any other kind may pass with another try. */
export function refusalText(error: unknown, t: ReturnType<typeof useT>) {
  const { index, reason = 'failed' } = isFileRefused(error) ? error : {}
  return index === undefined
    ? t(`commonMobile:documentPicker.error.${reason}`, { megabytes: MAX_FILE_MEGABYTES })
    : t('commonMobile:documentPicker.error.unreadablePage', { page: index + 1 })
}

/*
 * Warns of papers that failed to leave the device, and retries each of them with a single press.
 * It expects a list that isn't empty, which CareEventAlert checks before drawing it.
 */
import { useT } from '../../../../typed'
import { useRetryUpload } from '../../../papers/uploads/useRetryUpload'
import { AlertButton, StatusAlert } from './StatusAlert'
import type { FileUpload } from '../../../papers/uploads/fileUploads'

/** The server can't speak of a paper that never reached it. */
export function UnsentPapersAlert({ unsent }: { unsent: FileUpload[] }) {
  const t = useT()
  const retry = useRetryUpload()
  // Passed to both texts, so that their wording can follow the number of papers.
  const count = unsent.length
  return (
    <StatusAlert
      color="negative"
      emoji="⚠️"
      title={t('app:careEventDetail.unsent.title', { count })}
      text={t('app:careEventDetail.unsent.text', { count })}
    >
      <AlertButton onPress={() => unsent.forEach(retry)}>{t('app:careEventDetail.unsent.retry')}</AlertButton>
    </StatusAlert>
  )
}

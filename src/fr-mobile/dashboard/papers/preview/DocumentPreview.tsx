import {
  DocumentPreview as SharedDocumentPreview,
  type DocumentPreviewProps,
} from '@/shared/common-mobile/papers/looking/DocumentPreview'
import { useT } from '../../../typed'

export function DocumentPreview(props: DocumentPreviewProps) {
  const t = useT()
  const unsupported = props.unsupportedDocTypeErrorMessage ?? t('app:documentPreview.unsupported')
  return <SharedDocumentPreview {...props} unsupportedDocTypeErrorMessage={unsupported} />
}

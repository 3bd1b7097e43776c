import { ListItem } from '@/design-system'
import { datetimeFromString } from '@/foundation/dates'
import { useOpen, useT } from '../../../typed'
import type { PreparedDocument } from '../../papers/sent/documentLists'
import { getDocumentDisplayInfo } from '../../papers/sent/documentNames'
import { InsuranceDocumentThumbnail } from '../../papers/sent/InsuranceDocumentThumbnail'
import { recencyLine } from '../../papers/sent/recency'

/** Our answers to a document, then the document itself. */
export function DocumentsPreviewButtons({ document }: { document: PreparedDocument }) {
  const t = useT()
  const open = useOpen()
  const title = getDocumentDisplayInfo(document, t).documentTitle
  const thumbnail = <InsuranceDocumentThumbnail document={document} style={{ width: 40, height: 40 }} />
  return (
    <>
      {document.responses.map(({ text, response: { publicUri, emailSentAt, createdAt } }) => (
        <ListItem
          key={text}
          title={text}
          subtitle={recencyLine(emailSentAt ?? createdAt)}
          decorProps={{ type: 'icon', visual: 'Document', size: 'size32' }}
          onPress={
            publicUri
              ? open('ResponsePreview', { fileUri: publicUri, documentType: 'application/pdf' })
              : undefined
          }
        />
      ))}
      <ListItem
        title={t('app:insuranceDocumentDetailsScreen.quote.documentPreviewButtons.originalDocument.title')}
        subtitle={t(
          'app:insuranceDocumentDetailsScreen.quote.documentPreviewButtons.originalDocument.subtitle',
          {
            createdAt: datetimeFromString(document.createdAt),
          },
        )}
        decorProps={{ type: 'custom', component: thumbnail }}
        onPress={open('InsuranceDocumentPreview', { insuranceDocument: document, title })}
      />
    </>
  )
}

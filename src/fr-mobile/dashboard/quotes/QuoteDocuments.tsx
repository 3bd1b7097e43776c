import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { Box, ListHeader, ListItem } from '@/design-system'
import { useT, type Open } from '../../typed'
import { prepareSingleDocument } from '../papers/sent/documentLists'
import { InsuranceDocumentThumbnail } from '../papers/sent/InsuranceDocumentThumbnail'
import { recencyLine } from '../papers/sent/recency'
import { quoteTitle } from './QuoteFrame'

export interface QuoteProps {
  document: InsuranceDocumentPublic
  open: Open
}

/** Our estimates, then the quote as it was sent. `showTag` points to the newest estimate. */
export function QuoteDocuments({ document, open, showTag }: QuoteProps & { showTag?: boolean }) {
  const t = useT()
  const estimates = prepareSingleDocument(document).responses.filter(({ response }) => response.publicUri)
  return (
    <Box>
      <ListHeader title={t('frShared:quotePage.documents.title')} />
      {estimates.map(({ text, response }, index) => (
        <DocButton
          key={text}
          itemTitle={text}
          documentDate={response.emailSentAt ?? response.createdAt}
          documentURI={response.publicUri}
          showTag={showTag && index === estimates.length - 1}
          open={open}
        />
      ))}
      <DocumentWrapper document={document} open={open} />
    </Box>
  )
}

export function DocumentWrapper({ document, open }: QuoteProps) {
  const t = useT()
  return (
    <DocButton
      document={document}
      itemTitle={t('frShared:quotePage.documents.quote')}
      documentTitle={quoteTitle(document.policyScopedId, t)}
      documentDate={document.createdAt}
      open={open}
    />
  )
}

interface DocButtonProps {
  document?: InsuranceDocumentPublic
  itemTitle: string
  documentTitle?: string
  documentDate: string
  /** Of an estimate, which is a PDF and no document. */
  documentURI?: string
  showTag?: boolean
  open: Open
}

function DocButton({
  document,
  itemTitle,
  documentTitle,
  documentDate,
  documentURI,
  showTag,
  open,
}: DocButtonProps) {
  const t = useT()
  const thumbnail = document && (
    <InsuranceDocumentThumbnail document={document} style={{ width: 40, height: 40 }} />
  )
  return (
    <ListItem
      title={itemTitle}
      subtitle={recencyLine(documentDate)}
      decorProps={
        thumbnail
          ? { type: 'custom', component: thumbnail }
          : { type: 'emojicon', visual: 'EmojiconDoc', size: 'size32' }
      }
      optionProps={
        showTag ? { type: 'colored_tag', color: 'action', children: t('app:quoteDetails.toRead') } : undefined
      }
      onPress={
        document
          ? open('InsuranceDocumentPreview', { insuranceDocument: document, title: documentTitle })
          : open('ResponsePreview', { fileUri: documentURI, documentType: 'application/pdf' })
      }
    />
  )
}

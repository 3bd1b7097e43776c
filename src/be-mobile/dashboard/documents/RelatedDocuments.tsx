import type { Id } from '@/api-sdk/core'
import { ListHeader, ListItem } from '@/design-system'
import { documentDate, documentTitle } from '../../formats/documentLabels'
import { useOpen, useT } from '../../typed'

export interface RelatedDocument {
  documentId: Id
  documentType: string | null
  documentSubType?: string | null
  uploadedAt: string | null
  documentPolicyScopedNumber?: Id | null
}

/** Draws nothing for an empty list. */
export function RelatedDocuments({ relatedDocuments }: { relatedDocuments: RelatedDocument[] }) {
  const t = useT()
  const open = useOpen()
  if (!relatedDocuments.length) return null
  return (
    <>
      <ListHeader title={t('app:careCaseJournal.relatedDocument', { count: relatedDocuments.length })} />
      {relatedDocuments.map(({ documentId, uploadedAt, ...document }) => (
        <ListItem
          key={documentId}
          title={documentTitle(
            {
              type: document.documentType,
              subType: document.documentSubType,
              policyScopedNumber: document.documentPolicyScopedNumber,
            },
            t,
          )}
          subtitle={documentDate(uploadedAt, t)}
          decorProps={{ type: 'emojicon', visual: 'EmojiconDoc', size: 'size32' }}
          onPress={open('UserDocumentDetails', { documentId })}
        />
      ))}
    </>
  )
}

import type { PrevoyanceDocument, WorkStoppage } from '@/api-sdk/fr/records/prevoyance'
import { DocumentUpload, HeadingNext, Text, VStack } from '@/design-system'
import { useT, type Open } from '../../typed'
import { sortDocuments } from './rules'
import { usePrevoyanceDocumentMetadata } from './usePrevoyanceDocumentMetadata'

export function PrevoyanceDocumentsSection({
  workStoppage,
  open,
}: {
  workStoppage: WorkStoppage
  open: Open
}) {
  const t = useT()
  const documents = sortDocuments(workStoppage)
  return (
    <VStack gap="$px16">
      <HeadingNext level="h2" size="sm">
        {t('app:prevoyanceEventDetail.documents.title')}
      </HeadingNext>
      {documents.length === 0 && (
        <Text color="grey700">{t('app:prevoyanceEventDetail.documents.noDoc')}</Text>
      )}
      {documents.map((document) => (
        <PrevoyanceDocumentListItem key={document.id} document={document} open={open} />
      ))}
    </VStack>
  )
}

function PrevoyanceDocumentListItem({ document, open }: { document: PrevoyanceDocument; open: Open }) {
  return (
    <DocumentUpload
      {...usePrevoyanceDocumentMetadata(document)}
      icon="Document"
      onPress={open(
        'PrevoyanceDocumentDetails',
        { prevoyanceDocument: document },
        { link: 'open_prevoyance_document' },
      )}
    />
  )
}

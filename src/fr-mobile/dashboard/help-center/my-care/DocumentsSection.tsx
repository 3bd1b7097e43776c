import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceDocumentGroupsQuery } from '@/api-sdk/fr/insurance/documentGroups'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { ListItem } from '@/design-system'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { prepareSingleDocument, sortByCreation, type PreparedDocument } from '../../papers/sent/documentLists'
import { getDocumentDisplayInfo } from '../../papers/sent/documentNames'
import { getDocumentListItemTagInfo } from '../../papers/sent/documentTags'
import { recencyLine } from '../../papers/sent/recency'
import { PickForHelpPage } from './PickForHelpPage'

/** What the member has sent us, newest first. */
export function DocumentsSection({ content }: { content: string }) {
  const t = useT()
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  const groups = useInsuranceDocumentGroupsQuery().data
  return (
    <PickForHelpPage
      content={content}
      title={t('app:documentsSection.title')}
      items={
        documents.data &&
        sortByCreation(documents.data.map((document) => prepareSingleDocument(document, groups)))
      }
      queries={[documents]}
      emptyText={t('app:documentsSection.noDocuments')}
      renderItem={(document) => <DocumentItem document={document} />}
    />
  )
}

function DocumentItem({ document }: { document: PreparedDocument }) {
  const t = useT()
  const contactUs = useContactUs()
  const tag = getDocumentListItemTagInfo(document, t)
  return (
    <ListItem
      title={getDocumentDisplayInfo(document, t).documentTitle ?? 'Document'}
      subtitle={recencyLine(document.createdAt)}
      decorProps={{ type: 'icon', visual: 'Document', size: 'size32' }}
      optionProps={
        tag?.tagText ? { type: 'colored_tag', color: tag.tagColor, children: tag.tagText } : undefined
      }
      onPress={() => contactUs({ page: 'pick_document_for_help', document })}
    />
  )
}

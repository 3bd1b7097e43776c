import { useMemo } from 'react'
import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import { listedSoFar } from '@/api-sdk/core'
import { EmptyPlaceholder } from '@/design-system'
import { useToday } from '@/foundation/today'
import { sortAndInsertSectionItems, type JournalRow } from '@/shared/common-mobile/journal/sections'
import { useSettling } from '@/shared/common-mobile/papers/sending/queue/useSettling'
import { useLanguage } from '@/foundation/texts'
import { useDependentsFirstNames } from '../../member/useDependentsFirstNames'
import { useOpen, useT } from '../../typed'
import { uploadTitle, usePendingFileUploadsSelector } from '../documents/queue/pendingUploads'
import { requestQueue } from '../documents/queue/queue'
import { UserDocumentListItem } from '../documents/UserDocumentListItem'
import { rowDate, type HomeList } from './homeList'

function NoDocuments() {
  const t = useT()
  return (
    <EmptyPlaceholder
      icon={{ visual: 'Document', variant: 'blue-to-pink' }}
      title={t('app:homeScreen.noDocuments.title')}
      subtitle={t('app:homeScreen.noDocuments.subtitle')}
      style={{ marginTop: 36 }}
    />
  )
}

const NO_DOCUMENTS: JournalRow = { type: 'empty', key: 'documents', render: () => <NoDocuments /> }

/** The papers that the family has sent, and the uploads that haven't arrived, by month. */
export function useDocumentsJournal(): HomeList {
  const t = useT()
  const language = useLanguage()
  const today = useToday()
  const open = useOpen()
  const documents = useUserDocumentsQuery()
  const uploads = usePendingFileUploadsSelector()
  const { hasDependents, userFirstNames } = useDependentsFirstNames()
  useSettling(requestQueue, documents.data)

  const rows = useMemo(() => {
    if (documents.data?.length === 0 && !uploads.length) return [NO_DOCUMENTS]
    const waiting = uploads.map((upload) => ({ document: upload, title: uploadTitle(upload, t) }))
    const onFile = listedSoFar(documents.data).map((document) => ({ document, title: undefined }))
    const sent = [...waiting, ...onFile].map(({ document, title }) => ({
      type: 'document',
      key: document.id,
      date: rowDate(document.createdAt),
      render: () => (
        <UserDocumentListItem
          document={document}
          title={title}
          dependentFirstName={hasDependents ? userFirstNames.get(document.userId ?? null) : undefined}
          onPress={open('UserDocumentDetails', { documentId: document.id })}
        />
      ),
    }))
    return sortAndInsertSectionItems(sent, t, language, today)
  }, [documents.data, uploads, hasDependents, userFirstNames, open, t, language, today])

  return { rows, sources: [documents] }
}

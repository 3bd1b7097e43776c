import { useMemo } from 'react'
import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import { listedSoFar } from '@/api-sdk/core'
import { EmptyPlaceholder } from '@/design-system'
import { useToday } from '@/foundation/today'
import { sortAndInsertSectionItems, type JournalRow } from '@/shared/common-mobile/journal/sections'
import { useSettling } from '@/shared/common-mobile/papers/sending/queue/useSettling'
import { useLanguage } from '@/foundation/texts'
import { useT } from '../../typed'
import { uploadTitle, usePendingFileUploadsSelector } from '../documents/queue/pendingUploads'
import { requestQueue } from '../documents/queue/queue'
import type { HomeList } from './homeList'
import { useDocumentRow } from './useDocumentRow'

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
  const rowOf = useDocumentRow()
  const documents = useUserDocumentsQuery()
  const uploads = usePendingFileUploadsSelector()
  useSettling(requestQueue, documents.data)

  const rows = useMemo(() => {
    if (documents.data?.length === 0 && !uploads.length) return [NO_DOCUMENTS]
    const waiting = uploads.map((upload) => rowOf(upload, { title: uploadTitle(upload, t) }))
    const onFile = listedSoFar(documents.data).map((document) => rowOf(document))
    return sortAndInsertSectionItems([...waiting, ...onFile], t, language, today)
  }, [documents.data, uploads, rowOf, t, language, today])

  return { rows, sources: [documents] }
}

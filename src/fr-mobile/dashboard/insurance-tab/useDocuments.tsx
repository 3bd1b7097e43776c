import { useMemo } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceDocumentGroupsQuery } from '@/api-sdk/fr/insurance/documentGroups'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { datetimeFromString } from '@/foundation/dates'
import { useVisibleStays } from '../claims/hospital/useVisibleStays'
import { usePendingUploads } from '../papers/uploads/usePendingUploads'
import { DocumentListItem } from '../papers/sent/DocumentListItem'
import { prepareInsuranceRequests } from '../papers/sent/documentLists'
import { isUpload, useOpenDocumentDetails } from '../papers/sent/useOpenDocumentDetails'
import { toSegment } from './segment'

/** What is still on the phone, then all that the server holds. */
export function useDocuments() {
  const userId = useCurrentUserId()
  const documents = useVisibleInsuranceDocumentsQuery(userId)
  const groups = useInsuranceDocumentGroupsQuery()
  const { stays, queries } = useVisibleStays()
  const uploads = usePendingUploads()
  const openDocument = useOpenDocumentDetails()

  const rows = useMemo(
    () =>
      [...uploads, ...prepareInsuranceRequests(documents.data, stays, groups.data)].map((entry) => ({
        ...(isUpload(entry)
          ? { type: 'upload' }
          : { type: entry.type, date: datetimeFromString(entry.createdAt) }),
        key: entry.id,
        render: () => <DocumentListItem document={entry} onDocumentPress={openDocument} showThumbnail />,
      })),
    [uploads, documents.data, groups.data, stays, openDocument],
  )
  return toSegment(rows, [documents], [groups, ...queries])
}

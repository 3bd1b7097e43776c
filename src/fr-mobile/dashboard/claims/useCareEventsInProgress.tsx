import { memo, useMemo, type ComponentProps } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceDocumentGroupsQuery } from '@/api-sdk/fr/insurance/documentGroups'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useToday } from '@/foundation/today'
import type { JournalRow } from '@/shared/common-mobile/journal/sections'
import { usePendingUploads } from '../papers/uploads/usePendingUploads'
import { DocumentListItem } from '../papers/sent/DocumentListItem'
import { prepareInsuranceRequests } from '../papers/sent/documentLists'
import { useVisibleStays } from './hospital/useVisibleStays'
import { CareEventInProgressItem, type CareEventHandlers } from './CareEventInProgressItem'
import { DocumentGroupInProgressItem, type DocumentGroupHandlers } from './DocumentGroupInProgressItem'
import {
  getDocumentsWithoutClaim,
  getGroupsWithoutClaim,
  getRowDate,
  isCareEventInProgress,
} from './inProgressRules'
import { useClaimFlags } from './useClaimFlags'

const IndividualDocumentInProgressItem = memo(function IndividualDocumentInProgressItem(
  props: ComponentProps<typeof DocumentListItem>,
) {
  useToday() // Its line says "today".
  return <DocumentListItem {...props} />
})

/** Keep the record the same between renders: a new one rebuilds the rows. */
export type InProgressHandlers = CareEventHandlers &
  DocumentGroupHandlers &
  Pick<ComponentProps<typeof DocumentListItem>, 'onDocumentPress'>

/** What no claim stands for: groups of documents, then single documents and uploads. Then the claims in progress. */
export function useCareEventsInProgress(handlers: InProgressHandlers, highlightDocumentGroupId?: number) {
  const userId = useCurrentUserId()
  const flags = useClaimFlags()
  const profile = useInsuranceProfileQuery(userId)
  const careEvents = useCareEventsPublicQuery(profile.data?.id)
  const documents = useVisibleInsuranceDocumentsQuery(userId)
  const groups = useInsuranceDocumentGroupsQuery()
  const { stays } = useVisibleStays()
  const beneficiaries = useBeneficiariesQuery(userId).data
  const uploads = usePendingUploads()

  const documentRows = useMemo(() => {
    const { onOpenGroup, onDocumentPress } = handlers
    const groupsWithoutClaim = getGroupsWithoutClaim(listedSoFar(groups.data), documents.data)
    const entries = [...prepareInsuranceRequests(documents.data, stays, groups.data), ...uploads]
    return [
      ...groupsWithoutClaim.map((group): JournalRow => ({
        type: 'document-group-in-progress',
        key: group.id,
        date: getRowDate(group.createdAt, group.documents),
        render: () => (
          <DocumentGroupInProgressItem
            {...{ group, highlightDocumentGroupId, onOpenGroup, onDocumentPress }}
          />
        ),
      })),
      ...getDocumentsWithoutClaim(entries, groupsWithoutClaim).map((entry): JournalRow => ({
        type: 'individual-document-in-progress',
        // Hospital requests are numbered apart from documents.
        key: 'careDate' in entry ? `pec-${entry.id}` : entry.id,
        date: getRowDate(('careDate' in entry && entry.careDate) || entry.createdAt, [entry]),
        render: () => <IndividualDocumentInProgressItem document={entry} onDocumentPress={onDocumentPress} />,
      })),
    ]
  }, [groups.data, documents.data, stays, uploads, handlers, highlightDocumentGroupId])

  return useMemo(() => {
    const { onOpenCareEvent, onArchiveCareEvent } = handlers
    const careEventRows = listedSoFar(careEvents.data)
      .filter((careEvent) => isCareEventInProgress(careEvent, flags))
      .map((careEvent): JournalRow => ({
        type: 'care-event-in-progress',
        key: careEvent.id,
        render: () => (
          <CareEventInProgressItem
            {...{ careEvent, flags, beneficiaries, onOpenCareEvent, onArchiveCareEvent }}
          />
        ),
      }))
    return [...documentRows, ...careEventRows]
  }, [documentRows, careEvents.data, flags, beneficiaries, handlers])
}

import { useMemo } from 'react'
import { useCareEventsQuery } from '@/api-sdk/be/careEvents'
import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import { useHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import type { UserDocument } from '@/api-sdk/be/records/document'
import type { ReimbursementRequest } from '@/api-sdk/be/records/reimbursementRequest'
import { useReimbursementRequestsQuery } from '@/api-sdk/be/reimbursementRequests'
import type { JournalSevereIllness } from '@/api-sdk/be/records/severeIllness'
import { useUserSevereIllnessesQuery, useUserSevereIllnessQuery } from '@/api-sdk/be/severeIllnesses'
import { isSameId, listedSoFar } from '@/api-sdk/core'
import { useToday } from '@/foundation/today'
import { sortAndInsertSectionItems, type JournalRow } from '@/shared/common-mobile/journal/sections'
import { useLanguage } from '@/foundation/texts'
import { isNotSent } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { isCoveredOn } from '../../../member/coverageStatus'
import { useMayActFor } from '../../../member/forWhom'
import { useDependentsFirstNames } from '../../../member/useDependentsFirstNames'
import { useFamilyBalance } from '../../../member/useFamilyBalance'
import { useIllnessStatus } from '../../../member/useIllnessStatus'
import { useStayStatus } from '../../../member/useStayStatus'
import { useT } from '../../../typed'
import { uploadTitle, usePendingFileUploadsSelector } from '../../documents/queue/pendingUploads'
import type { HomeList } from '../homeList'
import { useDocumentRow } from '../useDocumentRow'
import { NoCareListItem, NoHospitalizationListItem } from './emptyItems'
import { journalRows } from './journalRows'
import { placeOf } from './papers'

const NO_CARE: JournalRow = { type: 'empty', key: 'care', render: () => <NoCareListItem /> }
const NO_STAY: JournalRow = { type: 'empty', key: 'stay', render: () => <NoHospitalizationListItem /> }

const WARNING = { type: 'icon', visual: 'RoundedWarning', variant: 'negative', size: 'size32' } as const

/** Papers that wait on this phone for a press. Those of a blocked claim or stay are sent from there. */
function useUnsentRows() {
  const t = useT()
  const uploads = usePendingFileUploadsSelector()
  const rowOf = useDocumentRow()
  return useMemo(
    () =>
      uploads
        .filter(({ entry, completes }) => isNotSent(entry) && !entry.isInDoubt && !completes)
        .map((upload) => ({
          ...rowOf(upload, { title: uploadTitle(upload, t), decorProps: WARNING }),
          isActionRequired: true,
        })),
    [uploads, rowOf, t],
  )
}

/** The papers for which no other row stands. */
function usePaperRows(documents: UserDocument[] | undefined, blocked: ReimbursementRequest[] | undefined) {
  const today = useToday()
  const rowOf = useDocumentRow()
  const mayActFor = useMayActFor()
  return useMemo(
    () =>
      listedSoFar(documents).flatMap((document) => {
        const place = placeOf(document, blocked, today)
        if (!place) return []
        const look = document.status === 'rejected' ? { decorProps: WARNING } : undefined
        return {
          ...rowOf(document, look),
          isNow: place === 'now',
          isActionRequired:
            place === 'actionRequired' && mayActFor(({ user }) => isSameId(user.id, document.userId)),
        }
      }),
    [documents, blocked, today, rowOf, mayActFor],
  )
}

/** The recognitions to renew, by id. The list doesn't tell how long they last. */
function useEndingIllnesses(illnesses: JournalSevereIllness[] | undefined) {
  const statusOf = useIllnessStatus()
  const details = useUserSevereIllnessQuery.many(illnesses?.map(({ id }) => id))
  const ids = details.flatMap(({ data }) => (data && statusOf(data) === 'ending' ? data.id : []))
  // The list is a new one each time.
  const key = ids.join()
  return useMemo(() => new Set(key.split(',').map(Number)), [key])
}

/** All that happens in the family, as far as the sources have answered, and what hasn't left this phone. */
export function useCareJournal(): HomeList {
  const t = useT()
  const language = useLanguage()
  const today = useToday()
  const { hasDependents, dependentFirstNames } = useDependentsFirstNames()
  const { data: capabilities } = useCapabilitiesQuery()
  const { data: coverage } = useCurrentOrLastCoverageInfoQuery()
  const isStayPaid =
    capabilities?.hospitalization && !capabilities.waitingPeriod && isCoveredOn(coverage, today)

  const statusOf = useStayStatus()
  const { balance, query: balanceQuery } = useFamilyBalance()
  const documents = useUserDocumentsQuery()

  const sources = [
    useCareEventsQuery(),
    useHospitalizationDeclarationsQuery(),
    useUserSevereIllnessesQuery(),
    useReimbursementRequestsQuery(),
    balanceQuery,
    documents,
  ] as const
  const [{ data: careEvents }, { data: declarations }, { data: illnesses }, { data: requests }] = sources

  const endingIllnesses = useEndingIllnesses(illnesses)
  const unsent = useUnsentRows()
  const papers = usePaperRows(documents.data, requests)

  const dated = useMemo(() => {
    const records = journalRows(
      { careEvents, declarations, illnesses, endingIllnesses, requests, balance },
      ({ insuranceProfileId }) => (hasDependents ? dependentFirstNames.get(insuranceProfileId) : undefined),
      statusOf,
      today,
    )
    const all = [...unsent, ...records, ...papers]
    // The status sections hold undated rows only when they ask for something: the others get one of their own.
    const undated = all.filter(({ date, isActionRequired }) => !date && !isActionRequired)
    return [
      ...sortAndInsertSectionItems(undated, t, language, today),
      ...sortAndInsertSectionItems(all, t, language, today, true),
    ]
  }, [
    careEvents,
    declarations,
    illnesses,
    endingIllnesses,
    requests,
    balance,
    unsent,
    papers,
    hasDependents,
    dependentFirstNames,
    statusOf,
    t,
    language,
    today,
  ])

  // Only an answer may say that there is nothing.
  const hasNoCare = careEvents?.length === 0 && !papers.some(({ isNow }) => isNow)
  const hasNoStay = declarations?.length === 0 && isStayPaid
  const rows = useMemo(
    () => [...(hasNoCare ? [NO_CARE] : []), ...dated, ...(hasNoStay ? [NO_STAY] : [])],
    [hasNoCare, dated, hasNoStay],
  )
  return { rows, sources: [...sources] }
}

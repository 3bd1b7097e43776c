import { useMemo } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceDocumentGroupsQuery } from '@/api-sdk/fr/insurance/documentGroups'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { JournalRow } from '@/shared/common-mobile/journal/sections'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { parseDate } from '@/foundation/dates'
import { usePortabilityQueries } from '../../policy/claim/useClaimCase'
import type { Open } from '../../typed'
import { CareEventListItem } from '../claims/CareEventListItem'
import { CareVisitListItem, type CareVisitDetails } from '../claims/CareVisitListItem'
import type { CareVisit } from '../claims/careVisitRules'
import { useVisibleStays } from '../claims/hospital/useVisibleStays'
import { isCareEventInProgress } from '../claims/inProgressRules'
import { useCareEventsInProgress, type InProgressHandlers } from '../claims/useCareEventsInProgress'
import { useClaimFlags } from '../claims/useClaimFlags'
import { useOpenDocumentDetails } from '../papers/sent/useOpenDocumentDetails'
import { toSegment } from './segment'
import { usePrevoyanceEvents } from './usePrevoyanceEvents'

/** What is in progress, a sick leave that lacks a paper among it, then the other claims of the household by their day. */
export function useCareEvents(open: Open, highlightDocumentGroupId?: number) {
  const userId = useCurrentUserId()
  const flags = useClaimFlags()
  const profile = useInsuranceProfileQuery(userId)
  const careEvents = useCareEventsPublicQuery(profile.data?.id)
  const household = useBeneficiariesQuery(userId)
  const documents = useVisibleInsuranceDocumentsQuery(userId)
  const groups = useInsuranceDocumentGroupsQuery()
  const { queries } = useVisibleStays()
  const portability = usePortabilityQueries()
  const stoppages = usePrevoyanceEvents(open).rows

  const careEventInProgressItems = useCareEventsInProgress(
    useInProgressHandlers(open),
    highlightDocumentGroupId,
  )

  const rows = useMemo(() => {
    const shared = { flags, beneficiaries: household.data }
    const openCareEvent = ({ id }: CareEventPublic) =>
      open('CareEventDetail', { careEventId: id }, { link: 'open_care_event' })()
    const openVisit = (visit: CareVisitDetails) => open('CareVisitDetail', visit)()

    function toRow(visit: CareVisit): JournalRow {
      const [first] = visit
      const place = { key: first.id, date: parseDate(first.careDate) }
      if (visit.length > 1) {
        const render = () => <CareVisitListItem {...shared} careEvents={visit} onCareVisitPress={openVisit} />
        return { ...place, type: 'care-visit', render }
      }
      const render = () => (
        <CareEventListItem
          {...shared}
          careEvent={first}
          useCondensedSubtitle={flags.journalV2}
          onCareEventPress={openCareEvent}
        />
      )
      return { ...place, type: 'care-event', render }
    }

    const dated = listedSoFar(careEvents.data).filter((careEvent) => !isCareEventInProgress(careEvent, flags))
    const visits = flags.journalV2 ? groupIntoVisits(dated) : dated.map((careEvent): CareVisit => [careEvent])
    return [...stoppages.filter(({ date }) => !date), ...careEventInProgressItems, ...visits.map(toRow)]
  }, [stoppages, careEventInProgressItems, careEvents.data, household.data, flags, open])

  return toSegment(rows, [profile, careEvents], [documents, groups, ...queries, ...portability])
}

/** A visit is what one person had from one practitioner on one day. */
function groupIntoVisits(careEvents: CareEventPublic[]) {
  const visits = new Map<string, CareVisit>()
  for (const careEvent of careEvents) {
    const { id, insuranceProfileId, healthProfessionalId, careDate } = careEvent
    const key = healthProfessionalId
      ? `${insuranceProfileId} ${healthProfessionalId} ${careDate}`
      : String(id)
    const visit = visits.get(key)
    visits.set(key, visit ? [...visit, careEvent] : [careEvent])
  }
  return [...visits.values()]
}

function useInProgressHandlers(open: Open) {
  const onDocumentPress = useOpenDocumentDetails()
  return useMemo(
    (): InProgressHandlers => ({
      onDocumentPress,
      onOpenCareEvent: ({ id }) => open('CareEventDetail', { careEventId: id })(),
      onArchiveCareEvent: (careEvent, onClose) =>
        open('ArchiveCareEvent', { careEvent, callbacks: keepCallbacks({ onClose }) })(),
      onOpenGroup: (documentGroup) => open('InsuranceDocumentsGroup', { documentGroup })(),
    }),
    [open, onDocumentPress],
  )
}

import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { Open } from '../../../../typed'
import { getMissingInfoItems } from '../../../papers/missing/missingInfo'

/** The press that leads to sending the missing papers. `isEarly`: we haven't asked for them yet. */
export function useSolveIssue(careEvent: CareEventPublic, open: Open, isEarly = false) {
  const { trackEvent } = useTracking()
  const missingDocuments = getMissingInfoItems(careEvent).sort()
  const openUpload = open('MissingCareDocumentsUpload', { careEvent, missingDocuments })

  return () => {
    const name = isEarly
      ? 'care_event_in_progress_solve_issue_preemptive'
      : 'care_event_in_progress_solve_issue'
    trackEvent({ name: 'button_clicked', properties: { name, content: missingDocuments.join(',') } })
    openUpload()
  }
}

import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { getMissingInfoItems } from '../../../../policy/claim/missingInfo'
import { useT, type Open } from '../../../../typed'
import { papersFor, withProofOfPayment } from '../../../papers/missing/missingItems'

/** The press that leads to sending the missing papers. `isEarly`: we haven't asked for them yet. */
export function useSolveIssue(careEvent: CareEventPublic, open: Open, isEarly = false) {
  const t = useT()
  const { trackEvent } = useTracking()
  const missingDocuments = getMissingInfoItems(careEvent).sort()
  const openMissing = open('MissingCareDocumentsUpload', { careEvent, missingDocuments })
  const openAny = open('UploadDocument', { showDocumentTypeChooser: true, relatedCareEventId: careEvent.id })

  return () => {
    const name = isEarly
      ? 'care_event_in_progress_solve_issue_preemptive'
      : 'care_event_in_progress_solve_issue'
    trackEvent({ name: 'button_clicked', properties: { name, content: missingDocuments.join(',') } })
    // The claim may name no paper, or only one that is newer than the app. Then the member says what they send.
    const isNamed = papersFor(withProofOfPayment(missingDocuments, careEvent), t).length > 0
    if (isNamed) openMissing()
    else openAny()
  }
}

// What the store keeps of an employee's exemption, for the insurer's web pages. The app mounts none of it.
import type { Exemption } from '../records/company'
import { blank, formatResourceFromBackend, type Fields } from './kit'
import { recordSlice } from './resources'

/**
 * The justification is not named here, so `currentJustification` is undefined until the first
 * sync.
 */
const defaultExemption = {
  ...blank(`id type requiresJustification startDate endDate terminationType lastUploadedJustificationDate
    lastAdminToInvalidateExemptionName exemptionSignedDocumentId userId`),
  isActive: false,
  isEnded: false,
  isCancelled: false,
  isStarted: false,
  isMissingJustification: false,
  willNeedRenewal: false,
  hasJustificationExpired: false,
}

const defaultExemptionDocument = blank(
  'id createdAt uri status endDate comment rejectionReason rejectionReasonOtherText',
)

/**
 * The justification needs a reading of its own, since the defaults do not name it and would drop
 * it. When the server sends none it becomes an empty record, not one of nulls, so a test for null
 * does not detect its absence.
 */
const exemption = recordSlice<Exemption>('exemption', defaultExemption, (sent) => ({
  ...formatResourceFromBackend(sent, defaultExemption),
  currentJustification: formatResourceFromBackend(
    (sent as Fields).current_justification,
    defaultExemptionDocument,
  ),
}))
export const ExemptionReducer = exemption.reducer
export const { SYNC: exemptionSyncAction, UPDATE: exemptionUpdateAction } = exemption.actions

import {
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD,
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS,
  CARE_EVENTS_MISSING_INFO,
  type MissingInfo,
} from '@/api-sdk/fr/enums/careEvents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'

/** In days. */
export const CARE_DATE_DELAY_FOR_PREEMPTIVE_RESOLUTION_FLOW = 7

const PHARMACY_ACT_CODE = 'PHN'

export const getMissingInfoItems = ({ careActs }: CareEventPublic) => [
  ...new Set(careActs.flatMap((act) => act.missingInfoArray)),
]

const WITHOUT_PAPER: readonly MissingInfo[] = [
  CARE_EVENTS_MISSING_INFO.pending_pec,
  CARE_EVENTS_MISSING_INFO.unpaid_pec,
  CARE_EVENTS_MISSING_INFO.surco_suspicion,
]

/** Not what a hospital still owes us, nor a question. A code that is newer than the app stands for some paper. */
export const canBeSent = (code: MissingInfo) => !WITHOUT_PAPER.includes(code)

/** The list holds these codes and no other, in any order. */
export const lacksExactly = (missing: readonly MissingInfo[], ...codes: MissingInfo[]) =>
  missing.length === codes.length && codes.every((code) => missing.includes(code))

const isNotifHeld = ({ publicStatus }: CareEventPublic) =>
  publicStatus === CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD
const isNotifSent = ({ publicStatus }: CareEventPublic) =>
  publicStatus === CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS

export const isEventWithMissingDocs = (careEvent: CareEventPublic) =>
  (isNotifHeld(careEvent) || isNotifSent(careEvent)) && getMissingInfoItems(careEvent).length > 0

export const isPharmacyEventWithPHNClaims = ({ careActs }: CareEventPublic) =>
  careActs.some((act) => act.codeActe === PHARMACY_ACT_CODE)

export const isPharmacyEventWithMissingDocs = (careEvent: CareEventPublic) =>
  isPharmacyEventWithPHNClaims(careEvent) && isEventWithMissingDocs(careEvent)

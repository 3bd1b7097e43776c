// What a row says about where a reimbursement stands.
import {
  CARE_ACT_STATUS_NOT_PROVEN_LEGIT,
  CARE_EVENTS_CONFIRMED_AS_FRAUD_STATUSES,
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS,
  CARE_EVENTS_IN_PROGRESS_STATUSES,
  CARE_EVENTS_IN_REVIEW_STATUSES,
  CARE_EVENTS_PENDING_STATUSES,
} from '@/api-sdk/fr/enums/careEvents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { ListItemOptionProps } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { currentLanguage } from '@/foundation/texts'
import { careTagProps, getProgressTag } from '../../policy/careProgress'
import type { FrT } from '../../typed'
import { isPharmacyEventWithMissingDocs } from '../papers/missing/missingInfo'
import {
  getCareEventPaymentDetail,
  getCoveredAmount,
  hasUnpaidReimbursement,
  isCareEventTPPartial,
  isTPPartialTransitionCase,
} from './paymentRules'

export const SEPARATOR = ' • '

export const formatCareDay = (careDate: string, month: 'mmm' | 'mmmm' = 'mmm') =>
  formatDate(careDate, currentLanguage() === 'en' ? `${month}\u00a0dd` : `dd\u00a0${month}`)

export const isBeingProcessed = ({ publicStatus }: CareEventPublic) =>
  CARE_EVENTS_IN_PROGRESS_STATUSES.includes(publicStatus)

export const isPending = ({ publicStatus }: CareEventPublic) =>
  CARE_EVENTS_PENDING_STATUSES.includes(publicStatus)

/** Only for a claim of which it is doubted that the care took place. */
export function getDoubtTag({ publicStatus }: CareEventPublic) {
  if (CARE_EVENTS_IN_REVIEW_STATUSES.includes(publicStatus)) return 'inReview'
  if (CARE_EVENTS_CONFIRMED_AS_FRAUD_STATUSES.includes(publicStatus)) return 'refused'
  return publicStatus === CARE_ACT_STATUS_NOT_PROVEN_LEGIT ? 'blocked' : undefined
}

function progressOf(
  careEvent: CareEventPublic,
  { tpPartial, isMissingAniJustification }: Pick<OptionCase, 'tpPartial' | 'isMissingAniJustification'>,
) {
  const { publicStatus } = careEvent
  if (tpPartial && isCareEventTPPartial(careEvent)) return 'toReview'
  if (isMissingAniJustification && hasUnpaidReimbursement(careEvent)) return 'blocked'
  if (isBeingProcessed(careEvent) && isPharmacyEventWithMissingDocs(careEvent)) return 'blocked'
  const tag = getProgressTag(publicStatus)
  return tag === 'blocked' && tpPartial && isTPPartialTransitionCase(careEvent) ? 'inReview' : tag
}

interface OptionCase {
  /** A condensed row tells of the progress in its subtitle. */
  isCondensed: boolean
  showTotal: boolean
  tpPartial: boolean
  isMissingAniJustification: boolean
}

/** The end of the row: a tag, else the amount. */
export function getOptionProps(
  careEvent: CareEventPublic,
  { isCondensed, showTotal, ...progress }: OptionCase,
  t: FrT,
): ListItemOptionProps {
  const progressTag = isCondensed ? undefined : progressOf(careEvent, progress)
  const tag = careEvent.isArchived ? 'archived' : (progressTag ?? getDoubtTag(careEvent))
  if (tag) return careTagProps(tag, t)
  return {
    type: 'text',
    text: showTotal ? formatCentsAmountWithCurrency(getCoveredAmount(careEvent), 2) : '',
  }
}

/** The amounts of one claim, or of a visit's claims together. */
export function summarizePayment(careEvents: readonly CareEventPublic[], t: FrT) {
  let [spent, covered, leftover] = [0, 0, 0]
  for (const careEvent of careEvents) {
    const detail = getCareEventPaymentDetail(careEvent)
    spent += careEvent.totalSpentAmount
    covered += detail.totalCoveredAmount
    leftover += detail.leftoverAmount
  }

  const amount = formatCentsAmountWithCurrency(covered)
  if (spent === covered) {
    const text = amount + SEPARATOR + t('app:careEventListItem.condensedSubtitle.fullyReimbursed')
    return { state: 'fullyReimbursed', text } as const
  }
  if (careEvents.some(isPending)) {
    const text = t('app:careEventListItem.condensedSubtitle.pending') + SEPARATOR + amount
    return { state: 'pending', text } as const
  }
  const leftoverAmount = formatCentsAmountWithCurrency(leftover, 2)
  const text = t('app:careEventListItem.condensedSubtitle.outOfPocket', { leftoverAmount })
  return { state: 'outOfPocket', text } as const
}

interface SubtitleCase {
  isMissingAniJustification: boolean
  withDate: boolean
}

/** `alert` stands before `text`, in red. */
export function getCondensedSubtitle(
  careEvent: CareEventPublic,
  { isMissingAniJustification, withDate }: SubtitleCase,
  t: FrT,
): { alert?: string; text: string } {
  const date = withDate ? SEPARATOR + formatCareDay(careEvent.careDate) : ''
  const blocked = { alert: t('app:careEventListItem.condensedSubtitle.reimbursementBlocked'), text: date }

  if (careEvent.publicStatus === CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS) return blocked
  if (isBeingProcessed(careEvent))
    return { text: t('app:careEventListItem.condensedSubtitle.processing') + date }
  if (isMissingAniJustification && hasUnpaidReimbursement(careEvent)) return blocked

  const { state, text } = summarizePayment([careEvent], t)
  if (state !== 'fullyReimbursed' && getDoubtTag(careEvent)) {
    return { text: withDate ? formatCareDay(careEvent.careDate, 'mmmm') : '' }
  }
  return { text: state === 'pending' ? text : text + date }
}

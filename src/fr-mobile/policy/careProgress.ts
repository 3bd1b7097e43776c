import {
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD,
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS,
  CARE_EVENTS_IN_PROGRESS_STATUSES,
  CARE_EVENTS_PENDING_STATUSES,
  type CareEventStatus,
} from '@/api-sdk/fr/enums/careEvents'
import type { ListItemOptionProps } from '@/design-system'
import type { FrT } from '../typed'

const TAG_COLORS = {
  archived: 'lightgrey',
  toReview: 'warning',
  blocked: 'warning',
  onHold: 'lightgrey',
  inReview: 'lightgrey',
  refused: 'negative',
} as const
type CareTag = keyof typeof TAG_COLORS

export const careTagProps = (tag: CareTag, t: FrT): ListItemOptionProps => ({
  type: 'colored_tag',
  color: TAG_COLORS[tag],
  children: t(`app:careEventListItem.optionProps.${tag}`),
})

/** What a claim's status alone says of one that isn't paid yet. */
export function getProgressTag(status: CareEventStatus): CareTag | undefined {
  if (status === CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS) return 'blocked'
  if (status === CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_NOTIF_HELD) return 'onHold'
  if (CARE_EVENTS_IN_PROGRESS_STATUSES.includes(status)) return 'inReview'
  // An amount alone would read as paid. What is at the bank arrives in a day or two.
  const isHeld = CARE_EVENTS_PENDING_STATUSES.includes(status) && status !== 'payment_in_process_at_the_bank'
  return isHeld ? 'onHold' : undefined
}

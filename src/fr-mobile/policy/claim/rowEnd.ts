import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { ListItemOptionProps } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import type { FrT } from '../../typed'
import { getMoney } from './money'
import { getStage, isUnderWay, type ClaimCase, type Stage } from './stage'

const TAG_COLORS = {
  archived: 'lightgrey',
  toReview: 'warning',
  blocked: 'warning',
  onHold: 'lightgrey',
  inReview: 'lightgrey',
  cancelled: 'lightgrey',
  refused: 'negative',
} as const
type ClaimTag = keyof typeof TAG_COLORS

/** Nothing for a claim whose amount says it all. */
const TAGS: Record<Stage, ClaimTag | undefined> = {
  paid: undefined,
  closed: undefined,
  cancelled: 'cancelled',
  // The member can do something about it.
  missing: 'blocked',
  otherInsurer: 'blocked',
  unproven: 'blocked',
  iban: 'blocked',
  unpaidPremiums: 'blocked',
  portabilityProof: 'blocked',
  confirmPayment: 'toReview',
  // Others have to go on.
  awaited: 'onHold',
  late: 'onHold',
  linked: 'onHold',
  portabilityCheck: 'onHold',
  portabilityStart: 'onHold',
  suspended: 'onHold',
  blocked: 'onHold',
  careToCome: 'onHold',
  hospital: 'onHold',
  checkedPayment: 'onHold',
  unpaid: 'inReview',
  reading: 'inReview',
  computing: 'inReview',
  unknown: 'inReview',
  inReview: 'inReview',
  refused: 'refused',
}

export const waitsForMember = (stage: Stage) => TAGS[stage] === 'blocked' || TAGS[stage] === 'toReview'

interface RowCase extends ClaimCase {
  /** A condensed row tells in its subtitle that a claim is under way, or cancelled. */
  isCondensed?: boolean
  /** Without a tag, the row ends in what is covered. */
  showTotal?: boolean
}

/** The end of a claim's row, in every list. */
export function getRowEnd(
  careEvent: CareEventPublic,
  { isCondensed = false, showTotal = true, ...claimCase }: RowCase,
  t: FrT,
): ListItemOptionProps {
  const stage = getStage(careEvent, claimCase)
  const isToldBefore = isCondensed && (isUnderWay(stage) || stage === 'cancelled')
  const tag = careEvent.isArchived ? 'archived' : isToldBefore ? undefined : TAGS[stage]
  if (tag)
    return {
      type: 'colored_tag',
      color: TAG_COLORS[tag],
      children: t(`app:careEventListItem.optionProps.${tag}`),
    }
  const { covered } = getMoney(careEvent, stage)
  return { type: 'text', text: showTotal ? formatCentsAmountWithCurrency(covered, 2) : '' }
}

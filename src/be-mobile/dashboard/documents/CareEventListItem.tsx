import type { CareEvent } from '@/api-sdk/be/records/careEvent'
import { ListItem, type ListItemOptionProps } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { careCaseEmoji, careTitle } from '../../formats/careLabels'
import { formatNumericDay, joinDetails } from '../../formats/formats'
import { useOpen, useT, type BeT } from '../../typed'

interface Props {
  item: CareEvent
  /** Left out for a member who is alone on the policy. */
  dependentFirstName?: string
}

function outcome(
  { status, amountCoveredByKivoInCents: cents }: CareEvent,
  t: BeT,
): ListItemOptionProps | undefined {
  if (status === 'on_hold')
    return { type: 'colored_tag', color: 'informative', children: t('app:careCaseJournal.onHold') }
  if (status !== 'validated')
    return { type: 'colored_tag', color: 'action', children: t('app:careCaseJournal.inProgress') }
  // A missing sum must not read as "nothing reimbursed".
  return typeof cents === 'number'
    ? { type: 'text', text: formatCentsAmountWithCurrency(cents, 2) }
    : undefined
}

/** A care's row: in the journal, and under the document that it was read from. */
export function CareEventListItem({ item, dependentFirstName }: Props) {
  const t = useT()
  const open = useOpen()
  return (
    <ListItem
      title={careTitle(item.careType, t)}
      subtitle={joinDetails(formatNumericDay(item.startDate), dependentFirstName)}
      decorProps={{ type: 'emoji', visual: careCaseEmoji(item.careType) }}
      optionProps={outcome(item, t)}
      onPress={open('CareEventDetails', { careEventKey: item.key })}
    />
  )
}

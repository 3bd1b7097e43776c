import { useMemo } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useReimbursementsQuery } from '@/api-sdk/fr/insurance/reimbursements'
import type { Reimbursement } from '@/api-sdk/fr/records/careEvent'
import { ListItem } from '@/design-system'
import { datetimeFromString } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT, type Open } from '../../typed'
import { getCareTitle } from '../../policy/careLabels'
import { toSegment } from './segment'

export function useWireTransfers(open: Open) {
  const transfers = useReimbursementsQuery(useCurrentUserId())
  const rows = useMemo(
    () =>
      listedSoFar(transfers.data)
        .filter(({ careEvents }) => careEvents.length > 0)
        .map((transfer) => ({
          type: 'wire-transfer',
          key: transfer.id,
          // One that is still due has no date, and so stands under "in progress".
          date: transfer.succeededAt ? datetimeFromString(transfer.succeededAt) : undefined,
          render: () => <WireTransferListItem transfer={transfer} open={open} />,
        })),
    [transfers.data, open],
  )
  return toSegment(rows, [transfers])
}

function WireTransferListItem({ transfer, open }: { transfer: Reimbursement; open: Open }) {
  const t = useT()
  const { id, amount, succeededAt, careEvents } = transfer
  const only = careEvents.length === 1 ? careEvents[0] : undefined
  return (
    <ListItem
      title={only ? getCareTitle(only.label, t) : t('app:wireTransferListItem.title.multipleItems')}
      subtitle={succeededAt && t('app:wireTransferListItem.subtitle', { transferDate: succeededAt })}
      decorProps={{ type: 'icon', visual: 'Bills', size: 'size32' }}
      optionProps={{ type: 'text', text: formatCentsAmountWithCurrency(amount, 2) }}
      onPress={
        only
          ? open('CareEventDetail', { careEventId: only.id }, { link: 'open_care_event' })
          : open('CareEventDetailList', { reimbursementId: id, showTotals: true })
      }
    />
  )
}

import type { Transaction } from '@/api-sdk/es/transactions'
import { ListItem } from '@/design-system'
import { useOpen, useT } from '../../../typed'
import { TransactionIcon } from './TransactionIcon'
import { amountOf, dateOf, isVoid, statusOf, titleOf } from './transactions'

export function TransactionItem({ transaction }: { transaction: Transaction }) {
  const t = useT()
  const open = useOpen()
  const { ref, benefitType } = transaction
  const status = statusOf(transaction)
  const refund = status === 'refund' ? status : undefined
  const badge = isVoid(transaction) ? 'declined' : refund
  const subtitle = [dateOf(transaction, 'day'), status && t(`app:payments.status.${status}`)]
  return (
    <ListItem
      title={titleOf(transaction)}
      subtitle={subtitle.filter(Boolean).join(' • ')}
      decorProps={{ type: 'custom', component: <TransactionIcon benefitType={benefitType} badge={badge} /> }}
      optionProps={{
        type: 'text',
        text: amountOf(transaction, t),
        size: 'size14',
        color: 'grey700',
        sx: isVoid(transaction) ? { textDecorationLine: 'line-through' } : undefined,
      }}
      onPress={open('TransactionDetails', { ref, benefitType: benefitType ?? undefined })}
    />
  )
}

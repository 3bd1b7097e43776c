import { ListItem } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { getUnpaidLeaveFirstDebitMonth } from '../../../pricing/household/participation'
import { useT } from '../../../typed'
import { useUnpaidLeave } from './context'

export function MonthlyCostRow() {
  const t = useT()
  const amount = formatCentsAmountWithCurrency(useUnpaidLeave().monthlyCostInCents)
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'Wallet' }}
      title={t('app:unpaidLeave.cost.title', { amount })}
      subtitle={t('app:unpaidLeave.cost.subtitle')}
    />
  )
}

export function FirstDebitRow() {
  const t = useT()
  const { startDate, monthlyCostInCents } = useUnpaidLeave()
  const { unpaidLeaveFirstDebitMonth, isBilledForTwoMonths } = getUnpaidLeaveFirstDebitMonth(startDate)
  const amount = formatCentsAmountWithCurrency(2 * monthlyCostInCents)
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'Calendar' }}
      title={t('app:unpaidLeave.firstDebit.title', {
        month: formatDate(unpaidLeaveFirstDebitMonth, 'mmmm yyyy'),
      })}
      subtitle={isBilledForTwoMonths && t('app:unpaidLeave.firstDebit.twoMonths', { amount })}
    />
  )
}

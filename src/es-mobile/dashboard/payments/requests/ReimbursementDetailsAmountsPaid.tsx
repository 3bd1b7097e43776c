import { Box, ListItem, type DecorProps } from '@/design-system'
import { formatNumericDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../typed'
import type { Settled } from './requests'

const BULLETS = {
  action: ['action50', 'action300'],
  pink: ['pink100', 'pink300'],
  disabled: ['grey100', 'grey300'],
} as const

function bullet(variant: keyof typeof BULLETS): DecorProps {
  const [outer, inner] = BULLETS[variant]
  const component = (
    <Box sx={{ padding: 10, borderRadius: 16, backgroundColor: outer }}>
      <Box sx={{ width: 20, height: 20, borderRadius: 8, backgroundColor: inner }} />
    </Box>
  )
  return { type: 'custom', component }
}

/** How much was paid back, and what stays with the member. */
export function ReimbursementDetailsAmountsPaid({ settled, isPaid }: { settled: Settled; isPaid: boolean }) {
  const { amountDue, amountReimbursed } = settled
  const t = useT()
  const date = formatNumericDay(settled.dateReimbursedRequest)
  const paidOn = date
    ? t('app:postCare.reimbursementDetails.amounts.amountReimbursedSubtitle', { date })
    : undefined
  return (
    <>
      <ListItem
        decorProps={bullet(amountReimbursed === 0 ? 'disabled' : 'action')}
        title={t('app:postCare.reimbursementDetails.amounts.amountReimbursedTitle', {
          amountReimbursedInEuros: formatCentsAmountWithCurrency(amountReimbursed, 2),
        })}
        // Money may have yet to leave, or have come back.
        subtitle={isPaid ? paidOn : t('app:postCare.reimbursementDetails.amounts.notPaidYet')}
      />
      <ListItem
        decorProps={bullet('pink')}
        title={t('app:postCare.reimbursementDetails.amounts.amountOutOfPocketTitle', {
          amountOutOfPocketInEuros: formatCentsAmountWithCurrency(amountDue - amountReimbursed, 2),
        })}
      />
    </>
  )
}

import { Box, ListHeader, ListItem, Text, type DecorProps } from '@/design-system'
import { formatNumericDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../typed'
import type { ListedRequest, Settled } from './requests'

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

/** The server's word, or else what the sums say. */
function statusOf({ reimbursementCoverage: told }: ListedRequest, { amountDue, amountReimbursed }: Settled) {
  if (told ? told === 'not_reimbursed' : amountReimbursed === 0) return 'notReimbursed'
  const isWhole = told ? told === 'fully_reimbursed' : amountReimbursed >= amountDue
  return isWhole ? 'fullyReimbursed' : 'partiallyReimbursed'
}

/** The outcome of a request: how much was paid back, why, and what stays with the member. */
export function ReimbursementDetailsAmountsPaid({
  request,
  settled,
}: {
  request: ListedRequest
  settled: Settled
}) {
  const { noteToUser } = request
  const { amountDue, amountReimbursed } = settled
  const t = useT()
  const date = formatNumericDay(settled.dateReimbursedRequest)
  return (
    <>
      <ListHeader
        title={t(
          `app:postCare.reimbursementDetails.amounts.reimbursementStatus.${statusOf(request, settled)}`,
        )}
      />
      {noteToUser ? (
        <Text color="grey800" sx={{ marginBottom: '$px8' }}>
          {t('app:postCare.reimbursementDetails.amounts.noteToUser', { noteToUser })}
        </Text>
      ) : null}
      <ListItem
        decorProps={bullet(amountReimbursed === 0 ? 'disabled' : 'action')}
        title={t('app:postCare.reimbursementDetails.amounts.amountReimbursedTitle', {
          amountReimbursedInEuros: formatCentsAmountWithCurrency(amountReimbursed, 2),
        })}
        subtitle={
          date ? t('app:postCare.reimbursementDetails.amounts.amountReimbursedSubtitle', { date }) : undefined
        }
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

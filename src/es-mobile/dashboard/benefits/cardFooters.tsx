import type { ReactNode } from 'react'
import { useNurseryOverview, type UserBenefitsBalance } from '@/api-sdk/es/benefits'
import { HStack, Loader, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useToday } from '@/foundation/today'
import { useT } from '../../typed'
import { balanceAmounts, nurseryAmounts } from './amounts'

const Columns = ({ children }: { children: ReactNode }) => (
  <HStack gap="$px12" sx={{ marginTop: '$px16', alignItems: 'flex-end' }}>
    {children}
  </HStack>
)

/** Without a value, it is on its way. */
const Column = ({ label, value }: { label: string; value: string | undefined }) => (
  <VStack sx={{ flex: 1, alignItems: 'flex-start' }}>
    <Text size="size12" color="grey700" sx={{ textTransform: 'uppercase' }}>
      {label}
    </Text>
    {value ? <Text weight="medium">{value}</Text> : <Loader size="sm" />}
  </VStack>
)

/** Without a balance, it is on its way. */
export function BenefitCardBalanceFooter({ balance }: { balance: UserBenefitsBalance | undefined }) {
  const t = useT()
  const amounts = balance && balanceAmounts(balance)
  return (
    <Columns>
      <Column
        label={t('app:benefits.balance.available')}
        value={amounts && formatCentsAmountWithCurrency(amounts.available)}
      />
      {balance && amounts && balance.totalAllowance > 0 && (
        <Column
          label={t('app:benefits.balance.fromAllowance')}
          value={formatCentsAmountWithCurrency(amounts.leftOfAllowance)}
        />
      )}
    </Columns>
  )
}

export function BenefitCardNurseryPaymentsFooter() {
  const t = useT()
  const { data, isError } = useNurseryOverview()
  const today = useToday()
  const amounts = data && nurseryAmounts(data, today)

  function total() {
    if (!amounts) return isError ? t('app:benefits.nursery.cardFooter.notLoaded') : undefined
    if (amounts.monthlyPayments <= 0) return t('app:benefits.nursery.cardFooter.noActivePayments')
    const amount = formatCentsAmountWithCurrency(amounts.monthlyPayments)
    const { lastDay: date } = amounts
    return date
      ? t('app:benefits.nursery.cardFooter.totalPerMonthUntil', { amount, date })
      : t('app:benefits.nursery.cardFooter.totalPerMonth', { amount })
  }

  return (
    <Columns>
      <Column label={t('app:benefits.nursery.cardFooter.activePayments')} value={total()} />
      {amounts && amounts.fromAllowance > 0 && (
        <Column
          label={t('app:benefits.balance.fromAllowance')}
          value={formatCentsAmountWithCurrency(amounts.fromAllowance)}
        />
      )}
    </Columns>
  )
}

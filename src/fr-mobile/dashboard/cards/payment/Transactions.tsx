import { useState } from 'react'
import type { BalanceTransaction } from '@/api-sdk/fr/payment-card/card'
import { Box, Button, Heading, HStack, Text, VStack } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { isDefined } from '@/foundation/isDefined'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../typed'

const SHOWN_AT_FIRST = 5
const SHOWN_PER_PRESS = 10

export const latestFirst = (transactions: BalanceTransaction[]) =>
  [...transactions].sort((a, b) => b.date.localeCompare(a.date) || Number(b.id) - Number(a.id))

export function KivoBalanceTransactions({ transactions }: { transactions: BalanceTransaction[] }) {
  const t = useT()
  const [count, setCount] = useState(SHOWN_AT_FIRST)
  return (
    <VStack gap="$px12">
      <Heading variant="sm" marginBottom={0}>
        {t('app:kivoCards.kivoPaymentCard.transactions.title')}
      </Heading>
      {latestFirst(transactions)
        .slice(0, count)
        .map((one) => (
          <KivoBalanceTransaction key={one.id} transaction={one} />
        ))}
      {count < transactions.length && (
        <Button
          variant="secondary"
          size="sm"
          sx={{ alignSelf: 'center' }}
          onPress={() => setCount(count + SHOWN_PER_PRESS)}
        >
          {t('app:kivoCards.kivoPaymentCard.transactions.cta')}
        </Button>
      )}
    </VStack>
  )
}

export function KivoBalanceTransaction({ transaction }: { transaction: BalanceTransaction }) {
  const { merchantName, date, amountInCents } = transaction
  const isCredit = (amountInCents ?? 0) > 0
  return (
    <HStack testID="transaction" gap="$px16" sx={{ alignItems: 'center' }}>
      <Box sx={{ flex: 1 }}>
        <Text weight="medium">{merchantName}</Text>
        <Text size="size14" color="grey700">
          {formatDay(date, 'date')}
        </Text>
      </Box>
      {isDefined(amountInCents) && (
        <Text weight="medium" color={isCredit ? 'positive700' : 'grey900'}>
          {`${isCredit ? '+' : ''}${formatCentsAmountWithCurrency(amountInCents)}`}
        </Text>
      )}
    </HStack>
  )
}

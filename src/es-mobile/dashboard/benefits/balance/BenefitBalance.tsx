import { useGetUserBenefitsBalances } from '@/api-sdk/es/benefits'
import { Box, Card, HStack, ListItem, ProgressBar, Text } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useOpen, useT } from '../../../typed'
import { balanceAmounts } from '../amounts'

export function BenefitBalance({ benefitType }: { benefitType: 'food' | 'transport' }) {
  const t = useT()
  const open = useOpen()
  const balances = useGetUserBenefitsBalances()
  if (!balances.data) return <PendingSection queries={[balances]} />

  const balance = balances.data.find((one) => one.benefitType === benefitType)
  if (!balance) return null
  const { available, leftOfAllowance, availableFromSalary, spentShare } = balanceAmounts(balance)
  return (
    <Card>
      <HStack gap="$px12" sx={{ alignItems: 'center', marginBottom: '$px12' }}>
        <Box sx={{ flex: 1 }}>
          <Text weight="medium">{t('app:benefits.sections.balance.title')}</Text>
          {balance.resetDate ? (
            <Text size="size14" color="grey700">
              {t('app:benefits.sections.balance.reset', { date: formatDay(balance.resetDate, 'day') })}
            </Text>
          ) : null}
        </Box>
        <Text size="size24" weight="medium">
          {formatCentsAmountWithCurrency(available)}
        </Text>
      </HStack>
      <ProgressBar
        size="md"
        progress={spentShare}
        aria-label={t('app:benefits.sections.balance.spentShare')}
      />
      {balance.totalAllowance > 0 && (
        <ListItem
          title={t('app:benefits.sections.balance.available.fromAllowance')}
          subtitle={formatCentsAmountWithCurrency(leftOfAllowance)}
          decorProps={{ type: 'icon', visual: 'Bills' }}
          onPress={open('BenefitAllowance', { benefitType })}
        />
      )}
      <ListItem
        title={t('app:benefits.sections.balance.available.fromSalary')}
        subtitle={formatCentsAmountWithCurrency(availableFromSalary)}
        decorProps={{ type: 'icon', visual: 'Profile' }}
        onPress={open('BenefitSalary', { benefitType })}
      />
    </Card>
  )
}

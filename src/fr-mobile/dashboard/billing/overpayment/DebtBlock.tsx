import { Alert, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency as euros } from '@/foundation/money'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useOtherPaidAccount } from '../../../policy/useOtherPaidAccount'
import { useFrNavigation, useT } from '../../../typed'
import { debtSentences, LEAST_DEBT_TO_SPLIT, type ClaimBalanceWithDetail } from './debts'
import type { AfterRepayment } from './feature'
import { RepayButton } from './RepayButton'
import { useRepayment } from './useRepayment'

interface Props {
  entry: ClaimBalanceWithDetail
  firstName: string
  after?: AfterRepayment
}

/** What one person owes, how it came about, and the ways to pay it. */
export function DebtBlock({ entry, firstName, after }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const { userId } = entry
  const owed = -entry.balance
  const repayment = useRepayment(userId, owed, after)
  const values = {
    firstName,
    amount: euros(owed),
    overpaidAmount: euros(entry.overpaidAmount),
    activeRecoveredAmount: euros(entry.activeRecoveredAmount),
    passiveRecoveredAmount: euros(entry.passiveRecoveredAmount),
  }
  const sentences = debtSentences(entry).map((name) => t(`app:overpayment.modal.description.${name}`, values))
  const owner = useOtherPaidAccount(userId)
  if (owner) sentences.push(t('app:updateBankingInfoScreen.childsAccount', { firstName, owner }))

  return (
    <VStack gap="$px8">
      <Alert
        variant="negative"
        isAnswer={false}
        icon={null}
        title={t('app:overpayment.modal.hadOverpayment', values)}
        description={sentences.join(' ')}
      >
        <RepayButton size="sm" repayment={repayment} onPress={() => repayment.pay(owed)}>
          {t('app:overpayment.modal.reimburse.title', values)}
        </RepayButton>
      </Alert>
      {owed >= LEAST_DEBT_TO_SPLIT && !repayment.isAwaited && (
        <Text size="size14" color="grey700">
          {t('app:overpayment.modal.reimburse.subtext')}{' '}
          <InlineLink onPress={() => navigation.navigate('OverpaymentAmountChoice', { ...after, userId })}>
            {t('app:overpayment.modal.reimburse.cta')}
          </InlineLink>
        </Text>
      )}
    </VStack>
  )
}

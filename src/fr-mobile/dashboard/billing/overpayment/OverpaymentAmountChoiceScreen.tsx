import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useClaimBalancesQuery } from '@/api-sdk/fr/individual/overpayments'
import { Text, TextInput } from '@/design-system'
import { formatCentsAmountWithCurrency as euros } from '@/foundation/money'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../typed'
import { getOverpaymentAmount, LEAST_REPAYMENT, repaymentOf } from './debts'
import type { AfterRepayment } from './feature'
import { RepayButton } from './RepayButton'
import { useRepayment } from './useRepayment'

export default function OverpaymentAmountChoiceScreen({ route }: FrScreen<'OverpaymentAmountChoice'>) {
  const balances = useClaimBalancesQuery(useCurrentUserId())
  const { userId, ...after } = route.params
  return (
    <WhenLoaded query={balances}>
      {(data) => (
        <AmountChoice userId={userId} owed={getOverpaymentAmount(userId, data) ?? 0} after={after} />
      )}
    </WhenLoaded>
  )
}

interface Props {
  userId: Id
  owed: number
  after: AfterRepayment
}

function AmountChoice({ userId, owed, after }: Props) {
  const t = useT()
  const repayment = useRepayment(userId, owed, after)
  const limits = {
    least: euros(LEAST_REPAYMENT),
    most: euros(owed - LEAST_REPAYMENT),
    amount: euros(owed),
  }
  const form = useForm({
    onlyHere: true,
    initialValues: { amount: '' },
    rules: {
      amount: (typed) => !repaymentOf(typed, owed) && t('app:overpayment.amountChoice.error', limits),
    },
    onSubmit: ({ amount }) => repayment.pay(repaymentOf(amount, owed) ?? 0),
  })

  const cents = repaymentOf(form.values.amount, owed)
  return (
    <StepPage
      title={t('app:overpayment.amountChoice.title')}
      footer={
        <RepayButton size="lg" repayment={repayment} onPress={form.submit}>
          {cents
            ? t('app:overpayment.modal.reimburse.title', { amount: euros(cents) })
            : t('app:overpayment.amountChoice.cta')}
        </RepayButton>
      }
    >
      <Text>{t('app:overpayment.amountChoice.paragraph', limits)}</Text>
      <TextInput
        {...form.text('amount')}
        label={t('app:overpayment.amountChoice.label')}
        inputMode="decimal"
        enterKeyHint="done"
      />
    </StepPage>
  )
}

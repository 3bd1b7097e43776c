import { useCurrentUserId } from '@/api-sdk/core'
import { useKivoPaymentCardSummaryQuery, type PaymentCardSummary } from '@/api-sdk/fr/payment-card/card'
import { useKivoPayOnboardingStatusQuery } from '@/api-sdk/fr/payment-card/onboarding'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'

const RECOVERY_NOTICE_IN_DAYS = 10

export const useIsKivoPayEnabled = () =>
  useKivoPayOnboardingStatusQuery().data?.kivoPayProfileStatus === 'active'

/** Nothing for a member who has no card. */
export function usePaymentCard() {
  const enabled = useIsKivoPayEnabled()
  const { data, isError, isPending, refetch } = useKivoPaymentCardSummaryQuery(useCurrentUserId(), {
    enabled,
  })
  return {
    info: enabled ? data : undefined,
    isError: enabled && isError,
    isPending: enabled && isPending,
    refetch: async () => enabled && refetch(),
  }
}

/** A day that has passed counts too: the debit is then about to show on the account. */
function recoveryDueSoon({ nextRecovery: recovery }: PaymentCardSummary, today: string) {
  if (!recovery || !(recovery.totalAmountToRecoverInCents > 0)) return undefined
  return getNumberOfDaysBetweenDates(today, recovery.recoveryDate) < RECOVERY_NOTICE_IN_DAYS
    ? recovery
    : undefined
}

const euros = (cents: number) => formatCentsAmountWithCurrency(cents)

function lineOf(info: PaymentCardSummary, today: string) {
  if (info.status === 'never_used') return { key: 'app:kivoPaymentCardSummary.cardNotUsedYet' } as const

  const recovery = recoveryDueSoon(info, today)
  if (recovery) {
    const values = {
      count: recovery.paymentsCount,
      nextRecoveryDate: recovery.recoveryDate,
      nextRecoveryPaymentsCount: recovery.paymentsCount,
      nextRecoveryTotalPaidAmount: euros(recovery.totalPaidAmountInCents),
    }
    return { key: 'app:kivoPaymentCardSummary.recoveryIncoming', values } as const
  }

  const payment = info.latestPayment
  if (!payment || payment.isRecovered)
    return { key: 'app:kivoPaymentCardSummary.cardNotUsedThisMonth' } as const
  const values = {
    amount: euros(-payment.amountInCents),
    date: payment.date,
    merchantName: payment.merchantName.toUpperCase(),
  }
  return payment.status === 'rejected'
    ? ({ key: 'app:kivoPaymentCardSummary.lastPaymentRejected', values } as const)
    : ({ key: 'app:kivoPaymentCardSummary.lastPaymentNotRecovered', values } as const)
}

/** The summary's sentence, and the amount that is about to be debited. */
export function describePaymentCard(info: PaymentCardSummary, today: string) {
  const recovery = recoveryDueSoon(info, today)
  return { ...lineOf(info, today), debit: recovery && euros(-recovery.totalAmountToRecoverInCents) }
}

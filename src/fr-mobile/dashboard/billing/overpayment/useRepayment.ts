import { useCurrentUserId, type Id } from '@/api-sdk/core'
import {
  useClaimBalancesQuery,
  useCreateOverpaymentIntentMutation,
} from '@/api-sdk/fr/individual/overpayments'
import { usePolling } from '@/foundation/usePolling'
import { useCardPayment } from '@/shared/common-mobile/payments/useCardPayment'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../typed'
import type { AfterRepayment } from './feature'
import { useClaimsSheetOptions } from './useClaimsSheetOptions'

export const overpaymentOf = (userId: Id) => `overpayment-${userId}`

/** Pays all or part of what one person owes. */
export function useRepayment(userId: Id, owed: number, after: AfterRepayment = {}) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const options = useClaimsSheetOptions()
  const createIntent = useCreateOverpaymentIntentMutation({ gcTime: 0 })
  const balances = useClaimBalancesQuery(useCurrentUserId(), { refetchOnMount: false })

  const showSuccess = () =>
    navigation.navigate('CardOverpaymentSuccessful', {
      ctaLabel: after.onSuccessCTALabel ?? t('app:overpayment.modal.backToBalances'),
      returnTo: after.onSuccessReturnTo ?? 'Overpayment',
    })
  const payment = useCardPayment({ purpose: overpaymentOf(userId), owed }, showSuccess, () =>
    navigation.isFocused(),
  )
  const { isAwaited } = payment
  usePolling(balances, { interval: 3000, tries: 100, enabled: isAwaited })

  async function pay(amount: number) {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'overpayment_modal_reimbursement_button_clicked' },
    })
    await payment.pay({
      ...options,
      amount,
      createIntent: () => createIntent.mutateAsync({ userId, amount }),
    })
    // Whatever became of it, the debt may have changed.
    void balances.refetch()
  }

  return { ...payment, pay, isBusy: payment.isBusy || isAwaited }
}

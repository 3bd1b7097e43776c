import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useClaimBalancesQuery } from '@/api-sdk/fr/individual/overpayments'
import { usePolling } from '@/foundation/usePolling'
import { onSignOut } from '@/foundation/signOut'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../typed'
import { useOpenStripeOverpaymentModal } from './claimsSheets'
import type { AfterRepayment } from './feature'

/** What each person owed when they last paid. While the server still names that sum, it would be paid twice. */
const owedAtPayment = new Map<string, number>()
onSignOut(() => owedAtPayment.clear())

/** Pays all or part of what one person owes. */
export function useRepayment(userId: Id, owed: number, after: AfterRepayment = {}) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const { openPaymentSheet, loading, isError } = useOpenStripeOverpaymentModal()
  const isPaid = () => owedAtPayment.get(String(userId)) === owed
  const isAwaited = isPaid()
  const balances = useClaimBalancesQuery(useCurrentUserId(), { refetchOnMount: false })
  usePolling(balances, { interval: 3000, tries: 100, enabled: isAwaited })

  async function pay(amount: number) {
    if (isPaid()) return
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'overpayment_modal_reimbursement_button_clicked' },
    })
    await openPaymentSheet(userId, amount, () => {
      owedAtPayment.set(String(userId), owed)
      navigation.navigate('CardOverpaymentSuccessful', {
        ctaLabel: after.onSuccessCTALabel ?? t('app:overpayment.modal.backToBalances'),
        returnTo: after.onSuccessReturnTo ?? 'Overpayment',
      })
    })
  }

  return { pay, isBusy: loading || isAwaited, isAwaited, isError }
}

import { useContactLensCancelOrderMutation, type ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import { Alert, Button, showToast, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { isAtBank, resumePayment } from '@/shared/common-mobile/payments/takePayment'
import { paymentOf } from '../../../../shopping/lenses/paymentOf'
import { useT } from '../../../../typed'
import type { useLensPayment } from '../checkout/useLensPayment'

interface Props {
  order: ContactLensOrder
  payment: ReturnType<typeof useLensPayment>
}

/** The two ways on from an order that waits for its payment. */
export function UnpaidOrder({ order, payment }: Props) {
  const t = useT()
  const { mutateAsync: cancel } = useContactLensCancelOrderMutation()
  const { guard, isSending } = useSendGuard()

  /** Whoever cancels doesn't wait for the bank, or for a connection. */
  const giveUp = () => {
    throw new Error('Nobody knows yet whether the order was paid')
  }
  async function cancelUnlessPaid() {
    try {
      // The bank's own app may have approved a payment after its sheet was closed, and the insurer hears of it later.
      const purpose = paymentOf(order.id)
      if (await isAtBank(purpose)) showToast({ message: t('contactLens:order.atBank'), duration: 10_000 })
      else if ((await resumePayment(purpose, giveUp)) !== 'completed') await cancel({ orderId: order.id })
    } catch (failure) {
      tellFailure(failure, t('contactLens:order.notCanceled'))
    }
  }
  return (
    <VStack gap="$px12">
      <PaymentNotice notice={payment.notice} />
      {payment.isLate ? (
        <Alert isAnswer variant="informative" description={t('contactLens:order.paymentLate')} />
      ) : (
        <Button size="lg" disabled={isSending} progress={payment.isBusy} onPress={() => void payment.pay()}>
          {t('contactLens:order.pay', { amount: formatCentsAmountWithCurrency(order.outOfPocket) })}
        </Button>
      )}
      {/* What has been paid for can't be taken back here. */}
      {!payment.isBusy && (
        <Button
          size="lg"
          variant="danger-secondary"
          progress={isSending}
          onPress={() => void guard(cancelUnlessPaid)}
        >
          {t('contactLens:order.cancel')}
        </Button>
      )}
    </VStack>
  )
}

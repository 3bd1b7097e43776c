import { Button, Text, VStack, type ButtonProps } from '@/design-system'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { useT } from '../../../typed'
import { OverpaymentStripeProvider } from './OverpaymentStripeProvider'
import type { useRepayment } from './useRepayment'

interface Props extends Pick<ButtonProps, 'size' | 'onPress' | 'children'> {
  repayment: ReturnType<typeof useRepayment>
}

export function RepayButton({ repayment: { isBusy, isAwaited, notice }, ...button }: Props) {
  const t = useT()
  return (
    <OverpaymentStripeProvider>
      <VStack gap="$px8">
        <Button progress={isBusy} {...button} />
        {isAwaited && <Text size="size14">{t('app:overpayment.modal.reimburse.awaited')}</Text>}
        <PaymentNotice notice={notice} />
      </VStack>
    </OverpaymentStripeProvider>
  )
}

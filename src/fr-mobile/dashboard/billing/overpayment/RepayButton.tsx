import { Alert, Button, Text, VStack, type ButtonProps } from '@/design-system'
import { useT } from '../../../typed'
import { OverpaymentStripeProvider } from './OverpaymentStripeProvider'
import type { useRepayment } from './useRepayment'

interface Props extends Pick<ButtonProps, 'size' | 'onPress' | 'children'> {
  repayment: ReturnType<typeof useRepayment>
}

export function RepayButton({ repayment: { isBusy, isAwaited, isError }, ...button }: Props) {
  const t = useT()
  return (
    <OverpaymentStripeProvider>
      <VStack gap="$px8">
        <Button progress={isBusy} {...button} />
        {isAwaited && <Text size="size14">{t('app:overpayment.modal.reimburse.awaited')}</Text>}
        {isError && (
          <Alert variant="negative" description={t('app:paymentOptions.errors.cardPaymentFailed')} />
        )}
      </VStack>
    </OverpaymentStripeProvider>
  )
}

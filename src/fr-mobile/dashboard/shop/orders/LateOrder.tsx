import { useTransition } from 'react'
import { Alert, Button } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useRecordOrder } from '../../../shopping/paidOrders'
import { useT } from '../../../typed'

/** An order that was paid, but that the insurer couldn't be told of yet. */
export function LateOrder({ orderId }: { orderId: string }) {
  const t = useT()
  const record = useRecordOrder()
  const [isBusy, start] = useTransition()
  return (
    <ScreenContainer title={t('shop:shopOrderScreen.title')}>
      <Alert
        variant="positive"
        title={t('shop:shopOrderScreen.late.title')}
        description={t('shop:shopOrderScreen.late.message')}
      >
        <Button size="sm" progress={isBusy} onPress={() => start(() => record(orderId))}>
          {t('app:cta.retry')}
        </Button>
      </Alert>
    </ScreenContainer>
  )
}

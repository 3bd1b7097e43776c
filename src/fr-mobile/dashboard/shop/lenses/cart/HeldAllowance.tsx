import { listedSoFar } from '@/api-sdk/core'
import { useContactLensOrdersQuery } from '@/api-sdk/fr/contactLensOrders'
import { Alert, Button } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useStatusOf } from '../../../../shopping/lenses/useStatusOf'
import { useFrNavigation, useT } from '../../../../typed'

/** An order keeps its part of the allowance while it waits for its payment, and what is ordered next costs more. */
export function HeldAllowance() {
  const t = useT()
  const navigation = useFrNavigation()
  const statusOf = useStatusOf()
  const order = listedSoFar(useContactLensOrdersQuery().data).find(
    (one) => one.coveredAmount > 0 && statusOf(one) === 'unpaid',
  )
  if (!order) return null
  return (
    <Alert
      variant="warning"
      description={t('contactLens:cart.heldAllowance', {
        amount: formatCentsAmountWithCurrency(order.coveredAmount),
      })}
    >
      <Button
        size="sm"
        variant="secondary"
        onPress={() => navigation.navigate('ContactLensOrder', { orderId: order.id })}
      >
        {t('contactLens:checkout.success.viewOrder')}
      </Button>
    </Alert>
  )
}

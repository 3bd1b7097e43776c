import type { ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import { useContactLensOrdersQuery } from '@/api-sdk/fr/contactLensOrders'
import { Alert, Button } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useToday } from '@/foundation/today'
import { isPaidByAllowance, useMemberCartAndRemainingForfait } from '../../../../shopping/lenses/prices'
import { useStatusOf } from '../../../../shopping/lenses/useStatusOf'
import { useFrNavigation, useT } from '../../../../typed'

/** What the allowance would pay, if there were enough of it. */
const coverable = ({ items }: ContactLensCart) =>
  items
    .filter(({ product }) => isPaidByAllowance(product))
    .reduce((sum, { unitPrice, quantity }) => sum + unitPrice * quantity, 0)

/**
 * Why the same lenses could cost less: the cover has yet to begin or is over, or an order keeps its part of the allowance
 * while it waits for its payment.
 */
export function HeldAllowance({ cart }: { cart: ContactLensCart }) {
  const t = useT()
  const navigation = useFrNavigation()
  const statusOf = useStatusOf()
  const { noAllowance } = useMemberCartAndRemainingForfait()
  const [thisYear] = useToday().split('-')
  // Each year has its own allowance. To cancel an order from an earlier one frees nothing now, and loses what it had.
  const order = useContactLensOrdersQuery().data?.find(
    (one) =>
      one.coveredAmount > 0 && statusOf(one) === 'unpaid' && formatDate(one.createdAt, 'yyyy') === thisYear,
  )
  if (coverable(cart) <= cart.coveredAmount) return null
  if (noAllowance)
    return <Alert variant="warning" description={t(`contactLens:forfaitBanner.title.${noAllowance}`)} />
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

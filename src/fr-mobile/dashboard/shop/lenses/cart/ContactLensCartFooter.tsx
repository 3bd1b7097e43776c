import { useIsLensCartChanging, type ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import { useContactLensOrdersQuery } from '@/api-sdk/fr/contactLensOrders'
import { isOngoing } from '@/api-sdk/fr/eyewear'
import { BaseText, Button, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useStatusOf } from '../../../../shopping/lenses/useStatusOf'
import { useFrNavigation, useT } from '../../../../typed'
import { CoveredTotal } from './CoveredTotal'

/** Leads to the checkout, unless the opticians still work on another order. */
export function ContactLensCartFooter({ cart }: { cart: ContactLensCart }) {
  const t = useT()
  const navigation = useFrNavigation()
  const orders = useContactLensOrdersQuery()
  const isChanging = useIsLensCartChanging()
  const statusOf = useStatusOf()

  if (!orders.data && orders.isError)
    return <IncompleteNotice message={t('contactLens:cart.ordersNotLoaded')} onRetry={orders.refetch} />
  const hasOngoingOrder = orders.data?.some((order) => isOngoing(statusOf(order)))
  return (
    <VStack gap="$px12">
      <Button
        size="lg"
        disabled={hasOngoingOrder}
        progress={!orders.data || isChanging}
        onPress={() => navigation.navigate('ContactLensCheckout')}
      >
        {t('contactLens:cart.processCheckout', { amount: formatCentsAmountWithCurrency(cart.outOfPocket) })}
      </Button>
      {hasOngoingOrder ? (
        <BaseText size="size14" color="grey700" align="center">
          {t('contactLens:cart.hasAnOngoingOrder')}
        </BaseText>
      ) : (
        <CoveredTotal cart={cart} />
      )}
    </VStack>
  )
}

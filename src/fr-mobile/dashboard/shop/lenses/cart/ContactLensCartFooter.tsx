import { useIsLensCartChanging, type ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import { BaseText, Button, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useHasOngoingOrder } from '../../../../shopping/lenses/useHasOngoingOrder'
import { useFrNavigation, useT } from '../../../../typed'
import { CoveredTotal } from './CoveredTotal'

/** Leads to the checkout, unless the opticians still work on another order. */
export function ContactLensCartFooter({ cart }: { cart: ContactLensCart }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { orders, hasOngoingOrder } = useHasOngoingOrder()
  const isChanging = useIsLensCartChanging()

  if (!orders.data && orders.isError)
    return <IncompleteNotice message={t('contactLens:cart.ordersNotLoaded')} onRetry={orders.refetch} />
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

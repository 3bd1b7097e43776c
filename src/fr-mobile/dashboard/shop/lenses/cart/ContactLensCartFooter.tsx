import { useIsLensCartChanging, type ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import { BaseText, Button, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useIsCoverPaused } from '../../../../policy/usePortability'
import { useHasOngoingOrder } from '../../../../shopping/lenses/useHasOngoingOrder'
import { useFrNavigation, useT } from '../../../../typed'
import { CoveredTotal } from './CoveredTotal'

/** Leads to the checkout, unless the opticians still work on another order, or the allowance waits for proofs. */
export function ContactLensCartFooter({ cart }: { cart: ContactLensCart }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { orders, hasOngoingOrder } = useHasOngoingOrder()
  const isChanging = useIsLensCartChanging()
  const isPaused = useIsCoverPaused() && cart.coveredAmount > 0

  if (!orders.data && orders.isError)
    return <IncompleteNotice message={t('contactLens:cart.ordersNotLoaded')} onRetry={orders.refetch} />
  return (
    <VStack gap="$px12">
      <Button
        size="lg"
        disabled={hasOngoingOrder || isPaused}
        progress={!orders.data || isChanging}
        onPress={() => navigation.navigate('ContactLensCheckout')}
      >
        {t('contactLens:cart.processCheckout', { amount: formatCentsAmountWithCurrency(cart.outOfPocket) })}
      </Button>
      {hasOngoingOrder || isPaused ? (
        <BaseText size="size14" color="grey700" align="center">
          {hasOngoingOrder
            ? t('contactLens:cart.hasAnOngoingOrder')
            : t.rich('contactLens:cart.paused', {
                link: <InlineLink size="size14" onPress={() => navigation.navigate('AniDashboard')} />,
              })}
        </BaseText>
      ) : (
        <CoveredTotal cart={cart} />
      )}
    </VStack>
  )
}

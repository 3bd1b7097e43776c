/*
 * Ends a checkout page with the button that orders, the total and the legal terms. It decides
 * nothing about the order itself: the press goes to `onOrder`, and the parent says through
 * `isOrdering` when one is under way.
 */
import { useIsLensCartChanging, type ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import { BaseText, Button, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useFrNavigation, useT } from '../../../../typed'
import { CoveredTotal } from '../cart/CoveredTotal'

const TEXTS = 'contactLens:checkout.confirmation'

interface Props {
  cart: ContactLensCart
  isOrdering: boolean
  onOrder(): void
}

export function CheckoutFooter({ cart, isOrdering, onOrder }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  // A change to the cart may still alter the amount on the button, so it shows progress during
  // that time too, not just while ordering.
  const isChanging = useIsLensCartChanging()
  // In cents. Above 0 the button names the sum and speaks of payment; at 0 there is nothing to
  // pay, and it speaks of the order alone.
  const { outOfPocket } = cart
  const openTerms = () => openAbove(navigation, 'KivoShopHelp', { slug: 'contact-lens-legal-info' })
  return (
    <VStack gap="$px12">
      <Button size="lg" progress={isOrdering || isChanging} onPress={onOrder}>
        {outOfPocket > 0
          ? t(`${TEXTS}.proceedToPayment`, { amount: formatCentsAmountWithCurrency(outOfPocket) })
          : t(`${TEXTS}.processCheckout`)}
      </Button>
      <CoveredTotal cart={cart} />
      <BaseText size="size14" color="grey700" align="center">
        {t.rich(`${TEXTS}.legalConditions`, { link: <InlineLink size="size14" onPress={openTerms} /> })}
      </BaseText>
    </VStack>
  )
}

/*
 * Tells the member in one sentence how much allowance is left, with wording that depends on their
 * situation. It reads the amounts itself, so a parent has nothing to pass but what the link should
 * do; without that, there is no link.
 */
import { Alert, TextButton } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../../typed'
import { useMemberCartAndRemainingForfait } from '../../../../shopping/lenses/prices'

/** What the allowance still pays, once the cart is paid for. */
export function ForfaitBanner({ onLearnMorePress }: { onLearnMorePress?(): void }) {
  const t = useT()
  const { currentRemainingForfaitAmount, nbCartItems, noAllowance } = useMemberCartAndRemainingForfait()
  // Nothing is drawn until the amount is known. An amount of 0 passes this test and is shown.
  if (currentRemainingForfaitAmount === undefined) return null
  // A reason in `noAllowance` goes before the cart: it picks the text even when there are items.
  // Without one, 2 items give 'basket' and 0 items give 'default'. Each state needs its own title
  // among the texts.
  const state = noAllowance ?? (nbCartItems ? 'basket' : 'default')
  return (
    <Alert
      title={t(`contactLens:forfaitBanner.title.${state}`, {
        amount: formatCentsAmountWithCurrency(currentRemainingForfaitAmount),
      })}
    >
      {onLearnMorePress && (
        <TextButton onPress={onLearnMorePress}>{t('contactLens:forfaitBanner.learnMore')}</TextButton>
      )}
    </Alert>
  )
}

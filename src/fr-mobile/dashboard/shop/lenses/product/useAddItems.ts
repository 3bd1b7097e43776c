import { isApiError, SessionEndedError } from '@/api-sdk/core'
import { useContactLensAddItemsToCartMutation, type NewCartItem } from '@/api-sdk/fr/contactLensCart'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useFrNavigation, useT } from '../../../../typed'

/** Puts lenses into the cart, once for each press, and leads there, also when there is nothing to add. */
export function useAddItems(onAdded?: () => void) {
  const t = useT()
  const navigation = useFrNavigation()
  const { mutateAsync } = useContactLensAddItemsToCartMutation()
  const { isSending, guard } = useSendGuard()

  async function add(items: NewCartItem[]) {
    try {
      if (items.length) await mutateAsync({ items })
      onAdded?.()
      if (navigation.isFocused()) navigation.navigate('ContactLensCart')
    } catch (error) {
      if (error instanceof SessionEndedError) return
      // The form offers no more than may be ordered, but the cart may hold some already.
      const isTooMuch = isApiError(error) && error.status === 400
      tellFailure(
        error,
        t(isTooMuch ? 'contactLens:product.addToCart.tooMany' : 'contactLens:product.addToCart.notAdded'),
      )
    }
  }
  return { isAdding: isSending, addItems: (items: NewCartItem[]) => void guard(() => add(items)) }
}

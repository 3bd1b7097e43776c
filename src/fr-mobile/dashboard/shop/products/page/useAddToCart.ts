import { SessionEndedError, useInvalidateQueryResource } from '@/api-sdk/core'
import { OutOfStockError, type NewCartLine } from '@/api-sdk/storefront/shopifySdk'
import { showToast } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { failureText } from '@/shared/common-mobile/forms/failures'
import { useAddCartLine } from '../../../../shopping/cart'
import { useShopCarts } from '../../../../shopping/useShopCarts'
import { useT } from '../../../../typed'

/** Puts a product into the member's cart, once for each press, and tells how it went. */
export function useAddToCart() {
  const t = useT()
  const { mutateAsync } = useAddCartLine()
  const { isSending, guard } = useSendGuard()
  const refresh = useInvalidateQueryResource()
  // Which cart it leads to is known only once the product is in it.
  const carts = useLatest(useShopCarts())

  async function add(line: NewCartLine) {
    try {
      await mutateAsync(line)
      showToast({
        message: t('shop:shopProductScreen.toast.success.message'),
        action: {
          label: t('shop:shopProductScreen.toast.success.cta'),
          onPress: () => carts.current.redirectToCart(),
        },
      })
    } catch (error) {
      if (!(error instanceof SessionEndedError)) tell(error)
    }
  }

  function tell(failure: unknown) {
    const isSoldOut = failure instanceof OutOfStockError
    if (isSoldOut) void refresh('shopify')
    const ownWords = isSoldOut
      ? 'shop:shopProductScreen.soldOut'
      : 'shop:shopProductScreen.toast.error.message'
    showToast({
      variant: 'negative',
      message: failureText(failure, t(ownWords)),
      action: { label: t('shop:shopProductScreen.toast.error.cta') },
    })
  }
  return { isAdding: isSending, addToCart: (line: NewCartLine) => void guard(() => add(line)) }
}

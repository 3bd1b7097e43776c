import { OutOfStockError } from '@/api-sdk/storefront/shopifySdk'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'

/** For a change of the cart, or its payment, that didn't arrive. */
export function useTellFailure(what: 'notChanged' | 'checkoutFailed' = 'notChanged') {
  const t = useT()
  return (failure: unknown) =>
    tellFailure(failure, t(`shop:shopCartScreen.${failure instanceof OutOfStockError ? 'notEnough' : what}`))
}

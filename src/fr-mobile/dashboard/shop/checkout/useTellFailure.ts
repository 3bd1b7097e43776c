import { SessionEndedError } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { useT } from '../../../typed'

/** For a change of the cart, or its payment, that didn't arrive. */
export function useTellFailure(what: 'notChanged' | 'checkoutFailed' = 'notChanged') {
  const t = useT()
  return (error: unknown) => {
    if (error instanceof SessionEndedError) return
    showToast({ variant: 'negative', message: t(`shop:shopCartScreen.${what}`) })
  }
}

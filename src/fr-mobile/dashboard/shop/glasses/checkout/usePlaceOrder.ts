import { isRefusal } from '@/api-sdk/core'
import { useEyewearFrameQuery } from '@/api-sdk/fr/glasses'
import {
  useEyewearBeneficiariesEligibilityQuery,
  useEyewearCreateOrderMutation,
  useEyewearOrdersQuery,
  type EyewearOrder,
  type NewEyewearOrder,
} from '@/api-sdk/fr/glassesOrders'
import { onSignOut } from '@/foundation/signOut'
import { useT } from '../../../../typed'
import { usePlaceOnce, type Attempt } from '../../optics/usePlaceOnce'
import { useGlassesCheckout } from './context'
import { useWearer } from './useWearer'

const TEXTS = 'eyewear:checkout.confirmation'

/** A try whose end nobody knows. It outlasts its flow, or the same glasses would be ordered again in the next one. */
let unsettled: Attempt<NewEyewearOrder> | undefined
onSignOut(() => (unsettled = undefined))

/** Orders what the member has chosen. */
export function usePlaceOrder(onPlaced: (order: EyewearOrder, isOutdated: boolean) => void) {
  const t = useT()
  const { checkout } = useGlassesCheckout()
  const { wearerId, isSelf } = useWearer()
  const frame = useEyewearFrameQuery(checkout.frame.id)
  const family = useEyewearBeneficiariesEligibilityQuery()

  /**
   * The last pair may have been sold meanwhile, or the allowance used in a shop. Only a refusal is looked into: an
   * order whose answer was lost has used the allowance itself.
   */
  async function explain(failure: unknown) {
    if (!isRefusal(failure)) return t(`${TEXTS}.defaultError`)
    const [frameNow, familyNow] = await Promise.all([frame.refetch(), family.refetch()])
    if (frameNow.data?.status === 'out_of_stock') return t(`${TEXTS}.outOfStock`)
    const wearer = familyNow.data?.find(({ userId }) => userId === wearerId)
    if (wearer?.canSubmitOrder !== false) return t(`${TEXTS}.defaultError`)
    return isSelf
      ? t(`${TEXTS}.notEligible`)
      : t(`${TEXTS}.notEligibleForBeneficiary`, { name: wearer.firstName })
  }
  return usePlaceOnce({
    orders: useEyewearOrdersQuery({ withKids: true }),
    create: useEyewearCreateOrderMutation().mutateAsync,
    attempt: unsettled?.order.frameId === checkout.frame.id ? unsettled : undefined,
    keepAttempt: (attempt) => (unsettled = attempt),
    onPlaced(...placed) {
      unsettled = undefined
      onPlaced(...placed)
    },
    explain,
  })
}

import { useEffect, useEffectEvent, useState } from 'react'
import { useShopifyDiscounts } from '@/api-sdk/fr/shop'
import type { ShopCart } from '@/api-sdk/storefront/nodes'
import { toBerries, useBerriesAnswers } from '../../../shopping/berries'
import { codesOn, useCartApplyDiscount } from '../../../shopping/cart'
import { useUnrecordedOrders } from '../../../shopping/paidOrders'
import { berriesOn, choicesFor, codeFor, type Offer } from './discount'
import { useTellFailure } from './useTellFailure'

/** The part of a cart that berries pay. */
export function useDiscount(cart: ShopCart, isPaying: boolean) {
  const tellFailure = useTellFailure()
  const [points, rate] = useBerriesAnswers()
  const discounts = useShopifyDiscounts()
  const { mutate, isPending } = useCartApplyDiscount()
  /** A number that the storefront hasn't heard of, since the line was cut. */
  const [unmet, setUnmet] = useState<number>()

  // What has paid a part of an order is spent, although the insurer counts it until that order is recorded.
  const spent = useUnrecordedOrders().reduce((sum, { berries }) => sum + berries, 0)
  const left = (held: typeof points.data) => held && { count: Math.max(0, held.count - spent) }

  const offer: Offer = { berries: toBerries(left(points.data), rate.data), discounts: discounts.data ?? [] }
  const answers = [points, rate, discounts]

  /** Without a number, the berries on the cart stay, as far as it still takes them. */
  const change = (asked?: number) =>
    mutate(
      { codeFor: (latest) => codeFor(latest, offer, asked) },
      { onSuccess: () => setUnmet(undefined), onError: tellFailure },
    )

  // A smaller cart takes fewer berries, and some may have been spent elsewhere. An older answer must not take any away.
  const isCertain = answers.every(
    ({ data, isFetching, isError }) => data !== undefined && !isFetching && !isError,
  )
  const present = codesOn(cart).join()
  const due = isCertain && !isPaying ? (codeFor(cart, offer) ?? '') : present
  const correct = useEffectEvent(() => change())
  useEffect(() => {
    if (due !== present) correct()
  }, [due, present])

  /** For a payment, asks again what the member holds. */
  async function askAgain(): Promise<Offer> {
    const [held, price, codes] = await Promise.all([
      points.refetch(),
      rate.data === undefined ? rate.refetch() : rate,
      discounts.data === undefined ? discounts.refetch() : discounts,
    ])
    return { berries: toBerries(left(held.data), price.data), discounts: codes.data ?? [] }
  }

  return {
    offer,
    isPending: answers.some(({ isLoading }) => isLoading),
    isChanging: isPending,
    choices: choicesFor(cart, offer),
    applied: berriesOn(cart, offer),
    unmet,
    apply(berries: number) {
      setUnmet(berries)
      change(berries)
    },
    /** Another number is being chosen, so the one that couldn't be applied no longer counts. */
    forget: () => setUnmet(undefined),
    askAgain,
  }
}

export type Discount = ReturnType<typeof useDiscount>

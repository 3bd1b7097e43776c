import { useEffect, useEffectEvent, useState } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { useShopifyDiscounts } from '@/api-sdk/fr/shop'
import type { ShopCart } from '@/api-sdk/storefront/nodes'
import { showToast } from '@/design-system'
import { toBerries, useBerriesAnswers } from '../../../shopping/berries'
import { codesOn, useCartApplyDiscount } from '../../../shopping/cart'
import { useUnrecordedOrders } from '../../../shopping/paidOrders'
import { useT } from '../../../typed'
import { berriesOn, choicesFor, codeFor, type Offer } from './discount'
import { useTellFailure } from './useTellFailure'

/** The part of a cart that berries pay. */
export function useDiscount(cart: ShopCart, isPaying: boolean) {
  const t = useT()
  const tellFailure = useTellFailure()
  const [points, rate] = useBerriesAnswers()
  const discounts = useShopifyDiscounts()
  const { mutate, isPending } = useCartApplyDiscount()
  /** The number that the member has chosen, until it is on the cart. It `counts` unless they were only looking. */
  const [choice, setChoice] = useState<{ berries: number; counts: boolean }>()

  // What has paid a part of an order is spent, although the insurer counts it until that order is recorded.
  const spent = useUnrecordedOrders().reduce((sum, { berries }) => sum + berries, 0)
  const left = (held: typeof points.data) => held && { count: Math.max(0, held.count - spent) }

  const offer: Offer = {
    berries: toBerries(left(points.data), rate.data),
    discounts: listedSoFar(discounts.data),
  }
  const answers = [points, rate, discounts]

  /** The storefront takes a code that has run out, and gives nothing for it. */
  const tellRefusal = () =>
    showToast({ variant: 'negative', message: t('shop:shopCartScreen.berriesDiscount.refused') })

  /** Without a number, the berries on the cart stay, as far as it still takes them. */
  const change = (asked?: number) =>
    mutate(
      { codeFor: (latest) => codeFor(latest, offer, asked) },
      {
        onSuccess(latest) {
          if (asked === undefined) return
          setChoice(undefined)
          if (latest && asked > 0 && !berriesOn(latest, offer)) tellRefusal()
        },
        onError: tellFailure,
      },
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

  /** For a payment, asks again what the member holds. A discount that can't be told comes off, which is told. */
  async function askAgain(): Promise<Offer> {
    const [held, price, codes] = await Promise.all([
      points.refetch(),
      rate.data === undefined ? rate.refetch() : rate,
      discounts.data === undefined ? discounts.refetch() : discounts,
    ])
    return { berries: toBerries(left(held.data), price.data), discounts: listedSoFar(codes.data) }
  }

  const applied = berriesOn(cart, offer)
  return {
    offer,
    /** What the offer depends on. */
    answers,
    isChanging: isPending,
    choices: choicesFor(cart, offer),
    applied,
    chosen: choice?.berries,
    /** What the storefront has yet to hear of. A payment tells it first, so that what is shown is what is taken. */
    unmet: choice?.counts ? choice.berries : undefined,
    /** Without a discount on the cart, a number counts only once it is applied. */
    choose: (berries: number) => setChoice({ berries, counts: applied > 0 }),
    apply(berries: number) {
      setChoice({ berries, counts: true })
      change(berries)
    },
    forget: () => setChoice(undefined),
    askAgain,
    tellRefusal,
  }
}

export type Discount = ReturnType<typeof useDiscount>

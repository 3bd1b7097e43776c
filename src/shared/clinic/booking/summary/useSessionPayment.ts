import { useEffect, useEffectEvent, useState } from 'react'
import { useCreateStripeIntentMutation, useGetUserSessionsQuery } from '@/api-sdk/clinic/booking'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { useCurrentUserId } from '@/api-sdk/core'
import { useIsMounted } from '@/foundation/hooks'
import { storage } from '@/foundation/storage'
import { useStoredObject } from '@/foundation/stored'
import { useLanguage } from '@/foundation/texts'
import {
  findUnderWay,
  LONGEST_TAKE_UP,
  resumePayment,
  takePayment,
} from '@/shared/common-mobile/payments/takePayment'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import { useClinicConfigurationContext } from '../../ClinicConfiguration'
import { useMobileClinicBookingStripeConfig } from '../useMobileClinicBookingStripeConfig'
import { STRIPE_3DS_CALLBACK_ROUTE } from './callbackRoute'
import {
  isSpentIn,
  LONGEST_NEWS,
  openPaymentsOf,
  purposeOf,
  type OpenPayment,
  type OpenPayments,
} from './openPayments'
import { removeReturnState, saveReturnState, type Screens } from './returnState'

export interface PayingScreen {
  /** Puts the payment into the summary's own parameters, or takes it out. */
  setIntentId(stripeIntentId: string | undefined): void
  getRootState(): Screens
}

interface Purchase {
  sessionType: TherapistBookingSessionType
  sessionDuration: number
}

/**
 * The card payment of one length of session. It is stored from before the sheet opens until it has bought a session,
 * so that it outlasts a failed booking, the choice of another slot, the end of the app and a sign-out.
 */
export function useSessionPayment(purchase: Purchase, price: number, screen: PayingScreen) {
  const { urlScheme } = useClinicConfigurationContext()
  const { STRIPE_PUBLISHABLE_KEY, MERCHANT_IDENTIFIER } = useMobileClinicBookingStripeConfig()
  const createIntent = useCreateStripeIntentMutation({ gcTime: 0 })
  const isMounted = useIsMounted()
  const [isAskingBank, setIsAskingBank] = useState(false)
  const key = openPaymentsOf(useCurrentUserId())
  const amount = Math.round(price * 100)
  const purpose = purposeOf(purchase.sessionDuration, amount)
  const [payments, setPayments] = useStoredObject<OpenPayments>(key)
  const open = payments?.[purpose]
  const sessions = useGetUserSessionsQuery(
    { locale: useLanguage(), includeUnconfirmed: true },
    { enabled: open !== undefined, refetchOnMount: 'always' },
  )

  // What is stored may be newer than this render.
  const readOpen = () => storage.getObject<OpenPayments>(key)?.[purpose]
  const setOpen = (open: OpenPayment | undefined) =>
    setPayments({ ...storage.getObject(key), [purpose]: open })

  async function begin(id: string) {
    setOpen({ id, since: Date.now() })
    screen.setIntentId(id)
    await saveReturnState(id, screen.getRootState())
  }

  async function pay() {
    // One that waits at the bank goes on, so the way back must lead here again.
    let id = (await unfinishedPayments.find(purpose))?.intent.id
    if (id) await begin(id)
    const outcome = await takePayment({
      purpose,
      amount,
      account: { publishableKey: STRIPE_PUBLISHABLE_KEY, merchantIdentifier: MERCHANT_IDENTIFIER, urlScheme },
      returnURL: urlScheme + STRIPE_3DS_CALLBACK_ROUTE,
      onCheck: () => setIsAskingBank(true),
      async createIntent() {
        const intent = await createIntent.mutateAsync(purchase)
        id = intent.id
        await begin(intent.id)
        return intent
      },
    })
    if (outcome === 'completed' && id) setOpen({ id, since: Date.now(), paidAt: Date.now() })
    // After a sign-out nobody can be asked.
    else if (isMounted.current && !(await findUnderWay(purpose))) setOpen(undefined)
    setIsAskingBank(false)
    if (outcome !== 'completed') screen.setIntentId(undefined)
    return { outcome, id }
  }

  /**
   * Keeps a payment that the clinic's server refuses if it was made all the same, or may have been, and forgets it
   * otherwise. The server hears of one later than the card service, which can be asked until the sign-out.
   */
  async function keepIfMade(id: string, saysUnpaid: boolean) {
    const known = readOpen()
    const isUnfinished = (await unfinishedPayments.find(purpose))?.intent.id === id
    // It may have refused the hour. Then only the card service can tell that nothing was paid.
    if (!saysUnpaid && (known?.paidAt || !isUnfinished)) return true
    const now = Date.now()
    if (known?.id === id && known.paidAt) {
      if (now < known.paidAt + LONGEST_NEWS) return true
      // It was given back, although the card service still calls it paid.
      setOpen(undefined)
      await unfinishedPayments.forget(purpose)
      return false
    }
    const outcome = isUnfinished && (await resumePayment(purpose, () => setIsAskingBank(true)))
    setIsAskingBank(false)
    if (outcome === 'completed') setOpen({ id, since: now, paidAt: now })
    if (outcome === 'completed' || outcome === 'unknown') return true
    if (!isUnfinished && known?.id === id && now < known.since + LONGEST_TAKE_UP) return true
    // One that waits at the bank can still be approved there.
    if (!(await findUnderWay(purpose))) setOpen(undefined)
    return false
  }

  /** It has bought its session, so the next one needs a payment of its own. */
  function spend() {
    setOpen(undefined)
    void unfinishedPayments.forget(purpose)
    void removeReturnState()
  }

  /** When the answer to a booking was lost, its payment may have bought a session, which may be over by now. */
  const hasBought = async (id: string) => isSpentIn((await sessions.refetch({ throwOnError: true })).data, id)

  // Nobody reads "already paid" of a session that has yet to be paid.
  const isSpent = isSpentIn(sessions.data, open?.id)
  const spendBySelf = useEffectEvent(spend)
  useEffect(() => {
    if (isSpent) spendBySelf()
  }, [isSpent])

  return {
    open,
    /** Nobody knows yet whether it has bought a session. */
    isChecking: open !== undefined && sessions.isFetching,
    isAskingBank,
    readOpen,
    setOpen,
    pay,
    hasBought,
    keepIfMade,
    spend,
  }
}

import { useEffect, useEffectEvent, useRef } from 'react'
import { useBookingMemberQuery } from '@/api-sdk/clinic/bookingMember'
import { useFreeSlotsQuery } from '@/api-sdk/clinic/bookingSlots'
import { ApiError, isLost, SessionEndedError, useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { clearToast, showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { isSameTime } from '../../dates'
import { useT, type ClinicTextKey } from '../../typed'
import { usePricingForSession } from '../pricing'
import type { BookingRoutes } from '../routes'
import { deviceTimeZone } from '../timeZone'
import { minutesOf } from './minutesOf'
import { useBookSession } from './useBookSession'
import { useSessionPayment, type PayingScreen } from './useSessionPayment'

const PAYMENT_REQUIRED = 402
const SLOT_TAKEN = 409
const hasStatus = (error: unknown, status: number) => error instanceof ApiError && error.status === status

interface Options extends PayingScreen {
  therapistId: string
  /** The professional is known, or the invitation still stands. */
  isOffered: boolean
  autoValidateBooking?: boolean
  onBooked(sessionId: string): void
}

/** Pays where the member must, then books. An earlier payment is always tried before a new one is asked for. */
export function useBookingStep(params: BookingRoutes['BookingSummary'], options: Options) {
  const { sessionType, availability, sessionId, stripeIntentId } = params
  const t = useT()
  const { trackEvent } = useTracking()
  const userId = useCurrentUserId()
  const sdk = useApiSdk()
  const purchase = { sessionType, sessionDuration: minutesOf(availability) }
  const pricing = usePricingForSession(purchase)
  const member = useBookingMemberQuery(userId, { enabled: !sessionId })
  /** The payment that this page has made, or has tried by itself. */
  const started = useRef<{ stripeIntentId?: string }>(undefined)
  function setIntentId(id: string | undefined) {
    started.current = { stripeIntentId: id }
    options.setIntentId(id)
  }
  const payment = useSessionPayment(purchase, pricing.price, { ...options, setIntentId })
  const { book, lookUp } = useBookSession(params, options.therapistId)
  const { guard, isSending, isDone, failure } = useSendGuard({ onlyHere: true })
  const tell = (key: ClinicTextKey) => showToast({ variant: 'negative', message: t(key) })

  async function isMemberComplete() {
    const isComplete = (user: typeof member.data) => user?.email && user.firstName && user.lastName
    if (isComplete(member.data)) return true
    const { data, isError } = await member.refetch()
    if (isComplete(data)) return true
    Logger.error(`Therapy booking user is missing info required for booking ${userId}`)
    tell(
      isError
        ? 'medicalChat:mobileClinicBooking.summary.errors.failed'
        : 'medicalChat:mobileClinicBooking.summary.errors.incompleteMember',
    )
    return false
  }

  function finish(bookedId: string) {
    options.onBooked(bookedId)
    return DONE
  }

  async function bookWith(intentId?: string) {
    const { bookedId, isSpent } = await book(intentId)
    if (intentId && isSpent) payment.spend()
    return finish(bookedId)
  }

  /** Gives nothing when this payment wasn't made or has bought its session already, or when the hour needs none. */
  async function bookWithEarlier(intentId: string, isHeld: boolean) {
    if (await payment.hasBought(intentId)) {
      payment.spend()
      setIntentId(undefined)
      return undefined
    }
    if (intentId !== payment.open?.id) payment.setOpen({ id: intentId, since: Date.now() })
    if (isHeld) return undefined
    try {
      return await bookWith(intentId)
    } catch (error) {
      const saysUnpaid = hasStatus(error, PAYMENT_REQUIRED)
      if (!(error instanceof ApiError) || (await payment.keepIfMade(intentId, saysUnpaid))) throw error
      setIntentId(undefined)
      return undefined
    }
  }

  /** Money leaves only for a slot that is still free. A free booking leaves that to the server. */
  async function isStillFree() {
    const { duration: sessionDuration, forceSameLengthSlot } = pricing.configuration ?? {}
    const search = { sessionType, sessionDuration, forceSameLengthSlot, userTimeZone: deviceTimeZone() }
    const listed = { ...search, therapistId: options.therapistId }
    await sdk.queryClient.invalidateQueries({
      queryKey: useFreeSlotsQuery.getKey(listed),
      refetchType: 'none',
    })
    const slots = await useFreeSlotsQuery.fetch(sdk, listed)
    return slots.some(({ startDate }) => isSameTime(startDate, availability.startDate))
  }

  async function payAndBook({ isBackFromBank }: { isBackFromBank: boolean }) {
    // The last try's failure would still show over the booking of this one.
    clearToast()
    trackEvent({ name: 'button_clicked', properties: { name: 'therapy_book_session' } })
    if (!sessionId && !(await isMemberComplete())) return undefined

    // Money that has left goes first, although the plan may include sessions again.
    const mayHaveLeft = pricing.isMemberPaying || payment.open?.paidAt
    const earlier = stripeIntentId ?? (mayHaveLeft ? payment.open?.id : undefined)

    // A first try that costs nothing can do without the list of sessions.
    const mustKnow = sessionId || earlier || pricing.isMemberPaying || isLost(failure)
    const held = await lookUp().catch((error: unknown) => {
      if (mustKnow) throw error
    })
    // An invitation may have lapsed or been moved. The page then says so.
    if (sessionId && !(held && isSameTime(held.startsAt, availability.startDate))) return undefined

    if (earlier && (await bookWithEarlier(earlier, Boolean(held?.confirmedAt)))) return DONE
    // A try whose answer was lost may have booked.
    if (held?.confirmedAt) return finish(held.id)
    if (isBackFromBank) return tell('medicalChat:mobileClinicBooking.summary.errors.payment')
    if (!pricing.isMemberPaying) return bookWith()
    if (!sessionId && !(await isStillFree())) throw new ApiError(SLOT_TAKEN)

    const { outcome, id } = await payment.pay()
    if (outcome === 'completed') return bookWith(id)
    if (outcome === 'unknown' || outcome === 'atBank')
      tell('medicalChat:mobileClinicBooking.summary.errors.paymentUnknown')
    if (outcome === 'failed') tell('medicalChat:mobileClinicBooking.summary.errors.payment')
    return undefined
  }

  function report(error: unknown): never {
    const isPaymentMissing = hasStatus(error, PAYMENT_REQUIRED)
    if (isPaymentMissing) void pricing.refetch()
    const isToldElsewhere = error instanceof SessionEndedError || (!sessionId && hasStatus(error, SLOT_TAKEN))
    const refused = isPaymentMissing ? payment.readOpen() : undefined
    const unheard = refused?.paidAt ? 'paymentUnheard' : 'paymentUnknown'
    if (!isToldElsewhere)
      tellFailure(error, t(`medicalChat:mobileClinicBooking.summary.errors.${refused ? unheard : 'failed'}`))
    throw error
  }

  const run = (isBackFromBank = false) => guard(() => payAndBook({ isBackFromBank }).catch(report))
  const isPriceKnown = pricing.isKnown && !pricing.isError && !pricing.isFetching
  const isReady = options.isOffered && isPriceKnown && !payment.isChecking

  // It starts by itself once for each payment that the return link brings, and once for an automatic booking.
  const startByItself = useEffectEvent(() => void run(stripeIntentId !== undefined))
  useEffect(() => {
    if (!isReady && !isSending) return
    const isDue = stripeIntentId
      ? stripeIntentId !== started.current?.stripeIntentId
      : options.autoValidateBooking && !started.current
    started.current = { stripeIntentId }
    if (isDue && !isSending) startByItself()
  }, [stripeIntentId, options.autoValidateBooking, isReady, isSending])

  return {
    run: () => void run(),
    member: member.data,
    pricing,
    isReady,
    isSending,
    isDone: Boolean(isDone),
    /** The sheet has closed, and nobody knows yet whether the money has left. */
    isAskingBank: payment.isAskingBank,
    isPaid: Boolean(payment.open?.paidAt),
    /** The member is back from the bank, and the server has neither used nor refused that payment. */
    mayBePaid: Boolean(stripeIntentId && failure),
    isSlotTaken: !sessionId && hasStatus(failure, SLOT_TAKEN),
  }
}

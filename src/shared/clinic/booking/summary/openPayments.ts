import { useEffect, useEffectEvent } from 'react'
import type { TherapistBookingSession } from '@/api-sdk/clinic/bookingRecords'
import { useGetUserSessionsQuery } from '@/api-sdk/clinic/bookingSessions'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { useStoredObject } from '@/foundation/stored'
import { useLanguage } from '@/foundation/texts'
import { appState } from '@/platform/appState'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import { keyOfMember } from '@/shared/common-mobile/session/keptAtSignOut'

/**
 * By then no bank waits any longer, and the clinic has heard of every payment. One that the card service still calls open
 * was never made, and one that is paid and that the clinic still refuses was given back.
 */
export const LONGEST_NEWS = 24 * 3600 * 1000

/** A payment that has bought no session yet. While it may have been made, and not been given back, it stays noted. */
export interface OpenPayment {
  id: string
  since: number
  /** When the card service said that the money has left. Without it, only the server knows. */
  paidAt?: number
}
export type OpenPayments = Record<string, OpenPayment | undefined>

export const openPaymentsOf = (userId: Id | null) => keyOfMember(userId ?? '', 'unspent-payments')

/** It outlasts a sign-out, so it never says what the session is about. */
export const purposeOf = (minutes: number, cents: number) => `session-${minutes}-${cents}`

/** Whether the payment has bought one of these sessions. */
export const isSpentIn = (sessions: TherapistBookingSession[] | undefined, id: string | undefined) =>
  Boolean(id && sessions?.some(({ stripeIntentId }) => stripeIntentId === id))

/**
 * Forgets the payment of a session that stands in the member's list. When the answer to its booking was lost, only that
 * list tells, which a cancelled session leaves.
 */
export function useForgetSpentPayment() {
  const key = openPaymentsOf(useCurrentUserId())
  return (id: string | null | undefined) => {
    const payments = storage.getObject<OpenPayments>(key) ?? {}
    const purpose = Object.keys(payments).find((one) => id && payments[one]?.id === id)
    if (purpose === undefined) return
    storage.setObject(key, { ...payments, [purpose]: undefined })
    void unfinishedPayments.forget(purpose)
  }
}

/** The phone may have ended the app while the member was paying. The money has left all the same, or never will. */
async function askAfter(key: string, payments: OpenPayments) {
  for (const [purpose, payment] of Object.entries(payments)) {
    if (!payment || payment.paidAt) continue
    const { findUnderWay } = await import('@/shared/common-mobile/payments/takePayment')
    const state = await findUnderWay(purpose)
    // After a sign-out only the clinic can tell, once a session is booked with it.
    if ((await unfinishedPayments.find(purpose))?.intent.id !== payment.id) continue
    const now = storage.getObject<OpenPayments>(key)
    const noted = now?.[purpose]
    // Meanwhile it may have bought its session.
    if (noted?.id !== payment.id) continue
    if (state === 'paid') storage.setObject(key, { ...now, [purpose]: { ...noted, paidAt: Date.now() } })
    else if ((!state || state === 'atBank') && Date.now() > noted.since + LONGEST_NEWS)
      storage.setObject(key, { ...now, [purpose]: undefined })
  }
}

/** The sessions that the member has paid and that aren't booked. */
export function usePaidUnbooked() {
  const key = openPaymentsOf(useCurrentUserId())
  const [payments = {}] = useStoredObject<OpenPayments>(key)
  const paid = Object.entries(payments).flatMap(([purpose, payment]) => {
    const [, minutes, cents] = purpose.split('-')
    return payment?.paidAt ? { id: payment.id, minutes, cents: Number(cents) } : []
  })
  const sessions = useGetUserSessionsQuery(
    { locale: useLanguage(), includeUnconfirmed: true },
    // Also while nobody knows whether it is paid: a list that was saved a moment ago isn't asked for again then.
    { enabled: Object.keys(payments).length > 0, refetchOnMount: 'always' },
  )

  const ask = useEffectEvent(() => askAfter(key, payments))
  useEffect(() => void ask(), [])
  // The member may come from their bank's app, which can approve a payment after its sheet was closed.
  useEffect(() => appState.onReturn(() => void ask()), [])

  const isBought = (payment?: { id: string }) => isSpentIn(sessions.data, payment?.id)
  const bought = Object.values(payments).find(isBought)?.id
  const forget = useEffectEvent(useForgetSpentPayment())
  useEffect(() => forget(bought), [bought])

  // A saved list may be older than the booking.
  return sessions.isFetchedAfterMount && sessions.isSuccess ? paid.filter((one) => !isBought(one)) : []
}

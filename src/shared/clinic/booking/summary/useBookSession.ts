import { useBookSessionMutation, useConfirmSessionInviteMutation } from '@/api-sdk/clinic/booking'
import type { TherapistBookingSession } from '@/api-sdk/clinic/bookingRecords'
import { ApiError, isSameId, NetworkError, useCurrentUserId } from '@/api-sdk/core'
import { createDate } from '@/foundation/dates'
import { Logger } from '@/foundation/logger'
import { useLanguage } from '@/foundation/texts'
import { isSameTime } from '../../dates'
import { deviceTimeZone } from '../timeZone'
import type { BookingRoutes } from '../routes'
import { minutesOf } from './minutesOf'
import { useSession } from './useSession'

export function useBookSession(
  { medicalAdminId, sessionType, availability, bookedForUser, sessionId }: BookingRoutes['BookingSummary'],
  therapistId: string,
) {
  const userId = useCurrentUserId()
  const userLang = useLanguage()
  const create = useBookSessionMutation()
  const confirm = useConfirmSessionInviteMutation()
  const sessions = useSession(undefined).query
  const sessionTime = createDate(availability.startDate)

  async function send(stripeIntentId: string | undefined) {
    if (sessionId) {
      Logger.info(`Confirming therapy session invite for user: ${userId}`)
      await confirm.mutateAsync({ sessionId, stripeIntentId })
      return sessionId
    }
    Logger.info(`Booking therapy session for user: ${userId}`)
    const sessionDuration = minutesOf(availability)
    const booking = { userLang, sessionTime, sessionType, sessionDuration, stripeIntentId, bookedForUser }
    const booked = await create.mutateAsync({ therapistId, booking, timeZone: deviceTimeZone() })
    Logger.info(`Booked therapy session for user: ${userId}`)
    return booked.sessionId
  }

  /** Several professionals may share a slot, and an earlier try may have booked another of them. */
  function isThisOne(one: TherapistBookingSession) {
    if (sessionId) return one.id === sessionId
    const isSamePerson = isSameId(one.bookedForUser?.appUserId, bookedForUser?.appUserId)
    return (
      isSameTime(one.startsAt, availability.startDate) &&
      (one.expert?.id === medicalAdminId || (one.sessionType === sessionType && isSamePerson))
    )
  }

  /** The invitation, or the member's session in this slot, as the server holds it now. */
  const lookUp = async () => (await sessions.refetch({ throwOnError: true })).data?.find(isThisOne)

  /** Books the slot or accepts the invitation. The payment isn't spent if the session was booked without it. */
  async function book(stripeIntentId?: string) {
    try {
      return { bookedId: await send(stripeIntentId), isSpent: true }
    } catch (error) {
      // When an answer is lost, this try or an earlier one has booked: its slot is then "taken" and its payment "used".
      const held = await lookUp().catch(() => 'unknown' as const)
      if (held !== 'unknown' && held?.confirmedAt)
        return { bookedId: held.id, isSpent: held.stripeIntentId === stripeIntentId }
      // Taken by whom? Perhaps by this very booking.
      const isDoubtful = held === 'unknown' && error instanceof ApiError && error.status === 409
      throw isDoubtful ? new NetworkError() : error
    }
  }

  return { book, lookUp }
}

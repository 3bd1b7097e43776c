/*
 * Answers which slots of a professional are free, and books one for the member who asks. Both
 * sides take their starts from freeStarts, so a booking is held to the same rule as the list that
 * offered it. A booking passes its checks first, then charge takes a payment or credits, and the
 * diary gets the session together with what was spent. A refusal at any step leaves no session
 * behind.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, checked, found, refuse } from '../../../http'
import { forbidden, type Area, type World } from '../../../world'
import { clinicPatients } from '../patients'
import type { Professional } from '../sampleTeam'
import { clinicTeam } from '../team'
import { isTimeZone, MINUTE, withOffset } from './clock'
import { diaryOf } from './diary'
import { costOf, offers, sessionType } from './offer'
import { charge } from './payments'
import { freeStarts } from './slots'

/**
 * An unknown zone is refused here with the rest of the input, since withOffset would throw on it
 * later.
 */
const timeZone = z.string().refine(isTimeZone, 'no such time zone')

const slotSearch = z.strictObject({
  session_type: sessionType,
  user_time_zone: timeZone.optional(),
  session_duration: z.coerce.number().optional(),
  force_same_length_slot: z.stringbool().optional(),
})

/**
 * Turns the names of the request into those of the diary's BookedForUser, so the booking can store
 * the person as parsed.
 */
const person = z
  .strictObject({
    app_user_id: z.string(),
    first_name: z.string(),
    last_name: z.string(),
    birth_date: z.string().optional(),
    ssn: z.string().optional(),
  })
  .transform((one) => ({
    appUserId: one.app_user_id,
    firstName: one.first_name,
    lastName: one.last_name,
    birthDate: one.birth_date,
    ssn: one.ssn,
  }))

/** The free slots that a request asks for. */
export function slotsFor(world: World, professional: Professional, query: Record<string, string>) {
  const { session_type: type, user_time_zone: zone, session_duration } = checked(query, slotSearch)
  // Without a length the first configuration counts, which is the base length: 45 minutes for
  // therapy.
  const minutes = session_duration ?? offers[type].configurations[0].duration
  costOf(type, minutes) // refuses a length that isn't offered
  // With no zone in the query, withOffset writes the times as the clinic's clock shows them.
  return freeStarts(world, professional, type, minutes).map((start) => ({
    startDate: withOffset(start, zone),
    endDate: withOffset(start + minutes * MINUTE, zone),
  }))
}

/**
 * z.iso.datetime() takes no offset unless told to, so session_time has to be in UTC with a final
 * Z. Its moment therefore doesn't depend on time_zone.
 */
const bookingRequest = z.strictObject({
  user_lang: z.enum(['fr', 'en', 'nl', 'es']),
  session_time: z.iso.datetime(),
  session_type: sessionType,
  session_duration: z.int(),
  stripe_intent_id: z.string().optional(),
  booked_for_user: person.optional(),
  time_zone: timeZone,
})

/** A professional's free slots, and booking one. */
export const booking: Area = (world) => {
  const { me } = world.state(clinicPatients)
  const { professionals } = world.state(clinicTeam)
  const diary = diaryOf(world)
  const therapistOf = (c: Context) =>
    found(professionals.find((one) => one.therapistBookingTherapistId === c.req.param('id')))

  function slots(c: Context) {
    me(c)
    return slotsFor(world, therapistOf(c), c.req.query())
  }

  world.api.get('/clinic/member_booking/therapists/:id/availabilities', (c) => answer(slots(c)))
  // The first entry of the same list, or undefined when nothing is free.
  world.api.get('/clinic/member_booking/therapists/:id/next_availability', (c) => answer(slots(c)[0]))

  world.api.post('/clinic/member_booking/therapists/:id/book', async (c) => {
    const patientId = me(c).accountId
    const therapist = therapistOf(c)
    const asked = await body(c, bookingRequest)
    const { session_type: type, session_duration: minutes, stripe_intent_id: stripeIntentId } = asked
    // A patient without mayBookFor can't book for anybody else: the optional call gives undefined,
    // which counts as a refusal.
    if (asked.booked_for_user && !me(c).mayBookFor?.(asked.booked_for_user.appUserId)) forbidden()
    // Nothing is awaited from here to diary.add, so no other request can take the slot between the
    // check and the entry.
    const startsAt = Date.parse(asked.session_time)
    // Before the payment is spent, so that it still serves for another slot.
    if (!freeStarts(world, therapist, type, minutes).includes(startsAt)) refuse(409, 409, 'SLOT_TAKEN')

    // The count goes on from the confirmed session with this professional that was added last,
    // orientation aside. After one that holds 2 the new session gets 3, and without any it gets 0.
    const earlier = diary.sessions.findLast(
      (one) =>
        one.patientId === patientId &&
        one.medicalAdminId === therapist.id &&
        one.sessionType !== 'orientation' &&
        one.status === 'confirmed',
    )
    // The argument is built before add runs, so when charge refuses, nothing is entered. Its
    // stripeIntentId and creditsSpent are stored with the session, because refund reads them from
    // there.
    const { id } = diary.add({
      ...charge(world, { patientId, type, minutes, stripeIntentId }),
      patientId,
      medicalAdminId: therapist.id,
      sessionType: type,
      startsAt,
      endsAt: startsAt + minutes * MINUTE,
      bookedForUser: asked.booked_for_user ?? null,
      nPastNormalSessionsWithExpert: earlier ? earlier.nPastNormalSessionsWithExpert + 1 : 0,
    })
    return answer({ sessionId: id })
  })
}

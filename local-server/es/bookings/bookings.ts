/*
 * Lists, books, moves and cancels appointments. The array of appointments and the slots' own state
 * have to change together: booking takes a slot, cancelling frees it, and moving does both. Every
 * check comes before these changes, so a refusal leaves the appointments as they were.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { atClinic } from '../../common/clinic/booking/clock'
import { answer, body, checked, found } from '../../http'
import { forbidden, type Area } from '../../world'
import { esFamilies } from '../families'
import { doctorOf, networkSlots, SLOT_LENGTH, slotsQuestion } from '../network/slots'
import type { Insured } from '../samplePeople'
import { sampleAppointments, toBookingDetails, type Appointment } from './appointments'

/**
 * A precision of -1 means hours and minutes without seconds. slotRefusal compares this text with
 * CONTESTED_HOUR, so "12:30:00" must not get through.
 */
const time = z.iso.time({ precision: -1 })
const period = z.strictObject({
  start_date: z.iso.date(),
  start_time: time,
  end_date: z.iso.date(),
  end_time: time,
})
/**
 * The refinement wants exactly one of the two ids: with both or neither, the two negations are
 * equal and the body is refused.
 */
const reservation = period
  .extend({ activity_id: z.string(), patient_id: z.int().optional(), booked_for: z.int().optional() })
  .refine(({ patient_id, booked_for }) => !patient_id !== !booked_for, 'Name either patient_id or booked_for')
/**
 * Query values are text, and stringbool reads "false" as false, where a plain truth test would
 * take it as true.
 */
const listQuestion = z.strictObject({
  future_only: z.stringbool(),
  include_dependents: z.stringbool().optional(),
})

/** Somebody else is always quicker at this hour. */
const CONTESTED_HOUR = '12:30'
const ADULTS_ONLY = 'act-1'

const MESSAGES = {
  'no-availability': { es: 'Otra persona acaba de reservarla.', en: 'Someone else has just booked it.' },
  'member-conflict': {
    es: 'Coincide con otra cita de la misma persona.',
    en: 'It overlaps another appointment of the same person.',
  },
  'age-limit-violation': { es: 'Solo atiende a personas adultas.', en: 'They only see adults.' },
  'missing-required-params': {
    es: 'El centro lo necesita para avisarte de cualquier cambio.',
    en: 'The clinic needs it to tell you of any change.',
  },
}
/**
 * Derived from the messages, so a new refusal can't be returned until it has its texts.
 */
type Refusal = keyof typeof MESSAGES

/** Appointments with the network's doctors. `GET /local/es/bookings` lists those that stand. */
export const esBookings: Area = (world) => {
  const families = world.state(esFamilies)
  const slots = world.state(networkSlots)
  const appointments = sampleAppointments()

  const patientOf = ({ patientId }: Appointment) => found(families.byId(patientId))

  /** A member has their own appointments, their children's, and those that they booked for their partner. */
  function isOf(member: Insured, appointment: Appointment) {
    const patient = patientOf(appointment)
    // The home comes first: having booked an appointment gives no access to a patient of another
    // home.
    if (patient.home !== member.home) return false
    return patient === member || patient.entry.type === 'child' || appointment.bookedBy === member.user.id
  }

  function own(c: Context) {
    const appointment = found(appointments.find(({ id }) => String(id) === c.req.param('bookingId')))
    return isOf(families.me(c), appointment) ? appointment : forbidden()
  }

  const momentsOf = (asked: z.infer<typeof period>) => ({
    start: atClinic(asked.start_date, asked.start_time),
    end: atClinic(asked.end_date, asked.end_time),
  })

  // Taking the contested slot first makes the next check fail, and the slot stays taken
  // afterwards. Overlap excludes the edges, so 10:00–10:30 and 10:30–11:00 don't clash. Skipping
  // the same id lets an appointment move to a time that overlaps its old one.
  function slotRefusal(
    { id, activityId, patientId, start, end }: Appointment,
    startTime: string,
  ): Refusal | undefined {
    if (startTime === CONTESTED_HOUR) slots.take(activityId, start)
    if (!slots.isOffered(activityId, start) || end - start !== SLOT_LENGTH) return 'no-availability'
    const overlaps = appointments.some(
      (other) => other.id !== id && other.patientId === patientId && other.start < end && start < other.end,
    )
    return overlaps ? 'member-conflict' : undefined
  }

  // The phone number that counts is that of the member who books, not the patient's.
  function personRefusal(member: Insured, patient: Insured, activityId: string): Refusal | undefined {
    if (activityId === ADULTS_ONLY && patient.entry.type === 'child') return 'age-limit-violation'
    return member.user.phone ? undefined : 'missing-required-params'
  }

  world.api
    .get('/users/:userId/bookings', (c) => {
      const member = families.self(c)
      const { future_only, include_dependents } = checked(c.req.query(), listQuestion)
      // An appointment under way still counts as future, because its end is compared. Without
      // include_dependents the list holds just those where the member is the patient.
      return answer(
        appointments
          .filter((one) => (include_dependents ? isOf(member, one) : one.patientId === member.user.id))
          .filter(({ end }) => !future_only || end > Date.now())
          .map((one) => toBookingDetails(one, patientOf(one), member)),
      )
    })
    .post('/users/:userId/bookings/sync', (c) => answer(families.self(c) && {}))
    .post('/booking/reservation', async (c) => {
      const member = families.me(c)
      const asked = await body(c, reservation)
      const activityId = asked.activity_id
      doctorOf(activityId)
      const patient = families.familyUser(c, asked.booked_for ?? asked.patient_id)
      // patient_id is for booking for oneself; anybody else in the family has to come as
      // booked_for.
      if (asked.patient_id && patient !== member) forbidden()

      const people = { patientId: patient.user.id, bookedBy: member.user.id }
      const wanted = { id: families.nextId(), activityId, ...people, ...momentsOf(asked) }
      // The person is checked first because slotRefusal can take a slot: a child refused for their
      // age at 12:30 leaves that slot alone.
      const error = personRefusal(member, patient, activityId) ?? slotRefusal(wanted, asked.start_time)
      // This refusal carries no error status, unlike the 409 of a move, so the app has to look for
      // the error field. Any language but English gets the Spanish text.
      if (error) return answer({ error, message: MESSAGES[error][member.user.lang === 'en' ? 'en' : 'es'] })
      slots.take(activityId, wanted.start)
      appointments.push(wanted)
      return answer({ booking: toBookingDetails(wanted, patient, member).booking })
    })
    .get('/booking/:bookingId/availabilities', (c) =>
      answer(slots.free(own(c).activityId, checked(c.req.query(), slotsQuestion))),
    )
    .patch('/booking/:bookingId', async (c) => {
      const appointment = own(c)
      const asked = await body(c, period)
      // A copy with the same id, so the stored appointment is untouched if the move is refused.
      const moved = { ...appointment, ...momentsOf(asked) }
      const error = appointment.isFixed ? 'not-reschedulable' : slotRefusal(moved, asked.start_time)
      if (error) return answer({ error }, 409)
      slots.release(appointment.activityId, appointment.start)
      slots.take(moved.activityId, moved.start)
      // Written into the existing object, which the array still holds.
      Object.assign(appointment, moved)
      return answer({})
    })
    .post('/booking/:bookingId/cancel', async (c) => {
      await body(c, z.strictObject({ reason: z.string().min(1) }))
      const appointment = own(c)
      if (appointment.isFixed) return answer({ error: 'not-cancellable' }, 409)
      slots.release(appointment.activityId, appointment.start)
      // Removed in place, since all the handlers share this array.
      appointments.splice(appointments.indexOf(appointment), 1)
      return answer({})
    })

  world.local.get('/es/bookings', (c) => c.json(appointments))
}

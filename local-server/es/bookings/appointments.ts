/*
 * Holds the sample appointments and turns an appointment into the details that the app reads.
 * Appointments keep moments in milliseconds, and only toBookingDetails writes them as the clinic's
 * local time.
 */
import type { BookingDetails } from '../../../src/api-sdk/es/bookings'
import { atClinic, MINUTE, withOffset } from '../../common/clinic/booking/clock'
import { day } from '../../http'
import { doctorOf } from '../network/slots'
import type { Insured } from '../samplePeople'

export interface Appointment {
  id: number
  activityId: string
  /** Both are user ids. */
  patientId: number
  bookedBy: number
  /** Both are moments in milliseconds. */
  start: number
  end: number
  /** The clinic moves or cancels it by phone only. */
  isFixed?: boolean
}

/**
 * The result is spread into an appointment: lasting(30, 6, '10:30') starts at 10:30 clinic time
 * six days from now and ends 30 minutes later.
 */
function lasting(minutes: number, inDays: number, time: string) {
  const start = atClinic(day(inDays), time)
  return { start, end: start + minutes * MINUTE }
}

export const sampleAppointments = (): Appointment[] => [
  { id: 6501, activityId: 'act-1', patientId: 6101, bookedBy: 6101, ...lasting(30, 6, '10:30') },
  {
    id: 6502,
    activityId: 'act-2',
    patientId: 6103,
    bookedBy: 6101,
    ...lasting(45, 1, '18:00'),
    isFixed: true,
  },
]

/**
 * Cuts seconds and offset away: 2030-05-06T10:30:00+02:00 becomes "2030-05-06 10:30".
 */
const localtime = (moment: number) => withOffset(moment).slice(0, 16).replace('T', ' ')

/**
 * The patient and the reader are compared as objects, so both must come from the same world's
 * families. The time zone is the hour part of the start's offset, +02 giving 2. The phone number
 * is grouped in threes: 912345678 becomes "912 345 678".
 */
export function toBookingDetails(
  { id, activityId, start, end }: Appointment,
  patient: Insured,
  reader: Insured,
): BookingDetails {
  const doctor = doctorOf(activityId)
  return {
    booking: {
      id,
      startLocaltime: localtime(start),
      endLocaltime: localtime(end),
      timezone: Number(withOffset(start).slice(19, 22)),
      specialtyCode: doctor.bookable_activities?.find((activity) => activity.id === activityId)?.specialty,
      bookedForFirstName: patient === reader ? null : patient.user.firstName,
    },
    professional: doctor.professional_name
      ? {
          name: doctor.professional_name,
          gaGender: doctor.ga_gender,
          medicalSpecialtiesCodes: doctor.specialty_codes,
        }
      : null,
    clinic: {
      name: doctor.network_name,
      phone: doctor.address_phone_1?.replace(/\d{3}(?=\d)/g, '$& '),
      origin: doctor.clinic_origin,
      street: doctor.address_street,
      city: doctor.address_city,
      geoloc: doctor._geoloc,
    },
  }
}

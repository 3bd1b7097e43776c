/*
 * Sets out what can be booked, for how long, at what price and by which specialties, and works out
 * the cost of one session. Slots, bookings and payments ask costOf for lengths and prices, so an
 * offer is changed in this one table.
 */
import { z } from 'zod'
import {
  TherapistBookingSessionType,
  type SessionConfiguration,
} from '../../../../src/api-sdk/clinic/bookingRecords'
import type { MedicalAdminSpecialty } from '../../../../src/api-sdk/clinic/enums'
import { refuse } from '../../../http'

export const CANCELLATION_LIMIT_IN_HOURS = 24

export const sessionType = z.enum(TherapistBookingSessionType)

interface Offer {
  /** In euros, for the base length. */
  amount: number
  /** The base length comes first. */
  configurations: [SessionConfiguration, ...SessionConfiguration[]]
  heldBy: MedicalAdminSpecialty[]
}

/**
 * The multipliers apply to the amount and to one credit; a configuration without them counts as 1.
 */
export const offers: Record<TherapistBookingSessionType, Offer> = {
  therapy: {
    amount: 60,
    configurations: [
      { duration: 45 },
      { duration: 60, priceMultiplier: 1.5, creditMultiplier: 2, forceSameLengthSlot: true },
    ],
    heldBy: ['psychologist'],
  },
  orientation: { amount: 0, configurations: [{ duration: 30 }], heldBy: ['psychologist'] },
  consultation: {
    amount: 0,
    configurations: [{ duration: 30 }],
    heldBy: ['general_practitioner', 'kivo_admin'],
  },
  physiotherapy: { amount: 45, configurations: [{ duration: 25 }], heldBy: ['physiotherapist'] },
}

/** Refuses a length that isn't offered. What is free takes no credit. */
export function costOf(type: TherapistBookingSessionType, minutes: number) {
  const { amount, configurations } = offers[type]
  const { priceMultiplier, creditMultiplier } =
    configurations.find(({ duration }) => duration === minutes) ?? refuse(400, 400, 'UNKNOWN_DURATION')
  // An hour of therapy costs 60 × 1.5 × 100 = 9000 cents or 2 credits, and 45 minutes cost 6000
  // cents or 1. Rounding keeps the cents whole if a multiplier gives a fraction.
  return {
    cents: Math.round(amount * (priceMultiplier ?? 1) * 100),
    credits: amount ? (creditMultiplier ?? 1) : 0,
  }
}

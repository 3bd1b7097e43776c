/*
 * Lists the areas of clinic booking, from calls to the controls, for the server to take as one
 * set.
 */
import type { Area } from '../../../world'
import { booking } from './booking'
import { calls } from './calls'
import { bookingControls } from './controls'
import { bookingPrices } from './payments'
import { bookedSessions } from './sessions'
import { staffBooking } from './staffBooking'

export const bookingAreas: Area[] = [
  calls,
  bookingPrices,
  booking,
  bookedSessions,
  staffBooking,
  bookingControls,
]

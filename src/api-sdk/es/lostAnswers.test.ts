import { loseAnswers } from '@test/lostAnswers'
import { withLocalServer } from '@test/server'
import { url } from '../core'
import { readSlotTime } from './availabilities'
import { useCancelReservationMutation, useUpdateBookingMutation } from './bookings'
import { useAddDependentMutation } from './family'

const server = withLocalServer()
const family = '/users/6101/dependents'
const bookings = '/users/6101/bookings?future_only=true&include_dependents=true'
const ana = {
  type: 'child',
  sex: 'F',
  firstName: 'Ana',
  lastName: 'Molina Iglesias',
  birthDate: '2021-01-19',
}

loseAnswers(server, 6101, {
  'a child is insured': {
    use: useAddDependentMutation,
    sent: ana,
    request: `POST ${family}`,
    held: [family, [{}, {}, {}, {}, { user: { firstName: 'Ana' } }]],
  },
  'an appointment moves': {
    use: useUpdateBookingMutation,
    async sent({ camelCaseApi }) {
      const free = await camelCaseApi.get(
        url<{ start: string; end: string }[]>`/booking/6501/availabilities?num_days=30`,
      )
      const last = free.at(-1)!
      return { bookingId: 6501, slot: { start: readSlotTime(last.start), end: readSlotTime(last.end) } }
    },
    request: 'PATCH /booking/6501',
    held: [bookings, [{ booking: { startLocaltime: expect.stringContaining('18:30') } }, {}]],
  },
  'an appointment is cancelled': {
    use: useCancelReservationMutation,
    sent: { bookingId: 6501, reason: 'other' },
    request: 'POST /booking/6501/cancel',
    held: [bookings, [{ booking: { id: 6502 } }]],
  },
})

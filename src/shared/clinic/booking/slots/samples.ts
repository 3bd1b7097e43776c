import { sampleRoutes } from '@test/routes/samples'
import type { SlotSearch } from '../routes'
import { bookingSlots } from './feature'

const search: SlotSearch = { medicalAdminIds: ['ma-3'], sessionType: 'therapy', sessionDuration: 45 }

export const samples = sampleRoutes(bookingSlots, {
  SessionDurationChoice: { medicalAdminId: 'ma-3', sessionType: 'therapy' },
  BookForUserPicker: search,
  AvailabilitiesSelection: search,
  PhoneNumberForm: {
    medicalAdminId: 'ma-3',
    sessionType: 'therapy',
    availability: { startDate: '2030-01-07T09:00:00Z', endDate: '2030-01-07T09:45:00Z' },
  },
})

import type { Feature } from '@/shared/common-mobile/app/feature'
import type { BookingRoutes } from '../routes'

type Routes = Pick<
  BookingRoutes,
  'SessionDurationChoice' | 'BookForUserPicker' | 'AvailabilitiesSelection' | 'PhoneNumberForm'
>

export const bookingSlots: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    SessionDurationChoice: { load: () => import('./SessionDurationChoiceScreen'), in: 'ClinicBooking' },
    BookForUserPicker: { load: () => import('./BookForUserPickerScreen'), in: 'ClinicBooking' },
    AvailabilitiesSelection: { load: () => import('./AvailabilitiesSelectionScreen'), in: 'ClinicBooking' },
    PhoneNumberForm: { load: () => import('./PhoneNumberFormScreen'), in: 'ClinicBooking' },
  },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}

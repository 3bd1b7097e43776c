/*
 * Registers the five screens of this step with their loaders, their parent and their texts.
 * Screens and texts are given as import functions, to be called when they are needed.
 */
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { BookingRoutes } from '../routes'

type Routes = Pick<
  BookingRoutes,
  | 'BookingEntrypoint'
  | 'TherapistList'
  | 'TherapistProfile'
  | 'OrientationDescription'
  | 'ConsultationLanguagePicker'
>

/**
 * The keys of the French texts serve as the type of the text keys.
 */
export const bookingTherapists: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    BookingEntrypoint: { load: () => import('./BookingEntrypointScreen'), in: 'ClinicBooking' },
    TherapistList: { load: () => import('./TherapistListScreen'), in: 'ClinicBooking' },
    TherapistProfile: {
      load: () => import('./TherapistProfileScreen'),
      in: 'ClinicBooking',
      // Ties a profile screen to its therapist, so two therapists' profiles have different ids.
      getId: ({ therapistId }) => therapistId,
    },
    OrientationDescription: { load: () => import('./OrientationDescriptionScreen'), in: 'ClinicBooking' },
    ConsultationLanguagePicker: {
      load: () => import('./ConsultationLanguagePickerScreen'),
      in: 'ClinicBooking',
    },
  },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}

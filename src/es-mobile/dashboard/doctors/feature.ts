import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { mindLibrary } from '../../screens/mind-library/feature'

interface Routes {
  DoctorSearch: undefined
  MedicalNetworkSearch: undefined
  /** The specialty of the filters wins over `tag`, unless that is fixed. `exerciseId` is played at once. */
  AppointmentTypeScreen: { tag?: SpecialtyTag; isTagFixed?: boolean; exerciseId?: string } | undefined
  LocationSelection: undefined
  DoctorsList: undefined
  DoctorDetails: { doctorId: string }
  ClinicDetails: { doctorId: string }
  NetworkMap: { specialtyTag: SpecialtyTag }
}

/** Visitors search the network too. */
export const doctors: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  when: 'always',
  routes: {
    DoctorSearch: () => import('./search/DoctorSearchScreen'),
    MedicalNetworkSearch: { load: () => import('./search/MedicalNetworkSearchScreen'), as: 'modal' },
    AppointmentTypeScreen: {
      load: () => import('./specialties/AppointmentTypeScreen'),
      textsOf: [mindLibrary],
    },
    LocationSelection: () => import('./list/LocationSelectionScreen'),
    DoctorsList: () => import('./list/DoctorsListScreen'),
    DoctorDetails: { load: () => import('./details/DoctorDetailsScreen'), getId: ({ doctorId }) => doctorId },
    ClinicDetails: { load: () => import('./details/ClinicDetailsScreen'), getId: ({ doctorId }) => doctorId },
    NetworkMap: () => import('./map/NetworkMapScreen'),
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}

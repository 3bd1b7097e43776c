import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  DoctorSearch: undefined
  MedicalNetworkSearch: undefined
  /** The specialty of the filters wins over `tag`. */
  AppointmentTypeScreen: { tag?: SpecialtyTag } | undefined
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
    AppointmentTypeScreen: () => import('./specialties/AppointmentTypeScreen'),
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

import { sampleRoutes } from '@test/routes/samples'
import { doctors } from './feature'

export const samples = sampleRoutes(doctors, {
  AppointmentTypeScreen: { tag: { code: '01000', name: 'Medicina general' } },
  DoctorDetails: { doctorId: 'zd-1' },
  ClinicDetails: { doctorId: 'zc-1' },
  NetworkMap: { specialtyTag: { code: '01000', name: 'Medicina general' } },
})

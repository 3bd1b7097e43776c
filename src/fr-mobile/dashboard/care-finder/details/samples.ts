import { sampleRoutes } from '@test/routes/samples'
import { doctorDetails } from './feature'

export const samples = sampleRoutes(doctorDetails, {
  DoctorDetails: { healthProfessionalId: 6001 },
  OpticalPartnerDetails: {
    finess: '690000001',
    displayName: 'Krys Bellecour',
    street: '6 place Bellecour',
    city: 'Lyon',
    postalCode: '69002',
    phone: '0465710007',
    email: 'bellecour@example.test',
    emoji: '👓',
    geoloc: { lat: 45.7578, lng: 4.832 },
  },
})

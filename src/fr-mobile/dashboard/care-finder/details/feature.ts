import type { Feature } from '@/shared/common-mobile/app/feature'
import { openForMember } from '../../../links/memberLink'
import type { HealthProfessionalSearchResult } from '../map/searchResults'
import type { PlaceIds } from '../WithPlaceOfPractice'

interface Routes {
  DoctorDetails: PlaceIds
  /** A store has no record to load: all that is known of it comes from the search. */
  OpticalPartnerDetails: Pick<
    HealthProfessionalSearchResult,
    'finess' | 'displayName' | 'street' | 'city' | 'postalCode' | 'phone' | 'email' | 'emoji' | 'geoloc'
  >
}

export const doctorDetails: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    DoctorDetails: {
      load: () => import('./DoctorDetailsScreen'),
      getId: (params) => String(params?.healthProfessionalId),
      trackingId: (params) => params?.healthProfessionalId,
    },
    OpticalPartnerDetails: {
      load: () => import('./OpticalPartnerDetailsScreen'),
      trackingId: (params) => params?.finess,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    {
      name: 'healthDoctorLink',
      path: '/health/doctor',
      open(link) {
        const healthProfessionalId = Number(link.query.get('doctor_id'))
        if (healthProfessionalId)
          openForMember(link, { name: 'DoctorDetails', params: { healthProfessionalId } })
      },
    },
  ],
}

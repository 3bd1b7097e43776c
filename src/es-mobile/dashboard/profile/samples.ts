import { sampleRoutes } from '@test/routes/samples'
import { profile } from './feature'

const marta = { userId: 6101 }
const hersInHealth = { enrollmentId: 6401 }

export const samples = sampleRoutes(profile, {
  UserPersonalInfo: { dependentId: 6301 },
  UpdateFullName: marta,
  UpdateEmail: marta,
  UpdateAddress: marta,
  UpdatePartnerCivilStatus: { userId: 6102 },
  UserPersonalInsuranceDocumentsScreen: hersInHealth,
  UserInsuranceCertificateDocumentScreen: hersInHealth,
  UserIPIDDocumentScreen: hersInHealth,
})

import { sampleRoutes } from '@test/routes/samples'
import { profileTab } from './feature'

const lotte = { userId: 2101 }

export const samples = sampleRoutes(profileTab, {
  UserPersonalInfo: lotte,
  UpdateFullName: lotte,
  UpdateEmail: lotte,
  UpdateAddress: lotte,
  UpdateIban: lotte,
  CardDetails: lotte,
  UserProfileAttestationSelector: lotte,
})

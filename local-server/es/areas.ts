import { memberFlags } from '../common/memberFlags'
import { messengerIdentity } from '../common/messengerIdentity'
import type { Area } from '../world'
import { esBenefits } from './benefits/benefits'
import { esPaymentCards } from './benefits/paymentCards'
import { esCoverage } from './coverage'
import { esBookings } from './bookings/bookings'
import { esClinic } from './clinic'
import { esCompany } from './company/administration'
import { esCompanyEmployees } from './company/employees'
import { esOnboardings } from './company/onboardings'
import { esAuthorisations } from './claims/authorisations'
import { esClaims } from './claims/claims'
import { esMembers } from './members'
import { esNetwork } from './network/network'
import { esPapers } from './papers'
import { esProfile } from './profile'

/** What the Spanish app is answered. */
export const esAreas: Area[] = [
  esMembers,
  esProfile,
  esPapers,
  esCoverage,
  esBenefits,
  esPaymentCards,
  esNetwork,
  esClaims,
  esAuthorisations,
  esBookings,
  esClinic,
  esCompany,
  esCompanyEmployees,
  esOnboardings,
  memberFlags('es', { searchDoctors: true, searchDoctorsV2: true, searchDoctorsPreFilters: false }),
  messengerIdentity,
]

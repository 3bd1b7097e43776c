import { memberFlags } from '../common/memberFlags'
import { messengerIdentity } from '../common/messengerIdentity'
import type { Area } from '../world'
import { esMembers } from './members'
import { esNetwork } from './network/network'

/** What the Spanish app is answered. */
export const esAreas: Area[] = [
  esMembers,
  esNetwork,
  memberFlags('es', { searchDoctors: true, searchDoctorsV2: true, searchDoctorsPreFilters: false }),
  messengerIdentity,
]

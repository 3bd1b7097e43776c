// Members' web pages show where a doctor of the network mostly works. No app calls it.
import { query, url, type Id } from '../core'
import { mapAlgoliaItem, type DoctorRecord } from './doctorRecords'
import { QueryKeyTag } from './keys'

export const useMainNetworkClinicQuery = query((networkDoctorId: Id) => ({
  key: [QueryKeyTag.MedicalNetwork, 'useMainNetworkClinicQuery', networkDoctorId],
  get: url<DoctorRecord>`/network_doctors/${networkDoctorId}/main_network_clinic`,
  raw: true,
  shape: { objectID: 'string', 'network_name?': 'string' },
  pick: mapAlgoliaItem,
  saved: false,
}))

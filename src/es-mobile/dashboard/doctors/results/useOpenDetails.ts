import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { useEsNavigation } from '../../../typed'

export function useOpenDetails() {
  const navigation = useEsNavigation()
  return ({ isPointOfService, kivoId }: DoctorSearchResult) =>
    navigation.navigate(isPointOfService ? 'ClinicDetails' : 'DoctorDetails', { doctorId: kivoId })
}

import { FeatureFlag } from '@/api-sdk/es/featureFlags'
import type { SpecialtyTag } from '@/api-sdk/es/medicalNetwork'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useEsNavigation } from '../../../typed'
import { setFilterMedicalSpecialty, useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { appointmentTypesOf } from './specialties'

/** The one way into the list of doctors. It asks for a place first, unless the list does that itself. */
export function useNavigateToSearchDoctors() {
  const navigation = useEsNavigation()
  const { selectedLocation } = useDoctorSearchFilters()
  const hasPreFilters = useFeatureFlags().isEnabled(FeatureFlag.SearchDoctorsPreFilters)
  return function navigateToSearchDoctors(specialty: SpecialtyTag) {
    setFilterMedicalSpecialty(specialty)
    navigation.navigate(selectedLocation || hasPreFilters ? 'DoctorsList' : 'LocationSelection')
  }
}

/** Leads to the doctors of a specialty, or first to the choice of how to be seen. */
export function usePickSpecialty() {
  const navigation = useEsNavigation()
  const navigateToSearchDoctors = useNavigateToSearchDoctors()
  return (tag: SpecialtyTag) => {
    if (appointmentTypesOf(tag.code).length === 1) return navigateToSearchDoctors(tag)
    setFilterMedicalSpecialty(tag)
    navigation.navigate('AppointmentTypeScreen', { tag })
  }
}

import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useEsConfig } from '../../../config'
import { useEsNavigation } from '../../../typed'
import { searchDoctors } from '../../doctors/results/doctorsIndex'
import { clinicZirIdsOf, isClinic } from '../../doctors/results/merging'
import { useAuthorization } from '../useAuthorization'
import { startsStay } from '../steps'

/** What a press on a clinic, a hospital or a doctor does. */
export function useChoosePlace() {
  const navigation = useEsNavigation()
  const config = useEsConfig()
  const { trackEvent } = useTracking()
  const { request, update } = useAuthorization()
  const { guard, isSending } = useSendGuard()

  async function mayHaveDoctors(hospital: DoctorSearchResult) {
    const clinicZirIds = clinicZirIdsOf(hospital)
    if (!clinicZirIds.length) return false
    // After a failure the doctors' own screen asks again, and can be skipped.
    const found = await searchDoctors(config, { filters: { clinicZirIds } }).catch(() => undefined)
    return found?.some((result) => !isClinic(result)) ?? true
  }

  /** Neither another clinic does, nor a doctor who was picked at another hospital. */
  function comesAlong({ kivoId }: DoctorSearchResult) {
    const { performer, hospital: before } = request
    if (!performer || isClinic(performer)) return false
    if (!before || before.kivoId === kivoId) return true
    return !clinicZirIdsOf(before).some((id) => id === performer.clinicZirId)
  }

  const chooseHospital = (hospital: DoctorSearchResult) =>
    guard(async () => {
      update({ hospital, ...(!comesAlong(hospital) && { performer: null }) })
      const next = (await mayHaveDoctors(hospital))
        ? 'AuthorizationDoctorSearch'
        : 'AuthorizationInformationForm'
      navigation.navigate(next)
    })

  function choosePerformer(performer: DoctorSearchResult) {
    update({ performer })
    navigation.navigate('AuthorizationInformationForm')
  }

  function handleSelectPerformer(result: DoctorSearchResult) {
    const item = {
      performer_id: result.kivoId,
      performer_is_point_of_service: result.isPointOfService,
      doctor_name: result.professionalName,
      clinic_name: result.networkName,
      clinic_zir_id: result.clinicZirId,
    }
    trackEvent({ name: 'search_result_clicked', properties: { item, name: 'authorization_performer' } })
    if (startsStay(request, result)) return chooseHospital(result)
    // A clinic, or a doctor of one, takes the place of a hospital that was picked before, and ends the stay.
    update({ hospital: null, hospitalizationDate: null, hospitalizationOvernightStay: null })
    return choosePerformer(result)
  }

  return { isBusy: isSending, chooseHospital, choosePerformer, handleSelectPerformer }
}

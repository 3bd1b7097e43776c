import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useEsConfig } from '../../../config'
import { useEsNavigation } from '../../../typed'
import { searchDoctors } from '../../doctors/results/doctorsIndex'
import { isClinic } from '../../doctors/results/merging'
import { useAuthorization } from '../useAuthorization'
import { startsStay } from '../steps'

/** What a press on a clinic, a hospital or a doctor does. */
export function useChoosePlace() {
  const navigation = useEsNavigation()
  const config = useEsConfig()
  const { trackEvent } = useTracking()
  const { request, update } = useAuthorization()
  const { guard, isSending } = useSendGuard()

  async function mayHaveDoctors({ clinicZirId }: DoctorSearchResult) {
    if (!clinicZirId) return false
    // After a failure the doctors' own screen asks again, and can be skipped.
    const found = await searchDoctors(config, { filters: { clinicZirId } }).catch(() => undefined)
    return found?.some((result) => !isClinic(result)) ?? true
  }

  const chooseHospital = (hospital: DoctorSearchResult) =>
    guard(async () => {
      // A doctor who was picked at another hospital doesn't come along.
      const isMoving = request.hospital && request.hospital.kivoId !== hospital.kivoId
      const losesDoctor = isMoving && request.performer?.clinicZirId === request.hospital?.clinicZirId
      update({ hospital, ...(losesDoctor && { performer: null }) })
      const next = (await mayHaveDoctors(hospital))
        ? 'AuthorizationDoctorSearch'
        : 'AuthorizationInformationForm'
      if (navigation.isFocused()) navigation.navigate(next)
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
    return startsStay(request, result) ? chooseHospital(result) : choosePerformer(result)
  }

  return { isBusy: isSending, chooseHospital, choosePerformer, handleSelectPerformer }
}

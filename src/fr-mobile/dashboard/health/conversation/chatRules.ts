import { useMemo } from 'react'
import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { FeatureFlagItem } from '@/api-sdk/fr/records/user'
import { adjustDateToParisTimezone } from '@/foundation/parisTime'

type Specialty = MedicalConversationSpecialty | undefined

const { Psychology, GeneralMedicine, Pediatrics } = MedicalConversationSpecialty
/** Their professionals may have to call the member. */
const CALLING_SPECIALTIES: Specialty[] = [Psychology, GeneralMedicine, Pediatrics]
const OPENING_HOUR = 7

/** The flag may name the only specialties in which the assistant answers. */
export const useDoctorAiEnabled = (features: FeatureFlagItem[] | null | undefined, specialty: Specialty) =>
  useMemo(
    () =>
      (features ?? []).some(({ name, isActive, featureMetadata }) => {
        const only = featureMetadata?.restrictedSpecialty
        return name === 'clinic_doctor_ai' && isActive && (!Array.isArray(only) || only.includes(specialty))
      }),
    [features, specialty],
  )

/** False while the member's profile loads. */
export function useChatRequirePhoneNumber(specialty: Specialty) {
  const { data: clinicUser } = useClinicUserQuery()
  return CALLING_SPECIALTIES.includes(specialty) && clinicUser !== undefined && !clinicUser.phone
}

/** The doctors are away from midnight to 7 in Paris, wherever the phone is. */
export const checkIfDoctorUnavailable = () => adjustDateToParisTimezone(new Date()).getHours() < OPENING_HOUR

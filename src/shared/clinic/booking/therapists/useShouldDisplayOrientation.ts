import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import { useClinicConfigurationContext } from '../../ClinicConfiguration'

/** The app must offer orientation sessions, and the member must be known to have access to them. */
export function useShouldDisplayOrientation() {
  const { isOrientationEnabled } = useClinicConfigurationContext()
  const { data: clinicUser } = useClinicUserQuery()
  return isOrientationEnabled && clinicUser?.properties?.hasAccessToOrientation === true
}

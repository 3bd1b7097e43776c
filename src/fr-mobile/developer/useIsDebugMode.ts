import { useCurrentUserId } from '@/api-sdk/core'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { isInternalBuild } from '@/platform/settings'
import { usePreferences } from '@/shared/common-mobile/store/preferences'
import { useIsWhitelisted } from '@/shared/common-mobile/trusted-network/useIsWhitelisted'
import { useFrConfig } from '../config'

/** Whether the developer's rows show: for staff, on an office's network, in internal mode or an internal build. */
export function useIsDebugMode() {
  const { isDogfoodEnabled } = usePreferences()
  const { TRUSTED_IPS, API_HOST } = useFrConfig()
  const isWhitelisted = useIsWhitelisted(TRUSTED_IPS, API_HOST)
  const isStaff = useCapabilitiesQuery(useCurrentUserId()).data?.duDoziza === true
  return isDogfoodEnabled || isWhitelisted || isStaff || isInternalBuild
}

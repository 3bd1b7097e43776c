import { useInsuranceProfileQuery } from '@/api-sdk/be/privacy'
import { useCurrentUserId } from '@/api-sdk/core'
import { BaseWhoseCaresCanISeeScreen } from '@/shared/common-mobile/privacy/BaseWhoseCaresCanISee'
import { usePrivacyPage } from './usePrivacyPage'

export default function WhoseCaresCanISeeScreen() {
  const profile = useInsuranceProfileQuery(useCurrentUserId())
  const { props, placeholder } = usePrivacyPage(profile)
  if (!props || !profile.data) return placeholder
  return <BaseWhoseCaresCanISeeScreen {...props} currentInsuranceProfileId={profile.data.id} />
}

import { useUserRelatedProfilesQuery } from '@/api-sdk/be/privacy'
import { useCurrentUserId } from '@/api-sdk/core'
import { BasePrivacySettings } from '@/shared/common-mobile/privacy/BasePrivacySettings'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useBeNavigation } from '../../../typed'

export function BeneficiaryPrivacySettings() {
  const navigation = useBeNavigation()
  const relatives = useUserRelatedProfilesQuery(useCurrentUserId())
  if (!relatives.data) return <PendingSection queries={[relatives]} />
  return <BasePrivacySettings relatedProfiles={relatives.data} onOpen={(name) => navigation.navigate(name)} />
}

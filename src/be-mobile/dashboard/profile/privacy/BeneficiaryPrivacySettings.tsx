import { useUserRelatedProfilesQuery } from '@/api-sdk/be/privacy'
import { useCurrentUserId } from '@/api-sdk/core'
import { BasePrivacySettings } from '@/shared/common-mobile/privacy/BasePrivacySettings'
import { useBeNavigation } from '../../../typed'
import { Pending } from './Pending'

export function BeneficiaryPrivacySettings() {
  const navigation = useBeNavigation()
  const relatives = useUserRelatedProfilesQuery(useCurrentUserId())
  if (!relatives.data) return <Pending query={relatives} />
  return <BasePrivacySettings relatedProfiles={relatives.data} onOpen={(name) => navigation.navigate(name)} />
}

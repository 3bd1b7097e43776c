import {
  hasSet,
  type PrivacyChange,
  type PrivacySetting,
  type RelatedProfile,
} from '@/api-sdk/common/privacy'
import type { Id } from '@/api-sdk/core'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'

/** What both pages are given, once it has loaded. */
export interface PrivacyPageProps {
  currentUserId: Id
  relatedProfiles: RelatedProfile[]
  /** Those that the member has made, and those that others have made about the member. */
  privacySettings: PrivacySetting[]
  /** Rejects when the change isn't stored. */
  setPrivacySetting(change: PrivacyChange): Promise<unknown>
}

/** How the member sees a relative's cares. The relative's refusal holds over the member's own choice. */
export function sightOf(
  relative: RelatedProfile,
  member: { userId: Id; id: Id },
  settings: PrivacySetting[],
) {
  const { ForbidsAccessToInsuranceData, HidesInsuranceData } = BeneficiaryPrivacySettingType
  if (hasSet(settings, relative.userId, ForbidsAccessToInsuranceData, member.id)) return 'cantShow'
  return hasSet(settings, member.userId, HidesInsuranceData, relative.id) ? 'hidden' : 'visible'
}

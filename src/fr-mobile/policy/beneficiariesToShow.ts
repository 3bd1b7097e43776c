import type { PrivacySetting } from '@/api-sdk/common/privacy'
import type { Id } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { sightOf } from '@/shared/common-mobile/privacy/settings'
import { isMember } from './isMember'

const profileOf = ({ insuranceProfileId: id, userId, firstName }: Beneficiary) => ({
  id,
  userId,
  firstName: firstName ?? '',
})

/**
 * Whose cares the member may see. While the privacy settings aren't known, those of nobody who may have chosen some: that
 * takes an account, which a teenager can have too.
 */
export function beneficiariesToShow(
  household: readonly Beneficiary[],
  userId: Id | null,
  settings: PrivacySetting[] | undefined,
) {
  const member = household.find((one) => isMember(one, userId))
  return household.filter((one) => {
    if (one === member) return true
    if (!member || !settings) return one.type === 'child' && !one.hasAccount
    return sightOf(profileOf(one), profileOf(member), settings) === 'visible'
  })
}

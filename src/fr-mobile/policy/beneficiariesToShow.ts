import type { PrivacySetting } from '@/api-sdk/common/privacy'
import type { Id } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { hasEnded, readToday } from '@/foundation/dates'
import { sightOf } from '@/shared/common-mobile/privacy/settings'
import { isMember } from './isMember'

const profileOf = ({ insuranceProfileId: id, userId, firstName }: Beneficiary) => ({
  id,
  userId,
  firstName: firstName ?? '',
})

/** The relatives who go on without somebody have let them see what they shared, and not what follows. */
const hasLeftBefore = (day: string, { type, endDate }: Beneficiary) =>
  type !== 'primary' && !!endDate && hasEnded(endDate, day)

/**
 * Whose cares of that day the member may see. While the privacy settings aren't known, those of nobody who may have
 * chosen some: that takes an account, which a teenager can have too.
 */
export function beneficiariesToShow(
  household: readonly Beneficiary[],
  userId: Id | null,
  settings: PrivacySetting[] | undefined,
  day = readToday(),
) {
  const member = household.find((one) => isMember(one, userId))
  if (member && hasLeftBefore(day, member)) return [member]
  return household.filter((one) => {
    if (one === member) return true
    if (!member || !settings) return one.type === 'child' && !one.hasAccount
    return sightOf(profileOf(one), profileOf(member), settings) === 'visible'
  })
}

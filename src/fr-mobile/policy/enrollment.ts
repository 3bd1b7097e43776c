import type { EnrollmentType } from '@/api-sdk/fr/enums/members'
import type { Beneficiary, InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'

type Profile = Pick<InsuranceProfile, 'currentEnrollmentType' | 'lastEnrollmentType'>

const isRelative = (type: EnrollmentType | null | undefined) => type === 'partner' || type === 'child'

/** The policy's holder, also once the cover has ended. */
export const isPrimary = (profile: Profile) =>
  (profile.currentEnrollmentType ?? profile.lastEnrollmentType) === 'primary'

export const holderOf = <Person extends Pick<Beneficiary, 'type'>>(family: readonly Person[]) =>
  family.find(({ type }) => type === 'primary')

/** A relative of the holder, also once the cover has ended. */
export const isBeneficiary = (profile: Profile) =>
  isRelative(profile.currentEnrollmentType ?? profile.lastEnrollmentType)

interface Enrollment {
  type: EnrollmentType | null | undefined
  isEnded: boolean
}

/**
 * A household can share one record of its address, and whoever changes that moves all of them. The holder may, and a
 * partner who is covered: as far as we know, they live with the others. A grown-up child or a former partner may not, so
 * their new address becomes a record of their own.
 */
export const movesHousehold = ({ type, isEnded }: Enrollment) =>
  !isRelative(type) || (type === 'partner' && !isEnded)

type Listed = Pick<Beneficiary, 'isEnded' | 'isCancelled' | 'type' | 'insuranceProfileId'>

/** The holder stays in the family's list after the policy's end. */
export const isBeneficiaryActive = ({ isEnded, isCancelled, type, insuranceProfileId }: Listed) =>
  ((!isEnded && !isCancelled) || type === 'primary') && Boolean(insuranceProfileId)

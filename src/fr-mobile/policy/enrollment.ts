import type { Beneficiary, InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'

type Profile = Pick<InsuranceProfile, 'currentEnrollmentType' | 'lastEnrollmentType'>

const isRelative = (type: Profile['lastEnrollmentType']) => type === 'partner' || type === 'child'

/** The policy's holder, also once the cover has ended. */
export const isPrimary = (profile: Profile) =>
  (profile.currentEnrollmentType ?? profile.lastEnrollmentType) === 'primary'

export const isActivePartner = (profile: Profile) => profile.currentEnrollmentType === 'partner'

export const isInactiveBeneficiary = (profile: Profile) =>
  !profile.currentEnrollmentType && isRelative(profile.lastEnrollmentType)

export const isBeneficiary = (profile: Profile) =>
  isRelative(profile.currentEnrollmentType) || isInactiveBeneficiary(profile)

type Listed = Pick<Beneficiary, 'isEnded' | 'isCancelled' | 'type' | 'insuranceProfileId'>

/** The holder stays in the family's list after the policy's end. */
export const isBeneficiaryActive = ({ isEnded, isCancelled, type, insuranceProfileId }: Listed) =>
  ((!isEnded && !isCancelled) || type === 'primary') && Boolean(insuranceProfileId)

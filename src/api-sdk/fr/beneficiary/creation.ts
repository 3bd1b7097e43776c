import { Logger } from '@/foundation/logger'
import { convertObjectKeysToSnakeCase, mutation, url, type Id, type Tools } from '../../core'
import type { Beneficiary } from '../records/insuranceProfile'
import type { Policy } from '../records/policy'
import { beneficiariesAddAction, beneficiariesUpdateByIpIdAction } from '../store/beneficiaries'
import { policySyncAction } from '../store/resources'

export interface NewBeneficiary extends Partial<
  Pick<
    Beneficiary,
    'birthDate' | 'firstName' | 'lastName' | 'ssn' | 'type' | 'currentSettlementIban' | 'startDate'
  >
> {
  /** The insurance profile of a child who has one already. */
  id?: Id
  referentSsns: string[]
  lang: string
  /** For a child who stays covered beyond the usual age. */
  childBeneficiaryEligibilityExtension?: {
    hasEligibilityExtension: boolean
    eligibilityExtensionProofLink: string
    eligibilityExtensionEndDate: string
  }
}

interface Enrolled {
  id: number
  insuranceProfile: { id: number; user?: { id: number } | null; userId: number }
  policy: Policy
}

function toEnrollmentBody(policyId: Id, person: NewBeneficiary) {
  const { firstName, lastName, currentSettlementIban: account } = person
  const extension = person.childBeneficiaryEligibilityExtension
  return {
    type: person.type,
    start_date: person.startDate,
    policy_id: policyId,
    insurance_profile_params: {
      ssn: person.ssn === '' ? null : person.ssn,
      referent_ssns: person.referentSsns,
    },
    user_params: {
      first_name: firstName,
      last_name: lastName,
      birth_date: person.birthDate,
      lang: person.lang,
    },
    child_beneficiary_eligibility_extension_params: extension && {
      has_child_beneficiary_eligibility_extension: extension.hasEligibilityExtension,
      child_beneficiary_eligibility_extension_proof_link: extension.eligibilityExtensionProofLink,
      child_beneficiary_eligibility_extension_end_date: extension.eligibilityExtensionEndDate,
    },
    settlement_iban_params: account
      ? { type: 'settlement', name: `${firstName} ${lastName}`, iban: account.iban }
      : undefined,
    expand: `insurance_profile.user${account ? '.current_settlement_iban' : ''},policy`,
  }
}

/** The person is enrolled by now: to report a failure here would make the member add them twice. */
function copyToStore(enrolled: Enrolled, { dispatch }: Tools) {
  try {
    const insuranceProfileId = enrolled.insuranceProfile.id
    dispatch(beneficiariesUpdateByIpIdAction({ insuranceProfileId, update: { id: enrolled.id } }))
    dispatch(beneficiariesAddAction([convertObjectKeysToSnakeCase(enrolled)]))
    dispatch(policySyncAction(convertObjectKeysToSnakeCase(enrolled.policy)))
  } catch (error) {
    Logger.error('Failed to copy a new beneficiary to the store', { error })
  }
}

export type CreatedBeneficiary = Pick<Beneficiary, 'id' | 'insuranceProfileId' | 'userId'>

interface Creation {
  policyId: Id
  /** The store keeps no copy of a policy in portability. */
  isPortability: boolean
  tmpBeneficiary: NewBeneficiary
}

export const useCreateBeneficiaryMutation = mutation({
  ifLost: 'callerAsks',
  async send(
    { policyId, isPortability, tmpBeneficiary: person }: Creation,
    tools,
  ): Promise<CreatedBeneficiary> {
    const enrolled = await (person.id
      ? tools.api.post(url<Enrolled>`/policies/${policyId}/add_legacy_child_beneficiary`, {
          insurance_profile_id: person.id,
          expand: 'insurance_profile,policy',
        })
      : tools.api.post(url<Enrolled>`/enrollments`, toEnrollmentBody(policyId, person)))
    if (!isPortability) copyToStore(enrolled, tools)
    const { id: insuranceProfileId, user, userId } = enrolled.insuranceProfile
    return { id: enrolled.id, insuranceProfileId, userId: user?.id ?? userId }
  },
  refresh: 'all',
  waits: true,
})

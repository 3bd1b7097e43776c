import type { AddBeneficiaryForm } from '@/api-sdk/fr/beneficiary/adding'
import * as codes from '@/api-sdk/fr/enums/errorCodes'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { getAge } from '@/foundation/dates'
import { ADULT_AGE, isUnderAgeOf, MINIMUM_SSN_AGE } from '../../../identity/family'
import { isLeavingPolicy } from '../../../policy/coverPeriod'
import type { TmpBeneficiary } from '../../../store/tmpBeneficiary'
import type { Refusal } from './feature'
import type { Offer } from './offer'

type Named = Pick<TmpBeneficiary, 'firstName' | 'lastName' | 'birthDate'>

export const identityOf = ({ firstName, lastName, birthDate }: Named) =>
  [firstName, lastName, birthDate].join('|').toLowerCase()

/** The question on dependants is for a member who covers nobody yet. */
export const firstStep = (covered: Beneficiary[]) =>
  covered.some(({ type }) => type !== 'primary') ? 'AddBeneficiaryHome' : 'AddDependent'

/** The form that the server has kept, unless it is about somebody who has been added since. */
export function fromSavedForm(form: AddBeneficiaryForm | null | undefined, family: Named[]) {
  if (!form || family.some((person) => identityOf(person) === identityOf(form))) return undefined
  const { enrollmentType, birthDate, startDate, ssn, settlementIban, ...rest } = form
  return {
    ...rest,
    type: enrollmentType,
    birthDate: birthDate || undefined,
    startDate: startDate || undefined,
    ssn: ssn ?? undefined,
    currentSettlementIban: settlementIban ? { iban: settlementIban } : undefined,
  } satisfies TmpBeneficiary
}

export function afterIdentity(type: TmpBeneficiary['type'], birthDate: string) {
  if (type !== 'child') return 'AddBeneficiaryPartnerStartDate'
  return getAge(birthDate) > MINIMUM_SSN_AGE ? 'AddBeneficiaryChildSSN' : 'AddBeneficiaryAttachedParent'
}

/** An adult's care is no business of their parents, who can't consent to its reminders either. */
export const afterChildNumber = (birthDate: string | null = null) =>
  isUnderAgeOf({ birthDate }, ADULT_AGE)
    ? 'AddChildBeneficiaryProactiveCareConsent'
    : 'AddBeneficiaryChildStartDate'

export const confirmationFor = (type: TmpBeneficiary['type']) =>
  type === 'child' ? 'AddBeneficiaryChildConfirmation' : 'AddBeneficiaryPartnerConfirmation'

type Billing = Pick<Offer, 'settings' | 'account' | 'cost' | 'isBilled' | 'needsSignature'>

/** Nothing is arranged for a first month that is free. */
export function afterStartDate(
  { type, childBeneficiaryEligibilityExtension: extension }: TmpBeneficiary,
  offer: Billing,
) {
  const hasToPay = offer.isBilled && !offer.cost.isFreeAfterDiscount()
  const needsContract = hasToPay && !offer.settings.directBillingContract?.isSigned
  // After a payment by card the server enrols from the saved form, which has no room for the proof.
  if (extension && needsContract && !offer.account) return 'AddBeneficiaryError'
  return offer.needsSignature || needsContract ? 'AddBeneficiaryDirectBillingSummary' : confirmationFor(type)
}

/** Whoever is about to leave the policy hasn't just joined it, and the server wouldn't add them again. */
const findSame =
  (isLeaving: boolean) =>
  <Person extends Named & Pick<Beneficiary, 'endDate'>>(
    covered: Person[],
    person: Named,
    policy: Pick<Policy, 'endDate'> | null | undefined,
  ) =>
    // Until the policy is known, nobody can tell whether they leave it or end with it.
    policy === undefined
      ? undefined
      : covered.find(
          (one) => identityOf(one) === identityOf(person) && isLeavingPolicy(policy, one) === isLeaving,
        )

/** After a card payment the app knows no id: the server enrols the person some time later. */
export const findNewcomer = findSame(false)
export const findLeaving = findSame(true)

/** A child beyond the usual age needs a proof, which only the support can judge. */
export function reasonOf(
  { kivocode, type }: Refusal = {},
  person?: Pick<TmpBeneficiary, 'childBeneficiaryEligibilityExtension'>,
) {
  if (kivocode === codes.BENEFICIARY_ALREADY_ENROLLED_ERROR_CODE && type === 'enrollment')
    return 'alreadyEnrolled'
  if (kivocode === codes.CANNOT_CREATE_ENROLLMENT_USER_ALREADY_COVERED_AS_INDIVIDUAL)
    return 'alreadyCoveredAsIndividual'
  if (kivocode === codes.SSN_ALREADY_EXISTS_ERROR_CODE) return 'ssnAlreadyExists'
  return person?.childBeneficiaryEligibilityExtension ? 'extended' : 'unknown'
}

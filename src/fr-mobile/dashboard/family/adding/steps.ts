import type { AddBeneficiaryForm } from '@/api-sdk/fr/beneficiary/adding'
import * as codes from '@/api-sdk/fr/enums/errorCodes'
import type { DirectBillingSettings } from '@/api-sdk/fr/individual/directBilling'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { getAge } from '@/foundation/dates'
import { MINIMUM_SSN_AGE } from '../../../identity/family'
import type { TmpBeneficiary } from '../../../store/tmpBeneficiary'
import type { Refusal } from './feature'

type Named = Pick<TmpBeneficiary, 'firstName' | 'lastName' | 'birthDate'>

export const identityOf = ({ firstName, lastName, birthDate }: Named) =>
  [firstName, lastName, birthDate].join('|').toLowerCase()

/** The question on dependants is for a member who covers nobody yet. */
export const firstStep = (covered: Beneficiary[]) =>
  covered.some(({ type }) => type !== 'primary') ? 'AddBeneficiaryHome' : 'AddDependent'

/** The form that the server has kept, unless it is about somebody who has been added since. */
export function fromSavedForm(form: AddBeneficiaryForm | null | undefined, covered: Named[]) {
  if (!form || covered.some((person) => identityOf(person) === identityOf(form))) return undefined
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

export const confirmationFor = (type: TmpBeneficiary['type']) =>
  type === 'child' ? 'AddBeneficiaryChildConfirmation' : 'AddBeneficiaryPartnerConfirmation'

/** The contract by which the member pays the base price. An older one may be there though the payslip or a leave bears it. */
export const contractToSign = (
  { contractIsDirectBilling, directBillingContract }: DirectBillingSettings,
  isCoveredOnUnpaidLeave: boolean,
) => (contractIsDirectBilling && !isCoveredOnUnpaidLeave ? directBillingContract : null)

interface Billing {
  settings: DirectBillingSettings
  isFree: boolean
  isCoveredOnUnpaidLeave: boolean
  /** A part of the price is taken from an account, and its mandate has to be signed first. */
  needsSignature: boolean
}

export function afterStartDate(type: TmpBeneficiary['type'], billing: Billing) {
  const { contractIsDirectBilling, directBillingContract } = billing.settings
  const hasToPay = contractIsDirectBilling && !billing.isFree && !billing.isCoveredOnUnpaidLeave
  if (billing.needsSignature || (hasToPay && !directBillingContract?.isSigned))
    return 'AddBeneficiaryDirectBillingSummary'
  return confirmationFor(type)
}

/** After a card payment the app knows no id: the server enrols the person some time later. */
export const findNewcomer = <Person extends Named>(covered: Person[], person: Named) =>
  covered.find((one) => identityOf(one) === identityOf(person))

export function reasonOf({ kivocode, type }: Refusal = {}) {
  if (kivocode === codes.BENEFICIARY_ALREADY_ENROLLED_ERROR_CODE && type === 'enrollment')
    return 'alreadyEnrolled'
  if (kivocode === codes.CANNOT_CREATE_ENROLLMENT_USER_ALREADY_COVERED_AS_INDIVIDUAL)
    return 'alreadyCoveredAsIndividual'
  return kivocode === codes.SSN_ALREADY_EXISTS_ERROR_CODE ? 'ssnAlreadyExists' : 'unknown'
}

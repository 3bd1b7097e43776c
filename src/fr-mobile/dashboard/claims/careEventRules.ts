import { OutOfPocketReason } from '@/api-sdk/fr/enums/careEvents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { FrT, FrTextKey } from '../../typed'
import { isPharmacyEventWithPHNClaims } from '../../policy/claim/missingInfo'

export type NamedBeneficiary = Pick<Beneficiary, 'insuranceProfileId' | 'firstName'>

export const isCareEventCovered = (careEvent: CareEventPublic, checkPharmacy = true) =>
  !checkPharmacy ||
  !isPharmacyEventWithPHNClaims(careEvent) ||
  !careEvent.outOfPocket?.some(({ reason }) => reason === OutOfPocketReason.NotCovered)

const OUT_OF_POCKET_TEXTS: Record<OutOfPocketReason, FrTextKey> = {
  above_guarantees: 'frShared:careEventReimbursements.oop.aboveCoverage',
  out_of_pds: 'frShared:careEventReimbursements.oop.outOfPds',
  not_covered: 'frShared:careEventReimbursements.oop.notCovered',
  unjustified_excess_fees: 'frShared:careEventReimbursements.oop.unjustifiedExcessFees',
}

export function getOutOfPocketDisplayData(reason: OutOfPocketReason | null | undefined, t: FrT) {
  const key = reason && OUT_OF_POCKET_TEXTS[reason]
  return key ? t(key) : undefined
}

export const hasCaresFromMultipleBeneficiaries = (careEvents: readonly CareEventPublic[]) =>
  new Set(careEvents.map((careEvent) => careEvent.insuranceProfileId)).size > 1

interface Household {
  careEvent: CareEventPublic
  beneficiaries: readonly NamedBeneficiary[] | null | undefined
}

export const getCareEventBeneficiaryFirstName = ({ careEvent, beneficiaries }: Household) =>
  beneficiaries?.find((person) => person.insuranceProfileId === careEvent.insuranceProfileId)?.firstName

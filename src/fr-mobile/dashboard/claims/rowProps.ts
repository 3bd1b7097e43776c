import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { getCareEventBeneficiaryFirstName, type NamedBeneficiary } from './careEventRules'

export type Beneficiaries = readonly NamedBeneficiary[] | null | undefined

/** Somebody who is alone on their policy needn't read their own name in every row. */
export const getNameToShow = (careEvent: CareEventPublic, beneficiaries: Beneficiaries) =>
  beneficiaries && beneficiaries.length > 1
    ? getCareEventBeneficiaryFirstName({ careEvent, beneficiaries })
    : undefined

export const areBeneficiariesEqual = (before: Beneficiaries, after: Beneficiaries) =>
  (before?.length ?? 0) === (after?.length ?? 0) &&
  (before ?? []).every(
    ({ insuranceProfileId, firstName }, index) =>
      insuranceProfileId === after?.[index]?.insuranceProfileId && firstName === after[index].firstName,
  )

/** For `memo`: a new list of the same people doesn't redraw a row. */
export function areRowPropsEqual<Props extends { beneficiaries?: Beneficiaries }>(
  before: Props,
  after: Props,
) {
  // A recycled row may be handed a prop that it didn't have.
  const names = Object.keys({ ...before, ...after }) as (keyof Props)[]
  return (
    areBeneficiariesEqual(before.beneficiaries, after.beneficiaries) &&
    names.every((name) => name === 'beneficiaries' || before[name] === after[name])
  )
}

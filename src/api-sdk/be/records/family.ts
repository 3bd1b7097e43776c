import { orElse, type FieldShapes } from '../../core/shape'
import { personShape, type Person } from './user'

export const DEPENDENT_TYPES = ['primary', 'partner', 'child'] as const
export type DependentType = (typeof DEPENDENT_TYPES)[number]

/** Cares, stays and illnesses name a person by this id; documents, requests and debts by the user's. */
export interface InsuranceProfile {
  id: number
  /** On the hospital card. */
  assurCardNumber: string | null
  /** On the pharmacy card. */
  assurPharmaId: string | null
  mutuality: { label: string } | null
}

export const insuranceProfileShape: FieldShapes<InsuranceProfile> = {
  id: 'number',
  'assurCardNumber?': 'string',
  'assurPharmaId?': 'string',
  'mutuality?': orElse({ label: 'string' }, null),
}

/** One person's place on the policy. The member has one too. */
export interface BeDependent {
  /** The id of the enrolment, not of the person. */
  id: number
  type: DependentType
  /** The day on which the person's cover starts. */
  startDate: string | null
  user: Person & { lastSettlementIban?: { iban: string } | null }
  insuranceProfile?: InsuranceProfile | null
}

export const dependentShape: FieldShapes<BeDependent> = {
  id: 'number',
  type: 'string',
  'startDate?': 'string',
  user: { ...personShape, 'lastSettlementIban?': orElse({ iban: 'string' }, null) },
  'insuranceProfile?': insuranceProfileShape,
}

import type { FieldShapes } from '../../core/shape'
import { flexbenCoverageShape, type FlexbenCoverage } from './contract'
import type { DependentType } from './family'
import type { Person } from './user'

/** Somebody who isn't on the policy yet has neither id. */
export interface LinkedDependent extends Pick<Person, 'firstName' | 'lastName' | 'gender' | 'birthDate'> {
  userId?: number
  enrollmentId?: number
  type: DependentType
}

/** One cover of a flexible-benefits plan, and who gets it. */
export interface FlexbenLinkingEntry {
  coverage: FlexbenCoverage
  category: 'adult' | 'child'
  dependent: LinkedDependent | null
}

export const linkingEntryShape: FieldShapes<FlexbenLinkingEntry> = {
  coverage: flexbenCoverageShape,
  category: 'string',
  'dependent?': {
    'userId?': 'number',
    'enrollmentId?': 'number',
    type: 'string',
    firstName: 'string',
    lastName: 'string',
    'gender?': 'string',
    'birthDate?': 'string',
  },
}

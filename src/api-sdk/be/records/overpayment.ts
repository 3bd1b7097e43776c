import { orElse, type FieldShapes } from '../../core/shape'

export interface OverpaymentBalance {
  userId: number
  userFirstName: string
  /** Below zero, the person owes the insurer that much. */
  balanceInCents: number
  balanceOverpaymentType: string | null
  lastOverpaymentEvent: {
    eventCreatedAt: string | null
    careActDate: string | null
    comment: string | null
  } | null
}

const balanceShape: FieldShapes<OverpaymentBalance> = {
  userId: 'number',
  userFirstName: orElse('string', ''),
  balanceInCents: 'number',
  'balanceOverpaymentType?': 'string',
  'lastOverpaymentEvent?': { 'eventCreatedAt?': 'string', 'careActDate?': 'string', 'comment?': 'string' },
}

/** The member's own balance, with those of the people they answer for. */
export interface FamilyBalance extends OverpaymentBalance {
  dependents: OverpaymentBalance[]
}

export const familyBalanceShape: FieldShapes<FamilyBalance> = {
  ...balanceShape,
  dependents: orElse([balanceShape], []),
}

import { query, url, type Id } from '../../core/endpoints'
import { orElse, orZero, wholeList, type FieldShapes } from '../../core/shape'
import { QueryKeyTag } from '../keys'

/** One act of a quote. "Ss" is the public scheme, "covered" is Kivo's share. */
export interface QuoteLine {
  id: number
  desc: string
  totalAmount: number
  totalReimbursement: number
  coveredAmount: number
  otherInsurerReimbursedAmount: number
  ssBase: number
  /** In per cent. */
  ssPaymentRate: number
  isOptamOrSecteur1: 'yes' | 'no' | 'unknown'
}

const quoteLineShape: FieldShapes<QuoteLine> = {
  id: 'number',
  desc: 'string',
  totalAmount: 'number',
  totalReimbursement: 'number',
  coveredAmount: orZero,
  otherInsurerReimbursedAmount: orZero,
  ssBase: 'number',
  ssPaymentRate: 'number',
  isOptamOrSecteur1: orElse('string', 'unknown'),
}

export interface Quote {
  id: number
  totalAmount?: number | null
  totalReimbursement: number
  totalReimbursementWithOption?: number | null
  ssAmount: number
  coveredAmount: number
  otherInsurerAmount: number
  /** What is left for the member. */
  userAmount?: number | null
  emailSentAt: string | null
  lines: QuoteLine[]
}

const quoteShape: FieldShapes<Quote> = {
  id: 'number',
  'totalAmount?': 'number',
  totalReimbursement: 'number',
  'totalReimbursementWithOption?': 'number',
  ssAmount: orZero,
  coveredAmount: orZero,
  otherInsurerAmount: orZero,
  'userAmount?': 'number',
  'emailSentAt?': 'string',
  lines: wholeList(quoteLineShape),
}

export const useQuotesCoverageComputationResultGroupsQuotesQuery = query((qccrgId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, 'quotesConverageComputationResultGroup', { qccrgId }, 'quotes'],
  get: url<Quote[]>`/quotes_coverage_computation_result_groups/${qccrgId}/quotes`,
  shape: wholeList(quoteShape),
}))

import type { Quote, QuoteLine } from '@/api-sdk/fr/insurance/quotes'

/** Who pays what, in cents. */
export interface Split {
  ss: number
  otherInsurer: number
  kivo: number
  leftover: number
}

export const getQuoteTotal = ({ totalAmount, lines }: Quote) =>
  totalAmount ?? lines.reduce((sum, line) => sum + line.totalAmount, 0)

export const splitQuote = (quote: Quote): Split => ({
  ss: quote.ssAmount,
  otherInsurer: quote.otherInsurerAmount,
  kivo: quote.coveredAmount,
  leftover: quote.userAmount ?? getQuoteTotal(quote) - quote.totalReimbursement,
})

/** The public share may hold a fraction of a cent: it is rounded only when it is written. */
export const splitLine = (line: QuoteLine): Split => ({
  ss: ((line.ssBase ?? 0) * (line.ssPaymentRate ?? 0)) / 100,
  otherInsurer: line.otherInsurerReimbursedAmount,
  kivo: line.coveredAmount,
  leftover: line.totalAmount - line.totalReimbursement,
})

/** The parts of the bar, in per cent. Without a price, it is grey from end to end. */
export function toShares({ ss, otherInsurer, kivo, leftover }: Split, total: number | undefined) {
  if (!total) return { leftoverPercent: 100, isLeftoverNeutral: true }
  const share = (amount: number) => (amount * 100) / total
  return {
    ssPercent: share(ss),
    otherInsurerPercent: share(otherInsurer),
    kivoPercent: share(kivo),
    leftoverPercent: share(leftover),
  }
}

export function compareWithOption(quote: Quote) {
  const { totalReimbursement, totalReimbursementWithOption } = quote
  const outcome = (reimbursed: number) => ({ reimbursed, leftover: getQuoteTotal(quote) - reimbursed })
  return {
    without: outcome(totalReimbursement),
    with: outcome(totalReimbursementWithOption ?? totalReimbursement),
  }
}

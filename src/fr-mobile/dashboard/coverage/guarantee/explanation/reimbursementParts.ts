import { FLAT_RATE_CHARGE } from '../../../../policy/flatRateCharge'

/** The share of the BRSS that the public scheme pays. */
export const SECU_BRSS_PERCENTAGE = 0.7

export interface Sample {
  totalCents: number
  brssCents: number
  /** In times the BRSS: 4 is 400 %. */
  coverage: number
}

/** Nothing is rounded here. */
export function getReimbursementParts({ totalCents, brssCents, coverage }: Sample) {
  const maxReimbursementCents = brssCents * coverage
  const ss = Math.min(SECU_BRSS_PERCENTAGE * brssCents, totalCents) - FLAT_RATE_CHARGE
  const kivo = Math.min(maxReimbursementCents, totalCents) - ss - FLAT_RATE_CHARGE
  const user = totalCents - ss - kivo
  const share = (cents: number) => (cents / totalCents) * 100
  return {
    amountCents: { maxReimbursementCents, ss, kivo, user },
    percentage: { ss: share(ss), kivo: share(kivo), user: share(user) },
  }
}

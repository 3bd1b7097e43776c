import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { isDefined } from '@/foundation/isDefined'
import { isChild } from '../../../identity/family'

interface Prices {
  primaryPrice: number
  partnerPrice: number
  totalAmount: number
}

/** Whom an option covers, and what each costs. The lines add up to the total. */
export function getPriceLines(
  household: Pick<Beneficiary, 'type' | 'firstName'>[],
  { primaryPrice, partnerPrice, totalAmount }: Prices,
  isIsoleFamillePricing: boolean,
) {
  const holder = household.filter(({ type }) => type === 'primary')
  const partner = household.filter(({ type }) => type === 'partner')
  const children = household.filter(isChild)
  const relativesPrice = totalAmount - primaryPrice
  const lines = isIsoleFamillePricing
    ? [
        { people: holder, price: primaryPrice },
        { people: [...partner, ...children], price: relativesPrice },
      ]
    : [
        { people: holder, price: primaryPrice },
        { people: partner, price: partnerPrice },
        { people: children, price: relativesPrice - (partner.length ? partnerPrice : 0) },
      ]
  return lines
    .filter(({ people }) => people.length)
    .map(({ people, price }) => ({
      names: people.map(({ firstName }) => firstName).filter(isDefined),
      price,
    }))
}

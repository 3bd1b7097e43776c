// Amounts are cents a month. They are never rounded or cut at zero: only their display is.

/** What the member pays after the employer's share, which is a percentage unless it is in cents. */
export const computeEmployeeContribution = (
  price: number,
  participation: number,
  participationInCents = false,
) => (participationInCents ? price - participation : (price * (100 - participation)) / 100)

type Kind = 'primary' | 'partner' | 'child'

export type Pricing = Record<`${Kind}${'Price' | 'Participation'}`, number | null> & {
  participationSchema?: string | null
}

export const isParticipationInCents = (pricing: Pricing) => pricing.participationSchema === 'cents'

/** Nothing when the contract has no price for this kind of person. */
export function computeDependentContribution(type: Kind, pricing: Pricing) {
  const price = pricing[`${type}Price`]
  if (typeof price !== 'number') return undefined
  return computeEmployeeContribution(
    price,
    pricing[`${type}Participation`] ?? 0,
    isParticipationInCents(pricing),
  )
}

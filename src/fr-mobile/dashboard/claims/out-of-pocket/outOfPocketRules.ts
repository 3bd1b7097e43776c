import { OutOfPocketDetailedReason } from '@/api-sdk/fr/enums/careEvents'
import { PHARMACY_NON_REIMBURSABLE_GUARANTEE_SHORT_CODE } from '@/api-sdk/fr/enums/guarantees'
import type { CareEventOutOfPocket } from '@/api-sdk/fr/records/careEvent'
import type { HealthGuarantee } from '@/api-sdk/fr/records/guarantee'

export const guaranteesOf = (entry: CareEventOutOfPocket, table: readonly HealthGuarantee[]) =>
  table.filter(({ shortCode }) => shortCode && entry.guaranteesShortCodes?.includes(shortCode))

export const isPharmacyLimitReached = ({ detailedReason, guaranteesShortCodes }: CareEventOutOfPocket) =>
  detailedReason === OutOfPocketDetailedReason.LimitReached &&
  guaranteesShortCodes?.includes(PHARMACY_NON_REIMBURSABLE_GUARANTEE_SHORT_CODE)

const TITLED_KINDS = [
  'templatedClaimNonOptam',
  'templatedClaim100PcSante',
  'templatedClaimConventionne',
] as const

/** A guarantee's better-paid case and its other one, each named by the kind of claim that tells them apart. */
export function claimsOf(guarantee: HealthGuarantee) {
  const first = <Kind extends `templatedClaim${string}` & keyof HealthGuarantee>(...kinds: Kind[]) =>
    kinds.find((kind) => guarantee[kind])
  return {
    greenKind: first(...TITLED_KINDS, 'templatedClaimPanierMaitrise'),
    greenValue:
      guarantee.templatedClaim100PcSante ||
      guarantee.templatedClaimConventionne ||
      guarantee.templatedClaim ||
      guarantee.templatedClaimPanierMaitrise,
    orangeKind: first(...TITLED_KINDS, 'templatedClaimPanierLibre'),
    orangeValue:
      guarantee.templatedClaimNonOptam ||
      guarantee.templatedClaimNon100PcSante ||
      guarantee.templatedClaimNonConventionne ||
      guarantee.templatedClaimPanierLibre,
  }
}

/*
 * Compares a pair of versions in two shapes of data: one field per claim, or a list of claims by
 * type. Either version may be missing, and two missing ones count as identical. The first shape
 * needs a wording picked from a table before its fields are compared; the second is matched type
 * by type.
 */
import type { HealthGuarantee, ReimbursementInfoEntry } from '@/api-sdk/fr/records/guarantee'

// Whether two versions of a guarantee promise the same reimbursement.

type Claims = Pick<HealthGuarantee, keyof HealthGuarantee & `templatedClaim${string}`>
type Pair<Guarantee> = readonly [Guarantee | null | undefined, Guarantee | null | undefined]

/** A guarantee is worded in one of these ways. The first that either version uses is compared. */
const WORDINGS: { usedWith: (keyof Claims)[]; compared?: (keyof Claims)[] }[] = [
  { usedWith: ['templatedClaim100PcSante', 'templatedClaimNon100PcSante'] },
  { usedWith: ['templatedClaimConventionne', 'templatedClaimNonConventionne'] },
  { usedWith: ['templatedClaimNonOptam'], compared: ['templatedClaim', 'templatedClaimNonOptam'] },
  { usedWith: ['templatedClaim'] },
]

export function areGuaranteesIdentical([first, second]: Pair<Claims>) {
  if (!first || !second) return !first && !second
  // The order of WORDINGS matters: once either side has templatedClaim100PcSante, a difference in
  // templatedClaim goes unseen.
  const wording = WORDINGS.find(({ usedWith }) => usedWith.some((name) => first[name] || second[name]))
  if (!wording) return true
  const { usedWith, compared = usedWith } = wording
  // Empty text and a missing field both become null, so '' equals undefined.
  return compared.every((name) => (first[name] || null) === (second[name] || null))
}

interface ClaimsV2 {
  reimbursementInfos?: Pick<ReimbursementInfoEntry, 'type' | 'templatedClaim'>[]
}

export function areGuaranteesV2Identical([first, second]: Pair<ClaimsV2>) {
  if (first === second) return true
  const [infos, others] = [first?.reimbursementInfos, second?.reimbursementInfos]
  if (!infos || infos.length !== others?.length) return !first && !second
  // Keyed by type, so the order of the entries doesn't matter.
  const claims = new Map(infos.map(({ type, templatedClaim }) => [type, templatedClaim]))
  // Without has(), an entry of an unknown type and no claim would match, as get() gives undefined
  // for both.
  return others.every(({ type, templatedClaim }) => claims.has(type) && claims.get(type) === templatedClaim)
}

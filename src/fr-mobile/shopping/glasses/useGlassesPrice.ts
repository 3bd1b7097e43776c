import { useCurrentUserId } from '@/api-sdk/core'
import { BlockReimbursementReason } from '@/api-sdk/fr/enums/portability'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { formatStringList } from '@/foundation/strings'
import { useIsCoveredToday } from '../../policy/useMyCoverPeriod'
import { usePortability } from '../../policy/usePortability'
import type { FrT } from '../../typed'
import { useGrownUps } from './useGrownUps'
import { isMeantFor, mayOrder } from './wearers'
import { useGlassesFamily } from './useGlassesFamily'

export interface GlassesPrice {
  /** Somebody in the family has an allowance for them. */
  isFree: boolean
  /** The only ones in the family for whom that is so. */
  names?: string
  /** The day from which they are free again. */
  from?: string
}

const NO_PRICE: GlassesPrice = { isFree: false }

/** What glasses cost the family today. Nothing until it is known. */
export function useGlassesPrice({ forKid = false, enabled = true } = {}): GlassesPrice | undefined {
  const isCovered = useIsCoveredToday()
  const policy = useUserPolicyQuery(useCurrentUserId())
  const blocked = usePortability(policy.data).data?.blockReimbursementsReason
  // In its first month, reimbursements are on hold too, but the order takes the proof along.
  const lacksProofs = blocked === BlockReimbursementReason.AniMissingJustifications
  const own = useEyewearUserEligibilityQuery({ enabled: enabled && !forKid })
  const family = useGlassesFamily({
    enabled: enabled && (forKid || !own.data?.canSubmitOrder),
  })
  const { household, grownUpIds } = useGrownUps()

  if (policy.isLoading) return undefined
  if (!isCovered || lacksProofs) return NO_PRICE
  if (!forKid && own.data?.canSubmitOrder) return { isFree: true }
  if (!forKid && !own.data && !own.isError) return undefined
  if (!family.data || !grownUpIds) return family.isError || household.isError ? NO_PRICE : undefined
  const meant = family.data.filter((person) => isMeantFor({ forKid }, person, grownUpIds))
  // Without a child, an adult may take such a frame.
  const wearers = meant.length > 0 ? meant : family.data
  const able = wearers.filter(mayOrder).map(({ firstName }) => firstName)
  if (able.length > 0)
    return { isFree: true, names: able.length < wearers.length ? formatStringList(able) : undefined }
  // Of the adults' days, the member reads their own.
  const [day] = (forKid ? wearers : [own.data]).flatMap((person) => person?.forfaitRenewalDate ?? []).sort()
  return { isFree: false, from: day }
}

/** The first thing that speaks for these glasses, or what stands in its place. */
export function costLabel(price: GlassesPrice | undefined, t: FrT) {
  if (price?.from) return t('eyewear:values.nextPair', { date: price.from })
  if (!price?.isFree) return undefined
  return price.names ? t('eyewear:values.costFor', { names: price.names }) : t('eyewear:values.cost')
}

import type { Plan } from '@/api-sdk/fr/records/contract'

/** A plan whose children are free from this one on, or earlier, prices them as one pack. */
const CHILD_PACK_NTH_CHILDREN_FREE = 2

export const isNthChildrenFreeChildPack = (nth: number) => nth <= CHILD_PACK_NTH_CHILDREN_FREE

type ChildPricing = Partial<Pick<Plan, 'nthChildrenFree'>>

export const isChildPack = (plan: ChildPricing & { priceGrid?: ChildPricing | null }) =>
  isNthChildrenFreeChildPack(plan.nthChildrenFree || plan.priceGrid?.nthChildrenFree || 0)

export const healthTableURL = ({ bundleVersion }: Pick<Plan, 'bundleVersion'>, option?: number | null) =>
  `coverage/v${bundleVersion}${option ? `?option=${option}` : ''}`

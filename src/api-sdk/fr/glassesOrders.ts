// Orders of glasses and their return, and who in the family may order.
import { convertObjectKeysToSnakeCase } from '../core'
import {
  filtered,
  mutation,
  orElse,
  orFalse,
  query,
  url,
  type CallerOptions,
  type Id,
} from '../core/endpoints'
import { EYEWEAR_ELIGIBILITY_QUERY_KEY, type OpticalOrderStatus, type OrderDeliveryAddress } from './eyewear'
import { orderedFrameShape, type OrderedFrame } from './glasses'

export const EYEWEAR_BENEFICIARIES_ELIGIBILITY_QUERY_KEY = 'EYEWEAR_BENEFICIARIES_ELIGIBILITY'
export const EYEWEAR_ORDERS_QUERY_KEY = 'EYEWEAR_ORDERS'

/** Why glasses come back. */
export const EYEWEAR_RETURN_REASONS = [
  'bad_correction',
  'bad_fit',
  'bad_look',
  'bad_quality',
  'other',
] as const
export type EyewearReturnReason = (typeof EYEWEAR_RETURN_REASONS)[number]

export interface EyewearOrder {
  id: number
  status: OpticalOrderStatus
  createdAt: string
  deliveredAt?: string | null
  frame: OrderedFrame
  /** Then it can't be returned any more. */
  isInvoiced: boolean
  isPartOfTestProgram: boolean
  /** What the member thinks of it. */
  testimonial?: { rating?: number | null; feedback?: string | null } | null
  trackingUrl?: string | null
  /** Of whoever wears it. The member's own may leave it out. */
  firstName?: string | null
  address?: OrderDeliveryAddress | null
  contact?: { phone?: string | null } | null
  blueFilterSelected?: boolean | null
  clipOnSelected?: boolean | null
}

/** Whether one person of the family may get glasses. */
export interface EyewearBeneficiaryEligibility {
  userId: number
  firstName: string
  type: 'primary' | 'partner' | 'child' | (string & {})
  canSubmitOrder: boolean
  problem?: string | null
  forfaitRenewalDate?: string | null
}

/** Who in the family may get glasses: those whose care the member may see. */
export const useEyewearBeneficiariesEligibilityQuery = query(() => ({
  key: [EYEWEAR_BENEFICIARIES_ELIGIBILITY_QUERY_KEY],
  get: url<EyewearBeneficiaryEligibility[]>`/eyewear/beneficiaries_eligibility`,
  shape: [{ userId: 'number', firstName: 'string', type: orElse('string', ''), canSubmitOrder: 'boolean' }],
}))

const ordersQuery = query((withKids: boolean | undefined) => ({
  key: [EYEWEAR_ORDERS_QUERY_KEY, withKids],
  get: filtered<EyewearOrder[]>('/eyewear/orders', { with_kids: withKids || undefined }),
  shape: [
    {
      id: 'number',
      status: 'string',
      createdAt: 'string',
      frame: orderedFrameShape,
      isInvoiced: orFalse,
      isPartOfTestProgram: orFalse,
    },
  ],
}))
export const useEyewearOrdersQuery = <Out = EyewearOrder[]>({
  withKids,
  ...options
}: { withKids?: boolean } & CallerOptions<EyewearOrder[], Out> = {}) => ordersQuery(withKids, options)

export interface NewEyewearOrder {
  frameId: number
  /** Who will wear them. */
  beneficiaryUserId: number
  blueFilterSelected: boolean
  clipOnSelected: boolean
  prescriptionId: number
  /** In millimetres. */
  pupillaryDistance?: number
  address: OrderDeliveryAddress
  contact: { phone: string }
}

/** An adult's glasses use up their allowance until they are sent back. */
const ordersAndAllowances = () => [
  [EYEWEAR_ORDERS_QUERY_KEY],
  [EYEWEAR_ELIGIBILITY_QUERY_KEY],
  [EYEWEAR_BENEFICIARIES_ELIGIBILITY_QUERY_KEY],
]

export const useEyewearCreateOrderMutation = mutation({
  ifLost: 'callerAsks',
  send: (order: NewEyewearOrder, { api }) =>
    api.post<EyewearOrder>('/eyewear/orders', convertObjectKeysToSnakeCase(order)),
  refresh: ordersAndAllowances,
})

interface OrderUpdate {
  orderId: Id
  payload:
    { rating?: number; feedback: string } | { returnReason: EyewearReturnReason; returnComment?: string }
}

export const useEyewearUpdateOrderMutation = mutation({
  ifLost: 'again',
  send: ({ orderId, payload }: OrderUpdate, { api }) =>
    api.patch(url`/eyewear/orders/${orderId}`, convertObjectKeysToSnakeCase(payload)),
  refresh: ordersAndAllowances,
  waits: true,
})

/** The member isn't linked to the Social Security yet. */
export const useEyewearSetInactiveTTMutation = mutation({
  ifLost: 'again',
  send: (_: void, { api }) => api.post('/eyewear/users/set-inactive-tt'),
})

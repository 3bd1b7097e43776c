// Glasses for adults and children: the frames, what members say of them, and their orders. Prices are in euros.
import { useMutationState, type Mutation } from '@tanstack/react-query'
import { filtered, mutation, query, url, type CallerOptions, type Id } from '../core/endpoints'
import { convertObjectKeysToSnakeCase } from '../core'
import type { OrderDeliveryAddress } from './contactLenses'
import { EYEWEAR_ELIGIBILITY_QUERY_KEY, type OpticalOrderStatus } from './eyewear'

export const EYEWEAR_BENEFICIARIES_ELIGIBILITY_QUERY_KEY = 'EYEWEAR_BENEFICIARIES_ELIGIBILITY'
export const EYEWEAR_CAMPAIGNS_QUERY_KEY = 'EYEWEAR_CAMPAIGNS'
export const EYEWEAR_FAVORITES_QUERY_KEY = 'EYEWEAR_FAVORITES'
export const EYEWEAR_FRAME_QUERY_KEY = 'EYEWEAR_FRAME'
export const EYEWEAR_FRAMES_QUERY_KEY = 'EYEWEAR_FRAMES'
export const EYEWEAR_FRAME_TESTIMONIALS_QUERY_KEY = 'EYEWEAR_FRAME_TESTIMONIALS'
export const EYEWEAR_ORDERS_QUERY_KEY = 'EYEWEAR_ORDERS'
export const EYEWEAR_TESTIMONIALS_QUERY_KEY = 'EYEWEAR_TESTIMONIALS'
export const EYEWEAR_TRAITS_QUERY_KEY = 'EYEWEAR_TRAITS'
export const EYEWEAR_USER_QUERY_KEY = 'EYEWEAR_USER'

/** The ages of the children's store, in the order of its tabs. Young adults wear adults' frames. */
export const EYEWEAR_KID_AGE_TRAITS = ['age_baby', 'age_child', 'age_teen', 'age_young_adult'] as const
export type KidAgeTrait = (typeof EYEWEAR_KID_AGE_TRAITS)[number]

/** Why glasses come back. */
export const EYEWEAR_RETURN_REASONS = [
  'bad_correction',
  'bad_fit',
  'bad_look',
  'bad_quality',
  'other',
] as const
export type EyewearReturnReason = (typeof EYEWEAR_RETURN_REASONS)[number]

export interface EyewearFrameImage {
  /** The view: "front", "side", "model"… */
  type: string
  /** It shows the frame with its clip-on. */
  isClipOn: boolean
  /** A photograph that fills its box. Others are drawn whole, on their background. */
  isPhotoshoot: boolean
  smallUri: string
  mediumUri: string
  largeUri: string
  backgroundColor?: string | null
}

/** As printed on a frame, in millimetres: 45 □ 20 - 145. */
export interface EyewearFrameSizes {
  lenseWidth: number
  bridgeWidth: number
  armLength: number
}

export interface EyewearFrame {
  id: number
  code: string
  name: string
  /** "not_available" can be ordered; "out_of_stock" can't. */
  status: 'available' | 'not_available' | 'out_of_stock' | (string & {})
  forKid: boolean
  /** A tinted clip-on can be added. */
  clipOnAvailable: boolean
  /** Its models in the virtual try-on, without and with the clip-on. */
  vtoId?: string | null
  clipOnVtoId?: string | null
  images: EyewearFrameImage[]
  /** "size_…", "misc_…", "age_…", "promoted", and those of campaigns. */
  traits: string[]
  /** Frames that share it are one model in several colours. */
  groupCode?: string | null
  /** One or more, separated by commas. */
  colorHex: string
  colorName: string
  brandName?: string | null
  description?: string | null
  material?: string | null
  manufacturingCountry?: string | null
  sizes: EyewearFrameSizes
  /** What it costs elsewhere. Members pay nothing. */
  price: number
}

export interface EyewearTestimonial {
  id: number
  feedback?: string | null
  /** From 1 to 5. */
  rating?: number | null
  userName: string
  frame: { id: number; name: string }
}

export interface EyewearCampaign {
  name: string
  /** The frames that have it belong to the campaign. */
  trait: string
  /** What it shows in each place: "catalog", "product". */
  details: {
    [context in 'catalog' | 'product']?: {
      backgroundColor?: string | null
      visualUri?: string | null
      title?: string | null
      text?: string | null
    } | null
  }
}

export interface EyewearTrait {
  value: string
  label: string
  description?: string | null
}

export interface EyewearTraitCategory {
  /** "fit" is that of the sizes. */
  type: string
  filterable: boolean
  label: string
  traits: EyewearTrait[]
}

export interface EyewearOrder {
  id: number
  status: OpticalOrderStatus
  createdAt: string
  deliveredAt?: string | null
  /** It may no longer be sold. */
  frame: EyewearFrame
  /** Then it can't be returned any more. */
  isInvoiced: boolean
  isPartOfTestProgram: boolean
  /** What the member thinks of it. */
  testimonial?: { rating?: number | null; feedback?: string | null } | null
  trackingUrl?: string | null
  /** Of the relative who wears it. */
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

const frameShape = {
  id: 'number',
  code: 'string',
  name: 'string',
  status: 'string',
  forKid: 'boolean',
  clipOnAvailable: 'boolean',
  images: [
    {
      type: 'string',
      isClipOn: 'boolean',
      isPhotoshoot: 'boolean',
      smallUri: 'string',
      mediumUri: 'string',
      largeUri: 'string',
    },
  ],
  traits: ['string'],
  colorHex: 'string',
  colorName: 'string',
  sizes: { lenseWidth: 'number', bridgeWidth: 'number', armLength: 'number' },
  price: 'number',
} as const
const testimonialShape = {
  id: 'number',
  'feedback?': 'string',
  'rating?': 'number',
  userName: 'string',
  frame: { id: 'number', name: 'string' },
} as const

interface FramesWanted {
  gender?: string
  withOutOfStock?: boolean
  withKids?: boolean
}

const framesQuery = query(({ gender, withOutOfStock, withKids }: FramesWanted) => ({
  key: [EYEWEAR_FRAMES_QUERY_KEY, gender, withOutOfStock, withKids],
  get: filtered<EyewearFrame[]>('/eyewear/frames', {
    gender,
    with_out_of_stock: withOutOfStock || undefined,
    with_kids: withKids || undefined,
  }),
  shape: [frameShape],
}))
export const useEyewearFramesQuery = <Out = EyewearFrame[]>({
  gender,
  withOutOfStock,
  withKids,
  ...options
}: FramesWanted & CallerOptions<EyewearFrame[], Out> = {}) =>
  framesQuery({ gender, withOutOfStock, withKids }, options)

export const useEyewearFrameQuery = query((frameId: Id) => ({
  key: [EYEWEAR_FRAME_QUERY_KEY, frameId],
  get: url<EyewearFrame>`/eyewear/frames/${frameId}`,
  shape: frameShape,
}))

/** The ids of the frames that the member has put aside. */
export const useEyewearFavoritesQuery = query(() => ({
  key: [EYEWEAR_FAVORITES_QUERY_KEY],
  get: url<number[]>`/eyewear/frames/favorites`,
  shape: ['number'],
}))

export const useEyewearTestimonialsQuery = query(() => ({
  key: [EYEWEAR_TESTIMONIALS_QUERY_KEY],
  get: url<EyewearTestimonial[]>`/eyewear/testimonials`,
  shape: [testimonialShape],
}))

export const useEyewearFrameTestimonialsQuery = query((frameId: Id) => ({
  key: [EYEWEAR_FRAME_TESTIMONIALS_QUERY_KEY, frameId],
  get: url<EyewearTestimonial[]>`/eyewear/frames/${frameId}/testimonials`,
  shape: [testimonialShape],
}))

const bannerShape = {
  'backgroundColor?': 'string',
  'visualUri?': 'string',
  'title?': 'string',
  'text?': 'string',
} as const
export const useEyewearCampaignsQuery = query(() => ({
  key: [EYEWEAR_CAMPAIGNS_QUERY_KEY],
  get: url<EyewearCampaign[]>`/eyewear/campaigns`,
  shape: [{ name: 'string', trait: 'string', details: { 'catalog?': bannerShape, 'product?': bannerShape } }],
}))

export const useEyewearTraitCategoriesQuery = query(() => ({
  key: [EYEWEAR_TRAITS_QUERY_KEY],
  get: url<EyewearTraitCategory[]>`/eyewear/trait_categories`,
  shape: [
    {
      type: 'string',
      filterable: 'boolean',
      label: 'string',
      traits: [{ value: 'string', label: 'string' }],
    },
  ],
}))

export const useEyewearUserQuery = query(() => ({
  key: [EYEWEAR_USER_QUERY_KEY],
  get: url`/eyewear/user`,
  shape: 'unknown',
}))

/** Who in the family may get glasses: those whose care the member may see. */
export const useEyewearBeneficiariesEligibilityQuery = query(() => ({
  key: [EYEWEAR_BENEFICIARIES_ELIGIBILITY_QUERY_KEY],
  get: url<EyewearBeneficiaryEligibility[]>`/eyewear/beneficiaries_eligibility`,
  shape: [{ userId: 'number', firstName: 'string', type: 'string', canSubmitOrder: 'boolean' }],
}))

const ordersQuery = query((withKids: boolean | undefined) => ({
  key: [EYEWEAR_ORDERS_QUERY_KEY, withKids],
  get: filtered<EyewearOrder[]>('/eyewear/orders', { with_kids: withKids || undefined }),
  shape: [
    {
      id: 'number',
      status: 'string',
      createdAt: 'string',
      frame: frameShape,
      isInvoiced: 'boolean',
      isPartOfTestProgram: 'boolean',
    },
  ],
}))
export const useEyewearOrdersQuery = <Out = EyewearOrder[]>({
  withKids,
  ...options
}: { withKids?: boolean } & CallerOptions<EyewearOrder[], Out> = {}) => ordersQuery(withKids, options)

/** They go one after the other, so that the last press on a heart counts. */
const FAVORITE_WRITES = { id: 'favorite-frames' }
const isFavoriteWrite = ({ options }: Pick<Mutation, 'options'>) => options.scope?.id === FAVORITE_WRITES.id

function favoriteWrite(isFavorite: boolean) {
  const useWrite = mutation({
    send(frameId: Id, { api }) {
      const path = url`/eyewear/frames/${frameId}/favorites`
      return isFavorite ? api.post(path) : api.del(path)
    },
    refresh: () => [[EYEWEAR_FAVORITES_QUERY_KEY]],
    waits: true,
  })
  return () => useWrite({ scope: FAVORITE_WRITES, meta: { isFavorite } })
}
export const useEyewearCreateFavoriteMutation = favoriteWrite(true)
export const useEyewearDeleteFavoriteMutation = favoriteWrite(false)

/** Changes that are still on their way, the latest last. */
export const useFavoriteChanges = () =>
  useMutationState({
    filters: { status: 'pending', predicate: isFavoriteWrite },
    select: ({ state, options }) => ({
      frameId: Number(state.variables),
      isFavorite: options.meta?.isFavorite === true,
    }),
  })

/** Tells the member once the frame can be ordered again. */
export const useEyewearCreateRestockAlertMutation = mutation({
  send: (frameId: Id, { api }) => api.post(url`/eyewear/frames/${frameId}/restock-alerts`),
})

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
  send: ({ orderId, payload }: OrderUpdate, { api }) =>
    api.patch(url`/eyewear/orders/${orderId}`, convertObjectKeysToSnakeCase(payload)),
  refresh: ordersAndAllowances,
  waits: true,
})

/** The member isn't linked to the Social Security yet. */
export const useEyewearSetInactiveTTMutation = mutation({
  send: (_: void, { api }) => api.post('/eyewear/users/set-inactive-tt'),
})

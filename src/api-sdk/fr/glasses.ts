// Frames for adults and children, and what members say of them. Prices are in euros.
import { useMutationState, type Mutation } from '@tanstack/react-query'
import { deleteOnce } from '../core/deleteOnce'
import {
  filtered,
  ifMissing,
  mutation,
  orElse,
  orFalse,
  query,
  url,
  type CallerOptions,
  type Id,
} from '../core/endpoints'

export const EYEWEAR_CAMPAIGNS_QUERY_KEY = 'EYEWEAR_CAMPAIGNS'
export const EYEWEAR_FAVORITES_QUERY_KEY = 'EYEWEAR_FAVORITES'
export const EYEWEAR_FRAME_QUERY_KEY = 'EYEWEAR_FRAME'
export const EYEWEAR_FRAMES_QUERY_KEY = 'EYEWEAR_FRAMES'
export const EYEWEAR_FRAME_TESTIMONIALS_QUERY_KEY = 'EYEWEAR_FRAME_TESTIMONIALS'
export const EYEWEAR_TESTIMONIALS_QUERY_KEY = 'EYEWEAR_TESTIMONIALS'
export const EYEWEAR_TRAITS_QUERY_KEY = 'EYEWEAR_TRAITS'
export const EYEWEAR_USER_QUERY_KEY = 'EYEWEAR_USER'

/** The ages of the children's store, in the order of its tabs. Young adults wear adults' frames. */
export const EYEWEAR_KID_AGE_TRAITS = ['age_baby', 'age_child', 'age_teen', 'age_young_adult'] as const
export type KidAgeTrait = (typeof EYEWEAR_KID_AGE_TRAITS)[number]

export interface EyewearFrameImage {
  /** The view: "front", "side", "model"… */
  type: string
  /** It shows the frame with its clip-on. */
  isClipOn: boolean
  /** A photograph that fills its box. Others are drawn whole, on their background. */
  isPhotoshoot: boolean
  smallUri: string
  mediumUri?: string | null
  largeUri?: string | null
  backgroundColor?: string | null
}

/** As printed on a frame, in millimetres: 45 □ 20 - 145. */
export interface EyewearFrameSizes {
  lenseWidth: number
  bridgeWidth: number
  armLength?: number | null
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
  sizes?: EyewearFrameSizes | null
  /** What it costs elsewhere. Members pay nothing. */
  price?: number | null
}

/** What an order keeps of its frame, which may no longer be sold. */
export type OrderedFrame = Pick<EyewearFrame, 'id' | 'name' | 'status' | 'images'> & {
  colorName?: string | null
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

export const orderedFrameShape = {
  id: 'number',
  name: 'string',
  status: 'string',
  images: orElse(
    [
      {
        type: orElse('string', 'front'),
        isClipOn: orFalse,
        isPhotoshoot: orFalse,
        smallUri: 'string',
        'mediumUri?': 'string',
        'largeUri?': 'string',
      },
    ],
    [],
  ),
} as const
const frameShape = {
  ...orderedFrameShape,
  code: orElse('string', ''),
  forKid: 'boolean',
  clipOnAvailable: orFalse,
  traits: orElse(['string'], []),
  colorHex: 'string',
  colorName: 'string',
  'sizes?': { lenseWidth: 'number', bridgeWidth: 'number', 'armLength?': 'number' },
  'price?': 'number',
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
      traits: ifMissing([{ value: 'string', label: 'string' }], []),
    },
  ],
}))

export const useEyewearUserQuery = query(() => ({
  key: [EYEWEAR_USER_QUERY_KEY],
  get: url`/eyewear/user`,
}))

/** They go one after the other, so that the last press on a heart counts. */
const FAVORITE_WRITES = 'favorite-frames'
const isFavoriteWrite = ({ options }: Pick<Mutation, 'options'>) => options.scope?.id === FAVORITE_WRITES

function favoriteWrite(isFavorite: boolean) {
  const useWrite = mutation({
    ifLost: 'again',
    inTurn: FAVORITE_WRITES,
    send(frameId: Id, tools) {
      const path = url`/eyewear/frames/${frameId}/favorites`
      return isFavorite ? tools.api.post(path) : deleteOnce(tools, path)
    },
    refresh: () => [[EYEWEAR_FAVORITES_QUERY_KEY]],
    waits: true,
  })
  return () => useWrite({ meta: { isFavorite } })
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
  ifLost: 'again',
  send: (frameId: Id, { api }) => api.post(url`/eyewear/frames/${frameId}/restock-alerts`),
})

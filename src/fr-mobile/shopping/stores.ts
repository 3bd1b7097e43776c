import type { ShopTag } from '@/api-sdk/storefront/records'
import type { IconName, TagProps } from '@/design-system'
import type { Target } from '../links/memberLink'
import type { FrTextKey } from '../typed'
import { contactLenses } from './contactLenses'
import { glasses, kidsGlasses } from './glasses'
import type { ProductCard } from './productCard'
import { wellbeing } from './wellbeing'

/** "allOffers" is no store of its own: it shows a little of each. */
export type StoreType = Store['type'] | 'allOffers'

interface Wanted {
  /** False asks nothing of the server. */
  enabled: boolean
}

/** An answer that is still to come, or has failed. */
interface Answered {
  /** It has come, or has failed for good. */
  isFetched: boolean
}

interface Retried {
  /** There is nothing to show, not even an older answer. It stays true while another try is under way. */
  hasFailed: boolean
  refetch(): Promise<unknown>
}

export interface CartSummary {
  /** Such as "4,90 € • offerte dès 40 €". Nothing while nobody can tell, and then `total` is without it. */
  delivery: string | undefined
  total: string
  products: { imageUrl: string; quantity: number }[]
}

/** One order among those of all stores. */
export interface OrderRow {
  id: string
  /** A moment, by which the orders of all stores are sorted. Those of one moment keep the order of `stores`. */
  createdAt: string
  title: string
  subtitle: string
  tag?: { label: string; color: TagProps['color'] }
  /** It waits for its payment, or went wrong of late. */
  needsLook?: boolean
  target: Target
}

/** A row of products, such as one collection. */
export interface OfferRow {
  id: string
  title: string
  tags: readonly ShopTag[]
  products: { id: string; card: ProductCard; target: Target }[]
}

/** All that the shop needs to know of one of its stores. Its hooks run for as long as the app does. */
export interface Store {
  type: 'glasses' | 'contactLenses' | 'kids' | 'wellbeing'
  title: FrTextKey
  /** What analytics calls its tab. */
  trackedAs: string
  /** Who sees it. */
  useAccess(wanted: Wanted): Answered & Retried & { isAllowed: boolean }
  /** A store that has nothing to sell gets no tab. */
  useCatalogue(wanted: Wanted): Answered & Retried & { isEmpty: boolean }
  /** The tab carries a dot until it has been opened. */
  useIsNew?(): boolean
  cart?: {
    /** How the member is asked, on coming back to the shop, whether to finish the order. */
    finish: { emoji: string; title: FrTextKey; subtitle: FrTextKey }
    /** Its title in the cart of several stores. */
    section: FrTextKey
    /** Its own page. */
    target: Target
    useCount(wanted: Wanted): Answered & Retried & { count: number }
    /** False while an earlier order holds the next one up, or nobody knows. Without it nothing ever does. */
    useCanBeOrdered?(wanted: Wanted): boolean
    /** Nothing while a part is missing without which the cart can't be told. */
    useSummary(): CartSummary | undefined
  }
  /** What it shows of itself beside other stores. Nothing while that can't be told. */
  useOffers(wanted: Wanted): OfferRow[] | undefined
  useOrders?(wanted: Wanted): Answered & Retried & { rows: OrderRow[] }
  help?: {
    icon: IconName
    gradient: 'green-to-blue' | 'orange-to-purple' | 'purple-to-pink'
    title: FrTextKey
    trackedAs: string
    target: Target
  }
  /** What a chat over this store is about. */
  chat?: 'eyewear' | 'contactLenses'
}

/** The stores, in the order of their tabs. Whatever leads to one asks this list whether it is there. */
export const stores: readonly Store[] = [glasses, contactLenses, kidsGlasses, wellbeing]

import type { EYEWEAR_ORDER_STATUSES, OpticalOrderStatus } from '@/api-sdk/fr/eyewear'
import type { TagProps } from '@/design-system'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import type { FrT } from '../../typed'

/** What a member is told of an order. Each name ends the keys of its texts, whatever was ordered. */
interface Standing {
  title:
    'paymentPending' | 'processing' | 'shipped' | 'delivered' | 'returned' | 'lost' | 'canceled' | 'unknown'
  /** What there is to add on the order's own page. */
  subtitle?:
    'processingSubtitle' | 'shippedSubtitle' | 'deliveredSubtitle' | 'lostSubtitle' | 'canceledSubtitle'
  color: TagProps['color']
  emoji: string
}

const UNKNOWN: Standing = { title: 'unknown', color: 'grey', emoji: '🧐' }
const processing: Standing = {
  title: 'processing',
  subtitle: 'processingSubtitle',
  color: 'pink',
  emoji: '🎬',
}
const canceled: Standing = {
  title: 'canceled',
  subtitle: 'canceledSubtitle',
  color: 'warning',
  emoji: '😢',
}

const STANDINGS: Record<(typeof EYEWEAR_ORDER_STATUSES)[number], Standing> = {
  unpaid: { title: 'paymentPending', color: 'negative', emoji: '💳' },
  paid: processing,
  submitted: processing,
  confirmed_by_kivo: processing,
  confirmed_by_optician: processing,
  shipped: { title: 'shipped', subtitle: 'shippedSubtitle', color: 'positive', emoji: '🚚' },
  delivered: { title: 'delivered', subtitle: 'deliveredSubtitle', color: 'positive', emoji: '🎉' },
  returned: { title: 'returned', color: 'positive', emoji: '♻️' },
  lost: { title: 'lost', subtitle: 'lostSubtitle', color: 'warning', emoji: '😢' },
  canceled_by_kivo: canceled,
  canceled_by_optician: canceled,
  canceled_by_user: canceled,
}

export const standingOf = (status: OpticalOrderStatus) =>
  (STANDINGS as Partial<Record<string, Standing>>)[status] ?? UNKNOWN

/** Glasses cost members nothing, so a payment doesn't tell how their order stands. */
export function glassesStandingOf(status: OpticalOrderStatus) {
  const standing = standingOf(status)
  const { title } = standing
  if (status === 'paid' || title === 'paymentPending') return { ...UNKNOWN, title: 'unknown' as const }
  // Nobody tells when they have arrived, so these words suit both.
  return title === 'returned'
    ? { ...standing, title, subtitle: 'returnedSubtitle' as const }
    : { ...standing, title }
}

const LATELY_DAYS = 30

export const isLately = (moment: string) => getNumberOfDaysBetweenDates(moment, Date.now()) <= LATELY_DAYS

/** Nobody may find out by chance that an order won't come, or waits for them. What they cancelled themselves, they know. */
export const needsLook = ({ status, createdAt }: { status: OpticalOrderStatus; createdAt: string }) =>
  status === 'unpaid' ||
  (['lost', 'canceled_by_kivo', 'canceled_by_optician'].includes(status) && isLately(createdAt))

/** How an order, or a thing in it, stands: for lists and tags. */
export const statusInfo = ({ title, color }: Pick<Standing, 'title' | 'color'>, t: FrT) => ({
  color,
  label: t(`kivoShop:order.status.${title}`),
})

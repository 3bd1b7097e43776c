import { formatDay } from '@/foundation/dates'

interface Order {
  createdAt: string
  firstName?: string | null
}

/** When it was ordered, and for whom. */
export const orderSubtitle = ({ createdAt, firstName }: Order) =>
  [formatDay(createdAt, 'shortDate'), firstName].filter(Boolean).join(' • ')

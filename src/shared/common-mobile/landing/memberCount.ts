import { formatNumber } from '@/foundation/money'

const FALLBACK_STATIC_USERS_COUNT = 500_000

/** How many members Kivo has, for a slide. */
export const memberCount = (locale: string) => formatNumber(FALLBACK_STATIC_USERS_COUNT, locale)

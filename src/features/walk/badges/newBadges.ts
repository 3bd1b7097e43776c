import type { BadgeSeries } from '@/api-sdk/fr/walk'
import { unconfirmed } from '@/foundation/unconfirmed'

/** A badge of the member's by its kind, and the time that names it to the server. */
export interface EarnedBadge {
  badgeType: string
  firstEarnedAt: string
}

const SEEN = 'walkBadge'

/** The member went on from its page: it never opens again, even if the server doesn't hear of that at once. */
export const noteSeenBadge = ({ badgeType, firstEarnedAt }: EarnedBadge) =>
  unconfirmed.note(SEEN, badgeType, firstEarnedAt)

export const isSeenBadge = ({ badgeType, firstEarnedAt }: EarnedBadge) =>
  unconfirmed.read(SEEN, badgeType) === firstEarnedAt

/** Those that the server calls new, the earliest first. */
export const newBadgesOf = (badgeSeries: readonly BadgeSeries[]): EarnedBadge[] =>
  badgeSeries
    .flatMap(({ badgeType, isNew, firstEarnedAt }) =>
      isNew && firstEarnedAt ? [{ badgeType, firstEarnedAt }] : [],
    )
    .sort((a, b) => (a.firstEarnedAt < b.firstEarnedAt ? -1 : 1))

import { forCurrentUser, orElse, query, url, type Id } from '../core'
import { featureFlagShape, type FeatureFlagItem } from './records/user'

/** The server lists the flags that are on for the member. */
export const useFeatureFlagsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['features-flag', { userId }],
    get: url<FeatureFlagItem[]>`/features`,
    // Every screen reads this list: a broken one switches the flags off rather than break them all.
    shape: orElse([featureFlagShape], []),
    ready: Boolean(userId),
    rule: 'fixed',
  })),
)

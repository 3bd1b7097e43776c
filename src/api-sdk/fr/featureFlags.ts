import { forCurrentUser, query, url, useFlagReader, type Id } from '../core'
import type { FeatureFlagItem } from './records/user'

/** The server lists the flags that are on for the member. */
export const useFeatureFlagsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['features-flag', { userId }],
    get: url<FeatureFlagItem[]>`/features`,
    // Every screen reads this list: a broken one switches the flags off rather than break them all.
    pick: (flags) => (Array.isArray(flags) ? flags.filter(Boolean) : []),
    ready: Boolean(userId),
    rule: 'fixed',
  })),
)

/** `isEnabled` and `getMetadata` never change: to react to the list's arrival, depend on `areFeatureFlagsLoaded`. */
export const useFeatureFlags = () => useFlagReader(useFeatureFlagsQuery().data)

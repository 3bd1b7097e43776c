import { forCurrentUser, orElse, query, url, type GlobalFeatureFlag, type Id } from '../core'

/** The server says yes or no to each flag; this lists those that are on. */
export const useFeaturesQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useFeaturesQuery', { userId }],
    get: url<Record<string, unknown>>`/users/${userId}/features`,
    // Every screen reads this list: a broken one switches the flags off rather than break them all.
    shape: orElse({ '*': 'unknown' }, {}),
    pick: (flags): GlobalFeatureFlag[] => Object.keys(flags).flatMap((name) => (flags[name] ? { name } : [])),
    pickedShape: [{ name: 'string' }],
  })),
)

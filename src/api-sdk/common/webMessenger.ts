import { forCurrentUser, query, url, type Id } from '../core'

/** Proves the member to the web messenger. France has an address of its own for it. */
export const useWebMessengerHashQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useWebMessengerHashQuery', { userId }],
    get: url<string>`/users/${userId}/intercom_identity?platform=web`,
    shape: 'string',
    saved: false,
  })),
)

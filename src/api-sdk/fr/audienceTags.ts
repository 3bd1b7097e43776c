import { query, url, type Id } from '../core'

/** A tag counts when it is truthy. Its name is written as in the help content, so it is never converted. */
export type AudienceTags = Record<string, unknown>

export const useUserAudienceTagsQuery = query((userId: Id) => ({
  key: ['audienceTags', { userId }],
  get: url<AudienceTags>`/users/${userId}/audience_tags`,
  raw: true,
  shape: { '*': 'unknown' },
  own: { staleTime: Infinity },
}))

import { mutation, orNull, query, url, type Id } from '../../core'
import { deleteOnce } from '../../core/deleteOnce'
import type { NpsSegmentType } from '../enums/members'
import { QueryKeyTag } from '../keys'

/** An invitation to say how likely the member is to recommend Kivo. */
export interface NpsRequest {
  id: number
  segment: NpsSegmentType
  token: string
}

const activeRequestOf = (userId: Id) =>
  url<NpsRequest | null>`/users/${userId}/active_net_promoter_score_request`

export const useActiveNPSRequestQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, { userId }, 'active_nps_survey'],
  get: activeRequestOf(userId),
  shape: orNull({ id: 'number', segment: 'string', token: 'string' }),
  // A copy from the disk would open a survey again that was answered meanwhile.
  saved: false,
}))

interface Scores {
  userId: Id
  comment?: string
  npsScore?: number
  satisfactionScore?: number
}

/** An answer ends the invitation, which thereby tells that it has arrived. Staff also answer without one. */
export const useUserSatisfactionScoreMutation = mutation({
  send: ({ userId, comment, npsScore, satisfactionScore }: Scores, { api }) =>
    api.post(url`/users/${userId}/satisfaction_score`, {
      comment,
      nps_score: npsScore,
      satisfaction_score: satisfactionScore,
    }),
  ifLost: {
    compare: async ({ userId }, { api }) => ((await api.get(activeRequestOf(userId))) ? [] : ['answered']),
  },
  refresh: 'all',
})

export const useDismissNetPromoterScoreRequestMutation = mutation({
  ifLost: 'settled',
  send: ({ userId }: { userId: Id }, tools) =>
    deleteOnce(tools, url`/users/${userId}/net_promoter_score_request`),
  refresh: () => [[QueryKeyTag.ProfileApi]],
})

interface View {
  npsRequestId: Id
  npsRequestToken: string
  platform: string
}

export const useViewNetPromoterScoreRequestMutation = mutation({
  ifLost: 'again',
  send: ({ npsRequestId, npsRequestToken, platform }: View, { api }) =>
    api.post(url`/net_promoter_score_request/${npsRequestId}/viewed`, { token: npsRequestToken, platform }),
  refresh: () => [[QueryKeyTag.ProfileApi]],
})

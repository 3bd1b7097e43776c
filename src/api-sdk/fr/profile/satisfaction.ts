import { mutation, orNull, query, url, type Id } from '../../core'
import type { NpsSegmentType } from '../enums/members'
import { QueryKeyTag } from '../keys'

/** An invitation to say how likely the member is to recommend Kivo. */
export interface NpsRequest {
  id: number
  segment: NpsSegmentType
  token: string
}

export const useActiveNPSRequestQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, { userId }, 'active_nps_survey'],
  get: url<NpsRequest | null>`/users/${userId}/active_net_promoter_score_request`,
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

export const useUserSatisfactionScoreMutation = mutation({
  send: ({ userId, comment, npsScore, satisfactionScore }: Scores, { api }) =>
    api.post(url`/users/${userId}/satisfaction_score`, {
      comment,
      nps_score: npsScore,
      satisfaction_score: satisfactionScore,
    }),
  refresh: 'all',
})

export const useDismissNetPromoterScoreRequestMutation = mutation({
  send: ({ userId }: { userId: Id }, { api }) => api.del(url`/users/${userId}/net_promoter_score_request`),
  refresh: () => [[QueryKeyTag.ProfileApi]],
})

interface View {
  npsRequestId: Id
  npsRequestToken: string
  platform: string
}

export const useViewNetPromoterScoreRequestMutation = mutation({
  send: ({ npsRequestId, npsRequestToken, platform }: View, { api }) =>
    api.post(url`/net_promoter_score_request/${npsRequestId}/viewed`, { token: npsRequestToken, platform }),
  refresh: () => [[QueryKeyTag.ProfileApi]],
})

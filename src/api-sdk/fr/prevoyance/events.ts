// Prevoyance is the cover of work stoppage, permanent disability and death.
import { mutation, orElse, query, url, type Id } from '../../core/endpoints'
import { PrevoyanceEventType } from '../enums/prevoyance'
import {
  prevoyanceEventDetailShape,
  prevoyanceEventShape,
  type PrevoyanceEvent,
  type PrevoyanceEventDetail,
  type WorkStoppage,
} from '../records/prevoyance'

export const useMemberPrevoyanceEventsQuery = query((userId: Id) => ({
  key: ['memberPrevoyanceEvents', { userId }],
  get: url<PrevoyanceEvent[]>`/users/${userId}/prevoyance-events`,
  shape: [prevoyanceEventShape],
}))

/** Asked for one event, the server needn't repeat which it is. */
const detailShape = (id: Id, type: PrevoyanceEventType) => ({
  ...prevoyanceEventDetailShape,
  id: orElse('number', Number(id)),
  type: orElse('string', type),
})

export const useMemberWorkStoppageQuery = query((id: Id) => ({
  key: ['memberWorkStoppage', { id }],
  get: url<WorkStoppage>`/member/work_stoppages/${id}`,
  shape: { ...detailShape(id, PrevoyanceEventType.WorkStoppage), workStoppageStatus: 'string' },
}))

export const useMemberPermanentDisabilityQuery = query((id: Id) => ({
  key: ['memberPermanentDisability', { id }],
  get: url<PrevoyanceEventDetail>`/member/permanent_disabilities/${id}`,
  shape: detailShape(id, PrevoyanceEventType.PermanentDisability),
}))

export const useMemberDeathQuery = query((id: Id) => ({
  key: ['memberDeath', { id }],
  get: url<PrevoyanceEventDetail>`/member/deaths/${id}`,
  shape: detailShape(id, PrevoyanceEventType.Death),
}))

export const useMemberPrevoyancePaymentsQuery = query((userId: Id) => ({
  key: ['memberPrevoyancePayments', { userId }],
  get: url<unknown[]>`/users/${userId}/prevoyance-payments`,
  shape: ['unknown'],
}))

export const useMemberUpdateWorkStoppageRelapseMutation = mutation({
  ifLost: 'again',
  send: ({ id, isNotRelapse }: { id: Id; isNotRelapse: boolean }, { api }) =>
    api.post(url`/member/work_stoppages/${id}/update_is_not_relapse`, { is_not_relapse: isNotRelapse }),
  refresh: 'all',
  waits: true,
})

import { forCurrentUser, mutation, query, url, type Id } from '../../core/endpoints'
import { QueryKeyTag } from '../keys'
import type { User } from '../records/user'

export const useNotificationsQuery = forCurrentUser(
  query((currentUserId: Id) => ({
    key: [QueryKeyTag.InsuranceApi, { currentUserId }, 'visible_notifications'],
    get: url<User>`/users/${currentUserId}`,
    expands: ['visibleNotifications'],
    pick: (user) => user.visibleNotifications ?? [],
  })),
)

export const useRemoveNotificationMutation = mutation({
  send: (id: Id, { api }) => api.del(url`/notifications/${id}`),
  refresh: () => [[QueryKeyTag.InsuranceApi]],
})

import { forCurrentUser, mutation, query, url, type Id } from '../../core/endpoints'
import { QueryKeyTag } from '../keys'
import { notificationShape, type User } from '../records/user'

export const useNotificationsQuery = forCurrentUser(
  query((currentUserId: Id) => ({
    key: [QueryKeyTag.InsuranceApi, { currentUserId }, 'visible_notifications'],
    get: url<Pick<User, 'id' | 'visibleNotifications'>>`/users/${currentUserId}`,
    expands: ['visibleNotifications'],
    shape: { id: 'number', 'visibleNotifications?': [notificationShape] },
    pick: (user) => user.visibleNotifications ?? [],
    pickedShape: [notificationShape],
  })),
)

export const useRemoveNotificationMutation = mutation({
  send: (id: Id, { api }) => api.del(url`/notifications/${id}`),
  refresh: () => [[QueryKeyTag.InsuranceApi]],
})

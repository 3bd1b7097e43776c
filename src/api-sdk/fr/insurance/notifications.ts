import { deleteOnce } from '../../core/deleteOnce'
import { forCurrentUser, mutation, query, url, type Id } from '../../core/endpoints'
import { QueryKeyTag } from '../keys'
import { notificationShape, type User } from '../records/user'
import { notificationsRemoveAction } from '../store/resources'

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
  ifLost: 'settled',
  async send(id: Id, tools) {
    await deleteOnce(tools, url`/notifications/${id}`)
    tools.dispatch(notificationsRemoveAction({ id }))
  },
  refresh: () => [[QueryKeyTag.InsuranceApi]],
})

import { mutation, query, url, type Id } from '../core'
import { forCurrentUser } from '../core/endpoints'

/** A health reminder, such as a vaccine that is due. */
export interface ProactiveCareNotification {
  id: Id
  campaignName: string
  campaignEmoji?: string | null
  /** Markdown. */
  content: string
  /** The kind of professional who can help, in French words: "généraliste". */
  healthProfessionalTag?: string | null
}

export const useProactiveCareNotificationsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useProactiveCareNotificationsQuery'],
    get: url<ProactiveCareNotification[]>`/users/${userId}/proactive_care_notifications`,
    shape: [
      {
        id: 'id',
        campaignName: 'string',
        'campaignEmoji?': 'string',
        content: 'string',
        'healthProfessionalTag?': 'string',
      },
    ],
  })),
)

type Reminder = Pick<ProactiveCareNotification, 'id'>

/** "Not for me". Cards and notifications that told of it go too. */
export const useProactiveCareNotificationDismissMutation = mutation({
  send: ({ id }: Reminder, { api, userId }) =>
    api.post(url`/users/${userId}/dismiss_proactive_care_notification`, {
      proactive_care_notification_id: id,
    }),
  refresh: 'all',
})

export const useProactiveCareNotificationCompleteMutation = mutation({
  send: ({ id }: Reminder, { api, userId }) =>
    api.post(url`/users/${userId}/complete_proactive_care_notification`, {
      proactive_care_notification_id: id,
      dismiss: true,
    }),
  refresh: 'all',
})

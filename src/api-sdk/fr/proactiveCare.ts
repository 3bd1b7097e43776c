import { mutation, query, url, type Id } from '../core'
import { isSameId } from '../core/cache/keys'
import { forCurrentUser } from '../core/endpoints'
import { FOR_YOU_CARDS_QUERY_KEY_PREFIX, withoutItem } from './forYou'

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

/** Its card leaves the health tab at once, and returns when the server refuses. */
const withoutCard = ({ id }: Reminder) =>
  withoutItem(
    FOR_YOU_CARDS_QUERY_KEY_PREFIX,
    ({ cardStyle, meta }) =>
      cardStyle === 'proactive_care_notification' && isSameId(meta?.id as Id | undefined, id),
  )

/** "Not for me". */
export const useProactiveCareNotificationDismissMutation = mutation({
  send: ({ id }: Reminder, { api, userId }) =>
    api.post(url`/users/${userId}/dismiss_proactive_care_notification`, {
      proactive_care_notification_id: id,
    }),
  edits: withoutCard,
  refresh: 'all',
})

export const useProactiveCareNotificationCompleteMutation = mutation({
  send: ({ id }: Reminder, { api, userId }) =>
    api.post(url`/users/${userId}/complete_proactive_care_notification`, {
      proactive_care_notification_id: id,
      dismiss: true,
    }),
  edits: withoutCard,
  refresh: 'all',
})

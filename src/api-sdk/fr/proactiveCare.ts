import { mutation, orElse, query, url, type Id, type Tools } from '../core'
import { isSameId } from '../core/cache/keys'
import { forCurrentUser } from '../core/endpoints'
import { sendAndCheck } from '../core/sendAndCheck'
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

const remindersOf = (userId: Id | null) =>
  url<ProactiveCareNotification[]>`/users/${userId}/proactive_care_notifications`

export const useProactiveCareNotificationsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useProactiveCareNotificationsQuery'],
    get: remindersOf(userId),
    shape: [
      {
        id: 'id',
        campaignName: orElse('string', ''),
        'campaignEmoji?': 'string',
        content: orElse('string', ''),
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

/** What is closed is no longer listed, and can't be closed a second time. */
const closing = (way: 'dismiss' | 'complete', fields?: object) =>
  mutation({
    ifLost: 'settled',
    send: ({ id }: Reminder, { api, userId }: Tools) =>
      sendAndCheck(
        () =>
          api.post(url`/users/${userId}/${way}_proactive_care_notification`, {
            proactive_care_notification_id: id,
            ...fields,
          }),
        async () => !(await api.get(remindersOf(userId))).some((one) => isSameId(one.id, id)),
      ),
    edits: withoutCard,
    refresh: 'all',
  })

/** "Not for me". */
export const useProactiveCareNotificationDismissMutation = closing('dismiss')
export const useProactiveCareNotificationCompleteMutation = closing('complete', { dismiss: true })

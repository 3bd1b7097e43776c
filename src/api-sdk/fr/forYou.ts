// What the insurer has prepared for one member: the cards of the health tab, and the entries of the notifications.
import { mutation, orElse, query, search, type Id } from '../core'
import type { Edit } from '../core/mutation'

export const FOR_YOU_CARDS_QUERY_KEY_PREFIX = 'for_you_cards'
export const FOR_YOU_NOTIFICATIONS_QUERY_KEY_PREFIX = 'for_you_notifications'

/** Its style says what `meta` and `cta` hold, so whoever draws an item reads both field by field. */
export interface ForYouItem {
  id: Id
  cardStyle: string
  title: string
  content?: string | null
  /** A picture of the app, an icon or an emoji, by its style. */
  visual?: string | null
  cta?: unknown
  meta?: Record<string, unknown> | null
  /** Only among the notifications. */
  notificationType?: string | null
  source?: string | null
}

const item = {
  id: 'id',
  cardStyle: 'string',
  // The app words some by their style.
  title: orElse('string', ''),
  'content?': 'string',
  'visual?': 'string',
  'cta?': 'unknown',
  'meta?': { '*': 'unknown' },
  'notificationType?': 'string',
  'source?': 'string',
} as const

/** `showAll` asks for an item of every style, for those who test the app. */
export const useForYouCardsQuery = query((showAll: boolean) => ({
  key: [FOR_YOU_CARDS_QUERY_KEY_PREFIX, showAll],
  get: search<ForYouItem[]>('/for-you/cards', { show_all: showAll }),
  shape: [item],
}))

export const useForYouNotificationsQuery = query((showAll: boolean) => ({
  key: [FOR_YOU_NOTIFICATIONS_QUERY_KEY_PREFIX, showAll],
  get: search<ForYouItem[]>('/for-you/notifications', { show_all: showAll }),
  shape: [item],
}))

export const useViewForYouItemMutation = mutation({
  ifLost: 'again',
  send: ({ itemsIds }: { itemsIds: Id[] }, { api }) =>
    api.post('/for-you/items/mark-as-viewed', { items_ids: itemsIds }),
})

/** The item leaves the lists at once. When the server refuses, only this one returns, to its place. */
export const withoutItem = (prefix: string, isIt: (item: ForYouItem) => boolean): Edit[] =>
  [true, false].map((showAll) => ({
    key: [prefix, showAll],
    to: (items: ForYouItem[]) => items.filter((item) => !isIt(item)),
    restore: (now: ForYouItem[], before: ForYouItem[]) => [
      ...before.filter((item) => isIt(item) || now.some(({ id }) => id === item.id)),
      ...now.filter((item) => !before.some(({ id }) => id === item.id)),
    ],
  }))

const dismissal = (prefix: string) =>
  mutation({
    ifLost: 'again',
    send: ({ itemId }: { itemId: Id }, { api }) =>
      api.post('/for-you/items/mark-as-user-dismissed', { item_id: itemId }),
    edits: ({ itemId }) => withoutItem(prefix, ({ id }) => id === itemId),
    refresh: () => [[prefix]],
  })

export const useUserDismissForYouCardMutation = dismissal(FOR_YOU_CARDS_QUERY_KEY_PREFIX)
export const useUserDismissForYouNotificationMutation = dismissal(FOR_YOU_NOTIFICATIONS_QUERY_KEY_PREFIX)
